const { getDefaultConfig } = require('expo/metro-config')
const { readSettings } = require('./config/settings')

const config = getDefaultConfig(__dirname)

// A module runs when it is first used, so that the first screen does not wait for the others' code.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

// Settings are written into the scripts, so a build with other settings must not reuse what an earlier one kept.
config.cacheVersion = JSON.stringify(readSettings(process.env))

module.exports = config
