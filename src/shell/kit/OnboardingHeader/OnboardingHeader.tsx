import type { ReactNode } from 'react'
import { Dimensions, Pressable, StyleSheet } from 'react-native'
import { BoldText, HorizontalCenteredContainer } from '@/shell/ui'
import { withI18n, type WithI18n } from '@/state'
import { getThemeToken, useTheme } from '@/theme'

interface OnboardingHeaderProps extends Pick<WithI18n, 't'> {
  logo?: ReactNode
  /** key of the text */
  title: string
  onPressLater?: () => void
  hasSkipButton?: boolean
  titleColor?: string
}

const Header = ({
  logo,
  title,
  onPressLater,
  hasSkipButton = true,
  titleColor,
  t,
}: OnboardingHeaderProps) => {
  const theme = useTheme()
  const { colors, fontColor } = theme
  const color = titleColor || getThemeToken(theme, 'onboarding.header.title.color', colors.black)
  return (
    <HorizontalCenteredContainer style={styles.container}>
      {logo}
      <BoldText size={20} color={color} style={styles.title}>
        {t(title)}
      </BoldText>
      {hasSkipButton && (
        <Pressable hitSlop={12} onPress={onPressLater} role="button" style={styles.skip}>
          <BoldText size={12} color={fontColor.secondary} style={styles.skipText}>
            {t('global.button.skip')}
          </BoldText>
        </Pressable>
      )}
    </HorizontalCenteredContainer>
  )
}

/** Logo and title of an onboarding page, and a way past it. */
export const OnboardingHeader = withI18n(Header)

// Small phones have less room above and below.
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
  skipText: { lineHeight: 20, textTransform: 'uppercase' },
})
