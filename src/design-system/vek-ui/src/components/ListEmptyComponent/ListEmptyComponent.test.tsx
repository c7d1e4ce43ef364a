import { render, screen } from '@testing-library/react-native'
import { Image, StyleSheet } from 'react-native'
import { AnimatedFeedPlaceholder } from '../Placeholder/AnimatedFeedPlaceholder'
import { Placeholder } from '../Placeholder/Placeholder'
import { PlaceholderCard } from '../Placeholder/PlaceholderCard'
import { ListEmptyComponent } from './ListEmptyComponent'

const texts = { title: 'No article yet', description: 'Come back soon' }

test('shows outlines while loading, and only those', () => {
  render(<ListEmptyComponent component="Feed" loading hasPlaceHolder {...texts} />)
  expect(screen.UNSAFE_queryByType(AnimatedFeedPlaceholder)).not.toBeNull()
  expect(screen.queryByText(texts.title)).toBeNull()

  render(
    <ListEmptyComponent component="Article" loading hasPlaceHolder isExplorer cardWidth={300} />,
  )
  const cards = screen.UNSAFE_getAllByType(PlaceholderCard)
  expect(cards).toHaveLength(2)
  expect(StyleSheet.flatten(cards[0]?.findAllByType('View' as never)[0]?.props.style).width).toBe(
    290,
  )

  for (const inputs of [{ loading: true }, { loading: true, hasPlaceHolder: true }]) {
    expect(render(<ListEmptyComponent component="Challenge" {...inputs} />).toJSON()).toBeNull()
  }
  expect(render(<Placeholder />).toJSON()).toBeNull()
})

test.each([
  ['Article', undefined, true],
  ['Feed', undefined, false],
  ['Feed', 'https://pictures.example/run.png', true],
] as const)(
  'an empty list of kind %s with picture %p shows one: %p',
  (component, image, hasPicture) => {
    render(<ListEmptyComponent component={component} image={image} {...texts} />)
    expect(screen.getByText(texts.title)).toBeTruthy()
    expect(screen.getByText(texts.description)).toBeTruthy()
    const picture = screen.UNSAFE_queryByType(Image)
    expect(Boolean(picture)).toBe(hasPicture)
    if (image) expect(picture?.props.source).toEqual({ uri: image })
  },
)
