import { mixpanelParams, MixpanelService, mixpanelValues } from '@/tracking'

const fromOnboarding = { [mixpanelParams.ENTRY_POINT]: mixpanelValues.ONBOARDING }

export const trackOnboarding = (event: string, properties?: Record<string, string>) => {
  MixpanelService.track(event, { ...fromOnboarding, ...properties })
}
