interface ErrorBoundaryTesterProps {
  screenName: string
  position: 'top-left' | 'top-right' | 'bottom-left' | 'bottom-right'
}

/** Marks the corner where a developer's build may put a button that breaks the screen. */
export const ErrorBoundaryTester = (_props: ErrorBoundaryTesterProps) => null
