import type { TextStyle } from 'react-native'
import type { ColorSet } from './palette'
import type { Theme } from './registry'

/** Tokens of the challenge page and the race rankings. */
export const getChallengeTokens = (theme: Theme, palette: ColorSet) => {
  const { fontFamily } = theme.font
  return {
    topBar: { buttonColor: '#66718580' },
    instantWinPrizes: { fontWeight: 'bold' as const, fontSize: 14, fontFamily },
    complete: {
      avatarSize: 48,
      avatarTop: 24,
      backgroundColor: palette.grey20,
      borderRadius: 20,
      color: theme.fontColor.primary,
      fontFamily,
      fontSize: 14,
      fontWeight: 'bold' as const,
      lineHeight: 22,
      padding: 24,
      avatarPosition: 'absolute' as const,
      avatarAlign: 'center' as const,
    },
    race: {
      podiumseat: { text: { fontWeight: theme.fontBold.fontWeight, lineHeight: '20px' } },
      medals: {
        podiumColors: [palette.grey80, '#FEA932', '#8B570D'] as const,
        /** The colours of ranks 1, 2 and 3. */
        rankingColors: ['#FEA932', palette.grey80, '#8B570D'] as const,
      },
    },
  }
}

/** Tokens of an activity's details and the cards of the feed. */
export const getFeedTokens = (theme: Theme, palette: ColorSet) => {
  const { fontFamily } = theme.font
  const bold = { fontFamily: theme.fontBold.fontFamily, fontWeight: theme.fontBold.fontWeight }
  const own = theme.feed as { noActivity?: { title?: TextStyle } } | undefined
  return {
    activityDetails: {
      title: { ...theme.fontBold, color: palette.grey },
      bottomContainer: { backgroundColor: palette.grey20, radius: 15 },
      iconRoundContainer: { backgroundColor: palette.white },
      errorMessageText: { ...theme.fontBold, color: theme.colors.carnation },
      detail: {
        coinsColor: theme.colors.coin,
        titleFontFamily: fontFamily,
        textFontFamily: fontFamily,
        titleColor: palette.grey80,
        textFontWeight: 'bold' as const,
        textColor: { haspoint: palette.black, invalid: palette.black, valid: palette.black },
        empty: { color: theme.colors.disabledTab, iconColor: palette.grey20 },
      },
      deleteButton: { ...bold, marginTop: '2px' },
    },
    noActivity: {
      title: {
        fontSize: '18px',
        color: theme.fontColor.primary,
        ...theme.fontBold,
        marginTop: '18px',
        ...own?.noActivity?.title,
      },
      content: { fontSize: '14px', marginTop: '12px', color: theme.colors.disabled },
    },
    cartridge: {
      border: { borderStyle: 'solid' as const, borderWidth: 0, borderColor: palette.grey40 },
      invalid: { color: palette.grey60 },
      backgroundColor: palette.white,
      picto: { height: '40px', width: '40px' },
      bonus: { title: { color: '#ffc72f' } },
      title: { color: palette.black100, ...bold, fontSizeBig: '14px', fontSizeSmall: '12px' },
      text: { color: palette.grey80, ...bold, fontSizeBig: '14px', fontSizeSmall: '12px' },
      imageContainer: { borderRadius: '10px', backgroundColor: palette.grey20 },
      image: {
        borderWidth: '3px',
        borderStyle: 'solid' as const,
        borderColor: palette.white,
        borderRadius: '50%',
        height: '182px',
        width: '182px',
      },
      completionCounter: {
        height: '55px',
        width: '55px',
        backgroundColor: theme.colors.primary,
      },
      background: { borderRadius: '10px' },
      backgroundText: { color: palette.white, ...bold, fontSize: '12px' },
    },
  }
}

/** Tokens of form fields. */
export const getInputTokens = (theme: Theme, palette: ColorSet) => {
  const { fontFamily } = theme.font
  const inColor = (color: string) => ({ borderColor: color, textColor: color, iconColor: color })
  return {
    messageFontFamily: fontFamily,
    fontFamily,
    backgroundColor: palette.white,
    borderColor: palette.grey40,
    borderWidth: 2,
    paddingY: '',
    labelTextColor: palette.grey80,
    radius: 10,
    textColor: palette.black,
    labelTextSize: 12,
    height: 60,
    focus: {
      borderColor: theme.colors.primary,
      labelTextColor: palette.white,
      labelTextSize: 12,
    },
    disable: { backgroundColor: '#C6C6C6', borderColor: palette.grey20 },
    error: inColor('#F24949'),
    warning: inColor('#FFAA00'),
    success: inColor('#7ED321'),
    info: { borderColor: palette.grey40, textColor: '#0099FF', iconColor: '#0099FF' },
  }
}
