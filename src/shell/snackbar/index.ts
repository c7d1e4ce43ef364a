export { SnackbarHost } from './SnackbarHost'
export { SnackbarView } from './SnackbarView'
