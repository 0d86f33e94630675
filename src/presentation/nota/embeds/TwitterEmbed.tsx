export { RenderIframe as TwitterEmbed } from './RenderIframe'
