export interface PushNotification {
  /** When it was sent, in milliseconds; 0 or nothing where the phone does not know. */
  date?: number
  request: {
    identifier: string
    content: { title: string | null; body: string | null; data?: Record<string, unknown> | null }
  }
}

export interface PushTap {
  notification: PushNotification
  /** The notification itself was tapped, not one of its buttons. */
  isDefaultAction: boolean
}

/** How a notification is shown that arrives while the app is open. */
export interface PushPresentation {
  shouldPlaySound: boolean
  shouldSetBadge: boolean
  shouldShowBanner: boolean
  shouldShowList: boolean
}

export interface Push {
  setForegroundHandler(handler: (notification: PushNotification) => Promise<PushPresentation>): void
  /** Creates the channel under which the reader finds the app's notifications in the phone's settings. */
  createChannel(): Promise<void>
  hasPermission(): Promise<boolean>
  /** The system asks the reader no more: only its settings can change that. */
  isDenied(): Promise<boolean>
  /** Asks the reader, if the system still lets us. */
  requestPermission(): Promise<boolean>
  /** Rejects when the device cannot have one. */
  getToken(projectId: string): Promise<string>
  /** Hears notifications that arrive while the app is open, and taps. Gives the function that ends it. */
  subscribe(listeners: { onReceived(notification: PushNotification): void; onTapped(tap: PushTap): void }): () => void
  /** The tap that started the app, until it is cleared. */
  getLaunchTap(): PushTap | null
  clearLaunchTap(): void
}
