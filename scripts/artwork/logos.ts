import { readFileSync } from 'node:fs'
import type { Browser } from '@playwright/test'
import type { Colors } from './cast'
import { box, filled, group, type Part, type Point } from './draw'
import { mark, markColor } from './marks'
import { toSvg, type Size } from './output'
import type { Scene, Theme } from './scenes/scene'

// Logos are the only pictures with lettering: the edition's name, in its font.

type Ink = (colors: Colors) => string

export interface Logo {
  size: Size
  /** `nameWidth` is the width of the edition's name at font size 1. */
  layOut: (
    theme: Theme,
    nameWidth: number,
  ) => { parts: Part[]; name: { at: Point; size: number; color: string } }
}

const primary: Ink = colors => colors.primary
const secondary: Ink = colors => colors.secondary
const white: Ink = () => '#FFFFFF'

/** A logo with the mark beside the name. `hasPlate` adds a background in the primary colour. */
const wide = (markInk: Ink, nameInk = markInk, hasPlate = false): Logo => ({
  size: [240, 80],
  layOut: ({ id, colors }, nameWidth) => {
    const size = Math.min(44, (hasPlate ? 132 : 164) / nameWidth)
    const left = (240 - 68 - size * nameWidth) / 2
    return {
      parts: [
        ...(hasPlate ? [filled(colors.primary, box(0, 0, 240, 80, 20))] : []),
        cutOut(id, markInk(colors), [left + 29, 40], 0.38),
      ],
      name: { at: [left + 68, 40 + size * 0.34], size, color: nameInk(colors) },
    }
  },
})

/** A logo with the mark above the name. */
const stacked = (markInk: Ink, nameInk = markInk): Logo => ({
  size: [200, 180],
  layOut: ({ id, colors }, nameWidth) => {
    const size = Math.min(54, 190 / nameWidth)
    return {
      parts: [cutOut(id, markInk(colors), [100, 58], 0.76)],
      name: { at: [100 - (size * nameWidth) / 2, 166], size, color: nameInk(colors) },
    }
  },
})

/** The mark with transparent holes, since a logo does not know its background. */
const cutOut = (id: string, color: string, at: Point, scale: number): Part => ({
  ...group([mark(id, '#FFFFFF', '#000000')], { at, scale }),
  stencilFor: color,
})

/** For editions whose primary colour stands out from both light and dark pages. */
export const colorLogo = wide(primary)
export const colorStackedLogo = stacked(primary)

export const lightPageLogo = wide(primary, secondary)
export const darkPageLogo = wide(primary, white)
export const darkPageStackedLogo = stacked(primary, white)
export const whiteLogo = wide(white)
export const plateLogo = wide(markColor, markColor, true)
/** For a background in the primary colour. */
export const splashLogo = stacked(markColor)

/** The mark on a background of its own, for pages of any colour. */
export const tile: Scene = {
  size: [120, 120],
  draw: ({ id, colors }) => [
    filled(colors.primary, box(0, 0, 120, 120, 28)),
    group([mark(id, markColor(colors), colors.primary)], { at: [60, 60], scale: 0.58 }),
  ],
}

/** Returns a function that converts a logo of the edition to SVG. */
export const prepareLogos = async (browser: Browser, theme: Theme, fontFile: string) => {
  const name = theme.id.replace(/^./, letter => letter.toUpperCase())
  const font = readFileSync(require.resolve(fontFile)).toString('base64')
  const style = `<style>@font-face{font-family:own;src:url(data:font/ttf;base64,${font})}</style>`
  const page = await browser.newPage()
  await page.setContent(`${style}<span style="font:100px own">${name}</span>`)
  await page.evaluate(() => document.fonts.ready.then(() => undefined))
  const { width } = (await page.locator('span').boundingBox())!
  await page.close()
  return (logo: Logo) => {
    const { parts, name: word } = logo.layOut(theme, width / 100)
    const look = `font-family="own" font-size="${word.size}" fill="${word.color}"`
    const text = `<text x="${word.at[0]}" y="${word.at[1]}" ${look}>${name}</text>`
    return toSvg(parts, logo.size).replace('</svg>', `${style}${text}</svg>`)
  }
}
