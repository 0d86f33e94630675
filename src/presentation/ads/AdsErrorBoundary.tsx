import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react'
import { log } from '@/shared/lib/log'

type Props = PropsWithChildren<{
  /** What stands in the ad's place; nothing, unless told. */
  fallback?: ReactNode
  onError?: (error: Error, info: ErrorInfo) => void
}>

/** An ad that cannot be drawn leaves the page around it as it was. It gets another chance when the page is drawn again. */
export class AdsErrorBoundary extends Component<Props, { hasError: boolean }> {
  state = { hasError: false }

  static getDerivedStateFromError() {
    return { hasError: true }
  }

  componentDidCatch(error: Error, info: ErrorInfo) {
    const { message, name } = error
    log.warn('[AdsErrorBoundary] Caught ad error:', { message, name, componentStack: info.componentStack })
    this.props.onError?.(error, info)
  }

  componentDidUpdate({ children }: Props, before: { hasError: boolean }) {
    if (before.hasError && children !== this.props.children) this.reset()
  }

  reset = () => this.setState({ hasError: false })

  render() {
    return this.state.hasError ? this.props.fallback : this.props.children
  }
}
