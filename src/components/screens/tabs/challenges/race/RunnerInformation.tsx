import { View } from 'react-native'
import { CountryFlag } from '@/components/screens/leaderboard'
import { Info, UserAvatar } from '@/design-system/vek-ui'
import type { RankingUser } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { BoldText } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'
import { useRaceSwitch } from './raceReads'
import { describeRunner, formatRaceTime, MISSING } from './raceTexts'

/** A runner as the modal shows them, with their age and age category on the race's last day. */
export interface Runner {
  user: RankingUser
  age?: number
  band?: string
  userStats: { rankGeneral?: number; rankCategory?: number; score?: number }
}

export const RunnerInformation = ({ age, band = MISSING, user, userStats }: Runner) => {
  const styles = useStyles()
  const { grey80, primaryText } = useTheme().colors
  const t = useTranslation()
  const withAges = useRaceSwitch('ageCategories')
  const country = useRaceSwitch('country') && user.locations?.country
  const { initials, name, picture } = describeRunner(user, t)
  const figure = (title: string, value?: number | string) => (
    <Info
      alignItems="center"
      title={title}
      titleFontSize="12"
      value={String(value || MISSING)}
      valueColor={primaryText}
    />
  )
  return (
    <View style={styles.column} testID="runner">
      <View style={styles.avatar}>
        <UserAvatar fontSize={14} initials={initials} picture={picture} size={64} />
        {country ? (
          <View style={styles.badge}>
            <CountryFlag country={country} />
          </View>
        ) : null}
      </View>
      <BoldText numberOfLines={1} role="heading" size={16}>
        {name}
      </BoldText>
      {withAges && age !== undefined && (
        <BoldText color={grey80} size={12}>
          {t('ds-challenges.race.info.podium_age', { age, ageCategory: band })}
        </BoldText>
      )}
      <View style={styles.figures}>
        {figure(t('ds-challenges.race.info.general'), userStats.rankGeneral)}
        {withAges && figure(t('ds-challenges.race.info.category'), userStats.rankCategory)}
        {figure(t('ds-challenges.race.info.time'), formatRaceTime(userStats.score))}
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  column: { alignItems: 'center', gap: 4 },
  avatar: { marginBottom: 8 },
  badge: {
    backgroundColor: colors.white,
    borderRadius: 12,
    bottom: -4,
    height: 24,
    padding: 4,
    position: 'absolute',
    right: -4,
    width: 24,
  },
  figures: {
    columnGap: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    marginVertical: 20,
    width: '100%',
  },
}))
