// Apart from what it shows, which other screens fall back on: a screen that others ask for by name would come with the
// app's first script.
export { PodcastHome as default } from './PodcastHome'
