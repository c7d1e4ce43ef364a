import { useMemo, type ReactNode } from 'react'
import { withoutNullsInside } from '@/engine/utils/values'
import { injectClient, type InputsOf } from '@/state'
import {
  AppContext,
  ChallengeContext,
  DashboardContext,
  LoginContext,
  OnboardingContext,
  ProfileContext,
  TeamContext,
  type EditionAssets,
  type EditionContexts,
} from './contexts'
import { mergeContexts } from './mergeContexts'
import { resolveContextAssets } from './resolveContextAssets'

interface ContextsProviderProps extends Pick<InputsOf<typeof injectClient>, 'contexts'> {
  /** The edition's contexts, before the client's changes. */
  defaultContexts: EditionContexts
  assets: EditionAssets
  children: ReactNode
}

const Provider = ({ assets, children, contexts, defaultContexts }: ContextsProviderProps) => {
  // The store receives the client several times, mostly with the same contexts. The memo depends on
  // their JSON text, so that the many screens that read them render again only for other contexts.
  const clientContexts = JSON.stringify(contexts)
  const settings = useMemo(
    () =>
      resolveContextAssets(
        // A client takes back a setting of the edition with null, so the default applies again.
        withoutNullsInside(
          mergeContexts(defaultContexts, JSON.parse(clientContexts)) as EditionContexts,
        ),
        assets,
      ),
    [assets, clientContexts, defaultContexts],
  )
  return (
    <AppContext.Provider value={settings.AppContext}>
      <OnboardingContext.Provider value={settings.OnboardingContext}>
        <LoginContext.Provider value={settings.LoginContext}>
          <DashboardContext.Provider value={settings.DashboardContext}>
            <TeamContext.Provider value={settings.TeamContext}>
              <ProfileContext.Provider value={settings.ProfileContext}>
                <ChallengeContext.Provider value={settings.ChallengeContext}>
                  {children}
                </ChallengeContext.Provider>
              </ProfileContext.Provider>
            </TeamContext.Provider>
          </DashboardContext.Provider>
        </LoginContext.Provider>
      </OnboardingContext.Provider>
    </AppContext.Provider>
  )
}

/** Provides the edition's contexts, merged with the client's changes, to all components below. */
export const ContextsProvider = injectClient(Provider)
