import { Image, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { Text, type Theme, withStyles } from '@/theme'

const Card = ({ styles }: { styles: ReturnType<typeof getStyles> }) => {
  const t = useTranslation()
  return (
    <View style={styles.card}>
      <Image
        source={require('../ListEmptyComponent/img/team.png')}
        style={{ width: 93, height: 72 }}
      />
      <View style={{ flex: 1, gap: 4 }}>
        <Text style={styles.title}>{t('onboarding.team.title')}</Text>
        <Text style={styles.subtitle}>{t('onboarding.team.subtitle')}</Text>
      </View>
    </View>
  )
}

const getStyles = ({ colors, fontBody2, fontBold, fontColor }: Theme) =>
  ({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 16,
      padding: 16,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: colors.grey40,
      backgroundColor: colors.white,
    },
    title: { ...fontBody2, ...fontBold, fontSize: 16, color: fontColor.primary },
    subtitle: { ...fontBody2, color: fontColor.secondary },
  }) as const

/** Asks a member without a team to choose one. Callers make it pressable. */
export const NoTeam = withStyles(getStyles)(Card)
