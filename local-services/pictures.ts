import { crc32, deflateSync } from 'node:zlib'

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

type Color = [red: number, green: number, blue: number]

/**
 * One layer of a drawing. The middle of the picture is (0, 0) and its shorter side is 1 long.
 * `distance` is negative inside the shape and positive outside of it.
 */
interface Shape {
  distance: (x: number, y: number) => number
  color: Color | ((y: number) => Color)
  opacity?: number
}

function composition(path: string, ratio: number): Shape[] {
  const seed = crc32(path)
  const hue = seed % 360
  if (/flag/i.test(path)) return flag(hue)
  if (/badge|medal/i.test(path)) return badge(hue, seed)
  if (/avatar|people|users/i.test(path)) return portrait(hue)
  // Editions lay these on grounds of their own.
  const [, tone] = /(color|white)_logo/.exec(path) ?? []
  if (tone) return emblem(hue, seed, tone === 'white')
  if (/logo|icon|splash|companies|applications|apps\//i.test(path)) return mark(hue, seed)
  return landscape(hue, seed, ratio)
}

function landscape(hue: number, seed: number, ratio: number): Shape[] {
  const phase = (seed >>> 9) % 7
  const sunAt = (((seed >>> 4) % 5) / 5 - 0.4) * Math.max(ratio, 1)
  const hill = (level: number, size: number, speed: number) => (x: number, y: number) =>
    level + size * Math.sin(x * speed + phase + level * 9) - y
  return [
    {
      distance: everywhere,
      color: downwards(hsl(hue, 70, 58), hsl(hue + 40, 85, 84)),
    },
    { distance: circle(sunAt, -0.12, 0.13), color: hsl(hue + 60, 95, 92), opacity: 0.9 },
    { distance: hill(0.1, 0.08, 3.1), color: hsl(hue + 15, 45, 56) },
    { distance: hill(0.24, 0.06, 4.3), color: hsl(hue + 5, 50, 43) },
    { distance: hill(0.38, 0.04, 2.4), color: hsl(hue - 10, 55, 30) },
  ]
}

const mark = (hue: number, seed: number): Shape[] => [
  { distance: everywhere, color: hsl(hue, 60, 96) },
  ...emblem(hue, seed),
]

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

function portrait(hue: number): Shape[] {
  return [
    {
      distance: everywhere,
      color: downwards(hsl(hue, 65, 78), hsl(hue + 25, 60, 62)),
    },
    { distance: circle(0, 0.56, 0.36), color: hsl(hue + 180, 40, 38) },
    { distance: circle(0, -0.06, 0.2), color: hsl(28, 55, 74) },
  ]
}

function flag(hue: number): Shape[] {
  return [
    { distance: everywhere, color: white },
    { distance: x => x + 0.2, color: hsl(hue, 70, 42) },
    { distance: x => 0.2 - x, color: hsl(hue + 140, 70, 45) },
  ]
}

const white: Color = [255, 255, 255]
const everywhere = () => -1

// Math.hypot is many times slower.
const length = (x: number, y: number) => Math.sqrt(x * x + y * y)

const circle = (cx: number, cy: number, radius: number) => (x: number, y: number) =>
  length(x - cx, y - cy) - radius

const ring =
  (cx: number, cy: number, radius: number, thickness: number) => (x: number, y: number) =>
    Math.abs(length(x - cx, y - cy) - radius) - thickness

const box =
  (cx: number, cy: number, halfWidth: number, halfHeight: number, corner: number) =>
  (x: number, y: number) => {
    const dx = Math.abs(x - cx) - halfWidth + corner
    const dy = Math.abs(y - cy) - halfHeight + corner
    return length(Math.max(dx, 0), Math.max(dy, 0)) + Math.min(Math.max(dx, dy), 0) - corner
  }

const star = (cx: number, cy: number, radius: number, points: number) => (x: number, y: number) => {
  const angle = Math.atan2(x - cx, cy - y)
  const step = (2 * Math.PI) / points
  const fromTip = Math.abs(angle - Math.round(angle / step) * step) / (step / 2)
  const inner = points > 8 ? 0.86 : 0.5
  return length(x - cx, y - cy) - radius * (1 - (1 - inner) * fromTip)
}

/** A colour that goes over into another one from the top to the bottom. */
function downwards(from: Color, to: Color) {
  const [red, green, blue] = from.map((value, channel) => to[channel]! - value) as Color
  return (y: number): Color => {
    const share = Math.min(Math.max(y + 0.5, 0), 1)
    return [from[0] + red * share, from[1] + green * share, from[2] + blue * share]
  }
}

function hsl(hue: number, saturation: number, lightness: number): Color {
  const light = lightness / 100
  const spread = (saturation / 100) * Math.min(light, 1 - light)
  return [0, 8, 4].map(offset => {
    const k = (offset + (hue + 360) / 30) % 12
    return 255 * (light - spread * Math.max(-1, Math.min(k - 3, 9 - k, 1)))
  }) as Color
}

/** Gives the rows of the picture in the form that PNG compresses: a filter byte, then the pixels. */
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
        return { distance, opacity, red, green, blue }
      })
      .reverse()
    for (let column = 0; column < width; column++, at += 4) {
      const x = (column + 0.5 - width / 2) / unit
      let red = 0
      let green = 0
      let blue = 0
      let open = 1
      // From the front to the back, until nothing shines through.
      for (const layer of layers) {
        const cover = Math.min(Math.max(0.5 - layer.distance(x, y) * unit, 0), 1)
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
