import { isHostOf } from './embedHosts'

it.each([
  ['https://embed.acast.com/a', true],
  ['ACAST.com:443/a', true],
  ['https://usuario:clave@acast.com/a', true],
  ['https://acast.com:clave@otro.test/a', false],
  ['https://otro.test\\.acast.com/a', false],
  ['https://otro.test/?de=.acast.com', false],
  ['https://podacast.com/a', false],
])('knows where %s leads', (address, isAcast) => expect(isHostOf('acast', address)).toBe(isAcast))
