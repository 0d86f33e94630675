import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import {
  createContext,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  type PropsWithChildren,
  type ReactNode,
} from 'react'
import { Animated, StyleSheet, useWindowDimensions } from 'react-native'
import { useBackKey } from '@/platform/backKey'
import { Coverable } from '@/platform/coverable'
import { useFront } from '@/application/layout/screenFrame'
import { useReveal } from '@/presentation/components/useReveal'
import { LookProvider } from '@/presentation/theme/look'
import { covers, putLayer, removeLayer, useLayerStore, type LayerContent } from './layerStore'
import { Shield } from './Shield'

const MOVE_MS = 250

const HasHostContext = createContext(false)

/**
 * Draws its content over the screen and its bars, wherever it stands itself. The name decides what lies above what; the
 * order is in layerStore.ts.
 *
 *     <Layer name="sheet" label="Tu credencial" animation="slide" visible={isOpen} onClose={close}>
 *       <Credencial />
 *     </Layer>
 *
 * With `onClose` it covers all that lies below: the phone's back key, Escape and the browser's back button call it, and
 * nothing else answers. Without, it floats: touches beside its content go through. The whole window is its place, so
 * the content keeps clear of the phone's own bars (`useSafeAreaInsets`).
 *
 * The content knows the caller's route and navigation and the colours of the place, but no context from further inside:
 * hand such values in as props. Write it as one component, so that its state and its effects live where it is drawn.
 */
export function Layer(props: LayerContent) {
  // A test of one component needs no host.
  return useContext(HasHostContext) ? <HostedLayer {...props} /> : <LayerFrame {...props} />
}

function HostedLayer({ children, ...layer }: LayerContent) {
  const id = useId()
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)

  useLayoutEffect(() =>
    putLayer({
      ...layer,
      id,
      children: (
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
        </NavigationContext>
      ),
    }),
  )
  useLayoutEffect(() => () => removeLayer(id), [id])
  return null
}

/** Stands once around the app and draws every `Layer` in it. */
export function LayerHost({ children }: PropsWithChildren) {
  const layers = useLayerStore((state) => state.layers)
  const highest = layers.map(covers).lastIndexOf(true)
  const look = useFront('look')

  return (
    <HasHostContext value>
      <Coverable isCovered={highest >= 0} style={styles.app}>
        {children}
      </Coverable>
      <LookProvider look={look}>
        {layers.map(({ id, ...layer }, i) => (
          <LayerFrame key={id} {...layer} isCovered={i < highest} onBack={layers[highest]?.onClose} />
        ))}
      </LookProvider>
      <Shield front={layers[highest]?.id} />
    </HasHostContext>
  )
}

interface LayerFrameProps extends LayerContent {
  isCovered?: boolean
  /** Each layer takes one step back, and the highest one closes, whichever opened last. */
  onBack?: () => void
}

function LayerFrame({ isCovered = false, onBack, ...layer }: LayerFrameProps) {
  const { visible = true, onClose, label, animation = 'none', children } = layer
  const isCovering = covers(layer)
  useBackKey(isCovering, () => (onBack ?? onClose)?.())

  // What moves out stays as it was, whatever its owner has cleared by then.
  const [moving, setMoving] = useState<ReactNode>(null)
  if (visible && animation !== 'none' && moving !== children) setMoving(children)
  const content = visible ? children : moving
  if (!content) return null

  return (
    <Coverable
      isCovered={isCovered || !visible}
      isCovering={isCovering}
      role={isCovering && label ? 'dialog' : undefined}
      aria-label={label}
      style={isCovering ? StyleSheet.absoluteFill : styles.floating}
    >
      {animation === 'none' ? (
        content
      ) : (
        <Moving animation={animation} isOpen={visible} onGone={() => setMoving(null)}>
          {content}
        </Moving>
      )}
    </Coverable>
  )
}

interface MovingProps extends PropsWithChildren {
  animation: 'fade' | 'slide'
  isOpen: boolean
  onGone: () => void
}

function Moving({ animation, isOpen, onGone, children }: MovingProps) {
  const { height } = useWindowDimensions()
  const progress = useReveal(isOpen, MOVE_MS, onGone)
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })
  return (
    <Animated.View
      style={[styles.content, animation === 'fade' ? { opacity: progress } : { transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  floating: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  content: { flex: 1 },
})
