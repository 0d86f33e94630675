export { AdFrequencyManager } from './AdFrequencyManager'
export { getTriggerConfig } from './triggerConfigs'
