import { registerRootComponent } from 'expo'
import { App } from '@/App'
import { prefetchPortada } from '@/application/portada/prefetchPortada'

void prefetchPortada()
registerRootComponent(App)
