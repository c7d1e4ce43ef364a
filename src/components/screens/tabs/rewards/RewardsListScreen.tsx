import { ScreenNames } from '@/config/routes'
import { withAppContext } from '@/shell/contexts'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, useOpenScreen } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { compose, withI18n, type InputsOf } from '@/state'
import { RewardsTabs } from './catalogue/RewardsTabs'

const wrap = compose(withAppContext, withI18n)

const Screen = ({ hasRewardsTab, t }: InputsOf<typeof wrap>) => {
  const openScreen = useOpenScreen()
  return (
    <ScreenContainer>
      <ScreenHeader
        backAction={() => openScreen(ScreenNames.MAIN, { screen: ScreenNames.TAB_MORE })}
        title={t('rewards.title')}
        withBack={hasRewardsTab === false}
        withProfile
      />
      <RewardsTabs />
    </ScreenContainer>
  )
}

export const RewardsListScreen = defineScreen(ScreenNames.REWARDS_LIST, wrap(Screen))
