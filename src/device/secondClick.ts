const CONTROL = 'a, button, input, select, textarea, [tabindex="0"]'
/** In pixels. Browsers on phones count quick taps as a double click even if they are some 100 apart. */
const SAME_PLACE = 24

/**
 * Ignores the second click of a double click if it lands in the same place, but on another control.
 * That control has only just come up, as in a modal that the first click has opened.
 */
export const ignoreSecondClicks = (): void => {
  let first: Press | undefined
  const listener = (event: MouseEvent) => {
    const { clientX: x, clientY: y } = event
    const target = event.target as Element
    const press = { control: target.closest(CONTROL), modal: target.closest('[aria-modal]'), x, y }
    if (event.detail > 1 && first && isStray(press, first)) {
      event.preventDefault()
      event.stopPropagation()
    } else first = press
  }
  // The `mousedown` of a second click selects the text under it.
  window.addEventListener('mousedown', listener, true)
  window.addEventListener('click', listener, true)
}

interface Press {
  control: Element | null
  modal: Element | null
  x: number
  y: number
}

const isStray = (press: Press, first: Press) =>
  press.control !== first.control &&
  Math.hypot(press.x - first.x, press.y - first.y) < SAME_PLACE &&
  !isSameIcon(press, first)

/**
 * A second press on the same icon is meant, as on "Back" of the previous screen. But a button with a
 * text, as "Confirm", may answer another question, and a cross below a modal closes something else.
 */
const isSameIcon = ({ control, modal }: Press, first: Press) => {
  const label = control?.getAttribute('aria-label')
  return (
    Boolean(label) &&
    label === first.control?.getAttribute('aria-label') &&
    !control?.textContent &&
    modal === first.modal
  )
}
