/** The system's scheduler, which wakes the app for a short task now and then. */
export interface BackgroundTasks {
  /** What a task does; true when it went well. Again under the same name, it changes nothing. */
  define(name: string, run: () => Promise<boolean>): void
  register(name: string, minimumIntervalMinutes: number): Promise<void>
  unregister(name: string): Promise<void>
  isRegistered(name: string): Promise<boolean>
  getAvailability(): Promise<'available' | 'restricted' | 'unavailable'>
}
