import { OnboardingContext } from '@/shell/contexts'
import { createContextWrapper } from '@/state'

/** Hands a page of the onboarding what the edition says of it. */
export const withOnboardingContext = createContextWrapper(OnboardingContext, settings => ({
  challengesContext: settings.challenges,
  changeGroup: settings.changeGroup,
  connectAppsContext: settings.connectApps,
  featuresContext: settings.features,
  healthContext: settings.health,
  joinWithCodeKeys: settings.joinWithCodeKeys,
  progressContext: settings.progress,
  rewardsContext: settings.rewards,
  storiesContext: settings.stories,
  welcomeContext: settings.welcome,
  newsletter: settings.newsletter,
  customNewsletters: settings.customNewsletters,
  selectTeam: settings.selectTeam,
  onboardingHeader: settings.onboardingHeader,
  pageSlider: settings.pageSlider,
  userCheckingsNextScreen: settings.userCheckingsNextScreen,
  userMetaForm: settings.userMetaForm,
  stepTracker: settings.stepTracker,
}))
