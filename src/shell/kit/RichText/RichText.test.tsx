import { render, screen } from '@testing-library/react-native'
import { RichText } from './RichText'

test.each(['<1></1>', '<1/>', '<1 />'])('the tag %s gets the text of its span', tag => {
  render(<RichText spans={{ 1: { text: 'home' } }} text={`Go <0>straight</0> ${tag} now`} />)
  expect(screen.root).toHaveTextContent('Go straight home now')
})
