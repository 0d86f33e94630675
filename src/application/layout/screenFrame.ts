import { NavigationRouteContext } from '@react-navigation/native'
import { useContext, useLayoutEffect, useRef, type RefObject } from 'react'
import { create } from 'zustand'
import type { AdSlotConfig } from '@/domain/entities/ads'
import type { HeaderNoteConfig, LookName } from '@/domain/entities/frame'

/** What a screen wants of the frame around it. */
export interface ScreenFrame {
  /** The colours of the bars and of everything in the screen. */
  look?: LookName
  /** What the browser's tab is called. */
  title?: string
  /** The slim bar above an article. */
  headerNote?: HeaderNoteConfig
  /** The sticky banner. */
  ad?: AdSlotConfig
  /** Where that banner stands; at the top, unless told. */
  controlledPosition?: 'top' | 'bottom'
  /** It has nothing to read yet, or a failure whose buttons nothing may cover: questions wait. */
  isBare?: boolean
  /** The path of the queue that the player offers here. */
  audioQueue?: string
}

interface FrameState {
  /** By the route's key. A record lives as long as its screen is mounted. */
  frames: Record<string, ScreenFrame | undefined>
  /** The route in front, and what its kind of screen has until it says otherwise. */
  front: { key: string; defaults: ScreenFrame }
}

export const useFrameStore = create<FrameState>(() => ({ frames: {}, front: { key: '', defaults: {} } }))

const NOTHING: ScreenFrame = {}

export const frameOf = ({ frames }: FrameState, key: string) => frames[key] ?? NOTHING

/** Until the container has named its first route there is only one screen. */
const frameInFront = (state: FrameState) =>
  state.front.key ? frameOf(state, state.front.key) : (Object.values(state.frames)[0] ?? NOTHING)

/** One wish of the screen in front. */
export const frontValue =
  <Name extends keyof ScreenFrame>(name: Name) =>
  (state: FrameState): ScreenFrame[Name] =>
    frameInFront(state)[name] ?? state.front.defaults[name]

export const useFront = <Name extends keyof ScreenFrame>(name: Name) => useFrameStore(frontValue(name))

/**
 * The screen in front has said nothing yet, mostly because its code is on its way. What its place usually has keeps its
 * room meanwhile, or the page would jump down for it.
 */
export const useIsFrontSilent = () =>
  useFrameStore(({ front, frames }) => (front.key ? !frames[front.key] : !Object.keys(frames).length))

export function setFrame(key: string, wishes: ScreenFrame) {
  const { frames } = useFrameStore.getState()
  const before = frames[key] ?? NOTHING
  const names = Object.keys(wishes) as (keyof ScreenFrame)[]
  if (names.every((name) => isSame(before[name], wishes[name]))) return
  useFrameStore.setState({ frames: { ...frames, [key]: { ...before, ...wishes } } })
}

/**
 * Tells the frame what the calling screen wants. The frame follows the screen in front by itself, so there is nothing to
 * set at focus or to clear at blur. Several calls of one screen add up.
 */
export function useScreenFrame(wishes: ScreenFrame) {
  const key = useRouteKey()
  const latest = useRef(wishes)

  // Before the screen is painted, or its content would jump down a moment later. Most runs find nothing changed.
  useLayoutEffect(() => {
    latest.current = wishes
    setFrame(key, throughLatest(wishes, latest))
  })
  useLayoutEffect(
    () => () => {
      const frames = { ...useFrameStore.getState().frames }
      const frame = frames[key]
      if (!frame) return
      delete frames[key]
      const own = Object.keys(latest.current)
      const rest = Object.entries(frame).filter(([name]) => !own.includes(name))
      useFrameStore.setState({ frames: rest.length ? { ...frames, [key]: Object.fromEntries(rest) } : frames })
    },
    [key],
  )
}

/** The key of the route whose screen the caller stands in; "" outside every screen. */
export const useRouteKey = () => useContext(NavigationRouteContext)?.key ?? ''

const isPlain = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype

/** Functions are new at each render and always do the latest thing, so they never count as changed. */
function isSame(a: unknown, b: unknown): boolean {
  if (typeof a === 'function' && typeof b === 'function') return true
  if (!isPlain(a) || !isPlain(b)) return Object.is(a, b)
  const names = new Set([...Object.keys(a), ...Object.keys(b)])
  return [...names].every((name) => {
    const [one, other] = [a[name], b[name]]
    return (typeof one === 'function' && typeof other === 'function') || Object.is(one, other)
  })
}

type Action = (...args: unknown[]) => unknown

/** The wishes with each function replaced by one that runs the screen's latest. */
function throughLatest(wishes: ScreenFrame, latest: RefObject<ScreenFrame>): ScreenFrame {
  const entries = Object.entries(wishes).map(([group, value]) => {
    if (!isPlain(value)) return [group, value]
    const fields = Object.entries(value).map(([name, field]) => {
      if (typeof field !== 'function') return [name, field]
      const run: Action = (...args) => {
        const current = latest.current[group as keyof ScreenFrame] as Record<string, Action> | undefined
        return current?.[name]?.(...args)
      }
      return [name, run]
    })
    return [group, Object.fromEntries(fields)]
  })
  return Object.fromEntries(entries) as ScreenFrame
}
