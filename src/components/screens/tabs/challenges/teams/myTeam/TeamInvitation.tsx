import { useContext } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { copyText } from '@/device/clipboard'
import { openShareSheet } from '@/device/shareSheet'
import { charUtils, getUniversalLink } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { AppContext } from '@/shell/contexts'
import { getDeviceScheme } from '@/shell/links/getDeviceScheme'
import { getClient, getRootGroup } from '@/state'
import { useGetChallengeMixpanelProps } from '@/state/challenge'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { TeamCodeBlock } from './TeamCodeBlock'

interface TeamInvitationProps {
  challenge: Challenge
  code: string
  screenEntryPoint?: string
}

/** Lets a leader fill the free places, with a code to copy and a link to share. */
export const TeamInvitation = ({ challenge, code, screenEntryPoint }: TeamInvitationProps) => {
  const t = useTranslation()
  const client = useSelector(getClient)
  const enterpriseCode = useSelector(getRootGroup)?.code
  const { isExperienceRestrictedByCode } = useContext(AppContext) ?? {}
  const properties = useGetChallengeMixpanelProps({ challengeId: challenge._id })

  const share = () => {
    MixpanelService.track(mixpanelEvents.SHARE_TEAM_CODE, {
      ...properties,
      [mixpanelParams.TEAM_CODE]: code,
      [mixpanelParams.ENTRY_POINT]: screenEntryPoint,
    })
    const companyCode =
      isExperienceRestrictedByCode &&
      enterpriseCode &&
      t('ds-challenges.team.share-enterprise-code', { enterpriseCode })
    openShareSheet({
      message: t('ds-challenges.team.share-message', {
        experience: [client.display?.name, companyCode].filter(Boolean).join(' '),
        challengeTitle: challenge.display?.title,
        link: getInvitationLink(challenge, code, client.url),
        code,
      }),
    })
  }
  return (
    <TeamCodeBlock
      code={code}
      copiedCodeText={charUtils.capitalize(t('ds-challenges.team.copied-code'))}
      onCopyCode={copy}
      shareCode={
        <VekButton
          buttonStyle={styles.share}
          onPress={share}
          title={t('instantWin.share')}
          type="round"
        />
      }
      shareText={t('ds-challenges.team.share.code-info')}
    />
  )
}

const getInvitationLink = ({ _id, slug }: Challenge, code: string, site?: string | null) =>
  getUniversalLink({
    app: {
      prefix: getDeviceScheme(),
      path: `app/${ScreenNames.TAB_CHALLENGES}/${ScreenNames.CHALLENGE_JOIN_TEAM_INFO}`,
      params: { challengeId: _id, code },
    },
    web: site
      ? { prefix: site, path: `challenges/details/${slug ?? _id}`, params: { code } }
      : undefined,
  })

const copy = async (code: string) => {
  const isTaken = await copyText(code)
  if (!isTaken) console.error('Error copying code')
  return isTaken
}

const styles = StyleSheet.create({ share: { height: 38, minWidth: 90, width: 'auto' } })
