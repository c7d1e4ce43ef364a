import { useEffect, useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { RatingFeedbackModal } from '@/components/screens/tabs/dashboard'
import { getStoreUrl } from '@/config/build'
import { VekButton } from '@/design-system/vek-ui'
import { openOutside } from '@/device/openOutside'
import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { RegularBoldTitle } from '@/shell/ui'
import { readableOn, useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { Glyph } from '../drawings/Glyph'
import { FlushedIcon, GrinHeartsIcon } from '../drawings/icons'
import { RateAppIllustration } from '../drawings/illustrations'
import { MoreMenuRow } from '../menu/MoreMenuRow'

/** Milliseconds for the first modal to close, since iOS cannot show a second one beside it. */
const PAUSE = 500

/** Sends members who like the application to the store, and those who do not to the help desk. */
export const RateApp = () => {
  const t = useTranslation()
  const [step, setStep] = useState<'closed' | 'rating' | 'between' | 'feedback'>('closed')
  useEffect(() => {
    if (step !== 'between') return
    const timer = setTimeout(() => setStep('feedback'), PAUSE)
    return () => clearTimeout(timer)
  }, [step])
  const close = () => setStep('closed')
  return (
    <>
      <MoreMenuRow
        leftIcon={<Glyph color="#DB8BDF" name="heart" />}
        onPress={() => setStep('rating')}
        title={t('more.rate')}
        trackerName={mixpanelParams.APP_RATING}
      />
      <RateAppModal
        isOpen={step === 'rating'}
        onClose={close}
        onPressDislike={() => setStep('between')}
      />
      <RatingFeedbackModal isOpen={step === 'feedback'} onClose={close} />
    </>
  )
}

interface RateAppModalProps {
  isOpen: boolean
  onClose: () => void
  onPressDislike: () => void
}

const RateAppModal = ({ isOpen, onClose, onPressDislike }: RateAppModalProps) => {
  const t = useTranslation()
  const { carnation, primary } = useTheme().colors
  const like = () => {
    track(mixpanelParams.LIKE)
    const storePage = getStoreUrl()
    if (storePage) openOutside(storePage)
  }
  const dislike = () => {
    if (!isOpen) return
    track(mixpanelParams.DISLIKE)
    onPressDislike()
  }
  return (
    <AppModal isVisible={isOpen} label={t('more.modal.rating.title')} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <RateAppIllustration />
        <RegularBoldTitle role="heading" style={styles.title}>
          {t('more.modal.rating.title')}
        </RegularBoldTitle>
        <Answer
          ground={primary}
          icon={<GrinHeartsIcon color={readableOn(primary)} />}
          onPress={like}
          title={t('more.modal.rating.like')}
        />
        <Answer
          ground={carnation}
          icon={<FlushedIcon color={readableOn(carnation)} />}
          onPress={dislike}
          title={t('more.modal.rating.dislike')}
        />
      </ScrollView>
    </AppModal>
  )
}

interface AnswerProps {
  ground: string
  icon: ReactNode
  title: string
  onPress: () => void
}

const Answer = ({ ground, ...button }: AnswerProps) => (
  <VekButton
    {...button}
    backgroundColor={ground}
    buttonStyle={styles.button}
    titleStyle={styles.buttonTitle}
    type="round"
  />
)

const track = (actionName: string) =>
  MixpanelService.track(mixpanelEvents.IN_APP_RATING, { actionName })

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, padding: 24 },
  title: { lineHeight: 32 },
  button: { alignItems: 'stretch', height: 56, maxWidth: '100%', width: 280 },
  buttonTitle: { width: '80%' },
})
