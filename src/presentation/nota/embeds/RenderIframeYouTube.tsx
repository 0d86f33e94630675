export { RenderIframe as RenderIframeYouTube } from './RenderIframe'
