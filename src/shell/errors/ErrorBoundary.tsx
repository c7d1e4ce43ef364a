import type { ReactNode } from 'react'
import { appPackage, appVersion } from '@/config/package'
import { deviceSystem } from '@/config/platform'
import { injectClient, withI18n, type InputsOf, type WithI18n } from '@/state'
import { CrashBoundary } from '@/tracking'
import { NoNetworkScreen } from './NoNetworkScreen'

type ErrorBoundaryProps = Pick<InputsOf<typeof injectClient>, 'clientId' | 'deviceId'> &
  Pick<WithI18n, 't'> & { children: ReactNode }

const Boundary = ({ children, clientId, deviceId, t }: ErrorBoundaryProps) => (
  <CrashBoundary
    tags={{
      clientId,
      'os.name': deviceSystem,
      'device.family': deviceSystem,
      'app.device': deviceId,
      version: appVersion,
      qelAppVersion: appPackage.version,
    }}
    fallback={() => (
      <NoNetworkScreen
        crashKeys={{
          title: t('crash.screen.title'),
          subTitle: t('crash.screen.subtitle'),
          buttonTitle: t('crash.screen.buttonTitle'),
        }}
      />
    )}
  >
    {children}
  </CrashBoundary>
)

/** Shows the crash screen until the next start if a component below throws while rendering. */
export const ErrorBoundary = injectClient(withI18n(Boundary))
