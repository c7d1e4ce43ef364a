export {
  AppContext,
  ChallengeContext,
  DashboardContext,
  LoginContext,
  OnboardingContext,
  ProfileContext,
  TeamContext,
  type AppSettings,
  type EditionAssets,
  type EditionContexts,
  type NoActivitySettings,
  type Picture,
} from './contexts'
export { ContextsProvider } from './ContextsProvider'
export type { OnboardingSettings, UserMetaFormSettings } from './onboardingSettings'
export { toImageSource } from './toImageSource'
export { resolveContextAssets } from './resolveContextAssets'
export {
  EditionIds,
  withAppContext,
  withChallengeContext,
  withLoginContext,
  withProfileContext,
} from './wrappers'
