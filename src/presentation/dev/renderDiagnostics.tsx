/* eslint-disable react-hooks/refs, react-hooks/purity -- these hooks watch the renders themselves */
import { memo, useEffect, useRef, useState, type ComponentType } from 'react'
import { log } from '@/shared/lib/log'

// A developer's aids. They watch renders, so the compiler must neither skip nor reorder what they do.

type Values = Record<string, unknown>

interface RenderDiagnosticsOptions {
  /** Reports the count every so many renders. */
  logRenderCount?: number
  detectPropsChanges?: boolean
  detectCallbackChanges?: boolean
  detectObjectChanges?: boolean
}

const SLOW_RENDER_MS = 16.67

/** How often the calling component has been drawn, this time included. */
export function useRenderDebug(_component: string, _props?: Values) {
  'use no memo'
  const count = useRef(0)
  return ++count.current
}

export function useRenderCounter(component: string, every = 5) {
  'use no memo'
  const [startedAt] = useState(() => Date.now())
  const count = useRenderDebug(component)
  useEffect(() => {
    if (count % every) return
    const average = ((Date.now() - startedAt) / count).toFixed(2)
    log.warn(`🔄 [RENDER-DIAGNOSTIC] ${component}: ${count} renders (avg: ${average}ms/render)`)
  })
  return count
}

/** Hands each commit's values to `report` beside those of the commit before. */
function useComparison(values: Values, enabled: boolean, report: (before: Values) => void) {
  'use no memo'
  const before = useRef<Values>(undefined)
  useEffect(() => {
    if (enabled && before.current) report(before.current)
    before.current = { ...values }
  })
}

const pick = (values: Values, names: string[]) => Object.fromEntries(names.map((name) => [name, values[name]]))
const changedNames = (before: Values, now: Values) => Object.keys(now).filter((name) => before[name] !== now[name])

export function usePropsChangeDetector(component: string, props: Values, enabled = true) {
  useComparison(props, enabled, (before) => {
    const changed = changedNames(before, props)
    if (!changed.length) return
    const detail = { changed, before: pick(before, changed), after: pick(props, changed) }
    log.warn(`🔄 [PROPS-CHANGE] ${component} re-rendered due to:`, detail)
  })
}

export function useCallbackChangeDetector(component: string, callbacks: Values, enabled = true) {
  useComparison(callbacks, enabled, (before) => {
    const changed = changedNames(before, callbacks)
    if (changed.length) log.warn(`🔄 [CALLBACK-CHANGE] ${component} callbacks recreated:`, changed)
  })
}

function hasSameContent(before: unknown, now: unknown) {
  if (typeof now !== 'object' || now === null || before === now) return false
  const [old, fresh] = [(before ?? {}) as Values, now as Values]
  return Object.keys(old).length === Object.keys(fresh).length && !changedNames(old, fresh).length
}

export function useObjectReferenceDetector(component: string, objects: Values, enabled = true) {
  useComparison(objects, enabled, (before) => {
    for (const [name, value] of Object.entries(objects)) {
      if (!hasSameContent(before[name], value)) continue
      log.warn(`🔄 [UNNECESSARY-OBJECT-CHANGE] ${component}.${name} reference changed but content is the same`)
    }
  })
}

/** Whether the dependencies differ from those of the render before. */
export function useMemoChangeDetector(component: string, dependencies: unknown[], label = 'memo') {
  'use no memo'
  const last = useRef<{ dependencies: unknown[]; changes: number }>(undefined)
  const before = last.current
  const hasChanged = before !== undefined && dependencies.some((value, i) => value !== before.dependencies[i])
  const changes = (before?.changes ?? 0) + (hasChanged ? 1 : 0)
  last.current = { dependencies, changes }
  if (hasChanged) {
    const detail = { before: before.dependencies, after: dependencies }
    log.warn(`🧠 [MEMO-CHANGE] ${component}.${label} recalculated (${changes} times)`, detail)
  }
  return hasChanged
}

const only = (values: Values, type: 'function' | 'object') =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => typeof value === type && value !== null))

export function useRenderDiagnostics(
  component: string,
  props: Values,
  {
    logRenderCount = 5,
    detectPropsChanges = true,
    detectCallbackChanges = true,
    detectObjectChanges = true,
  }: RenderDiagnosticsOptions = {},
) {
  const renderCount = useRenderCounter(component, logRenderCount)
  usePropsChangeDetector(component, props, detectPropsChanges)
  useCallbackChangeDetector(component, only(props, 'function'), detectCallbackChanges)
  useObjectReferenceDetector(component, only(props, 'object'), detectObjectChanges)
  return { renderCount }
}

/** Times each render of a component. */
export function withRenderProfiler<Props extends object>(Component: ComponentType<Props>, given?: string) {
  const name = given ?? (Component.displayName || Component.name || 'Component')
  function Profiled(props: Props) {
    'use no memo'
    const totals = useRef({ time: 0, renders: 0 })
    const startedAt = performance.now()
    useEffect(() => {
      const time = performance.now() - startedAt
      const { current } = totals
      current.time += time
      current.renders++
      if (time <= SLOW_RENDER_MS) return
      const average = (current.time / current.renders).toFixed(2)
      log.warn(`⚠️ [SLOW-RENDER] ${name}: ${time.toFixed(2)}ms (avg: ${average}ms)`)
    })
    return <Component {...props} />
  }
  return Object.assign(memo(Profiled), { displayName: `withRenderProfiler(${name})` })
}

export function createDiagnosticComponent<Props extends object>(
  Component: ComponentType<Props>,
  given?: string,
  options?: RenderDiagnosticsOptions,
) {
  const name = given ?? (Component.displayName || Component.name)
  function Diagnosed(props: Props) {
    useRenderDiagnostics(name, props as Values, options)
    return <Component {...props} />
  }
  return Object.assign(memo(Diagnosed), { displayName: `Diagnostic(${name})` })
}
