import type { ReactElement } from 'react'
import { ArrowSelect, ArrowTail, Bell, Linkedin, Running, WarningRound } from '.'

const { renderToStaticMarkup } = require('react-dom/server.node') as {
  renderToStaticMarkup: (element: ReactElement) => string
}

const gradient = { gradientId: 'g', gradientColor1: 'red', gradientColor2: 'blue' }

test.each<[string, ReactElement, RegExp]>([
  [
    'no input',
    <Running key="" />,
    /^<span class="ds-icons ds-icons--running"><svg transform="scale\(1 1\)" [^>]*><title><\/title><g fill-rule/,
  ],
  [
    'a gradient',
    <Running key="" color="green" {...gradient} />,
    /<linearGradient id="g".*"red".*"blue".*<g fill="url\(#g\)"/,
  ],
  [
    'half a gradient',
    <Running key="" color="green" {...gradient} gradientColor2="" />,
    /<\/title><g fill="green"/,
  ],
  ['a flip', <Bell key="" scaleFlip="flipWidth" />, /scale\(1 -1\)/],
  ['a suffix of two words', <WarningRound key="" />, /"ds-icons ds-icons--warning round"/],
  ['a colour that is not taken', <Linkedin key="" color="green" />, /^(?!.*green)/],
  ['the chevron, down unless told', <ArrowSelect key="" />, /rotate\(-180 5 3\)/],
  ['the arrow, up', <ArrowTail key="" rotate={0} />, /rotate\(-90 7.5 5.5\)/],
])('the markup of an icon with %s', (_, icon, markup) => {
  expect(renderToStaticMarkup(icon)).toMatch(markup)
})
