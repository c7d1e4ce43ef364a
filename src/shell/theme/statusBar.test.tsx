import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { act, render, screen } from '@testing-library/react-native'
import { StatusBar, View } from 'react-native'
import { getTheme, registerTheme } from '@/theme'
import { StatusBarArea, useStatusBarGround } from './StatusBarArea'

const getLook = () => ({
  ground: screen.UNSAFE_getAllByType(View)[0]?.props.style.backgroundColor,
  signs: screen.UNSAFE_getByType(StatusBar).props.barStyle,
})

const screenOn = (color?: string) =>
  function Screen() {
    useStatusBarGround(color)
    return null
  }

test('the status bar can be read on the screen in front from the moment it shows', () => {
  registerTheme(() => ({}))
  const looks = {
    dark: { ground: '#102030', signs: 'light-content' },
    bright: { ground: '#F9B113', signs: 'dark-content' },
    plain: { ground: getTheme().colors.white, signs: 'dark-content' },
  }
  const navigation = createNavigationContainerRef<Record<keyof typeof looks, undefined>>()
  const Tab = createBottomTabNavigator()
  render(
    <>
      <StatusBarArea />
      <NavigationContainer ref={navigation}>
        <Tab.Navigator>
          <Tab.Screen name="dark" component={screenOn('#102030')} />
          <Tab.Screen name="bright" component={screenOn('#F9B113')} />
          <Tab.Screen name="plain" component={screenOn()} />
        </Tab.Navigator>
      </NavigationContainer>
    </>,
  )
  expect(getLook()).toEqual(looks.dark)
  for (const next of ['bright', 'plain', 'dark', 'bright', 'dark'] as const) {
    act(() => navigation.navigate(next))
    expect(getLook()).toEqual(looks[next])
  }
})
