import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { act, render, screen } from '@testing-library/react-native'
import { StatusBar, View } from 'react-native'
import { getTheme, registerTheme } from '@/theme'
import { StatusBarArea, withStatusBar } from '.'

const getLook = () => ({
  ground: screen.UNSAFE_getAllByType(View)[0]?.props.style.backgroundColor,
  signs: screen.UNSAFE_getByType(StatusBar).props.barStyle,
})

test('the status bar can be read on the screen in front, and on one that asks for nothing', () => {
  registerTheme(() => ({ colors: { secondary: '#102030' } }))
  const usual = { ground: getTheme().colors.white, signs: 'dark-content' }
  const colored = { ground: '#102030', signs: 'light-content' }
  const navigation = createNavigationContainerRef<{ landing?: object; plain: undefined }>()
  const Tab = createBottomTabNavigator()
  const Landing = withStatusBar({ withThemeColor: true })(() => null)
  render(
    <>
      <StatusBarArea />
      <NavigationContainer ref={navigation}>
        <Tab.Navigator>
          <Tab.Screen name="landing" component={Landing} />
          <Tab.Screen name="plain">{() => null}</Tab.Screen>
        </Tab.Navigator>
      </NavigationContainer>
    </>,
  )
  expect(getLook()).toEqual(usual)
  act(() => navigation.setParams({ isLoaded: true }))
  expect(getLook()).toEqual(colored)
  act(() => navigation.navigate('plain'))
  expect(getLook()).toEqual(usual)
  act(() => navigation.goBack())
  expect(getLook()).toEqual(colored)
})
