import { convertHexToRgba } from '@/engine/utils/chars'

/** Colour and place of the three stops behind a card's title. Only "#rrggbb" is taken over. */
export const getGradientStops = (backgroundColor: string): string[] => {
  const [clear, half, full] = [0, 70, 100].map(opacity =>
    convertHexToRgba(backgroundColor, opacity),
  )
  return clear && half && full
    ? [`${clear} 0%`, `${half} 40%`, `${full} 100%`]
    : ['rgba(0, 0, 0, 0) 0%', 'rgba(0, 0, 0, 0.7) 40%', 'rgba(0, 0, 0, 1) 100%']
}

/** The same as a gradient view takes them. */
export const splitStops = (stops: string[]) => {
  const parts = stops.map(stop => {
    const end = stop.lastIndexOf(' ')
    return { color: stop.slice(0, end), location: parseFloat(stop.slice(end)) / 100 }
  })
  return {
    colors: parts.map(({ color }) => color) as [string, string, string],
    locations: parts.map(({ location }) => location) as [number, number, number],
  }
}
