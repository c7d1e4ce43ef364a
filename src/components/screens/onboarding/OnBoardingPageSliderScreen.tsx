import { useState } from 'react'
import { View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { OnboardingHeader } from '@/shell/kit/OnboardingHeader/OnboardingHeader'
import { OnboardingLogo } from '@/shell/kit/OnboardingHeader/OnboardingLogo'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { defineScreen, useGiveWay } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import type { InputsOf } from '@/state'
import { getThemeToken, makeStyles, textOn, toPoints } from '@/theme'
import { OwnSizePicture } from './OwnSizePicture'
import { StepButton } from './StepButton'
import { useOnboardingStep } from './useOnboardingStep'

/** The pages on which an edition introduces itself, one at a time. */
const Screen = ({ pageSlider = [] }: InputsOf<typeof withOnboardingContext>) => {
  const styles = useStyles()
  const t = useTranslation()
  const goOn = useOnboardingStep()
  const [index, setIndex] = useState(0)
  const pages = pageSlider.filter(({ image, subtitle, title }) => image || subtitle || title)
  const page = pages[index]
  useGiveWay(!page, () => goOn({ replace: true }))
  if (!page) return <ColoredPage ground={styles.ground.backgroundColor} />

  return (
    <ColoredPage contentStyle={styles.page} ground={styles.ground.backgroundColor}>
      <OnboardingHeader hasSkipButton={false} logo={<OnboardingLogo />} />
      {page.image ? <OwnSizePicture picture={page.image} /> : null}
      <View aria-live="polite" style={styles.texts}>
        {page.title ? (
          <BoldText role="heading" style={styles.title}>
            {t(page.title)}
          </BoldText>
        ) : null}
        {page.subtitle ? (
          <RegularText style={styles.subtitle}>{t(page.subtitle)}</RegularText>
        ) : null}
      </View>
      <StepButton
        backgroundColor={styles.next.backgroundColor}
        onPress={() => (index < pages.length - 1 ? setIndex(index + 1) : goOn())}
        title={t('global.button.next')}
      />
    </ColoredPage>
  )
}

export const OnBoardingPageSliderScreen = defineScreen(
  ScreenNames.ONBOARDING_PAGE_SLIDER,
  withOnboardingContext(Screen),
)

const useStyles = makeStyles(theme => {
  const { colors } = theme
  const ground = getThemeToken(theme, 'pageSlider.backgroundColor', colors.white)
  const text = (name: string, size: number, color: string) => {
    const token = <Value,>(key: string, usual: Value) =>
      getThemeToken(theme, `pageSlider.${name}.${key}`, usual)
    const margin = (key: string) => {
      const value = token<number | string>(key, '5%')
      return String(value).endsWith('%') ? (value as `${number}%`) : toPoints(value)[0]
    }
    return {
      color: textOn(ground, token('color', color)),
      fontSize: toPoints(token('fontSize', size))[0],
      marginBottom: margin('marginBottom'),
      marginTop: margin('marginTop'),
      textAlign: 'center',
    } as const
  }
  return {
    ground: { backgroundColor: ground },
    page: { gap: 8, justifyContent: 'space-between' },
    texts: { alignSelf: 'stretch', paddingHorizontal: 24 },
    title: text('title', 16, colors.black),
    subtitle: { ...text('subtitle', 14, colors.grey80), fontWeight: '600' },
    next: {
      backgroundColor: getThemeToken(theme, 'onboardingPageSlider.nextButtonColor', colors.primary),
    },
  }
})
