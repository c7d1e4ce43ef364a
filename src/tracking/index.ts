export { configureAdjustService, recordDevicesWith } from './attribution'
export { mayTrackerStart, type StoredConsent } from './consent'
export { CrashBoundary } from './CrashBoundary'
export {
  addBreadcrumb,
  describeReportsWith,
  identifySentryUser,
  initSentry,
  reportError,
  reportMessage,
} from './crashReports'
export { engagement } from './engagement'
export { MixpanelService } from './mixpanelService'
export { brazeEvents, mixpanelEvents, mixpanelParams, mixpanelValues } from './names'
export { brazePageViews } from './pageViews'
export {
  getAuthorizationStatus,
  PushAuthorizationStatus,
  shouldDisplayPushAuthorizations,
  type PushAuthorization,
} from './pushAuthorization'
export { stopRefusedTrackers } from './refusals'
