import { View } from 'react-native'
import { getMailContact } from '@/config/build'
import { openOutside } from '@/device/openOutside'
import { useTranslation } from '@/i18n'
import { VALIDATE_CODE_KO, type VALIDATE_TEAM_ERROR } from '@/state/groups/actionTypes'
import { constColors, Text } from '@/theme'
import { StepButton } from '../StepButton'
import { useLicenceStyles } from './licenceStyles'

export type LicenceError = typeof VALIDATE_TEAM_ERROR | typeof VALIDATE_CODE_KO

interface ErrorProps {
  error: LicenceError
  resetState: () => void
}

/** Says that the federation has not confirmed the licence, or that its club has no group here. */
export const OnBoardingTeamJoinError = ({ error, resetState }: ErrorProps) => {
  const styles = useLicenceStyles()
  const t = useTranslation()
  const isClubMissing = error === VALIDATE_CODE_KO
  return (
    <>
      <View style={styles.middle}>
        <Text role="alert" style={styles.text}>
          {isClubMissing ? t('onboarding.team.join.unavailable') : t('onboarding.team.join.error')}
        </Text>
      </View>
      <View style={styles.foot}>
        {isClubMissing && (
          <StepButton
            onPress={() => openOutside(`mailto:${getMailContact()}`)}
            title={t('global.button.contactUs').toUpperCase()}
          />
        )}
        <StepButton
          {...(isClubMissing && plain)}
          onPress={resetState}
          title={t('global.button.back').toUpperCase()}
        />
      </View>
    </>
  )
}

const plain = { backgroundColor: 'transparent', titleStyle: { color: constColors.constWhite } }
