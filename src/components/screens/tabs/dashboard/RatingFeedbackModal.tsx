import { useState } from 'react'
import { ScrollView } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import type { User } from '@/engine/utils/records'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { fieldHeight, growsWithText, RegularBoldTitle } from '@/shell/ui'
import { compose, injectClient, injectMember, withI18n, withSnackBar, type InputsOf } from '@/state'
import { makeStyles, TextInput, useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { useOneAtATime } from '@/utils/hooks'
import { postZendeskMessage } from '@/utils/postZendeskMessage'
import { FeedbackDrawing } from './links/FeedbackDrawing'

const wrap = compose(injectClient, injectMember, withI18n, withSnackBar)

interface OwnProps {
  isOpen: boolean
  /** Called when the member has closed the modal or sent the message. */
  onClose: () => void
}

const Modal = ({
  clientDisplay,
  isOpen,
  onClose,
  showSnackBar,
  t,
  user,
}: InputsOf<typeof wrap> & OwnProps) => {
  const styles = useStyles()
  const { colors, fontColor } = useTheme()
  const [messageBody, setMessageBody] = useState('')
  const { isBusy, run } = useOneAtATime()

  const send = async () => {
    try {
      if (!clientDisplay) throw new Error('The client is not known')
      const { zendeskId } = clientDisplay
      await postZendeskMessage({
        user: user as User,
        zendeskId,
        messageBody,
        subject: 'APP RATING',
      })
      MixpanelService.track(mixpanelEvents.IN_APP_RATING, { actionName: mixpanelParams.COMMENT })
      showSnackBar({ title: t('support.modal.thanks'), type: 'neutral' })
      onClose()
    } catch {
      showSnackBar({ title: t('global.error'), type: 'error' })
    }
  }
  return (
    <AppModal isVisible={isOpen} label={t('support.modal.explainUs')} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <FeedbackDrawing color={colors.primary} ground={colors.white} />
        <RegularBoldTitle role="heading">{t('support.modal.explainUs')}</RegularBoldTitle>
        <TextInput
          aria-label={t('support.modal.explaination')}
          multiline
          onChangeText={setMessageBody}
          placeholder={t('support.modal.explaination')}
          placeholderTextColor={fontColor.secondary}
          scrollEnabled={!growsWithText}
          style={styles.field}
          value={messageBody}
        />
        <VekButton
          backgroundColorDisabled={colors.disabledTab}
          disabled={messageBody === ''}
          loading={isBusy}
          onPress={() => run(send)}
          title={t('global.button.send')}
          type="round"
        />
      </ScrollView>
    </AppModal>
  )
}

/** Asks members who do not like the application for the reason, and sends it to the help desk. */
export const RatingFeedbackModal = wrap(Modal)

const useStyles = makeStyles(({ colors, font, fontColor }) => ({
  content: { alignItems: 'center', gap: 16, padding: 24 },
  field: {
    ...font,
    ...fieldHeight(120),
    borderColor: colors.grey40,
    borderRadius: 8,
    borderWidth: 1,
    color: fontColor.primary,
    fontSize: 16,
    padding: 12,
    textAlignVertical: 'top',
    width: '100%',
  },
}))
