import { Image, View } from 'react-native'
import { toImageSource, type Picture } from '@/shell/contexts'
import { OnboardingDefaultLogo } from '@/shell/kit/OnboardingHeader/OnboardingDefaultLogo'
import { compose, withI18n, type InputsOf } from '@/state'
import { Text, textOn, withStyles, withTheme, type Theme } from '@/theme'

const wrap = compose(withTheme, withI18n, withStyles(getStyles))

export interface SlideContent {
  /** Translation keys. */
  title?: string
  subtitle?: string
  /** Shown only with a subtitle. */
  image?: Picture
  appLogo?: boolean
}

const Content = ({
  appLogo = true,
  image,
  styles,
  subtitle,
  t,
  theme,
  title,
}: InputsOf<typeof wrap> & SlideContent) => (
  <View style={styles.content}>
    {appLogo && <OnboardingDefaultLogo color={theme.colors.primary} />}
    {subtitle && image ? (
      <Image aria-hidden resizeMode="contain" source={toImageSource(image)} style={styles.image} />
    ) : null}
    {title ? (
      <Text role="heading" style={styles.title}>
        {t(title)}
      </Text>
    ) : null}
    {subtitle ? <Text style={styles.subtitle}>{t(subtitle)}</Text> : null}
  </View>
)

export const OnBoardingTeamSlideContent = wrap(Content)

function getStyles({ colors, fontBody1, fontTitle3 }: Theme) {
  const text = {
    color: textOn(colors.white, colors.black),
    marginHorizontal: 24,
    textAlign: 'center',
  } as const
  return {
    content: {
      alignItems: 'center',
      alignSelf: 'stretch',
      flexGrow: 1,
      gap: 16,
      justifyContent: 'center',
    },
    image: { height: 200, width: '100%' },
    title: { ...fontTitle3, ...text },
    subtitle: { ...fontBody1, ...text },
  } as const
}
