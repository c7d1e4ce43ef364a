import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Image } from 'react-native'
import { getTheme } from '@/theme'
import { UserAvatar } from '../UserAvatar/UserAvatar'
import { Avatar } from './Avatar'
import { LetterAvatar } from './LetterAvatar'

const picture = () => screen.UNSAFE_queryByType(Image)

test.each<[string, (address: string) => ReactElement]>([
  ['UserAvatar', address => <UserAvatar picture={address} initials="AB" />],
  ['Avatar', address => <Avatar source={address} title="AB" />],
])('a failed picture of %s gives way to the initials until there is another', (_, draw) => {
  const { rerender } = render(draw('one.png'))
  expect(screen.queryByText('AB')).toBeNull()
  fireEvent(picture()!, 'error')
  expect(picture()).toBeNull()
  expect(screen.getByText('AB')).toBeTruthy()

  rerender(draw('two.png'))
  expect(picture()?.props.source).toEqual({ uri: 'two.png' })
  // The first picture gets another try, since it may exist by now.
  fireEvent(picture()!, 'error')
  rerender(draw('one.png'))
  expect(picture()).not.toBeNull()
})

test.each([
  [{ firstName: 'ana', lastName: 'bell' }, 'ab'],
  [{ firstName: '🎽 Ana', lastName: 'Bell' }, '🎽B'],
  [{ firstName: 'Ana', lastName: 'Bell', initials: 'X' }, 'X'],
  [{ firstName: 'Ana', lastName: undefined }, 'A'],
])('the initials of %j', (names, initials) => {
  render(<UserAvatar {...names} size={64} fontSize="14px" />)
  expect(screen.getByText(initials)).toHaveStyle({ fontSize: 14 })
})

test('an avatar without a picture and a name draws nothing', () => {
  expect(render(<UserAvatar firstName="" />).toJSON()).toBeNull()
})

test('initials can be read on a ground that is as grey as they usually are', () => {
  const { disabled } = getTheme().colors
  render(<UserAvatar initials="AB" backgroundColor={disabled} />)
  expect(screen.getByText('AB')).not.toHaveStyle({ color: disabled })
})

test('the letter avatar shows one whole character, and can be pressed where there is an action', async () => {
  const onPress = jest.fn()
  render(<LetterAvatar title="🎽 runners" source="" onPress={onPress} />)
  expect(screen.getByText('🎽')).toBeTruthy()
  await userEvent.press(screen.getByRole('button', { name: '🎽 runners' }))
  expect(onPress).toHaveBeenCalledTimes(1)

  render(<LetterAvatar title="runners" />)
  expect(screen.queryByRole('button')).toBeNull()
})
