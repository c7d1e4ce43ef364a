const CONTROL = 'a, button, input, select, textarea, [tabindex="0"]'

/**
 * Ignores the second click of a double click if it lands on another control than the first. That
 * control has only just come up, as in a modal that the first click has opened.
 */
export const ignoreSecondClicks = (): void => {
  let pressed: Element | null = null
  const listener = (event: MouseEvent) => {
    const control = (event.target as Element).closest(CONTROL)
    if (event.detail < 2) pressed = control
    else if (control !== pressed) {
      event.preventDefault()
      event.stopPropagation()
    }
  }
  // The `mousedown` of a second click selects the text under it.
  window.addEventListener('mousedown', listener, true)
  window.addEventListener('click', listener, true)
}
