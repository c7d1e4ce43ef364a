import { StyleSheet, View } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { Tick } from '@/icons'
import { getThemeToken, useTheme } from '@/theme'

interface RegisterButtonProps {
  isRegistered: boolean
  isFinisher: boolean
  isRace: boolean
  isBusy: boolean
  onPress: () => void
}

export const RegisterButton = ({
  isRegistered,
  isFinisher,
  isRace,
  isBusy,
  onPress,
}: RegisterButtonProps) => {
  const t = useTranslation()
  const theme = useTheme()
  const { colors } = theme
  const state = isFinisher ? 'succeeded' : 'alreadyRegistered'
  const invitation = isRace ? 'registerracechallenge' : 'registerChallenge'
  return (
    <VekButton
      backgroundColor={getThemeToken(theme, 'validationButton.color', colors.primary)}
      backgroundColorDisabled={colors.grey20}
      disabled={isRegistered}
      disabledTitleStyle={{ color: colors.primaryText }}
      icon={
        isRegistered && (
          <View style={styles.tick}>
            <Tick color={colors.primaryText} />
          </View>
        )
      }
      loading={isBusy}
      onPress={onPress}
      title={t(`challenges.button.${isRegistered ? state : invitation}`)}
      type="round"
    />
  )
}

const styles = StyleSheet.create({ tick: { paddingBottom: 1, paddingHorizontal: 5 } })
