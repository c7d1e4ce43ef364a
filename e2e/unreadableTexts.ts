/**
 * Runs in the page. Returns the texts with too little contrast to their background. White needs a
 * contrast of 2.5, as on the buttons, and every other colour 4.5. Skips texts over a gradient.
 */
export const unreadableTexts = () => {
  const rgbaOf = (color: string) => (color.match(/[\d.]+/g) ?? []).map(Number)
  const luminanceOf = (color: string) => {
    const [red = 0, green = 0, blue = 0] = rgbaOf(color).map(value => {
      const part = value / 255
      return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
    })
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue
  }
  const groundOf = (element: Element | null): string | undefined => {
    if (!element) return 'rgb(255, 255, 255)'
    const { backgroundColor, backgroundImage } = getComputedStyle(element)
    if (backgroundImage !== 'none') return undefined
    const [, , , alpha = 1] = rgbaOf(backgroundColor)
    return alpha === 1 ? backgroundColor : groundOf(element.parentElement)
  }
  const isText = (element: Element) =>
    element.checkVisibility({ checkOpacity: true }) &&
    [...element.childNodes].some(node => node.nodeType === Node.TEXT_NODE && node.nodeValue?.trim())
  return [...document.querySelectorAll('#root *')].filter(isText).flatMap(element => {
    const ground = groundOf(element)
    if (!ground) return []
    const { color } = getComputedStyle(element)
    const lights = [luminanceOf(color), luminanceOf(ground)]
    const contrast = (Math.max(...lights) + 0.05) / (Math.min(...lights) + 0.05)
    const least = color === 'rgb(255, 255, 255)' ? 2.5 : 4.5
    return contrast < least ? [`${element.textContent} (${contrast.toFixed(2)})`] : []
  })
}
