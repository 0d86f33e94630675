import fs from 'node:fs'
import path from 'node:path'
import vm from 'node:vm'

/** Every view is as large as this. */
const BOX = { x: 0, y: 0, width: 393, height: 200 }

/** Node.js has more than the engine of React Native 0.85, where a script that needs any of this would end. */
const TAKE_AWAY = `{
  const without = (owner, ...names) => names.forEach((name) => delete owner[name])
  const { Collator, DateTimeFormat, NumberFormat, getCanonicalLocales } = Intl
  globalThis.Intl = { Collator, DateTimeFormat, NumberFormat, getCanonicalLocales }
  without(DateTimeFormat.prototype, 'formatRange', 'formatRangeToParts')
  without(NumberFormat.prototype, 'formatRange', 'formatRangeToParts')
  without(Array, 'fromAsync')
  without(Array.prototype, 'toSorted')
  without(Object.getPrototypeOf(Uint8Array.prototype), 'toReversed', 'toSorted', 'with')
  without(Map, 'groupBy')
  without(Object, 'groupBy')
  without(Promise, 'try', 'withResolvers')
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()))
  without(iterators, ...Object.getOwnPropertyNames(iterators))
  without(globalThis, 'Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly')
}`

/** The native modules that Expo's packages bring along, from their Kotlin sources. */
function expoModuleNames(nodeModules) {
  const folders = fs.readdirSync(nodeModules).map((name) => path.join(nodeModules, name, 'android/src'))
  const sources = folders
    .filter((folder) => /[\\/]expo[^\\/]*[\\/]android/.test(folder) && fs.existsSync(folder))
    .flatMap((folder) => fs.readdirSync(folder, { recursive: true }).map((file) => path.join(folder, file)))
  return sources.flatMap((file) => {
    const text = file.endsWith('.kt') ? fs.readFileSync(file, 'utf8') : ''
    const [, name, constant] = /ModuleDefinition \{[^]*?\bName\((?:"(\w+)"|(\w+))\)/.exec(text) ?? []
    return name ?? new RegExp(`${constant} = "(\\w+)"`).exec(text)?.[1] ?? []
  })
}

/** Has every function that is asked for; those that are not written down do nothing. */
const filled = (own, rest = () => () => {}) =>
  new Proxy(own, { get: (_, key) => (key in own || typeof key !== 'string' || key === 'then' ? own[key] : rest(key)) })

const answer = (value) => async () => value

/**
 * Runs the phone's script without a phone: in a context of its own, with no browser and no Node.js in it, beside a played
 * native side. Only the network is real. `onCrash` hears what would end the app.
 */
export function startPhone({ script, manifest, nodeModules, onCrash }) {
  const guard = (run) => {
    try {
      run()
    } catch (error) {
      onCrash(error.stack)
    }
  }
  const soon = (run, ms) => setTimeout(() => guard(run), ms)

  // ── The screen ──
  let screen = []
  let onEvent
  const measured = new Set()
  const copy = (view, children, props) => ({ ...view, children, props: { ...view.props, ...props } })
  function show({ tag, name, props, handle, children }, parent) {
    if (name === 'RCTRawText' && !/Text/.test(parent)) onCrash(`"${props.text}" stands outside a Text, in ${parent}`)
    if (props.onLayout && !measured.has(tag)) soon(() => onEvent(handle, 'topLayout', { target: tag, layout: BOX }))
    measured.add(tag)
    for (const child of children) show(child, name)
  }
  const textsOf = ({ name, props, children }) => (name === 'RCTRawText' ? [props.text] : children.flatMap(textsOf))
  const measure = (_view, done) => done(0, 0, BOX.width, BOX.height, 0, 0)
  const views = {
    createNode: (tag, name, _root, props, handle) => ({ tag, name, props: props ?? {}, handle, children: [] }),
    cloneNodeWithNewChildren: (view, children = []) => copy(view, children),
    cloneNodeWithNewProps: (view, props) => copy(view, view.children, props),
    // Its children follow one by one.
    cloneNodeWithNewChildrenAndProps: (view, props) => copy(view, [], props),
    createChildSet: () => [],
    appendChild: ({ children }, child) => children.push(child),
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(_root, set) {
      screen = set
      for (const view of set) show(view)
    },
    registerEventHandler: (handler) => (onEvent = handler),
    measure,
  }

  // ── React Native's modules, and those of libraries ──
  const pixels = { ...BOX, scale: 1, fontScale: 1 }
  const insets = { top: 0, bottom: 0, left: 0, right: 0 }
  const modules = {
    PlatformConstants: { getConstants: () => ({ Version: 34, reactNativeVersion: {} }) },
    DeviceInfo: {
      getConstants: () => ({ Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: 24 }) },
    IntentAndroid: { getInitialURL: answer(null) },
    ExceptionsManager: { reportException: ({ isFatal, message }) => isFatal && onCrash(message) },
    NativeAnimatedModule: {},
    NativeDOMCxx: { linkRootNode: () => ({}), getBoundingClientRect: () => Object.values(BOX), measure },
    NativeMicrotasksCxx: { queueMicrotask: (run) => queueMicrotask(() => guard(run)) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run) => soon(() => run({ didTimeout: false, timeRemaining: () => 40 })),
    },
    RNCAsyncStorage: {
      multiGet: (keys, done) =>
        soon(() =>
          done(
            null,
            keys.map((key) => [key, null]),
          ),
        ),
    },
    RNCNetInfo: {
      getCurrentState: answer({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets, frame: BOX } }) },
    RNGestureHandlerModule: { install: () => true },
  }
  const moduleNamed = (name) => (Object.hasOwn(modules, name) ? filled(modules[name]) : null)

  // ── Expo's modules ──
  class Shared {
    addListener = () => ({ remove() {} })
    removeListeners() {}
  }
  class NativeResponse extends Shared {
    get status() {
      return this.answer.status
    }
    get _rawHeaders() {
      return [...this.answer.headers]
    }
    text() {
      return this.answer.text()
    }
  }
  class NativeRequest extends Shared {
    constructor(response) {
      super()
      this.response = response
    }
    async start(url, { method, headers }, body) {
      this.response.answer = await fetch(url, { method, headers, body: body ?? undefined })
    }
  }
  const known = {
    ExponentConstants: { manifest: JSON.stringify(manifest), executionEnvironment: 'bare' },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoLocalization: { getLocales: () => [] },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  }
  const expoModules = Object.fromEntries(
    expoModuleNames(nodeModules).map((name) => [
      name,
      filled(Object.assign(new Shared(), known[name]), (key) => (/^[A-Z]/.test(key) ? Shared : answer(null))),
    ]),
  )

  const phone = vm.createContext({
    ...{ TextEncoder, atob, btoa, clearTimeout, setInterval, clearInterval },
    console: filled({}),
    setTimeout: (run, ms, ...args) => soon(() => run(...args), ms),
    requestAnimationFrame: (run) => soon(() => run(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    RN$handleException: (error) => onCrash(error.stack),
    __turboModuleProxy: moduleNamed,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => moduleNamed(name) }),
    nativeFabricUIManager: filled(views),
    expo: {
      ...{ EventEmitter: Shared, SharedObject: Shared, SharedRef: Shared, NativeModule: Shared },
      modules: expoModules,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  })
  vm.runInContext('globalThis.global = globalThis', phone)
  vm.runInContext(TAKE_AWAY, phone)
  guard(() => vm.runInContext(script, phone, { filename: 'index.android.js' }))
  guard(() => phone.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true }))
  return { texts: () => screen.flatMap(textsOf) }
}
