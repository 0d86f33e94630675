import { expect, test } from './fixtures'

test('the banner leaves the top well into a page, and the page stays where it is', async ({ page }) => {
  const banner = page.getByText('responsive_article_sticky', { exact: true })
  const bannerTop = async () => (await banner.boundingBox())?.y ?? 0
  for (const place of ['/', '/deportes', '/nacion/escuelas-estrenan-bebederos/']) {
    await page.goto(place)
    await expect(banner).toBeVisible()
    expect(await bannerTop()).toBeLessThan(200)

    // Whatever lies in the middle of the screen at the end of the scroll.
    const seen = await page.evaluateHandle(() => {
      const atCentre = () => document.elementFromPoint(innerWidth / 2, innerHeight * 0.6)!
      let scroller = atCentre()
      while (scroller.scrollHeight <= scroller.clientHeight + 300) scroller = scroller.parentElement!
      scroller.scrollTop = 600
      return atCentre()
    })
    const before = await seen.boundingBox()
    await expect.poll(bannerTop).toBeGreaterThan(600)
    expect(await seen.boundingBox()).toEqual(before)
  }
})
