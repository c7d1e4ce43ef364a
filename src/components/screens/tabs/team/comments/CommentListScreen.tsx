import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, readParams, type ScreenProps } from '@/shell/navigation'
import { KeyboardRoom, ScreenContainer } from '@/shell/ui'
import { compose, injectMember, withI18n, type InputsOf } from '@/state'
import { useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { TeamFeedProvider } from '../feed/TeamFeedProvider'
import { useReturnToWall } from '../useReturnToWall'
import { CommentThread } from './CommentThread'

const wrap = compose(injectMember, withI18n)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.TEAM_COMMENT_LIST>

/** One post of the wall with its comments. */
const Screen = ({ route, t, userParentGroupId }: Props) => {
  const { colors } = useTheme()
  const params = readParams(route, { activity: 'record', activityId: 'text' })
  const activityId = params.activityId || params.activity?.id
  useReturnToWall(!activityId)
  useEffect(() => {
    if (!activityId) return
    MixpanelService.track(mixpanelEvents.PAGE_VIEW, {
      pageViewType: mixpanelParams.COMMENT_LIST,
      activityId,
    })
  }, [activityId])

  return (
    <ScreenContainer>
      <ScreenHeader
        buttonColor={colors.grey80}
        fillOpacity={0.5}
        title={t('team.tab.feed.comments')}
        withBack
      />
      <KeyboardRoom style={styles.room}>
        {activityId ? (
          <TeamFeedProvider>
            <CommentThread
              key={activityId}
              activity={params.activity?.id === activityId ? params.activity : undefined}
              activityId={activityId}
              userParentGroupId={userParentGroupId ?? ''}
            />
          </TeamFeedProvider>
        ) : null}
      </KeyboardRoom>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ room: { flex: 1, marginTop: 20 } })

export const CommentListScreen = defineScreen(ScreenNames.TEAM_COMMENT_LIST, wrap(Screen))
