import { Component, type ErrorInfo, type PropsWithChildren } from 'react'
import { log } from '@/shared/lib/log'

type Props = PropsWithChildren<{
  /** Names the block in the report. */
  name: string
}>

/**
 * Keeps a failure inside one block of a page: it leaves no trace of the block, and the rest can be read. When the page
 * is drawn again, perhaps with better data, the block gets another chance.
 */
export class BlockBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    log.error(`[BlockBoundary:${this.props.name}]`, error, componentStack)
  }

  componentDidUpdate({ children }: Props, before: { hasFailed: boolean }) {
    if (before.hasFailed && children !== this.props.children) this.setState({ hasFailed: false })
  }

  render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
