import { act, fireEvent, screen } from '@testing-library/react-native'
import { useEpisodeStore } from '@/application/podcasts/useEpisodeStore'
import { useShowsStore } from '@/application/podcasts/useShowsStore'
import { parsePodcast, parsePodcastEpisodes } from '@/shared/utils/parsers/parsePodcast'
import { renderInApp } from '../../../test/renderInApp'
import { PodcastHome } from './PodcastHome'

jest.mock('@/platform/audioPlayer', () => ({ openSound: jest.fn() }))

const episodesOf = (showTitle: string, ...days: number[]) =>
  parsePodcastEpisodes(
    days.map((day) => ({
      _id: `${showTitle}-${day}`,
      title: `Día ${day}`,
      publishDate: `2026-03-0${day}`,
      audio: '/a',
    })),
    showTitle,
  ).episodes

const answer = (...episodes: ReturnType<typeof episodesOf>) =>
  act(() => useEpisodeStore.getState().setData({ episodes, fechaActualizacion: Date.now() }))

/** Each once, though the carousel has no end. */
const cards = () => [
  ...new Set(screen.getAllByLabelText(/^Reproducir/).map((card): string => card.props.accessibilityLabel)),
]

it('shows what is new, or the episodes of the chosen show, also after a refresh', () => {
  useShowsStore.setState({
    data: parsePodcast([
      { _id: 'mesa', title: 'La Mesa', lastEditedDate: '2026-03-01' },
      { _id: 'cine', title: 'Cine', lastEditedDate: '2026-03-01' },
    ]),
  })
  answer(...episodesOf('La Mesa', 2, 4), ...episodesOf('Cine', 3))
  renderInApp(PodcastHome, { name: 'PodcastScreen' })
  expect(cards()).toEqual(expect.arrayContaining(['Reproducir episodio: Día 4, La Mesa']))
  expect(cards()).not.toContain('Reproducir episodio: Día 2, La Mesa')

  fireEvent.press(screen.getByRole('tab', { name: 'Cine' }))
  expect(cards().sort()).toEqual(['Reproducir episodio: Día 3, Cine', 'Reproducir lo más reciente de Cine'])

  answer(...episodesOf('La Mesa', 2, 4), ...episodesOf('Cine', 5))
  expect(cards().sort()).toEqual(['Reproducir episodio: Día 5, Cine', 'Reproducir lo más reciente de Cine'])
})
