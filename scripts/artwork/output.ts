import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { chromium, type Browser } from '@playwright/test'
import { findChromium } from '../chromium.mjs'
import { isGroup, type Curve, type Part } from './draw'

export type Size = readonly [width: number, height: number]

export const openBrowser = async () =>
  chromium.launch({ executablePath: await findChromium(), args: ['--force-color-profile=srgb'] })

export const toSvg = (parts: readonly Part[], [width, height]: Size, ground?: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">` +
  (ground ? `<rect width="${width}" height="${height}" fill="${ground}"/>` : '') +
  `${parts.map(draw).join('')}</svg>`

/** White where the parts are white, and transparent elsewhere. */
export const toSilhouette = (parts: readonly Part[], [width, height]: Size) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">` +
  `<mask id="parts">${parts.map(draw).join('')}</mask>` +
  `<rect width="${width}" height="${height}" fill="#FFFFFF" mask="url(#parts)"/></svg>`

const draw = (part: Part): string => {
  if (isGroup(part)) {
    const { x, y, turn, scale, opacity, clip } = part
    const place = `translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${scale.map(round).join(' ')})`
    const fade = opacity < 1 ? ` opacity="${round(opacity)}"` : ''
    const content = part.parts.map(draw).join('')
    if (part.stencilFor) {
      const paint = `<rect width="100%" height="100%" fill="${part.stencilFor}" mask="url(#stencil)"/>`
      return `<mask id="stencil"><g transform="${place}">${content}</g></mask>${paint}`
    }
    if (!clip) return `<g transform="${place}"${fade}>${content}</g>`
    const outline = toPath(clip)
    // The id is made from the outline, so that two clip paths with the same id are always equal.
    const name = `clip${outline.replace(/[^\d]/g, '')}`
    return (
      `<g transform="${place}"${fade}><clipPath id="${name}"><path d="${outline}"/></clipPath>` +
      `<g clip-path="url(#${name})">${content}</g></g>`
    )
  }
  const { curves, fill = 'none', stroke, width } = part
  const pen = stroke
    ? ` stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`
    : ''
  return `<path d="${curves.map(toPath).join('')}" fill="${fill}"${pen}/>`
}

const toPath = ({ isClosed, points, into, out }: Curve) => {
  const order = [...points.keys(), ...(isClosed ? [0] : [])]
  const commands = order.slice(1).map((end, index) => {
    const start = order[index]!
    const [from, to] = [points[start]!, points[end]!]
    const handles = [
      [from[0] + out[start]![0], from[1] + out[start]![1]],
      [to[0] + into[end]![0], to[1] + into[end]![1]],
    ]
    return `C${[...handles.flat(), ...to].map(round).join(' ')}`
  })
  return `M${points[0]!.map(round).join(' ')}${commands.join('')}${isClosed ? 'Z' : ''}`
}

const round = (value: number) => Math.round(value * 100) / 100

/** Takes screenshots of one size, with `density` pixels to a point. */
const openCamera = async (browser: Browser, [width, height]: Size, density: number) => {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: density })
  return {
    shoot: async (svg: string) => {
      await page.setContent(`<style>body{margin:0}svg{display:block;width:100%}</style>${svg}`)
      await page.evaluate(() => document.fonts.ready.then(() => undefined))
      return page.screenshot({ omitBackground: true })
    },
    close: () => page.close(),
  }
}

export const toPng = async (browser: Browser, svg: string, size: Size, density = 3) => {
  const camera = await openCamera(browser, size, density)
  const picture = await camera.shoot(svg)
  await camera.close()
  return picture
}

/** Writes a video without sound, in the one format that every phone plays. */
export const toVideo = async (
  browser: Browser,
  scene: (moment: number) => readonly Part[],
  {
    size,
    pixels,
    seconds,
    rate = 30,
  }: { size: Size; pixels: number; seconds: number; rate?: number },
  file: string,
) => {
  const folder = mkdtempSync(path.join(tmpdir(), 'frames-'))
  const camera = await openCamera(browser, size, pixels / size[0])
  try {
    for (let frame = 0; frame < seconds * rate; frame++) {
      const picture = await camera.shoot(toSvg(scene(frame / seconds / rate), size))
      writeFileSync(path.join(folder, `${String(frame).padStart(4, '0')}.png`), picture)
    }
    const input = ['-y', '-loglevel', 'error', '-framerate', `${rate}`, '-i', `${folder}/%04d.png`]
    const format = ['-c:v', 'libx264', '-profile:v', 'main', '-level', '4.0', '-pix_fmt', 'yuv420p']
    const quality = ['-preset', 'veryslow', '-tune', 'animation', '-crf', '20', '-an']
    const colors = ['-vf', 'scale=out_color_matrix=bt709', '-colorspace', 'bt709']
    const tags = ['-color_primaries', 'bt709', '-color_trc', 'bt709', '-movflags', '+faststart']
    execFileSync('ffmpeg', [...input, ...colors, ...format, ...quality, ...tags, file])
  } finally {
    await camera.close()
    rmSync(folder, { recursive: true })
  }
}
