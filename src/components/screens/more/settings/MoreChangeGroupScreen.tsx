import { useState } from 'react'
import { useSelector } from 'react-redux'
import { dayjs } from '@/config/dates'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { RichText } from '@/shell/kit/RichText/RichText'
import { defineScreen, useOpenScreen } from '@/shell/navigation'
import { getClientDisplay, getUserGroupCreatedAt, getUserSubTeam } from '@/state'
import { makeStyles, useTheme } from '@/theme'
import { ChangeTeamIcon, StopHandIcon } from '../drawings/icons'
import { MorePage } from '../MorePage'
import { ModalText, WarningModal } from '../WarningModal'

/** Shows the member's team, and a warning before the choice of another one. */
const Screen = () => {
  const styles = useStyles()
  const t = useTranslation()
  const { primary, white } = useTheme().colors
  const [isVisible, setIsVisible] = useState(false)
  const teamName = useSelector(getUserSubTeam)?.name
  const joinedAt = useSelector(getUserGroupCreatedAt)
  return (
    <MorePage contentStyle={styles.content} title={t('ds-settings.change_team.title')}>
      {/* A link can open this screen for a member without a team. */}
      {teamName && joinedAt ? (
        <RichText
          spans={[{ style: styles.bold }]}
          style={styles.text}
          text={t('ds-settings.change_team.subtitle', {
            teamName,
            date: dayjs(joinedAt).format('LL'),
          })}
        />
      ) : null}
      <VekButton
        backgroundColor={white}
        buttonStyle={styles.button}
        icon={<ChangeTeamIcon color={primary} height={20} width={20} />}
        onPress={() => setIsVisible(true)}
        title={t('ds-settings.change_team.button')}
        titleStyle={styles.buttonTitle}
        type="round"
      />
      <ChangeTeamWarningModal isVisible={isVisible} onClose={() => setIsVisible(false)} />
    </MorePage>
  )
}

const ChangeTeamWarningModal = ({
  isVisible,
  onClose,
}: {
  isVisible: boolean
  onClose: () => void
}) => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  const clientName = useSelector(getClientDisplay)?.name
  const goOn = () => {
    onClose()
    openScreen(ScreenNames.CHANGE_GROUP)
  }
  return (
    <WarningModal
      cancelTitle={t('ds-settings.modal.pre_change_team.button.cancel')}
      confirmTitle={t('ds-settings.modal.pre_change_team.button.submit')}
      isVisible={isVisible}
      onCancel={onClose}
      onConfirm={goOn}
    >
      <StopHandIcon height={80} width={80} />
      <ModalText text={t('ds-settings.modal.pre_change_team.text1', { clientName })} />
      <ModalText bold={[0]} text={t('ds-settings.modal.pre_change_team.text2')} />
    </WarningModal>
  )
}

const useStyles = makeStyles(({ colors, fontBody3, fontBold, fontColor }) => ({
  content: { gap: 24, padding: 20 },
  text: { ...fontBody3, color: fontColor.primary },
  bold: fontBold,
  button: {
    alignSelf: 'center',
    borderColor: colors.grey40,
    borderWidth: 1,
    height: 40,
    maxWidth: 240,
  },
  buttonTitle: { color: fontColor.primary, marginLeft: 8 },
}))

export const MoreChangeGroupScreen = defineScreen(ScreenNames.MORE_CHANGE_GROUP, Screen)
