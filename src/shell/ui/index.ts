export {
  box,
  CenteredContainer,
  HorizontalCenteredContainer,
  ModalContainer,
  RowContainer,
  ScreenContainer,
  ScreenScrollViewContainer,
} from './containers'
export { fieldHeight, growsWithText } from './fieldHeight'
export {
  useInterval,
  useIsLargeDevice,
  useMobile,
  useOnBoardingModalStyle,
  usePrevious,
  useTheme,
} from './hooks'
export { KeyboardRoom, useIsKeyboardOpen } from './KeyboardRoom'
export { noFocusRing } from './noFocusRing'
export { BoldText, FontText, RegularBoldTitle, RegularText, RegularTitle } from './texts'
export { useHasBeenTrue } from './useHasBeenTrue'
export { useTransition } from './useTransition'
