import { usePodcastEpisodes } from '@/application/podcasts/usePodcastEpisodes'
import { PodcastHome } from './PodcastHome'

// Apart from what it shows, which other screens fall back on: a screen that others ask for by name would come with the
// app's first script.
export default function PodcastScreen() {
  usePodcastEpisodes()
  return <PodcastHome />
}
