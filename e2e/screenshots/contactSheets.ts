import { mkdirSync, writeFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { viewport } from './options'

export interface Shot {
  title: string
  picture: Buffer
}

const COLUMNS = 8
const GAP = 12

/** Writes the screenshots into a folder of that name, and their contact sheets beside it. */
export const writeSheets = async (page: Page, name: string, shots: Shot[]) => {
  mkdirSync(`screenshots/${name}`, { recursive: true })
  for (const { picture, title } of shots) {
    writeFileSync(`screenshots/${name}/${title.replace(/\W+/g, '-')}.png`, picture)
  }
  const perSheet = COLUMNS * Math.max(1, Math.floor(1800 / viewport.height))
  await page.goto('about:blank')
  await page.setViewportSize({ width: COLUMNS * (viewport.width + GAP) + GAP, height: 100 })
  for (let sheet = 0; sheet * perSheet < shots.length; sheet++) {
    const figures = shots.slice(sheet * perSheet, (sheet + 1) * perSheet).map(figureOf)
    await page.setContent(`<style>${style}</style>${figures.join('')}`)
    await page.screenshot({ path: `screenshots/${name}-${sheet + 1}.png`, fullPage: true })
  }
}

const figureOf = ({ picture, title }: Shot) =>
  `<figure><figcaption>${title.replace('Screen', '')}</figcaption>` +
  `<img src="data:image/png;base64,${picture.toString('base64')}"></figure>`

const style = `
  body { display: flex; flex-wrap: wrap; gap: ${GAP}px; margin: ${GAP}px; background: #6b7280 }
  figure { margin: 0; width: ${viewport.width}px }
  figcaption { color: white; font: 18px/26px sans-serif; overflow: hidden; white-space: nowrap }
  img { display: block }`
