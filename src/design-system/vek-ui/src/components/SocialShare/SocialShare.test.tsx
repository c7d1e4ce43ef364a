import { render, screen, userEvent, waitFor } from '@testing-library/react-native'
import { mixpanelEvents } from '@/tracking/names'
import { SocialShare } from './SocialShare'

const mockOpen = jest.fn()
jest.mock('react-native-share', () => ({ default: { open: mockOpen }, __esModule: true }))

test('a share is counted, then the sheet opens; that it is dismissed is no error', async () => {
  mockOpen.mockRejectedValue(new Error('User did not share'))
  const track = jest.fn()
  const shareOptions = {
    url: 'https://example.org/rain',
    mixpanelParams: { entityType: 'Article', entityId: '1', entitySlug: 'rain' },
  }
  const tracking = { mixpanelService: { track }, mixpanelEvents }
  const { rerender } = render(<SocialShare shareOptions={shareOptions} {...tracking} />)
  await userEvent.press(screen.getByRole('button'))
  expect(track).toHaveBeenCalledWith('Share', {
    pageViewType: 'Article',
    entityId: '1',
    entitySlug: 'rain',
  })
  await waitFor(() => expect(mockOpen).toHaveBeenCalledWith(shareOptions))

  rerender(<SocialShare shareOptions={{ url: 'https://example.org' }} {...tracking} />)
  await userEvent.press(screen.getByRole('button'))
  expect(track).toHaveBeenLastCalledWith('Share', {})
  await waitFor(() => expect(mockOpen).toHaveBeenCalledTimes(2))
})
