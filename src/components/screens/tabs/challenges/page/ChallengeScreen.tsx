import { memo, useEffect, useRef, useState, type RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CheckoutModal } from '@/components/screens/checkout'
import { InstantWinFinishedModal } from '@/components/screens/instantWin'
import { ScreenNames } from '@/config/routes'
import { challengeUtils } from '@/engine/utils'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { PullToRefresh } from '@/shell/kit/PullToRefresh/PullToRefresh'
import { defineScreen, readParams, type ScreenProps } from '@/shell/navigation'
import { ScreenScrollViewContainer } from '@/shell/ui'
import { injectMember } from '@/state'
import { useGetChallengeMixpanelProps, useOwnChallenge } from '@/state/challenge'
import { useTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { ChallengeRegisterBar } from '../registration/ChallengeRegisterBar'
import { ChallengeHeader } from './ChallengeHeader'
import { ChallengePageBody } from './ChallengePageBody'
import { ChallengeTopBar } from './ChallengeTopBar'

type Props = ScreenProps<typeof ScreenNames.CHALLENGE_DETAILS>

/**
 * A link to another challenge changes the `id` of the open screen. The `key` then mounts a new
 * page.
 */
const Screen = ({ route }: Props) => {
  const params = readParams(route, {
    id: 'text',
    backAction: 'function',
    challengePreview: 'record',
  })
  return <Page key={params.id} {...params} />
}

const Page = memo(function Page({
  id,
  backAction,
  challengePreview,
}: NonNullable<Props['route']['params']>) {
  const { challenge, hasFailed, refresh, retry } = useOwnChallenge(id, { keepsFresh: true })
  const [isCheckoutVisible, setIsCheckoutVisible] = useState(false)
  const isViewTracked = useRef(false)
  const { white } = useTheme().colors
  const { bottom, top } = useSafeAreaInsets()

  return (
    // The page scrolls below the status bar, since the time would be unreadable on its texts.
    <View style={[styles.page, { backgroundColor: white, paddingBottom: bottom, paddingTop: top }]}>
      <ChallengeTopBar backAction={backAction} challengeId={id} display={challenge?.display} />
      <ScreenScrollViewContainer
        alwaysBounceVertical
        refreshControl={
          <PullToRefresh
            buttonPosition={{ right: 20, top: TOP_BAR }}
            onRefresh={refresh}
            progressViewOffset={TOP_BAR}
            refreshing={false}
          />
        }
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
      >
        <ChallengeHeader
          badgePreview={challengePreview?.badge}
          challenge={challenge}
          coverPreview={challengePreview?.cover}
          indexCoverPreview={challengePreview?.indexCover}
          titlePreview={challengePreview?.title}
        />
        {challenge && id ? (
          <ChallengePageBody challenge={challenge} challengeId={id} />
        ) : (
          <LoadState hasFailed={hasFailed} onRetry={retry} style={styles.waiting} />
        )}
      </ScreenScrollViewContainer>
      {challenge && id ? (
        <>
          <PageView challengeId={id} isTrackedRef={isViewTracked} />
          {challengeUtils.isInstantWin(challenge) && (
            <InstantWinFinishedModal challenge={challenge} />
          )}
          <ChallengeRegisterBar
            challenge={challenge}
            setIsPaidModalVisible={setIsCheckoutVisible}
          />
          <CheckoutModal
            isVisible={isCheckoutVisible}
            onClose={() => setIsCheckoutVisible(false)}
            onOpen={() => setIsCheckoutVisible(true)}
          />
        </>
      ) : null}
    </View>
  )
})

/**
 * Tracks the page view. Mounted only once the challenge is loaded, since
 * `useGetChallengeMixpanelProps` would otherwise fetch it a second time.
 */
const PageView = ({
  challengeId,
  isTrackedRef,
}: {
  challengeId: string
  isTrackedRef: RefObject<boolean>
}) => {
  const properties = useGetChallengeMixpanelProps({ challengeId })
  useEffect(() => {
    if (!properties || isTrackedRef.current) return
    isTrackedRef.current = true
    MixpanelService.track(mixpanelEvents.PAGE_VIEW, properties)
  }, [isTrackedRef, properties])
  return null
}

const TOP_BAR = 60

const styles = StyleSheet.create({ page: { flex: 1 }, waiting: { paddingTop: 16 } })

export const ChallengeScreen = defineScreen(ScreenNames.CHALLENGE_DETAILS, injectMember(Screen))
