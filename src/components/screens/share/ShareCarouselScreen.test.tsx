import { act, fireEvent, screen } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { ShareCarouselScreen } from './ShareCarouselScreen'

const setWidth = (width: number) =>
  act(() => Dimensions.set({ window: { width, height: 900, scale: 1, fontScale: 1 } }))

test('the chosen picture stays in its place when a phone is unfolded', () => {
  setWidth(412)
  const card = { componentName: 'FinisherImage', componentIdentifier: 'card', params: {} }
  renderScreen(ShareCarouselScreen, { params: { carouselItems: [card, card] } })
  const pager = screen.getByTestId('share-pager')
  const [scroller] = screen.root.findAll(({ props }) => props.pagingEnabled)
  const scrollTo = jest.spyOn(scroller!.instance, 'scrollTo')
  const scroll = (x: number, pagerWidth: number, pageWidth: number) =>
    fireEvent.scroll(pager, {
      nativeEvent: {
        contentOffset: { x },
        contentSize: { width: 2 * pageWidth },
        layoutMeasurement: { width: pagerWidth },
      },
    })

  scroll(412, 412, 412)
  // Android widens the pager first, in which both pages then fit.
  scroll(0, 840, 412)
  setWidth(840)
  fireEvent(pager, 'contentSizeChange', 1680, 900)
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 840, animated: false })
})
