/** One slide of the large carousels. */
export interface CarouselItem {
  id: string
  /** `uri` is "" when the note has no picture. */
  image: { uri: string }
  title: string
  subtitle: string
  displayDate: string
  credits: string[]
  section?: string
  portadaVideoUrl?: string
  /** The note's own address, when it is known. */
  url?: string
}
