export { configureAdjustService, recordDevicesWith, type AttributionDevice } from './attribution'
export { mayTrackerStart, type StoredConsent, type TrackerName } from './consent'
export {
  addBreadcrumb,
  CrashBoundary,
  describeReportsWith,
  identifySentryUser,
  initSentry,
  reportError,
  TouchBoundary,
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
