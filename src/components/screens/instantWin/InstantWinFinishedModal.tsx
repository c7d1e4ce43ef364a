import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import {
  BadgeContainer,
  ButtonContainer,
  buttonStyle,
  ChallengeBadgeImage,
  HALF_BADGE,
  InfoContainer,
} from '@/components/screens/tabs/challenges'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { userChallengesSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LongArrow } from '@/icons'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { useOpenScreen } from '@/shell/navigation'
import { BoldText, RegularBoldTitle, RegularText } from '@/shell/ui'
import type { RootState } from '@/state'
import { useTheme } from '@/theme'
import { useMarkResultAsSeen } from './useMarkResultAsSeen'

/** Congratulates a member who has finished and has not looked at the result yet. */
export const InstantWinFinishedModal = ({
  challenge: { _id, display },
}: {
  challenge: Challenge
}) => {
  const t = useTranslation()
  const { colors, fontColor } = useTheme()
  const openScreen = useOpenScreen()
  const markAsSeen = useMarkResultAsSeen(_id)
  const isInView = useIsFocused()
  const isDue = useSelector(getIsResultUnseen)
  const [isClosed, setIsClosed] = useState(false)
  if (isClosed && !isDue) setIsClosed(false)

  const play = () => {
    markAsSeen()
    setIsClosed(true)
    openScreen(ScreenNames.INSTANT_WIN, { id: _id })
  }
  return (
    <AppModal
      isVisible={isDue && isInView && !isClosed}
      label={t('instantWin.bravo')}
      onClose={() => setIsClosed(true)}
      roomAbove={HALF_BADGE}
    >
      {display?.badge ? (
        <BadgeContainer>
          <ChallengeBadgeImage badgeUri={display.badge} height={116} width={116} />
        </BadgeContainer>
      ) : null}
      <ScrollView bounces={false} style={{ marginTop: HALF_BADGE }}>
        <InfoContainer paddingBottom={16}>
          <RegularBoldTitle role="heading" size={24}>
            {t('instantWin.bravo')}
          </RegularBoldTitle>
          <RegularText color={fontColor.secondary} size={16} style={styles.text}>
            {t('instantWin.finish', { title: display?.title })}
          </RegularText>
          <BoldText color={colors.grey80} size={16} style={styles.check}>
            {t('instantWin.check')}
          </BoldText>
          <LongArrow color={colors.grey80} />
        </InfoContainer>
      </ScrollView>
      <ButtonContainer>
        <VekButton buttonStyle={buttonStyle} onPress={play} title={t('instantWin.winOrNot')} />
      </ButtonContainer>
    </AppModal>
  )
}

const getIsResultUnseen = (state: RootState) => {
  const participation = userChallengesSelectors.getUserChallengeDataSelector(state) ?? undefined
  return (
    challengeUtils.isFinisher(participation) && !challengeUtils.getHasSeenInstantWin(participation)
  )
}

const styles = StyleSheet.create({
  // The title of a challenge may be one very long word.
  text: { marginBottom: 64, marginTop: 24, maxWidth: '100%', textAlign: 'center' },
  check: { marginBottom: 16, textAlign: 'center' },
})
