import type { ReactNode } from 'react'
import { Dimensions, StyleSheet, View } from 'react-native'
import { BoldText, HorizontalCenteredContainer } from '@/shell/ui'
import { withI18n, type WithI18n } from '@/state'
import { getThemeToken, textOn, useTheme } from '@/theme'
import { SkipLink } from './SkipLink'

interface OnboardingHeaderProps extends Pick<WithI18n, 't'> {
  logo?: ReactNode
  /** A translation key. */
  title?: string
  onPressLater?: () => void
  hasSkipButton?: boolean
  titleColor?: string
  /** The colour behind the header. Defaults to the theme's white. */
  ground?: string
}

const Header = ({
  logo,
  title,
  onPressLater,
  hasSkipButton = true,
  titleColor,
  ground: given,
  t,
}: OnboardingHeaderProps) => {
  const theme = useTheme()
  const { colors, fontColor } = theme
  const color = titleColor || getThemeToken(theme, 'onboarding.header.title.color', colors.black)
  const ground = given ?? colors.white
  return (
    <HorizontalCenteredContainer style={styles.container}>
      {logo || (hasSkipButton && <View style={styles.roomForLink} />)}
      {title ? (
        <BoldText color={textOn(ground, color)} role="heading" size={20} style={styles.title}>
          {t(title)}
        </BoldText>
      ) : null}
      {hasSkipButton && (
        <SkipLink
          color={textOn(ground, fontColor.secondary)}
          onPress={onPressLater}
          style={styles.skip}
        />
      )}
    </HorizontalCenteredContainer>
  )
}

/** The top of an onboarding page: its logo, its title and a link to skip it. */
export const OnboardingHeader = withI18n(Header)

// The margins are smaller on small phones.
const { height } = Dimensions.get('window')

const styles = StyleSheet.create({
  container: { marginTop: height < 600 ? 10 : 20, position: 'relative', width: '100%' },
  title: {
    marginBottom: height < 700 ? 24 : 0,
    marginHorizontal: 32,
    marginTop: height < 700 ? 0 : 24,
    textAlign: 'center',
  },
  skip: { position: 'absolute', right: 20, top: 8 },
  roomForLink: { height: 40 },
})
