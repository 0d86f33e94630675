import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect, type PropsWithChildren } from 'react'
import { StackScreen, stackOptions } from '@/platform/screenStack'
import { frameOf, useFrameStore } from '@/application/layout/screenFrame'
import type { LookName } from '@/domain/entities/frame'
import type { RootRouteParams } from '@/domain/entities/routes'
import { colors } from '@/presentation/theme/colors'
import { LookProvider } from '@/presentation/theme/look'
import { VideoPlaybackProvider } from '@/presentation/video/VideoPlaybackProvider'
import { log } from '@/shared/lib/log'
import HomeScreen from '@/presentation/portada/HomeScreen'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { LoadedScreen } from './LoadedScreen'
import type { Screen } from './RouteRow'
import { routes } from './routes'
import { lazyScreen, readyScreen, type ScreenSource } from './screenSource'

const Stack = createNativeStackNavigator<RootRouteParams>()

const places = routes
  .filter(({ isEnabled }) => isEnabled?.() ?? true)
  .map(({ name, screenName = name, load, soon, after, look }) => {
    const source = load ? lazyScreen(screenName, load) : readyScreen(screenName, HomeScreen)
    return { name, soon, after, source, component: inBoundary(source, look) }
  })

// The navigator calls its layout as a function, in which hooks would count as its own.
const inStackScreen = ({ children }: PropsWithChildren) => (
  <StackScreen style={{ backgroundColor: colors.white }}>{children}</StackScreen>
)

/** The app's one stack. The frame around it draws the bars, so it has no header of its own. */
export function RootNavigator() {
  useEffect(() => fetchWhenIdle(places.filter(({ soon }) => soon)), [])
  return (
    <Stack.Navigator screenOptions={stackOptions} screenLayout={inStackScreen}>
      {places.map(({ name, component }) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  )
}

/** One after the other, each in an idle moment of its own, so that reading stays smooth. */
function fetchWhenIdle(screens: { source: ScreenSource }[]) {
  const waiting = screens.map(({ source }) => source)
  let task: { cancel: () => void } | undefined
  const next = () => {
    const screen = waiting.shift()
    if (!screen) return
    const goOn = () => {
      task = scheduleIdleTask(next, { timeout: 2000 })
    }
    void screen.load().then(() => {
      // The connection may be back by the time the reader opens the screen.
      screen.forgetFailure()
      goOn()
    })
  }
  task = scheduleIdleTask(next, { timeout: 2000 })
  return () => {
    waiting.length = 0
    task?.cancel()
  }
}

function inBoundary(source: ScreenSource, ownLook?: LookName): Screen {
  function ScreenInBoundary(props: { route: { name: string; key: string; params?: object } }) {
    const { name: routeName, key: routeKey } = props.route
    useEffect(() => {
      const context = { screenName: source.name, route: { routeName, routeKey } }
      log.info('[RootNavigator] screen mounted', context)
      return () => log.info('[RootNavigator] screen unmounted', context)
    }, [routeName, routeKey])
    useEffect(() => fetchWhenIdle(places.filter(({ after }) => after === routeName)), [routeName])
    // A covered screen keeps its own colours, whatever stands above it.
    const look = useFrameStore((state) => frameOf(state, routeKey).look) ?? ownLook
    return (
      <LookProvider look={look}>
        <VideoPlaybackProvider>
          <LoadedScreen source={source} {...props} />
        </VideoPlaybackProvider>
      </LookProvider>
    )
  }
  ScreenInBoundary.displayName = `ScreenBoundary(${source.name})`
  return ScreenInBoundary
}
