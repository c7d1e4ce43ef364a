import { crc32, deflateSync } from 'node:zlib'

import { scene } from './pictureScenes'
import {
  box,
  circle,
  downwards,
  everywhere,
  hsl,
  ring,
  star,
  white,
  type Shape,
} from './pictureShapes'

const MAX_SIDE = 2000
const MAX_HELD = 200

const held = new Map<string, Buffer>()

/** Draws the picture that belongs to a path: always the same one, in colours worked out from it. */
export function drawPicture(path: string, width = 400, height = 300): Buffer {
  const w = side(width, 400)
  const h = side(height, 300)
  const key = `${path} ${w} ${h}`
  const known = held.get(key)
  if (known) return known

  const png = encode(paint(composition(path, w / h), w, h), w, h)
  if (held.size >= MAX_HELD) held.delete(held.keys().next().value!)
  held.set(key, png)
  return png
}

function side(wanted: number, fallback: number): number {
  return wanted >= 1 ? Math.min(Math.round(wanted), MAX_SIDE) : fallback
}

function composition(path: string, ratio: number): Shape[] {
  const seed = crc32(path)
  const hue = (seed >>> 3) % 360
  if (/flag/i.test(path)) return flag(path)
  if (/badge|medal/i.test(path)) return badge(hue, seed)
  if (/avatar|people|users/i.test(path)) return portrait(hue, seed)
  // Transparent around the emblem, since editions put these logos on backgrounds of their own.
  const [, tone] = /(color|white)_logo/.exec(path) ?? []
  if (tone) return emblem(hue, seed, tone === 'white')
  if (/icon|splash|applications|apps\//i.test(path)) return emblem(hue, seed)
  if (/logo|companies/i.test(path)) return mark(hue, seed)
  return scene(path, ratio)
}

/**
 * A logo that fills the whole picture, since some screens crop it to a circle and others to a
 * square.
 */
const mark = (hue: number, seed: number): Shape[] =>
  emblem(hue, seed).map((shape, layer) => (layer ? shape : { ...shape, distance: everywhere }))

function emblem(hue: number, seed: number, isWhite = false): Shape[] {
  const signs = [
    [ring(0, 0, 0.2, 0.07)],
    [star(0, 0, 0.3, 5)],
    [box(-0.12, 0.06, 0.07, 0.16, 0.04), box(0.12, -0.02, 0.07, 0.24, 0.04)],
    [circle(-0.1, 0.06, 0.16), circle(0.14, -0.1, 0.1)],
  ]
  const tone = downwards(hsl(hue, 70, 52), hsl(hue + 30, 75, 40))
  const [plate, sign] = isWhite ? [white, tone] : [tone, white]
  return [
    { distance: box(0, 0, 0.42, 0.42, 0.12), color: plate },
    ...signs[(seed >>> 6) % signs.length]!.map(distance => ({ distance, color: sign })),
  ]
}

function badge(hue: number, seed: number): Shape[] {
  return [
    { distance: star(0, 0, 0.49, 12), color: hsl(hue, 65, 42) },
    {
      distance: circle(0, 0, 0.35),
      color: downwards(hsl(hue, 75, 68), hsl(hue, 70, 52)),
    },
    { distance: ring(0, 0, 0.31, 0.012), color: white, opacity: 0.8 },
    { distance: star(0, 0, 0.2, 5 + (seed % 3)), color: white },
  ]
}

function portrait(hue: number, seed: number): Shape[] {
  const skin = hsl(26, 52, [80, 72, 58, 40][(seed >>> 10) % 4]!)
  const hair = hsl(28, 45, [14, 26, 48][(seed >>> 14) % 3]!)
  return [
    { distance: everywhere, color: downwards(hsl(hue, 65, 82), hsl(hue + 25, 60, 68)) },
    { distance: circle(0, -0.1, 0.215), color: hair },
    { distance: circle(0, 0.56, 0.36), color: hsl(hue + 180, 40, 38) },
    { distance: circle(0, -0.03, 0.18), color: skin },
  ]
}

/** The flag of a language: the French one, or the British one for all others. */
function flag(path: string): Shape[] {
  const [blue, red] = [hsl(222, 85, 30), hsl(352, 80, 46)]
  if (/\/fr\b/.test(path)) {
    return [
      { distance: everywhere, color: white },
      { distance: x => x + 0.22, color: blue },
      { distance: x => 0.22 - x, color: red },
    ]
  }
  const upright = (x: number, y: number) => Math.min(Math.abs(x), Math.abs(y))
  const slanted = (x: number, y: number) => Math.abs(Math.abs(x) * 0.6 - Math.abs(y) * 0.8)
  return [
    { distance: everywhere, color: blue },
    { distance: (x, y) => slanted(x, y) - 0.09, color: white },
    { distance: (x, y) => slanted(x, y) - 0.03, color: red },
    { distance: (x, y) => upright(x, y) - 0.16, color: white },
    { distance: (x, y) => upright(x, y) - 0.09, color: red },
  ]
}

/** Returns the rows of the picture in the form that PNG compresses: a filter byte, then the pixels. */
function paint(shapes: Shape[], width: number, height: number): Buffer {
  const unit = Math.min(width, height)
  const rows = Buffer.alloc(height * (1 + width * 4))
  let at = 0
  for (let row = 0; row < height; row++) {
    at++
    const y = (row + 0.5 - height / 2) / unit
    const layers = shapes
      .map(({ distance, color, opacity = 1 }) => {
        const [red, green, blue] = typeof color === 'function' ? color(y) : color
        return { distance, opacity, red, green, blue, nextColumn: 0 }
      })
      .reverse()
    for (let column = 0; column < width; column++, at += 4) {
      const x = (column + 0.5 - width / 2) / unit
      let red = 0
      let green = 0
      let blue = 0
      let open = 1
      // From the front layer to the back, until the pixel is opaque.
      for (const layer of layers) {
        if (column < layer.nextColumn) continue
        const pixelsAway = layer.distance(x, y) * unit
        // A shape that is far away cannot start within the next few pixels. Dividing by 3 allows
        // for shapes whose distance is only approximate.
        layer.nextColumn = column + pixelsAway / 3
        const cover = Math.min(Math.max(0.5 - pixelsAway, 0), 1)
        const part = cover * layer.opacity * open
        red += layer.red * part
        green += layer.green * part
        blue += layer.blue * part
        open -= part
        if (open < 0.002) break
      }
      const solid = 1 - open
      if (!solid) continue
      rows[at] = red / solid
      rows[at + 1] = green / solid
      rows[at + 2] = blue / solid
      rows[at + 3] = solid * 255
    }
  }
  return rows
}

function encode(rows: Buffer, width: number, height: number): Buffer {
  const header = Buffer.alloc(13)
  header.writeUInt32BE(width, 0)
  header.writeUInt32BE(height, 4)
  header.set([8, 6, 0, 0, 0], 8) // eight bits a channel, colour with transparency
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows, { level: 3 })),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data])
  const result = Buffer.alloc(body.length + 8)
  result.writeUInt32BE(data.length, 0)
  body.copy(result, 4)
  result.writeUInt32BE(crc32(body), body.length + 4)
  return result
}
