export { RenderIframe as RenderIframeAcast } from './RenderIframe'
