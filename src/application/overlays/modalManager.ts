import type { PromptAction, PromptButtonStyle, PromptRequest } from '@/domain/entities/prompt'
import { promptCatalog, type PromptTemplate } from '@/shared/config/promptCatalog'
import { log } from '@/shared/lib/log'

export interface PromptButton {
  id: string
  label: string
  style?: PromptButtonStyle
  perform: () => void
}

/** One entry of the queue, ready to be drawn. */
export interface Prompt extends Pick<PromptRequest, 'type' | 'context' | 'metadata' | 'onClose'> {
  id: string
  title: string
  message: string
  actions: PromptButton[]
  createdAt: number
}

interface Snapshot {
  prompts: Prompt[]
}

/** The app's short messages and questions wait here; the host shows the oldest. */
export class ModalManager {
  private static instance?: ModalManager

  static getInstance() {
    return (this.instance ??= new ModalManager())
  }

  private prompts: Prompt[] = []
  private subscribers = new Set<() => void>()
  private counter = 0
  private snapshot: Snapshot = { prompts: [] }
  private activeModalsCount = 0

  /** Full-screen modals of the app's own report themselves, for the log alone. */
  registerActiveModal = () => {
    this.activeModalsCount++
  }

  unregisterActiveModal = () => {
    this.activeModalsCount = Math.max(0, this.activeModalsCount - 1)
  }

  /** Gives the new prompt's id, or "" for a type that the catalogue lacks. */
  openPrompt = (request: PromptRequest) => {
    const { type, context, metadata, onClose, overrides, queueStrategy = 'enqueue' } = request
    const replacedCount = queueStrategy === 'replace' ? this.prompts.length : 0
    if (replacedCount) {
      this.logPromptEvent('modal.prompt.queueCleared', {
        replacedCount,
        reason: 'strategy:replace',
        incomingType: type,
        activeModalsCount: this.activeModalsCount,
      })
      this.empty()
    }

    const template: PromptTemplate | undefined = promptCatalog[type]
    if (!template) {
      log.warn('[ModalManager] Template not found for type', type)
      if (replacedCount) this.publish()
      return ''
    }

    const createdAt = Date.now()
    const id = `${type}-${createdAt}-${++this.counter}`
    const prompt: Prompt = {
      id,
      type,
      title: interpolate(overrides?.title ?? template.title, context),
      message: interpolate(overrides?.message ?? template.message, context),
      actions: (overrides?.actions ?? template.actions).map((action) => this.resolveAction(action, id, request)),
      context,
      metadata,
      onClose,
      createdAt,
    }
    this.prompts = [...this.prompts, prompt]
    this.logPromptEvent('modal.prompt.open', {
      promptId: id,
      promptType: type,
      queueStrategy,
      activeModalsCount: this.activeModalsCount,
      platform: 'android',
      metadataKeys: metadata && Object.keys(metadata),
      contextKeys: context && Object.keys(context),
    })
    this.publish()
    return id
  }

  /** Takes the place of everything that waits. */
  openPromptNow = (request: PromptRequest) => this.openPrompt({ ...request, queueStrategy: 'replace' })

  /** Without an id it is the newest that goes, not the one on screen. */
  closePrompt = (id?: string) => {
    const prompt = id === undefined ? this.prompts.at(-1) : this.prompts.find((queued) => queued.id === id)
    if (!prompt) return
    this.prompts = this.prompts.filter((queued) => queued !== prompt)
    prompt.onClose?.()
    this.logPromptEvent('modal.prompt.close', {
      promptId: prompt.id,
      promptType: prompt.type,
      remaining: this.prompts.length,
      reason: id === undefined ? 'stackTop' : 'byId',
    })
    this.publish()
  }

  dismissAll = () => {
    const dismissedCount = this.prompts.length
    if (!dismissedCount) return
    this.empty()
    this.logPromptEvent('modal.prompt.dismissAll', { dismissedCount })
    this.publish()
  }

  /** Gives the function that ends it. */
  subscribe = (listener: () => void) => {
    this.subscribers.add(listener)
    return () => {
      this.subscribers.delete(listener)
    }
  }

  /** The same record until the queue changes. */
  getSnapshot = () => this.snapshot

  private publish() {
    this.snapshot = { prompts: this.prompts }
    this.subscribers.forEach((listener) => listener())
  }

  /** What an `onClose` opens meanwhile goes as well. */
  private empty() {
    const leaving = this.prompts
    this.prompts = []
    leaving.forEach(({ onClose }) => onClose?.())
    this.prompts = []
  }

  private resolveAction(button: PromptAction, promptId: string, { type, handlers }: PromptRequest): PromptButton {
    const { label, style, action } = button
    const { type: actionType, id: handlerId } = action
    const perform = () => {
      this.logPromptEvent('modal.prompt.action', { promptId, promptType: type, actionType, handlerId, label })
      if (actionType === 'trigger') {
        const handler = handlers?.[handlerId ?? '']
        if (handler) handler()
        else log.warn('[ModalManager] Missing handler for trigger action', handlerId)
      }
      this.closePrompt(promptId)
    }
    return { id: `${promptId}-action-${label}`, label, style, perform }
  }

  private logPromptEvent(event: string, details: Record<string, unknown>) {
    log.info('[ModalManager]', event, { queueSize: this.prompts.length, ...details })
  }
}

/** Without a context the text stays as it is; a name that the context lacks stays between its braces. */
function interpolate(text: string, context?: Record<string, unknown>) {
  if (!context) return text
  return text.replace(/{{(.*?)}}/g, (_, inner: string) => {
    const name = inner.trim()
    return context[name] === undefined ? `{{${name}}}` : String(context[name])
  })
}

export const modalManager = ModalManager.getInstance()
