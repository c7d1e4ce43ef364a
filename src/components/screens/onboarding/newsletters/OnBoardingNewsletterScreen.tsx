import { useEffect } from 'react'
import { Image, useWindowDimensions, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { VectorAnimation } from '@/device/VectorAnimation'
import type { VectorAnimationSource } from '@/device/vectorAnimationTypes'
import { toImageSource, type Picture } from '@/shell/contexts'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { OnboardingHeader } from '@/shell/kit/OnboardingHeader/OnboardingHeader'
import { OnboardingLogo } from '@/shell/kit/OnboardingHeader/OnboardingLogo'
import { withOnboardingContext } from '@/shell/kit/OnboardingHeader/withOnboardingContext'
import { defineScreen } from '@/shell/navigation'
import { RegularText } from '@/shell/ui'
import { compose, createInjector, withI18n, type InputsOf } from '@/state'
import { getThemeToken, makeStyles } from '@/theme'
import { mixpanelEvents, mixpanelParams, mixpanelValues } from '@/tracking'
import { StepButton } from '../StepButton'
import { trackOnboarding } from '../trackOnboarding'
import { useOnboardingStep } from '../useOnboardingStep'
import { saveEmailChoices } from './saveEmailChoices'

const wrap = compose(
  createInjector({ actions: { saveEmailChoices } }),
  withOnboardingContext,
  withI18n,
)

/** Subscribes the member to all of the client's e-mails with one press. */
const Screen = ({ newsletter, saveEmailChoices: save, t }: InputsOf<typeof wrap>) => {
  const styles = useStyles()
  const { height } = useWindowDimensions()
  const goOn = useOnboardingStep()
  useEffect(() => trackOnboarding(mixpanelEvents.NEWSLETTER_PROMPT_SHOWN), [])

  const accept = () => {
    trackAnswer(mixpanelValues.ACCEPT)
    save(() => true)
  }
  const skip = () => trackAnswer(mixpanelValues.SKIP)
  const { image, isImage } = newsletter ?? {}
  return (
    // A low window has no height to spare for the padding.
    <ColoredPage
      contentStyle={[styles.page, height >= 700 && { paddingBottom: height / 10 }]}
      ground={styles.ground.backgroundColor}
    >
      <OnboardingHeader
        logo={<OnboardingLogo />}
        onPressLater={() => goOn({ first: skip })}
        title="onboarding.newsletter.title"
      />
      <View aria-hidden style={styles.media}>
        {image && isImage ? (
          <Image resizeMode="cover" source={toImageSource(image as Picture)} style={styles.media} />
        ) : null}
        {image && !isImage ? (
          <VectorAnimation
            autoPlay
            loop
            resizeMode="cover"
            source={image as VectorAnimationSource}
          />
        ) : null}
      </View>
      <RegularText size={16} style={styles.description}>
        {t('onboarding.newsletter.description')}
      </RegularText>
      <StepButton
        backgroundColor={styles.accept.backgroundColor}
        onPress={() => goOn({ first: accept })}
        title={t('onboarding.newsletter.button.title')}
      />
    </ColoredPage>
  )
}

export const OnBoardingNewsletterScreen = defineScreen(
  ScreenNames.ONBOARDING_NEWSLETTER,
  wrap(Screen),
)

const trackAnswer = (action: string) =>
  trackOnboarding(mixpanelEvents.NEWSLETTER_PROMPT_FINISHED, { [mixpanelParams.ACTION]: action })

const useStyles = makeStyles(theme => ({
  ground: { backgroundColor: theme.colors.white },
  page: { gap: 12, justifyContent: 'space-between' },
  media: { height: 200, overflow: 'hidden', width: 200 },
  description: { marginHorizontal: 24, textAlign: 'center' },
  accept: {
    backgroundColor: getThemeToken(
      theme,
      'onboarding.button.newsletter.backgroundColor',
      theme.colors.primary,
    ),
  },
}))
