import { SocialShare } from '@/design-system/vek-ui'
import { charUtils } from '@/engine/utils'
import type { ChallengeDisplay } from '@/engine/utils/records'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { getThemeToken, useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { TopBarContainer } from './containers'
import { getChallengeShareUrl } from './sharing'

interface ChallengeTopBarProps {
  challengeId?: string
  backAction?: () => void
  /** `undefined` until the challenge is loaded. */
  display?: ChallengeDisplay
}

export const ChallengeTopBar = ({ challengeId, backAction, display }: ChallengeTopBarProps) => {
  const theme = useTheme()
  const buttonColor = getThemeToken<string | undefined>(
    theme,
    'challenge.topBar.buttonColor',
    undefined,
  )
  const { title, excerpt } = display ?? {}
  const share = challengeId ? (
    <SocialShare
      buttonColor={buttonColor}
      mixpanelEvents={mixpanelEvents}
      mixpanelService={MixpanelService}
      shareOptions={{
        title: title && charUtils.stripHTML(title),
        message: charUtils.stripHTML(excerpt),
        url: getChallengeShareUrl(challengeId),
        subject: title,
        mixpanelParams: { entityType: mixpanelParams.CHALLENGE, entityId: challengeId },
      }}
    />
  ) : null
  return (
    <TopBarContainer>
      <ScreenHeader
        arrowColor={theme.colors.constWhite}
        backAction={backAction}
        backgroundColor="transparent"
        buttonColor={buttonColor}
        rightComponent={share}
        withBack
      />
    </TopBarContainer>
  )
}
