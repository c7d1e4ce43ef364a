import { screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { renderScreen } from '@/start/testing/renderScreen'
import { compose, createInjector, withI18n, type InputsOf, type WithI18n } from '@/state'
import { withStyles, withTheme } from '@/theme'
import { defineScreen, readParams, type ScreenProps } from '.'
import { withAppContext } from '../contexts'
import { withThemeContext } from '../theme'

const { IMAGE_PREVIEW } = ScreenNames

test('all kinds of wrappers make one list, outermost first', () => {
  const wrap = compose(
    createInjector({ state: () => ({ level: 1 }) }),
    withI18n,
    withAppContext,
    withStyles({ text: { margin: 3 } }),
    withTheme,
    withThemeContext,
    createInjector({ state: () => ({ level: 'inner' }) }),
  )
  const Screen = (props: InputsOf<typeof wrap> & ScreenProps<typeof IMAGE_PREVIEW>) => {
    const { isDark, isFennrow, level, route, styles, t, theme } = props
    const told = [level.trim(), t('global.error'), isFennrow, isDark, route.params?.imageSource]
    return <Text style={[theme.fontBold, styles.text]}>{told.join(' ')}</Text>
  }
  renderScreen(defineScreen(IMAGE_PREVIEW, wrap(Screen)), { params: { imageSource: 'a.png' } })
  expect(screen.getByText('inner global.error true false a.png')).toHaveStyle({ margin: 3 })
})

test('what a link delivers as a text passes for nothing else', () => {
  const params = { id: 'a1', page: 2, isOwn: false, onDone: () => {}, ids: ['a'], team: { a: 1 } }
  const read = (given?: object) =>
    readParams(
      { params: given as typeof params },
      {
        id: 'text',
        page: 'number',
        isOwn: 'flag',
        onDone: 'function',
        ids: 'list',
        team: 'record',
      },
    )
  expect(read(params)).toEqual(params)
  expect(read({ id: 'a1', page: '2', isOwn: 'false', onDone: 'x', ids: 'a', team: 'x' })).toEqual({
    id: 'a1',
    page: 2,
  })
  expect(read({ id: ['a1'], page: '', team: [] })).toEqual({})
  expect(read()).toEqual({})
})

/** Never called: the type check fails if the compiler accepts one of these mistakes. */
export const mistakes = ({ navigation, route }: ScreenProps<typeof IMAGE_PREVIEW>) => {
  // @ts-expect-error An unknown route
  navigation.navigate('noSuchScreen')
  // @ts-expect-error A parameter of another type
  navigation.push(IMAGE_PREVIEW, { imageSource: 3 })
  // @ts-expect-error An unknown parameter
  navigation.replace(IMAGE_PREVIEW, { imageSource: '', size: 3 })
  // @ts-expect-error A parameter read as another kind
  readParams(route, { imageSource: 'flag' })
  // @ts-expect-error A screen of an unknown route
  defineScreen('noSuchScreen', () => null)

  const wrap = compose(withTheme)
  const forgetful = wrap((_: InputsOf<typeof wrap> & WithI18n) => null)
  // @ts-expect-error A forgotten wrapper
  defineScreen(IMAGE_PREVIEW, forgetful)
  // @ts-expect-error An input of another type
  wrap((_: { theme: string }) => null)
}
