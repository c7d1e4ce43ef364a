import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { getIsI18nLoaded } from '@/i18n'
import {
  createInjector,
  getConnectedUser,
  getIsClientInit,
  loading,
  useSession,
  type InputsOf,
  type RootState,
} from '@/state'
import { useTheme, useThemeContext } from '@/theme'
import { RootNavigator } from './RootNavigator'

const injectStart = createInjector({
  state: (state: RootState) => ({
    isLoaded: Boolean(getIsClientInit(state) && getIsI18nLoaded(state) && !loading(state)),
    user: getConnectedUser(state),
  }),
})

interface ContainerProps extends InputsOf<typeof injectStart> {
  areFontsLoaded: boolean
}

/** Everything that the member navigates. It opens once client, texts and member have been loaded. */
const Container = ({ areFontsLoaded, isLoaded, user }: ContainerProps) => {
  useSession()
  const theme = useNavigationTheme()
  // A later load, after a sign-in for example, does not close it again.
  const [isOpen, setIsOpen] = useState(false)
  if (areFontsLoaded && isLoaded && !isOpen) setIsOpen(true)
  return (
    isOpen && (
      <NavigationContainer documentTitle={noDocumentTitle} theme={theme}>
        <RootNavigator user={user} />
      </NavigationContainer>
    )
  )
}

/** The grounds that show between and behind the screens. */
const useNavigationTheme = () => {
  const { colors } = useTheme()
  const { isDark } = useThemeContext()
  return useMemo(
    () => ({
      ...DefaultTheme,
      dark: isDark,
      colors: {
        ...DefaultTheme.colors,
        background: colors.white,
        card: colors.white,
        primary: colors.primary,
        border: colors.grey40,
      },
    }),
    [colors, isDark],
  )
}

const noDocumentTitle = { enabled: false }

export const AppNavigationContainer = injectStart(Container)
