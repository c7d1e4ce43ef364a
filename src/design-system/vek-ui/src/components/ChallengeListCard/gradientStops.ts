import { convertHexToRgba } from '@/engine/utils/chars'

/**
 * The three colour stops behind a card's title. Colours in another form than "#rrggbb" become
 * black.
 */
export const getGradientStops = (backgroundColor: string): string[] => {
  const [clear, half, full] = [0, 70, 100].map(opacity =>
    convertHexToRgba(backgroundColor, opacity),
  )
  return clear && half && full
    ? [`${clear} 0%`, `${half} 40%`, `${full} 100%`]
    : ['rgba(0, 0, 0, 0) 0%', 'rgba(0, 0, 0, 0.7) 40%', 'rgba(0, 0, 0, 1) 100%']
}

/** Converts the stops to the `colors` and `locations` of a `LinearGradient`. */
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
