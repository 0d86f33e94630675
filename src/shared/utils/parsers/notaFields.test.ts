import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { cleanAuthorName, extractPortadaVideoUrl, onWebsite } from './notaFields'

it.each([
  ['Ana-María  López null', 'Ana María López'],
  ['Undefined', ''],
  ['Nulleando Pérez', 'Nulleando Pérez'],
  [undefined, ''],
])('cleans the author %s', (name, expected) => {
  expect(cleanAuthorName(name)).toBe(expected)
})

const video = 'https://media.trevandal.test/ciclovia.mp4'
it.each([
  [`<video id="video-portada" controls src="${video}"></video>`, video],
  [`<p>Antes</p><video src="${video}" id="video-portada">`, video],
  [`<div id="video-portada"><video src="${video}"></video></div>`, undefined],
  [`<video id="video-portada" data-src="${video}">`, undefined],
  ['<video id="video-portada" src="/ciclovia.mp4">', undefined],
  [undefined, undefined],
])('finds the cover video in %s', (html, expected) => {
  expect(extractPortadaVideoUrl(html)).toBe(expected)
})

it.each([
  ['/resizer/a.jpg', `${WEBSITE_ORIGIN}/resizer/a.jpg`],
  ['//fotos.test/a.jpg', 'https://fotos.test/a.jpg'],
  ['http://fotos.test/a.jpg', 'http://fotos.test/a.jpg'],
  ['javascript:alert(1)', ''],
  [null, ''],
])('reads the address %s', (path, address) => {
  expect(onWebsite(path)).toBe(address)
})
