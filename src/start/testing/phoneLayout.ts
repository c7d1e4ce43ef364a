import { screen } from '@testing-library/react-native'
import { Dimensions, StyleSheet, type LayoutRectangle } from 'react-native'
import type { ReactTestRendererJSON as HostElement } from 'react-test-renderer'
import { loadYoga, type Config, type Node, type Yoga } from 'yoga-layout/load'

// Lays out what a test has rendered with Yoga, as phones do: its rules differ from a browser's. No
// font is loaded, so the sizes of texts are rough.

const [width, height] = [390, 844]

// Modules read the size of the window when they load, so tests import this file before them.
Dimensions.set({ window: { width, height, scale: 3, fontScale: 1 } })

let yoga: Yoga
let config: Config
beforeAll(async () => {
  yoga = await loadYoga()
  config = yoga.Config.create()
  // React Native's own setting.
  config.setErrata(yoga.ERRATA_ALL)
  // Without rounding, a text is never higher than the button around it.
  config.setPointScaleFactor(0)
})

interface Box {
  element: HostElement
  style: Style
  /** Its place within the parent. */
  layout: LayoutRectangle
  /** Its place in the window. */
  area: Area
  children: Box[]
}

interface Area {
  left: number
  top: number
  right: number
  bottom: number
}

/** Lays out the rendered screen. */
export const layOut = () => {
  const children = [screen.toJSON() ?? []].flat()
  const root = build({ type: 'View', props: { style: { height, width } }, children })
  root.node.calculateLayout(width, height)
  const box = root.place({ left: 0, top: 0 })
  root.node.freeRecursive()
  return box
}

/** Calls each `onLayout`, as a phone does after the first layout. */
export const reportLayout = ({ children, element, layout }: Box) => {
  element.props.onLayout?.({ nativeEvent: { layout }, persist: () => {} })
  children.forEach(reportLayout)
}

/**
 * Returns the buttons outside the window that no scrolling leads to, and the texts outside their own
 * button. Whatever can be pressed counts as a button.
 */
export const findLostButtons = (box: Box, reachable = box.area, button?: Box): string[] => {
  const { area, children, element, style } = box
  const lost: string[] = []
  if (element.props.onClick) {
    button = box
    if (!contains(reachable, area)) lost.push(`The button "${nameOf(element)}" is out of reach`)
  } else if (button && element.type === 'Text' && !contains(button.area, area)) {
    lost.push(`"${textOf(element)}" lies outside the button "${nameOf(button.element)}"`)
  }

  if (element.type === 'Modal') reachable = area
  if (style.overflow === 'hidden' || style.overflow === 'scroll') {
    reachable = overlap(reachable, area)
  }
  const isInView = reachable.left < reachable.right && reachable.top < reachable.bottom
  if (element.type === 'RCTScrollView' && isInView) {
    // Scrolling ends where the content's own area ends, even if something overflows it.
    const { bottom, left, right, top } = children.at(-1)!.area
    reachable = { ...reachable, ...(element.props.horizontal ? { left, right } : { bottom, top }) }
  }
  return [...lost, ...children.flatMap(child => findLostButtons(child, reachable, button))]
}

const nameOf = (element: HostElement): string =>
  element.props['aria-label'] ?? element.props.accessibilityLabel ?? textOf(element)

const textOf = (node: HostElement | string): string =>
  typeof node === 'string' ? node : (node.children ?? [node.props.value ?? '']).map(textOf).join('')

const overlap = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
})

const contains = (outer: Area, inner: Area) =>
  inner.left > outer.left - 1 &&
  inner.top > outer.top - 1 &&
  inner.right < outer.right + 1 &&
  inner.bottom < outer.bottom + 1

interface Built {
  node: Node
  /** Returns the boxes once the node is laid out. */
  place: (parent: Pick<Area, 'left' | 'top'>) => Box
}

const build = (element: HostElement, contentStyle?: unknown): Built => {
  const { children, props, type } = element
  const isText = type === 'Text' || (type === 'TextInput' && props.multiline)
  const scrollStyle = type === 'RCTScrollView' && {
    flexDirection: props.horizontal ? 'row' : 'column',
  }
  const style = StyleSheet.flatten([
    nativeStyles[type],
    scrollStyle,
    contentStyle,
    props.style,
    // The current values of a style that Reanimated animates.
    props.jestAnimatedStyle?.value,
  ]) as Style
  const node = yoga.Node.create(config)
  applyStyle(node, style)
  if (isText) node.setMeasureFunc(limit => measureText(element, style, limit))

  const inner = (isText ? [] : (children ?? []))
    .filter(child => typeof child !== 'string')
    .map(child => build(child, scrollStyle && [scrollStyle, props.contentContainerStyle]))
  inner.forEach((child, index) => node.insertChild(child.node, index))

  const place: Built['place'] = parent => {
    const { height, left: x, top: y, width } = node.getComputedLayout()
    const [left, top] = type === 'Modal' ? [0, 0] : [parent.left + x, parent.top + y]
    const area = { left, top, right: left + width, bottom: top + height }
    const layout = { x, y, width, height }
    return { area, children: inner.map(child => child.place(area)), element, layout, style }
  }
  return { node, place }
}

/** Styles that React Native's own components set, which their mocks leave out. */
const nativeStyles: Record<string, Style> = {
  Modal: { height, position: 'absolute', width },
  RCTRefreshControl: { position: 'absolute' },
  RCTScrollView: { flexGrow: 1, flexShrink: 1, overflow: 'scroll' },
}

/** Takes half of the font size for the width of each letter. */
const measureText = (element: HostElement, style: Style, limit: number) => {
  const fontSize = Number(style.fontSize ?? 14)
  const room = Number.isNaN(limit) ? Infinity : Math.max(limit, fontSize)
  const length = (textOf(element).length * fontSize) / 2
  const lines = Math.min(Math.ceil(length / room) || 1, element.props.numberOfLines || Infinity)
  return {
    width: Math.min(length, room),
    height: lines * Number(style.lineHeight ?? fontSize * 1.2),
  }
}

type Style = Record<string, number | string | undefined>

const applyStyle = (node: Node, style: Style) => {
  const set = (name: string, value: number | string) => {
    const setter = `set${name[0]!.toUpperCase()}${name.slice(1)}` as 'setWidth'
    node[setter](value as number)
  }
  for (const name of lengths) if (style[name] !== undefined) set(name, style[name])
  for (const [name, kind] of Object.entries(choices)) {
    const choice = `${kind}_${String(style[name]).replace('-', '_').toUpperCase()}`
    if (choice in yoga) set(name, yoga[choice as 'ALIGN_AUTO'])
  }
  edges.forEach((edge, number) => {
    node.setMargin(number, style[`margin${edge}`] as number)
    node.setPadding(number, style[`padding${edge}`] as number)
    node.setBorder(number, style[`border${edge}Width`] as number)
    node.setPosition(number, style[edge.toLowerCase() || 'inset'] as number)
  })
  if (style.position === 'absolute') node.setPositionType(yoga.POSITION_TYPE_ABSOLUTE)
  gaps.forEach((gap, number) => node.setGap(number, style[gap] as number))
}

const lengths = [
  ...['width', 'minWidth', 'maxWidth', 'height', 'minHeight', 'maxHeight'],
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio'],
]
const choices = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
}
// Both are in the order of Yoga's numbers.
const edges = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical', '']
const gaps = ['columnGap', 'rowGap', 'gap']
