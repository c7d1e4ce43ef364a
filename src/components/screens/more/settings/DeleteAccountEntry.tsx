import { useState } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import { getAppName } from '@/config/build'
import { useTranslation } from '@/i18n'
import { BoldText } from '@/shell/ui'
import { removeAccount, removeUserClient, useQelDispatch } from '@/state'
import { useTheme, useThemeContext } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { useOneAtATime } from '@/utils/hooks'
import { StopHandIcon } from '../drawings/icons'
import { showError } from '../outcomes'
import { ModalText, WarningModal } from '../WarningModal'

/** Offers to leave the client, and from there to delete the whole account. Both sign out. */
export const DeleteAccountEntry = () => {
  const t = useTranslation()
  const { fontColor } = useTheme()
  const dispatch = useQelDispatch()
  const [isVisible, setIsVisible] = useState(false)
  const [isWholeAccount, setIsWholeAccount] = useState(false)
  const { isBusy: isDeleting, run } = useOneAtATime()

  const open = () => {
    track(mixpanelEvents.ACCOUNT_DELETION_REQUESTED)
    // Resets the step here and not on closing, since the modal still shows it while it slides out.
    setIsWholeAccount(false)
    setIsVisible(true)
  }
  const close = () => {
    track(mixpanelEvents.ACCOUNT_DELETION_MODAL_CLOSED)
    setIsVisible(false)
  }
  const cancel = () => {
    track(
      isWholeAccount
        ? mixpanelEvents.QX_ACCOUNT_DELETION_MODAL_CLOSED
        : mixpanelEvents.ACCOUNT_DELETION_MODAL_CLOSED,
    )
    close()
  }
  const offerWholeAccount = () => {
    track(mixpanelEvents.QX_ACCOUNT_DELETION_REQUESTED)
    setIsWholeAccount(true)
  }
  const confirm = async () => {
    close()
    try {
      await dispatch(isWholeAccount ? removeAccount() : removeUserClient())
    } catch {
      close()
      dispatch(showError())
    }
  }

  return (
    <>
      <Pressable
        disabled={isDeleting}
        onPress={open}
        role="button"
        style={[styles.link, isDeleting && styles.busy]}
      >
        <BoldText color={fontColor.secondary} style={styles.linkText}>
          {t('more.deleteAccount.button.leaveExperience')}
        </BoldText>
      </Pressable>
      <WarningModal
        cancelTitle={t('global.button.cancel')}
        confirmTitle={
          isWholeAccount
            ? t('more.deleteAccount.experience.modal.confirm')
            : t('more.deleteAccount.account.modal.confirm', { experience: getAppName() })
        }
        isVisible={isVisible}
        onCancel={cancel}
        onConfirm={() => run(confirm)}
      >
        {isWholeAccount ? (
          <DeleteAccountStep />
        ) : (
          <LeaveExperienceStep onChangeView={offerWholeAccount} />
        )}
      </WarningModal>
    </>
  )
}

// The translation keys of the two steps are swapped: "account" stands for leaving the client, and
// "experience" for deleting the account.

const LeaveExperienceStep = ({ onChangeView }: { onChangeView: () => void }) => {
  const t = useTranslation()
  return (
    <>
      <StopHandIcon height={80} width={80} />
      <ModalText
        bold={[1]}
        text={t('more.deleteAccount.account.modal.details', { experience: getAppName() })}
      />
      <ModalText
        bold={[1]}
        onPressBold={onChangeView}
        text={t('more.deleteAccount.account.modal.warning')}
      />
    </>
  )
}

const DeleteAccountStep = () => {
  const t = useTranslation()
  const uri = useThemeContext().isDark
    ? t('ds-settings.modal.pre_leave_vandrel.image-dark')
    : t('ds-settings.modal.pre_leave_vandrel.image')
  return (
    <>
      <Image resizeMode="contain" source={{ uri }} style={styles.picture} />
      <ModalText bold={[1, 3]} text={t('more.deleteAccount.experience.modal.details')} />
      <ModalText
        color={useTheme().colors.carnation}
        text={t('more.deleteAccount.experience.modal.warning')}
      />
    </>
  )
}

const track = (event: string) => MixpanelService.track(event, {})

const styles = StyleSheet.create({
  link: { alignSelf: 'center', justifyContent: 'center', margin: 16, minHeight: 44 },
  busy: { opacity: 0.5 },
  linkText: { textAlign: 'center' },
  picture: { height: 110, width: 110 },
})
