export const getRandomColor = (): string =>
  `#${Array.from({ length: 6 }, () => '0123456789ABCDEF'[Math.floor(Math.random() * 16)]).join('')}`

/** Returns "rgba(18,120,167,0.5)" for "#1278A7" at 50 per cent. */
export const convertHexToRgba = (hex: string, percent: number): string => {
  const digits = hex.replace('#', '')
  const parts = [0, 2, 4].map(start => parseInt(digits.slice(start, start + 2), 16))
  return `rgba(${parts.join(',')},${percent / 100})`
}
