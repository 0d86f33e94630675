export { RenderIframe as InstagramEmbed } from './RenderIframe'
