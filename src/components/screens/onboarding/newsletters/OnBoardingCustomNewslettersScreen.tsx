import { Image, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { toImageSource } from '@/shell/contexts'
import { ColoredPage } from '@/shell/kit/ColoredPage/ColoredPage'
import { OnboardingHeader } from '@/shell/kit/OnboardingHeader/OnboardingHeader'
import { defineScreen, useGiveWay } from '@/shell/navigation'
import { RegularText } from '@/shell/ui'
import { getThemeToken, makeStyles, textOn, toPoints } from '@/theme'
import { StepButton } from '../StepButton'
import { useOnboardingStep } from '../useOnboardingStep'
import { CustomEmailNotificationsModel } from './CustomEmailNotificationsModel'
import { NewsletterCheckbox } from './NewsletterCheckbox'

/** One checkbox for each kind of newsletter. Skipping saves the choices too. */
const Screen = () => {
  const styles = useStyles()
  const t = useTranslation()
  const goOn = useOnboardingStep()
  const model = CustomEmailNotificationsModel()
  const { displayedEmailNotifications: boxes, image, logo, subtitle, title } = model
  const ground = styles.ground.backgroundColor
  const save = () => goOn({ first: model.saveEmailNotificationUserChoices })
  const isEmpty = !boxes.length && !image && !logo && !subtitle && !title
  useGiveWay(isEmpty, () => goOn({ replace: true }))
  if (isEmpty) return <ColoredPage ground={ground} />

  return (
    <ColoredPage contentStyle={styles.page} ground={ground}>
      <View style={styles.head}>
        <OnboardingHeader
          ground={ground}
          logo={
            logo ? (
              <Image
                aria-hidden
                resizeMode="contain"
                source={toImageSource(logo)}
                style={styles.logo}
              />
            ) : undefined
          }
          onPressLater={save}
          title={title}
        />
        {subtitle ? <RegularText style={styles.subtitle}>{t(subtitle)}</RegularText> : null}
      </View>
      {image ? (
        <View style={styles.pictureRoom}>
          <Image
            aria-hidden
            resizeMode="contain"
            source={toImageSource(image)}
            style={styles.picture}
          />
        </View>
      ) : null}
      <View style={styles.boxes}>
        {boxes.map(({ isChecked, label, marginTop }, position) => (
          <NewsletterCheckbox
            ground={ground}
            key={position}
            label={label}
            marginTop={marginTop}
            onChange={value => model.onCheckChange(position, value)}
            value={isChecked}
          />
        ))}
      </View>
      <StepButton
        backgroundColor={styles.save.backgroundColor}
        onPress={save}
        title={t('onboarding.newsletter.button.title')}
      />
    </ColoredPage>
  )
}

export const OnBoardingCustomNewslettersScreen = defineScreen(
  ScreenNames.ONBOARDING_CUSTOM_NEWSLETTERS,
  Screen,
)

const useStyles = makeStyles(theme => {
  const { colors, fontColor } = theme
  const ground = getThemeToken(theme, 'customNewsletters.backgroundColor', colors.black)
  const [logoWidth] = toPoints(getThemeToken(theme, 'customNewsletters.logo.width', '40px'))
  const inset = { alignSelf: 'stretch', marginHorizontal: 36 } as const
  return {
    ground: { backgroundColor: ground },
    page: { gap: 0 },
    head: { alignSelf: 'stretch', flexGrow: 2 },
    // The top margin keeps a wide logo clear of the skip link.
    logo: { height: 40, marginBottom: 8, marginTop: 32, width: logoWidth },
    subtitle: {
      ...inset,
      color: textOn(ground, fontColor.primary),
      marginTop: 16,
      textAlign: 'center',
    },
    pictureRoom: { ...inset, flexGrow: 4, minHeight: 100 },
    picture: { height: '100%', position: 'absolute', width: '100%' },
    boxes: { ...inset, flexGrow: 3, paddingBottom: 24 },
    save: {
      backgroundColor: getThemeToken(theme, 'onboardingPageSlider.nextButtonColor', colors.primary),
    },
  }
})
