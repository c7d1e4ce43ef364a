export { ErrorBoundary } from './ErrorBoundary'
export { NoNetworkScreen } from './NoNetworkScreen'
