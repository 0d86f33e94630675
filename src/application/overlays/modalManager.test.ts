import type { PromptType } from '@/shared/config/promptCatalog'
import { ModalManager } from './modalManager'

const CONFIRM = 'general.confirm'

const UNKNOWN = 'no.such' as PromptType

function setUp() {
  const manager = new ModalManager()
  const shown = () => manager.getSnapshot().prompts[0]
  const press = (label: string) =>
    shown()!
      .actions.find((action) => action.label === label)!
      .perform()
  return { manager, shown, press }
}

describe('the queue', () => {
  it('shows the oldest prompt, and the next one once it is answered', () => {
    const { manager, shown, press } = setUp()
    const draw = jest.fn()
    manager.subscribe(draw)
    manager.openPrompt({ type: 'auth.missingEmail' })
    manager.openPrompt({ type: 'auth.missingPassword' })
    expect(shown()!.type).toBe('auth.missingEmail')

    press('Cerrar')
    expect(shown()!.type).toBe('auth.missingPassword')
    expect(draw).toHaveBeenCalledTimes(3)
  })

  it('closes the newest prompt when no id is given', () => {
    const { manager, shown } = setUp()
    const [first, second] = [jest.fn(), jest.fn()]
    const id = manager.openPrompt({ type: CONFIRM, onClose: first })
    manager.openPrompt({ type: CONFIRM, onClose: second })

    manager.closePrompt()
    expect(second).toHaveBeenCalled()
    expect(shown()!.id).toBe(id)

    manager.closePrompt(id)
    manager.closePrompt(id)
    expect(first).toHaveBeenCalledTimes(1)
  })

  it('drops everything that waits for a prompt that must be seen now, also when nobody knows its type', () => {
    const { manager, shown } = setUp()
    const closed: string[] = []
    const open = (name: string) => manager.openPrompt({ type: CONFIRM, onClose: () => closed.push(name) })
    open('a')
    open('b')
    manager.openPromptNow({ type: 'auth.success', onClose: () => closed.push('c') })
    expect(closed).toEqual(['a', 'b'])
    expect(manager.getSnapshot().prompts).toHaveLength(1)

    const draw = jest.fn()
    manager.subscribe(draw)
    expect(manager.openPromptNow({ type: UNKNOWN })).toBe('')
    expect(closed).toEqual(['a', 'b', 'c'])
    expect(shown()).toBeUndefined()
    expect(draw).toHaveBeenCalledTimes(1)
  })

  it('survives a prompt that answers its own removal with another prompt', () => {
    const { manager, shown } = setUp()
    manager.openPrompt({ type: CONFIRM, onClose: () => manager.openPromptNow({ type: 'auth.success' }) })
    manager.openPromptNow({ type: 'auth.genericError' })
    expect(shown()!.type).toBe('auth.genericError')
    expect(manager.getSnapshot().prompts).toHaveLength(1)
  })

  it('keeps its snapshot until something changes, and numbers only prompts that opened', () => {
    const { manager } = setUp()
    const before = manager.getSnapshot()
    manager.closePrompt()
    manager.dismissAll()
    manager.openPrompt({ type: UNKNOWN })
    expect(manager.getSnapshot()).toBe(before)
    expect(manager.openPrompt({ type: CONFIRM })).toMatch(/^general\.confirm-\d+-1$/)
  })
})

describe('buttons', () => {
  it("run the caller's handler and close their prompt without waiting for it", () => {
    const { manager, shown, press } = setUp()
    const confirm = jest.fn(() => new Promise(() => {}))
    manager.openPrompt({ type: CONFIRM, handlers: { confirm } })
    press('Aceptar')
    expect(confirm).toHaveBeenCalled()
    expect(shown()).toBeUndefined()
  })

  it('bring on screen what their handler opened', () => {
    for (const open of ['openPrompt', 'openPromptNow'] as const) {
      const { manager, shown, press } = setUp()
      manager.openPrompt({ type: CONFIRM, handlers: { confirm: () => manager[open]({ type: 'auth.success' }) } })
      press('Aceptar')
      expect(shown()!.type).toBe('auth.success')
    }
  })

  it.each<[string, PromptType, string]>([
    ['without a handler', CONFIRM, 'Aceptar'],
    ['that would lead to the login', 'auth.accountExists', 'Ir a Login'],
  ])('%s only close', (_, type, label) => {
    const { manager, shown, press } = setUp()
    manager.openPrompt({ type })
    press(label)
    expect(shown()).toBeUndefined()
  })
})

it.each([
  ['fills the template', { context: { errorMessage: 'sin red' } }, 'Falló la sincronización manual: sin red'],
  ['keeps the placeholder without a context', {}, 'Falló la sincronización manual: {{errorMessage}}'],
  [
    'fills an own message, numbers too',
    { context: { n: 0 }, overrides: { message: '{{ n }} de {{ m }}' } },
    '0 de {{m}}',
  ],
])('%s', (_, request, message) => {
  const { manager, shown } = setUp()
  manager.openPrompt({ type: 'sync.manualError', ...request })
  expect(shown()).toMatchObject({ title: 'Error de sincronización', message })
  expect(shown()!.actions.map(({ label }) => label)).toEqual(['Cerrar'])
})
