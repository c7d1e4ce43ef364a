import { fireEvent, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { renderScreen } from '@/start/testing/renderScreen'
import { getQelStore } from '@/state'
import { ScreenHeader } from './ScreenHeader'

const store = getQelStore()

const show = (
  props: ComponentProps<typeof ScreenHeader>,
  { isDark = false, withTitleImage = false } = {},
) =>
  renderScreen(<ScreenHeader {...props} />, {
    contexts: {
      AppContext: { titleImage: '//pictures/light.png', darkTitleImage: '//pictures/dark.png' },
    },
    isDark,
    params: { topBarOptions: { withTitleImage } },
    store,
  })

test('the back button and the avatar win over pieces of the screen', () => {
  const backAction = jest.fn()
  show({
    title: 'Settings',
    withBack: true,
    backAction,
    leftComponent: <Text>left</Text>,
    withProfile: true,
    rightComponent: <Text>right</Text>,
  })
  expect(screen.queryByText(/left|right/)).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: /back/ }))
  expect(backAction).toHaveBeenCalledWith()
})

test('the status bar covers nothing of the header', () => {
  renderScreen(
    <SafeAreaInsetsContext.Provider value={{ top: 47, right: 0, bottom: 34, left: 0 }}>
      <ScreenHeader title="Settings" />
    </SafeAreaInsetsContext.Provider>,
  )
  const views = screen.UNSAFE_getAllByType(View)
  expect(views.map(({ props }) => StyleSheet.flatten(props.style)?.paddingTop)).toContain(47)
})

test.each([
  ['light.png', { withTitleImage: true }],
  ['dark.png', { withTitleImage: true, isDark: true }],
])('a route that asks for it shows %s in place of a title', (name, options) => {
  show({ title: 'Dashboard', customTitle: <Text>custom</Text> }, options)
  expect(screen.getByLabelText('Dashboard').props.source).toEqual({ uri: `//pictures/${name}` })
  expect(screen.queryByText('custom')).toBeNull()
})

test.each([
  ['Amélie  Du Pont', 'ADP'],
  ['', '??'],
])('a member called %j without a picture is %s', (name, initials) => {
  store.dispatch({ type: 'GET_USER_SUCCESS', user: { _id: 'a1', name } })
  show({ withProfile: true })
  expect(screen.getByText(initials)).toBeTruthy()
})
