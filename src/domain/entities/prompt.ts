import type { PromptType } from '@/shared/config/promptCatalog'

export type PromptButtonStyle = 'cancel' | 'destructive'

/** One button of a prompt. "trigger" runs the handler that the caller gave under `id`; every button closes the prompt. */
export interface PromptAction {
  label: string
  action: { type: 'close' | 'navigate.login'; id?: undefined } | { type: 'trigger'; id: string }
  style?: PromptButtonStyle
}

/** What a caller asks of the prompt queue. */
export interface PromptRequest {
  type: PromptType
  /** Fills the placeholders of the title and message. */
  context?: Record<string, unknown>
  overrides?: { title?: string; message?: string; actions?: PromptAction[] }
  handlers?: Record<string, () => unknown>
  metadata?: Record<string, unknown>
  /** Runs when the prompt leaves the queue, for whatever reason. */
  onClose?: () => void
  /** "replace" empties the queue first. */
  queueStrategy?: 'enqueue' | 'replace'
}
