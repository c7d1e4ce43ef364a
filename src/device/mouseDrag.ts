/** A move of fewer pixels is still a press. */
const DRAG_START = 6
/** The part of a page after which a drag goes on to the next one. */
const PAGE_TURN = 0.15
/** Milliseconds that a page takes to its place. */
const GLIDE = 250

interface Drag {
  list: HTMLElement
  x: number
  y: number
  /** Where the list stood. */
  left: number
  isMoving: boolean
}

/** A browser scrolls sideways by finger or touchpad only: here a drag with the mouse does it, too. */
export const dragListsByMouse = (): void => {
  let held: Drag | undefined
  let endGlide = () => {}

  const begin = ({ button, clientX: x, clientY: y, pointerType, target }: PointerEvent) => {
    endGlide()
    const list = pointerType === 'mouse' && button === 0 && findSidewaysList(target as Element)
    held = list ? { list, x, y, left: list.scrollLeft, isMoving: false } : undefined
  }
  const follow = (event: PointerEvent) => {
    if (!held) return
    if (!event.buttons) return end()
    const { left, list, x, y } = held
    if (!held.isMoving) {
      if (Math.abs(event.clientY - y) > DRAG_START) return end()
      if (Math.abs(event.clientX - x) < DRAG_START) return
      held.isMoving = true
      // A list with pages would jump from one to the next.
      if (getComputedStyle(list).scrollSnapType !== 'none') list.style.scrollSnapType = 'none'
    }
    list.scrollLeft = left + x - event.clientX
  }
  const end = () => {
    const drag = held
    held = undefined
    if (!drag?.isMoving) return
    ignoreClick()
    if (drag.list.style.scrollSnapType) endGlide = glideToPage(drag)
  }

  // Dragging would else mark texts, or take a link along.
  const prevent = (event: Event) => held && event.preventDefault()
  window.addEventListener('pointerdown', begin, true)
  window.addEventListener('pointermove', follow, true)
  window.addEventListener('pointerup', end, true)
  window.addEventListener('pointercancel', end, true)
  window.addEventListener('selectstart', prevent, true)
  window.addEventListener('dragstart', prevent, true)
}

/** The function that it gives ends the movement at once. */
const glideToPage = ({ left, list }: Drag) => {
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

const findSidewaysList = (pressed: Element) => {
  if (pressed.closest('input, textarea, select')) return undefined
  for (let each: Element | null = pressed; each; each = each.parentElement) {
    const canMove = each.scrollWidth > each.clientWidth
    if (canMove && /auto|scroll/.test(getComputedStyle(each).overflowX)) return each as HTMLElement
  }
  return undefined
}

/** The release would press the card on which the drag began. The browser sends its click at once. */
const ignoreClick = () => {
  const ignore = (event: Event) => {
    event.preventDefault()
    event.stopPropagation()
  }
  window.addEventListener('click', ignore, true)
  setTimeout(() => window.removeEventListener('click', ignore, true))
}
