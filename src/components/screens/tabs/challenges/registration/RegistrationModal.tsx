import { useCallback, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { InstantWinRemainingPrizes } from '@/components/screens/instantWin'
import { VekButton } from '@/design-system/vek-ui'
import { useWindowHeight } from '@/device/windowHeight'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { coversButtons, TouchGuard } from '@/shell/kit/AppModal/TouchGuard'
import { InputMessage } from '@/shell/kit/FormInput/InputMessage'
import { RegularBoldTitle, RegularText, useIsKeyboardOpen } from '@/shell/ui'
import { getIsLoadingUser } from '@/state'
import type { useRegistration } from '@/state/challenge'
import { getThemeToken, useTheme } from '@/theme'
import { ChallengeBadgeImage } from '../page/ChallengeBadgeImage'
import { describeRegistrationError } from './describeRegistrationError'
import {
  BadgeContainer,
  ButtonContainer,
  buttonStyle,
  ChallengeInstantWinPrizesContainer,
  HALF_BADGE,
  InfoContainer,
  MessageInfoContainer,
} from './modalParts'
import { PreRegistrationForm } from './PreRegistrationForm'
import { RestrictedCodeField } from './RestrictedCodeField'
import { usePreRegistration } from './usePreRegistration'

interface RegistrationModalProps {
  challenge: Challenge
  isVisible: boolean
  onClose: () => void
  setIsPaidModalVisible: (isVisible: boolean) => void
  registration: ReturnType<typeof useRegistration>
  /** True for a member who has finished a draw and plays again. */
  isRestart: boolean
  /** True when the member's record contains everything that the client's races need. */
  isUserChallengePreRegistered: boolean
}

/**
 * The last step before a registration: the member confirms it, and enters a code or missing details
 * where needed.
 */
export const RegistrationModal = ({
  challenge,
  isVisible,
  onClose,
  setIsPaidModalVisible,
  isRestart,
  registration: { error, isRunning, register },
  isUserChallengePreRegistered,
}: RegistrationModalProps) => {
  const t = useTranslation()
  const theme = useTheme()
  const { colors } = theme
  const isLoadingUser = useSelector(getIsLoadingUser)
  const [code, setCode] = useState('')
  const { form, isSaving, save, setHasError, stopAfterSave } = usePreRegistration()
  const openCheckoutSoon = useCheckoutHandOver(setIsPaidModalVisible)
  const hasRoomForBadge = useHasRoomForBadge()
  const { codeEnd, content, showMessage, viewHeight } = useMessageInView()
  const hasMessage = Boolean(error) || form.hasError
  // The message of a refused code can have the same height as the hint that it replaces.
  useEffect(() => {
    if (error) showMessage()
  }, [error, showMessage])

  const { display, isCodeRestricted } = challenge
  const isRace = challengeUtils.isRaceChallenge(challenge)
  const isDraw = challengeUtils.isInstantWin(challenge)
  const hasForm = isRace && !isUserChallengePreRegistered
  const hasCodeField = !hasForm && isCodeRestricted

  const send = () => register({ restart: isRestart, code })
  const pay = () => {
    onClose()
    openCheckoutSoon()
  }
  // The details of a paid race may have been saved after the member closed the form. When she opens
  // it again, the payment is still to come.
  const isPaymentNext =
    isRace && !isRestart && challengeUtils.isPaidRegistration(challenge.registration)
  const goOn = isPaymentNext ? pay : send
  const confirm = () => {
    // A second press with the same mistake changes nothing that would scroll to its message.
    if (form.hasError) showMessage()
    if (!hasForm) return goOn()
    save(() => {
      // With the details saved, the modal asks for the code.
      if (isPaymentNext || !isCodeRestricted) goOn()
    })
  }
  const close = () => {
    stopAfterSave()
    onClose()
  }

  const isDisabled = Boolean(!isRace && isCodeRestricted && !code)
  const isBusy = isRunning || isSaving || Boolean(isLoadingUser)

  return (
    <AppModal
      isVisible={isVisible}
      label={display?.title ?? ''}
      onClose={close}
      roomAbove={hasRoomForBadge ? HALF_BADGE : 0}
    >
      {display?.badge && hasRoomForBadge ? (
        <BadgeContainer>
          <ChallengeBadgeImage badgeUri={display.badge} height={120} width={120} />
        </BadgeContainer>
      ) : null}
      <ScrollView
        ref={content}
        onContentSizeChange={() => hasMessage && showMessage()}
        onLayout={({ nativeEvent }) => (viewHeight.current = nativeEvent.layout.height)}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={{ marginTop: hasRoomForBadge ? HALF_BADGE : CLOSE_BUTTON_END }}
      >
        <InfoContainer>
          {hasForm ? (
            <PreRegistrationForm {...form} />
          ) : (
            <>
              {hasCodeField ? (
                <RestrictedCodeField
                  code={code}
                  error={error}
                  onLayout={({ nativeEvent: { layout } }) => {
                    codeEnd.current = layout.y + layout.height
                    if (error) showMessage()
                  }}
                  onSubmit={() => isDisabled || isBusy || confirm()}
                  setCode={setCode}
                  setHasError={setHasError}
                />
              ) : (
                <RegularBoldTitle role="heading" size={16}>
                  {t('challenges.button.ready')}
                </RegularBoldTitle>
              )}
              <RegularText color={colors.grey80} size={16} style={styles.content}>
                {t('modal.challenge.content')}
              </RegularText>
              {isDraw && (
                <ChallengeInstantWinPrizesContainer>
                  <InstantWinRemainingPrizes challengeId={challenge._id} withModal />
                </ChallengeInstantWinPrizesContainer>
              )}
            </>
          )}
          {error && !hasCodeField ? (
            <MessageInfoContainer role="alert">
              <InputMessage type="error">{describeRegistrationError(error)}</InputMessage>
            </MessageInfoContainer>
          ) : null}
        </InfoContainer>
      </ScrollView>
      {/* Another button for each step: a double press on the first must not confirm the second. */}
      <ButtonContainer key={String(hasForm)}>
        <VekButton
          backgroundColor={getThemeToken(theme, 'validationButton.color', colors.primary)}
          backgroundColorDisabled={colors.primary}
          buttonStyle={buttonStyle}
          disabled={isDisabled}
          loading={isBusy}
          onPress={confirm}
          title={t('global.button.confirm')}
        />
        {coversButtons && <TouchGuard milliseconds={300} />}
      </ButtonContainer>
    </AppModal>
  )
}

/** On a small phone, the keyboard leaves room for the badge or for a field, but not for both. */
const useHasRoomForBadge = () => {
  const height = useWindowHeight()
  return height > (useIsKeyboardOpen() ? 660 : 380)
}

/**
 * Scrolls to the message of an error, which a small screen or a keyboard would hide. The message of
 * the code is in the middle of the content, all others are at its end.
 */
const useMessageInView = () => {
  const content = useRef<ScrollView>(null)
  const viewHeight = useRef(0)
  const codeEnd = useRef(0)
  const showMessage = useCallback(() => {
    if (!codeEnd.current) content.current?.scrollToEnd()
    else content.current?.scrollTo({ y: Math.max(0, codeEnd.current - viewHeight.current) })
  }, [])
  return { codeEnd, content, showMessage, viewHeight }
}

/**
 * Returns a function that opens the checkout after a second, when the registration modal has slid
 * out. Unmounting the page cancels it.
 */
const useCheckoutHandOver = (setIsPaidModalVisible: (isVisible: boolean) => void) => {
  const [isWaiting, setIsWaiting] = useState(false)
  useEffect(() => {
    if (!isWaiting) return
    const timer = setTimeout(() => {
      setIsWaiting(false)
      setIsPaidModalVisible(true)
    }, 1000)
    return () => clearTimeout(timer)
  }, [isWaiting, setIsPaidModalVisible])
  return () => setIsWaiting(true)
}

/** Where the close button of an `AppModal` ends, from its upper edge. */
const CLOSE_BUTTON_END = 40

const styles = StyleSheet.create({ content: { marginTop: 32, textAlign: 'center' } })
