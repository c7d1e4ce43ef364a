import { OnboardingContext } from '@/shell/contexts'
import { createContextWrapper } from '@/state'

/** Passes the edition's settings for the onboarding to a screen as props. */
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
