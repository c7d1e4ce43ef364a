import { ScreenNames } from '@/config/routes'
import { useTranslation } from '@/i18n'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { useChallengeList, type ChallengeListName } from '@/state/challenge'
import { getThemeToken, useTheme } from '@/theme'
import { ChallengeCartridgePlaceholders } from '../cards/ChallengeCartridgePlaceholders'
import { LargeChallengeCardPlaceholder } from '../cards/LargeChallengeCardPlaceholder'
import { ChallengeRows } from './ChallengeRows'

export const ChallengesListRegisteredActiveScreen = defineScreen(
  ScreenNames.CHALLENGES_LIST_REGISTERED_ACTIVE,
  () => (
    <FurtherList
      name="registeredCurrentChallenges"
      titleKey="ds-challenges.registeredActive.title"
    />
  ),
)

export const ChallengesListRegisteredFinishedScreen = defineScreen(
  ScreenNames.CHALLENGES_LIST_REGISTERED_FINISHED,
  () => (
    <FurtherList
      name="registeredFinishedChallenges"
      titleKey="ds-challenges.registeredFinished.title"
    />
  ),
)

export const ChallengesListFinishedScreen = defineScreen(
  ScreenNames.CHALLENGES_LIST_FINISHED,
  () => <FurtherList name="finishedChallenges" titleKey="ds-challenges.finished_title" />,
)

/**
 * Shows a whole list, of which the challenges tab shows only the beginning or a button that leads
 * here.
 */
const FurtherList = ({ name, titleKey }: { name: ChallengeListName; titleKey: string }) => {
  const theme = useTheme()
  const t = useTranslation()
  const isOwn = name !== 'finishedChallenges'
  const list = useChallengeList(name, { needsMember: isOwn })
  const placeholder = isOwn ? <ChallengeCartridgePlaceholders /> : <LargeChallengeCardPlaceholder />
  return (
    <ScreenContainer>
      <ScreenHeader
        buttonColor={getThemeToken(theme, 'challenge.topBar.buttonColor', theme.colors.primary)}
        title={t(titleKey)}
        withBack
      />
      <ChallengeRows
        list={list}
        // While a further page loads, `PagedList` shows its own spinner.
        placeholder={list.data ? undefined : placeholder}
        row={isOwn ? 'cartridge' : 'card'}
        withoutPull
      />
    </ScreenContainer>
  )
}
