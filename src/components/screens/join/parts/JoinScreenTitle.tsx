import { useNavigation } from '@react-navigation/native'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { AppLogoHeader } from '@/shell/kit/AppLogoHeader/AppLogoHeader'
import type { ScreenNavigation } from '@/shell/navigation'
import { getThemeToken, Text, textOn, toPoints, useRegisteredTheme } from '@/theme'
import { BackButton } from './BackButton'
import { goBackToLanding } from './goBackToLanding'
import { getEntryGround } from './joinStyles'

interface JoinScreenTitleProps {
  title: string
  withBackButton?: boolean
  onCustomBackPressed?: () => unknown
}

/** The top of a page: the back button, the edition's logo and the page's question. */
export const JoinScreenTitle = ({
  onCustomBackPressed,
  title,
  withBackButton = true,
}: JoinScreenTitleProps) => {
  const theme = useRegisteredTheme()
  const navigation = useNavigation<ScreenNavigation>()
  const { height } = useWindowDimensions()
  const color = textOn(
    getEntryGround(theme),
    getThemeToken(theme, 'login.selectEnterprise.titleColor', theme.colors.constWhite),
  )
  const [fontSize] = toPoints(getThemeToken(theme, 'login.selectEnterprise.titleFontSize', '25px'))
  // On small phones the text field needs this space.
  const marginVertical = height < 700 ? 0 : 40
  return (
    <View style={styles.block}>
      {withBackButton && (
        <BackButton onPress={onCustomBackPressed ?? (() => goBackToLanding(navigation))}>
          <Svg height={24} viewBox="0 0 24 24" width={24}>
            <Path
              d="M21 12H4M11 5l-7 7 7 7"
              fill="none"
              stroke={color}
              strokeLinecap="round"
              strokeLinejoin="round"
              strokeWidth={2.5}
            />
          </Svg>
        </BackButton>
      )}
      <AppLogoHeader />
      <Text
        role="heading"
        style={[theme.fontBold, styles.title, { color, fontSize, marginVertical }]}
      >
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { width: '100%' },
  title: { alignSelf: 'center', lineHeight: 31, textAlign: 'center', width: '90%' },
})
