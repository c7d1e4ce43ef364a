import { useMemo } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { defineScreen, useOpenScreen, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import {
  compose,
  getHasLiteFeatures,
  injectGroup,
  injectMember,
  withI18n,
  type InputsOf,
} from '@/state'
import { mixpanelParams } from '@/tracking'
import { migrateTeamDisplay } from '@/utils/groups'
import { isLiteFeatureHidden, LITE_FEATURE_KEYS } from '@/utils/liteFeatures'
import { TeamInteractionIcon, TeamRankingsIcon } from '../teamIcons'
import { HubSectionCard } from './HubSectionCard'
import { TeamHubHeader } from './TeamHubHeader'

const wrap = compose(injectGroup, injectMember, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.TEAM_HUB>

/** Shows the member's company, with links to the team's wall and to the leaderboard. */
const Screen = ({ features, loading, rootGroup, rootGroupStatistics, t, userSubTeam }: Props) => {
  const open = useOpenScreen()
  const isLite = useSelector(getHasLiteFeatures)
  const team = useMemo(() => migrateTeamDisplay(rootGroup ?? {}), [rootGroup])
  const hasMessages =
    Boolean(userSubTeam) &&
    Boolean(features.teamInteraction?.isEnabled) &&
    !(isLite && isLiteFeatureHidden(LITE_FEATURE_KEYS.TEAM_INTERACTION))
  return (
    <ScreenContainer>
      <ScrollView showsVerticalScrollIndicator={false}>
        <TeamHubHeader loading={loading} rootGroupStatistics={rootGroupStatistics} team={team} />
        <View style={styles.sections}>
          {hasMessages && (
            <HubSectionCard
              icon={<TeamInteractionIcon />}
              onPress={() =>
                open(ScreenNames.TEAM_FEED, { pageViewType: mixpanelParams.TEAM_INTERACTION })
              }
              subtitle={userSubTeam?.name ?? ''}
              title={t('team.tab.hub.messages.title')}
            />
          )}
          <HubSectionCard
            icon={<TeamRankingsIcon />}
            onPress={() =>
              open(ScreenNames.GENERAL_LEADERBOARD, {
                pageViewType: mixpanelParams.LEADERBOARD,
                source: mixpanelParams.TEAM_HUB,
              })
            }
            subtitle={t('team.tab.hub.leaderboard.subtitle')}
            title={t('team.tab.hub.leaderboard.title')}
          />
        </View>
      </ScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  sections: { gap: 10, paddingBottom: 80, paddingHorizontal: 20, paddingTop: 24 },
})

export const TeamHubScreen = defineScreen(ScreenNames.TEAM_HUB, wrap(Screen))
