export { RenderIframe as RenderIframeSpotify } from './RenderIframe'
