// Draws the pictures, animations and videos of the editions:
//   npx tsx scripts/artwork/main.ts [edition, "shared", "feed" or "draw" ...] [--no-videos]
// The results are committed: nobody needs this script, its browser or ffmpeg to build or start.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import type { Browser } from '@playwright/test'
import { drawIntro } from './drawIntro'
import { editions, type EditionArtwork } from './editions'
import { feedPictures } from './feed'
import { icons } from './icons'
import { prepareLogos } from './logos'
import { toLottie } from './lottie'
import { openBrowser, toPng, toSilhouette, toSvg, toVideo } from './output'
import { hammer, healthIcon, ringingPhone } from './settings'
import { brush, countedSteps, laurel, privacyBadge, privateProfile, rewardCover } from './shared'
import { clubCard } from './scenes/clubs'

const withVideos = !process.argv.includes('--no-videos')

const write = (file: string, content: string | Uint8Array) => {
  mkdirSync(path.dirname(file), { recursive: true })
  writeFileSync(file, content)
}

const drawEdition = async (browser: Browser, id: string, artwork: EditionArtwork) => {
  const edition = { ...artwork, id }
  const folder = `src/platforms/${id}`
  const drawLogo = await prepareLogos(browser, edition, edition.font)
  const places = {
    [`${folder}/assets`]: edition.pictures,
    [`local-services/logos/${id}`]: edition.inStore ?? {},
  }
  for (const [place, pictures] of Object.entries(places)) {
    for (const [name, picture] of Object.entries(pictures)) {
      const svg = 'draw' in picture ? toSvg(picture.draw(edition), picture.size) : drawLogo(picture)
      write(`${place}/${name}.png`, await toPng(browser, svg, picture.size))
    }
  }
  for (const [name, { size, seconds, draw }] of Object.entries(edition.animations)) {
    const animation = toLottie(moment => draw(edition, moment), size, seconds)
    write(`${folder}/assets/animations/${name}.json`, `${JSON.stringify(animation)}\n`)
  }
  for (const [name, { size, seconds, draw }] of Object.entries(
    (withVideos && edition.videos) || {},
  )) {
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
  const lottel = { ...editions.lottel!, id: 'lottel' }
  const { size, draw } = clubCard
  write('src/assets/img/onboarding/wexa.png', await toPng(browser, toSvg(draw(lottel), size), size))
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

drawAll(process.argv.slice(2).filter(word => !word.startsWith('--'))).catch((error: unknown) => {
  process.stderr.write(`${error instanceof Error ? error.stack : error}\n`)
  process.exitCode = 1
})
