import 'react-native-gesture-handler/jestSetup'
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { AppContext } from '@/shell/contexts'
import { getQelStore } from '@/state'
import { ThemeContext } from '@/theme'
import { ScreenHeader } from './ScreenHeader'

const { Navigator, Screen } = createStackNavigator()
const store = getQelStore()

const show = (
  props: ComponentProps<typeof ScreenHeader>,
  { isDark = false, withTitleImage = false } = {},
) =>
  render(
    <Provider store={store}>
      <ThemeContext.Provider value={{ isDark, setColorScheme: () => {} }}>
        <AppContext.Provider value={{ titleImage: 'light.png', darkTitleImage: 'dark.png' }}>
          <NavigationContainer>
            <Navigator screenOptions={{ headerShown: false }}>
              <Screen name="test" initialParams={{ topBarOptions: { withTitleImage } }}>
                {() => <ScreenHeader {...props} />}
              </Screen>
            </Navigator>
          </NavigationContainer>
        </AppContext.Provider>
      </ThemeContext.Provider>
    </Provider>,
  )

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

test.each([
  ['light.png', { withTitleImage: true }],
  ['dark.png', { withTitleImage: true, isDark: true }],
])('a route that asks for it shows %s in place of a title', (uri, options) => {
  show({ title: 'Dashboard', customTitle: <Text>custom</Text> }, options)
  expect(screen.getByLabelText('Dashboard').props.source).toEqual({ uri })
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
