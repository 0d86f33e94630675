export { RenderIframe as RenderIframeFacebook } from './RenderIframe'
