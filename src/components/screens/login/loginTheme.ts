import { textOn, type ComponentTheme } from '@/theme'

/** What an edition may say about its landing. Sizes and colours that it leaves out have a usual one. */
interface LoginTokens {
  backgroundColor?: string
  indicatorActiveColor?: string
  indicatorInactiveColor?: string
  buttonColor?: string
  buttonTitleColor?: string
  buttonTitleSize?: number
  buttonTitlePaddingTop?: number
  subtitleColor?: string
  subtitleLinkColor?: string
}

export const getLoginColors = (theme: ComponentTheme) => {
  const { colors, onBoardingViewPager } = theme
  const own: LoginTokens = (theme as { loginScreen?: LoginTokens }).loginScreen ?? {}
  const backgroundColor = own.backgroundColor ?? colors.constWhite
  const buttonColor = own.buttonColor ?? colors.vandrel
  return {
    backgroundColor,
    indicatorActiveColor: own.indicatorActiveColor ?? colors.primary,
    indicatorInactiveColor: own.indicatorInactiveColor ?? colors.disabledTab,
    buttonColor,
    buttonTitle: {
      color: textOn(buttonColor, own.buttonTitleColor ?? colors.constWhite),
      fontSize: own.buttonTitleSize ?? 18,
      // On both sides: the packaged fonts stand in the middle of their lines.
      paddingVertical: own.buttonTitlePaddingTop ?? 11,
      lineHeight: 22,
    },
    textColor: textOn(backgroundColor, onBoardingViewPager.fontColor),
    subtitleColor: textOn(backgroundColor, own.subtitleColor ?? onBoardingViewPager.fontColor),
    subtitleLinkColor: textOn(backgroundColor, own.subtitleLinkColor ?? buttonColor),
    ssoLinkColor: textOn(backgroundColor, buttonColor),
  }
}
