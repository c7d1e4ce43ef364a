import { ScrollView, View } from 'react-native'
import type { ButtonStyle } from '@/design-system/vek-ui'
import { ScreenContainer } from '@/shell/ui'
import { compose, withI18n, type InputsOf } from '@/state'
import { withStyles } from '@/theme'
import { StepButton } from '../StepButton'
import { OnBoardingTeamSlideContent, type SlideContent } from './OnBoardingTeamSlideContent'
import { TeamBackBar } from './TeamBackBar'

const wrap = compose(withI18n, withStyles(getStyles))

interface SlideProps extends InputsOf<typeof wrap>, SlideContent {
  /** Translation keys. If `buttonText` is empty, there are no buttons. */
  buttonText?: string
  buttonText2?: string
  onPress: () => void
  onPress2?: () => void
  /** Puts the second button below the first. */
  stylesButtonText2?: ButtonStyle
  back?: boolean
}

/** One of the pages that present the club to a member without one. */
const Slide = (props: SlideProps) => {
  const { appLogo, buttonText = 'onboarding.button.next', buttonText2, image, styles } = props
  const { stylesButtonText2, subtitle, t, title } = props
  return (
    <ScreenContainer>
      {props.back && <TeamBackBar />}
      <ScrollView contentContainerStyle={styles.page}>
        <OnBoardingTeamSlideContent
          appLogo={appLogo}
          image={image}
          subtitle={subtitle}
          title={title}
        />
      </ScrollView>
      {buttonText ? (
        <View style={[styles.buttons, !stylesButtonText2 && styles.sideBySide]}>
          <StepButton
            buttonStyle={styles.button}
            onPress={props.onPress}
            title={t(buttonText).toUpperCase()}
          />
          {buttonText2 ? (
            <StepButton
              buttonStyle={[styles.button, stylesButtonText2]}
              onPress={() => props.onPress2?.()}
              title={t(buttonText2).toUpperCase()}
            />
          ) : null}
        </View>
      ) : null}
    </ScreenContainer>
  )
}

export const OnBoardingTeamSlide = wrap(Slide)

function getStyles() {
  return {
    page: { flexGrow: 1 },
    buttons: { alignItems: 'center', justifyContent: 'center', paddingBottom: 24, paddingTop: 12 },
    sideBySide: { flexDirection: 'row', gap: 12, marginHorizontal: 12 },
    button: { flexShrink: 1 },
  } as const
}
