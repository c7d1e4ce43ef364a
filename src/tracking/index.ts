export { configureAdjustService, recordDevicesWith, type AttributionDevice } from './attribution'
export { mayTrackerStart, type StoredConsent, type TrackerName } from './consent'
export { CrashBoundary } from './CrashBoundary'
export {
  addBreadcrumb,
  describeReportsWith,
  identifySentryUser,
  initSentry,
  reportError,
} from './crashReports'
export { engagement } from './engagement'
export { MixpanelService } from './mixpanelService'
export { mixpanelEvents, mixpanelParams, mixpanelValues } from './names'
export { brazePageViews } from './pageViews'
export {
  getAuthorizationStatus,
  PushAuthorizationStatus,
  shouldDisplayPushAuthorizations,
  type PushAuthorization,
} from './pushAuthorization'
export { withoutSecrets } from './withoutSecrets'
