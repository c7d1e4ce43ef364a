// Draws the pictures, animations and videos of the editions:
//   npx tsx scripts/artwork/main.ts [edition, "shared", "feed" or "draw" ...]
// The results are committed: nobody needs this script, its browser or ffmpeg to build or start.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import type { Browser } from '@playwright/test'
import { drawIntro } from './drawIntro'
import { editions, type EditionArtwork } from './editions'
import { feedPictures } from './feed'
import { icons } from './icons'
import { toLottie } from './lottie'
import { openBrowser, toPng, toSilhouette, toSvg, toVideo } from './output'
import { hammer, healthIcon, ringingPhone } from './settings'
import { brush, countedSteps, laurel, privacyBadge, privateProfile, rewardCover } from './shared'

const write = (file: string, content: string | Uint8Array) => {
  mkdirSync(path.dirname(file), { recursive: true })
  writeFileSync(file, content)
}

const drawEdition = async (browser: Browser, id: string, edition: EditionArtwork) => {
  const folder = `src/platforms/${id}`
  for (const [name, { size, draw }] of Object.entries(edition.pictures)) {
    write(`${folder}/assets/${name}.png`, await toPng(browser, toSvg(draw(edition), size), size))
  }
  for (const [name, { size, seconds, draw }] of Object.entries(edition.animations)) {
    const animation = toLottie(moment => draw(edition, moment), size, seconds)
    write(`${folder}/assets/animations/${name}.json`, `${JSON.stringify(animation)}\n`)
  }
  for (const [name, { size, seconds, draw }] of Object.entries(edition.videos ?? {})) {
    const file = `${folder}/assets/${name}.mp4`
    mkdirSync(path.dirname(file), { recursive: true })
    await toVideo(browser, moment => draw(edition, moment), { size, pixels: 960, seconds }, file)
  }
  for (const [name, icon] of Object.entries(icons(edition))) {
    const { size, ground, density, isSilhouette, parts } = icon
    const svg = isSilhouette ? toSilhouette(parts, size) : toSvg(parts, size, ground)
    write(`${folder}/icon/${name}.png`, await toPng(browser, svg, size, density))
  }
}

const drawShared = async (browser: Browser) => {
  const pictures = {
    'onboarding/brush': brush,
    'onboarding/connectgooglefitsteptracker': countedSteps,
    'consent/privacyBadge': privacyBadge,
    'onboarding/healthicon': healthIcon,
    hammer,
    pushAuthorizations: ringingPhone,
    'profile/privateProfile': privateProfile,
    'rewards/rewards_default': rewardCover,
  }
  for (const [name, { size, draw }] of Object.entries(pictures)) {
    write(`src/assets/img/${name}.png`, await toPng(browser, toSvg(draw(), size), size))
  }
  const { lottel } = editions
  const { size, draw } = lottel!.pictures['images/onboarding/team/wexa']!
  write(
    'src/assets/img/onboarding/wexa.png',
    await toPng(browser, toSvg(draw(lottel!), size), size),
  )
  write('src/assets/img/laurel.png', await toPng(browser, laurel.svg, laurel.size))
}

const filmDrawIntro = async (browser: Browser) => {
  const { draw, seconds, size } = drawIntro
  for (const [name, ground] of Object.entries({ 'iw-light': '#FFFFFF', 'iw-dark': '#1C1E22' })) {
    const file = `src/components/screens/instantWin/${name}.mp4`
    await toVideo(browser, moment => draw(ground, moment), { size, pixels: 720, seconds }, file)
  }
}

const drawAll = async (chosen: readonly string[]) => {
  const isWanted = (id: string) => !chosen.length || chosen.includes(id)
  const browser = await openBrowser()
  try {
    for (const [id, edition] of Object.entries(editions)) {
      if (isWanted(id)) await drawEdition(browser, id, edition)
    }
    if (isWanted('shared')) await drawShared(browser)
    for (const [file, { size, draw }] of isWanted('feed') ? Object.entries(feedPictures) : []) {
      write(file, await toPng(browser, toSvg(draw(), size), size))
    }
    if (isWanted('draw')) await filmDrawIntro(browser)
  } finally {
    await browser.close()
  }
}

drawAll(process.argv.slice(2)).catch((error: unknown) => {
  process.stderr.write(`${error instanceof Error ? error.stack : error}\n`)
  process.exitCode = 1
})
