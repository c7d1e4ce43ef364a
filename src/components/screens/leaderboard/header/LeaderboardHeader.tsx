import { View } from 'react-native'
import { useTranslation } from '@/i18n'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'
import {
  LeaderboardHeaderActions,
  type LeaderboardHeaderActionsProps,
} from './LeaderboardHeaderActions'

interface LeaderboardHeaderProps extends LeaderboardHeaderActionsProps {
  /** Called by the back button in place of leaving the screen. */
  backAction?: () => void
  /** Shows the number of results. */
  groupRestriction?: boolean
  leaderboardCount: number
  /** The heading names the period when there is no `title`. */
  period?: string
  title?: string
  unit: string
}

/** The place of the refresh button, beside the title, whose padding leaves space for it. */
export const REFRESH_BUTTON_POSITION = { right: 20, top: 60 }

export const LeaderboardHeader = ({
  backAction,
  groupRestriction,
  leaderboardCount: count,
  period = 'none',
  title,
  unit,
  ...actions
}: LeaderboardHeaderProps) => {
  const styles = useStyles()
  const { grey80 } = useTheme().colors
  const t = useTranslation()
  return (
    <View style={styles.header}>
      <ScreenHeader
        backAction={backAction}
        buttonColor={grey80}
        customTitle={<LeaderboardHeaderActions {...actions} />}
        fillOpacity={0.5}
        withBack
      />
      <BoldText numberOfLines={2} role="heading" size={20} style={styles.title}>
        {title || t(`ds-leaderboard.title_${period}`)}
      </BoldText>
      <View style={styles.line}>
        <RegularText color={grey80}>
          {groupRestriction && count
            ? `${count} ${t(`ds-leaderboard.header.results.${actions.rankingType}`, { count })}`
            : null}
        </RegularText>
        <RegularText color={grey80}>{t(`ds-filters.label.${unit}`)}</RegularText>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  header: { backgroundColor: colors.white },
  title: { paddingLeft: 20, paddingRight: 56, paddingVertical: 4 },
  line: {
    borderBottomColor: colors.grey40,
    borderBottomWidth: 2,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
}))
