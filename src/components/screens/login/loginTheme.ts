import { textOn, type ComponentTheme } from '@/theme'

/** The landing page's tokens in an edition's theme. Missing sizes and colours have defaults. */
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
      // The top padding is used below the title too, since the bundled fonts are centred in their
      // lines.
      paddingVertical: own.buttonTitlePaddingTop ?? 11,
      lineHeight: 22,
    },
    textColor: textOn(backgroundColor, onBoardingViewPager.fontColor),
    subtitleColor: textOn(backgroundColor, own.subtitleColor ?? onBoardingViewPager.fontColor),
    subtitleLinkColor: textOn(backgroundColor, own.subtitleLinkColor ?? buttonColor),
    ssoLinkColor: textOn(backgroundColor, buttonColor),
  }
}
