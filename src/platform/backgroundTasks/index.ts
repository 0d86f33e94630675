import * as BackgroundTask from 'expo-background-task'
import * as TaskManager from 'expo-task-manager'
import type { BackgroundTasks } from './types'

const { Failed, Success } = BackgroundTask.BackgroundTaskResult

export const backgroundTasks: BackgroundTasks = {
  define(name, run) {
    if (!TaskManager.isTaskDefined(name)) TaskManager.defineTask(name, async () => ((await run()) ? Success : Failed))
  },
  register: (name, minimumInterval) => BackgroundTask.registerTaskAsync(name, { minimumInterval }),
  unregister: (name) => BackgroundTask.unregisterTaskAsync(name),
  isRegistered: (name) => TaskManager.isTaskRegisteredAsync(name),
  async getAvailability() {
    const status = await BackgroundTask.getStatusAsync()
    return status === BackgroundTask.BackgroundTaskStatus.Available ? 'available' : 'restricted'
  },
}
