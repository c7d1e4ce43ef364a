/** How many pixels the mouse moves before a list follows it. */
const DRAG_START = 6
/** How many pixels the mouse may move elsewhere and still press what is under it. */
const PRESS_END = 30
/** The part of a page after which a drag goes on to the next one. */
const PAGE_TURN = 0.15
/** Milliseconds in which a page glides into place after a drag. */
const GLIDE = 250

interface Held {
  /** The pressed list that scrolls sideways, if any. */
  list?: HTMLElement
  /** The list's `scrollLeft` before the drag. */
  left: number
  x: number
  y: number
  isDrag: boolean
}

/**
 * A browser scrolls sideways by finger or touchpad only: here a drag with the mouse does it, too. As on
 * a phone, a drag presses nothing at its end.
 */
export const dragListsByMouse = (): void => {
  let held: Held | undefined
  let endGlide = () => {}

  const begin = ({ button, clientX: x, clientY: y, pointerType, target }: PointerEvent) => {
    endGlide()
    held = undefined
    const pressed = target as Element
    if (pointerType !== 'mouse' || button || pressed.closest('input, textarea, select')) return
    const list = findSidewaysList(pressed)
    held = { list, left: list?.scrollLeft ?? 0, x, y, isDrag: false }
  }
  const follow = (event: PointerEvent) => {
    if (!held) return
    if (!event.buttons) return end()
    const x = event.clientX - held.x
    const y = event.clientY - held.y
    if (!held.isDrag) {
      if (Math.abs(y) > Math.max(Math.abs(x), DRAG_START)) held.list = undefined
      if (Math.hypot(x, y) < (held.list ? DRAG_START : PRESS_END)) return
      held.isDrag = true
      // Without this, a list with pages would jump from one to the next during the drag.
      if (held.list && isPaged(held.list)) held.list.style.scrollSnapType = 'none'
    }
    if (held.list) held.list.scrollLeft = held.left - x
  }
  const end = () => {
    const { isDrag, left = 0, list } = held ?? {}
    held = undefined
    if (!isDrag) return
    ignoreClick()
    if (list?.style.scrollSnapType) endGlide = glideToPage(list, left)
  }

  // Without this, dragging would select text, or take a link along.
  const prevent = (event: Event) => held?.list && event.preventDefault()
  window.addEventListener('pointerdown', begin, true)
  window.addEventListener('pointermove', follow, true)
  window.addEventListener('pointerup', end, true)
  window.addEventListener('pointercancel', end, true)
  window.addEventListener('selectstart', prevent, true)
  window.addEventListener('dragstart', prevent, true)
}

/** Returns a function that ends the movement at once. */
const glideToPage = (list: HTMLElement, left: number) => {
  const width = list.clientWidth
  const from = list.scrollLeft
  const turned = Math.abs(from - left) > PAGE_TURN * width ? Math.sign(from - left) : 0
  const to = (Math.round(left / width) + turned) * width
  const start = performance.now()
  const step = (now: number) => {
    const rest = 1 - (now - start) / GLIDE
    if (rest <= 0) return end()
    list.scrollLeft = to + (from - to) * rest ** 3
    frame = requestAnimationFrame(step)
  }
  const end = () => {
    cancelAnimationFrame(frame)
    if (!list.style.scrollSnapType) return
    list.scrollLeft = to
    list.style.scrollSnapType = ''
  }
  let frame = requestAnimationFrame(step)
  return end
}

const isPaged = (list: Element) => getComputedStyle(list).scrollSnapType !== 'none'

const findSidewaysList = (pressed: Element) => {
  for (let each: Element | null = pressed; each; each = each.parentElement) {
    const canMove = each.scrollWidth > each.clientWidth
    if (canMove && /auto|scroll/.test(getComputedStyle(each).overflowX)) return each as HTMLElement
  }
  return undefined
}

/**
 * Ignores the click after a drag, which would press the card on which the drag began. The browser
 * sends that click at once, so a timeout of 0 is enough.
 */
const ignoreClick = () => {
  const ignore = (event: Event) => {
    event.preventDefault()
    event.stopPropagation()
  }
  window.addEventListener('click', ignore, true)
  setTimeout(() => window.removeEventListener('click', ignore, true))
}
