/**
 * Makes the recordings and cover videos that are missing in this folder, from the demo newspaper's texts and pictures:
 *
 *   npx tsx demo/media/record.ts
 *
 * It needs Debian's espeak-ng, sox and ffmpeg. The newspaper itself only serves the files. To record one anew after a
 * change of its text, delete it first.
 */
import { execFileSync } from 'node:child_process'
import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { autorNamed, notas } from '../content'
import { programas } from '../content/podcasts'
import { pictureRatio, renderPicture } from '../pictures'

const work = mkdtempSync(join(tmpdir(), 'recordings-'))
const file = (name: string) => join(work, name)
const run = (program: string, ...options: (string | number)[]) =>
  execFileSync(program, options.map(String), { stdio: ['ignore', 'ignore', 'inherit'] })

const SHE = 'es-419+f3'
const HE = 'es-419+m3'
/** Enough for a reader to hear that it works. */
const SPOKEN_WORDS = 70

const WOMEN = ['Elena', 'Inés', 'Marisol', 'Lucía', 'Beatriz', 'Nadia']
const voiceOf = (name: string) => (WOMEN.some((woman) => name.startsWith(woman)) ? SHE : HE)

function speak(text: string, voice: string, wav: string) {
  const plain = text.replace(/<[^>]+>/g, '').replace(/[“”]/g, '')
  run('espeak-ng', '-v', voice, '-s', 156, '-w', wav, plain)
}

/** Speech needs few bits: about 2 KB a second. */
function encode(wav: string, target: string) {
  const sound = 'highpass=f=90,equalizer=f=3500:t=q:w=1:g=-4,loudnorm=I=-18'
  run(
    'ffmpeg',
    '-loglevel',
    'error',
    '-y',
    '-i',
    wav,
    '-af',
    sound,
    '-ar',
    24000,
    '-c:a',
    'libopus',
    '-b:a',
    16_000,
    target,
  )
}

function readAloud() {
  for (const { slug, titulo, resumen, cuerpo, autores, audio } of notas) {
    const target = join(__dirname, 'notas', `${slug}.ogg`)
    if (!audio || existsSync(target)) continue
    const sentences = [titulo, resumen, ...cuerpo.filter((bloque) => typeof bloque === 'string')]
      .flatMap((text) => text.split(/(?<=[.!?”]) +/))
      .map((sentence) => (/[.!?”]$/.test(sentence) ? sentence : `${sentence}.`))
    let words = 0
    const spoken = sentences.filter((sentence) => words < SPOKEN_WORDS && (words += sentence.split(' ').length))
    speak(spoken.join(' '), voiceOf(autorNamed(autores[0]!).nombre), file('nota.wav'))
    encode(file('nota.wav'), target)
    console.log(target)
  }
}

/** Each programme opens with a chord of its own on a guitar. */
const CHORDS = [
  'G2 B2 D3 G3 D4 G4',
  'A2 E3 A3 C4 E4 A4',
  'D3 A3 D4 F4 A4 D5',
  'C3 E3 G3 C4 E4 G4',
  'E2 B2 E3 G3 B3 E4',
  'F2 C3 F3 A3 C4 F4',
]

function recordPodcasts() {
  programas.forEach(({ titulo: show, episodios }, i) => {
    for (const { id, titulo, resumen } of episodios) {
      const target = join(__dirname, 'podcasts', `${id}.ogg`)
      if (existsSync(target)) continue
      const strings = CHORDS[i]!.split(' ')
      const chord = ['synth', 2.6, ...strings.flatMap((note) => ['pl', note])]
      const strum = ['delay', ...strings.map((_, n) => n * 0.12), 'remix', '-', 'fade', 0, 2.8, 1.2, 'norm', -6]
      run('sox', '-n', '-r', 22_050, '-c', 1, file('chord.wav'), ...chord, ...strum)
      speak(
        `${show}. ${titulo}. ${resumen} Gracias por escuchar ${show}, de El Trevandal.`,
        i % 2 ? HE : SHE,
        file('talk.wav'),
      )
      run('sox', file('chord.wav'), file('talk.wav'), file('chord.wav'), file('episode.wav'))
      encode(file('episode.wav'), target)
      console.log(target)
    }
  })
}

const SECONDS = 6
const FRAMES = 24 * SECONDS

/** The note's picture, coming a little nearer and going back, so that the end fits the beginning. */
async function filmCovers() {
  for (const { slug, foto, video } of notas) {
    const target = join(__dirname, 'portadas', `${slug}.webm`)
    if (!video || !foto || existsSync(target)) continue
    writeFileSync(file('cover.jpg'), await renderPicture(foto, 1200))
    const height = 2 * Math.round(320 / pictureRatio(foto))
    const nearer = `1+0.07*(1-cos(2*PI*on/${FRAMES}))`
    const move = `scale=3840:-2,zoompan=z='${nearer}':x='iw/2-iw/zoom/2':y='ih/2-ih/zoom/2':d=${FRAMES}:fps=24:s=640x${height}`
    const film = ['-c:v', 'libvpx-vp9', '-crf', 40, '-b:v', 0, '-pix_fmt', 'yuv420p', '-an']
    run(
      'ffmpeg',
      '-loglevel',
      'error',
      '-y',
      '-i',
      file('cover.jpg'),
      '-vf',
      move,
      '-frames:v',
      FRAMES,
      ...film,
      target,
    )
    console.log(target)
  }
}

readAloud()
recordPodcasts()
filmCovers().finally(() => rmSync(work, { recursive: true }))
