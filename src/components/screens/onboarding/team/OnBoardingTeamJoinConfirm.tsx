import { StyleSheet, View } from 'react-native'
import { firstCharacter } from '@/engine/utils/firstCharacter'
import type { Group } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import type { Colored } from '@/state'
import { constColors, readableOn, Text } from '@/theme'
import { StepButton } from '../StepButton'
import { useLicenceStyles } from './licenceStyles'
import { TeamBackBar } from './TeamBackBar'

interface ConfirmProps {
  team: Colored<Group>
  isJoining: boolean
  join: () => void
  resetState: () => void
}

/** Shows the club that a licence belongs to, and asks whether to join it. */
export const OnBoardingTeamJoinConfirm = ({ isJoining, join, resetState, team }: ConfirmProps) => {
  const shared = useLicenceStyles()
  const t = useTranslation()
  const { name = '', randomColor = constColors.constBlack80 } = team
  return (
    <>
      <View style={styles.bar}>
        <TeamBackBar onPress={resetState} />
      </View>
      <View style={shared.middle}>
        <View aria-hidden style={[styles.circle, { backgroundColor: randomColor }]}>
          <Text allowFontScaling={false} style={{ color: readableOn(randomColor), fontSize: 60 }}>
            {firstCharacter(name)?.toUpperCase()}
          </Text>
        </View>
        <Text role="heading" style={shared.title}>
          {t('onboarding.team.join.confirm', { team: name })}
        </Text>
        <Text style={shared.text}>{t('onboarding.team.join.more')}</Text>
      </View>
      <View style={shared.foot}>
        <StepButton
          loading={isJoining}
          onPress={join}
          title={t('global.button.join').toUpperCase()}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch' },
  circle: {
    alignItems: 'center',
    borderColor: constColors.constWhite,
    borderRadius: 85,
    borderWidth: 10,
    height: 170,
    justifyContent: 'center',
    marginBottom: 12,
    width: 170,
  },
})
