import type { TextStyle } from 'react-native'
import type { Theme } from '@/theme'

/** Text styles of activities that an edition can override. */
interface ActivityTexts {
  activityTitle?: TextStyle
  activitySubtitle?: TextStyle
}

/** Styles that all rows of the activity feed share. */
export const getStyles = (theme: Theme) => {
  const { colors, font, fontBold, fontColor } = theme
  const { activitySubtitle, activityTitle }: ActivityTexts = theme.feed ?? {}
  const line = { fontSize: 14, lineHeight: 22 }
  const textColor = (isValid: boolean | undefined, color: string) =>
    isValid ? color : colors.disabledTab
  const bonusLine = {
    position: 'absolute',
    left: 24,
    width: 2,
    height: 7,
    backgroundColor: colors.grey40,
  } as const
  return {
    container: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: '100%',
      paddingHorizontal: 20,
      paddingVertical: 10,
      backgroundColor: colors.white,
    },
    rowContainer: { flexDirection: 'row' },
    icon: {
      width: 48,
      height: 48,
      borderRadius: 24,
      alignItems: 'center',
      justifyContent: 'center',
    },
    iconContainer: { marginRight: 16 },
    containerActivityIcon: {
      padding: 10,
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      height: '100%',
    },
    rowTitle: { ...fontBold, ...line, color: fontColor.primary },
    rowSubtitle: { ...fontBold, ...line, color: fontColor.secondary },
    activityTitle: (isValid?: boolean) => ({
      ...fontBold,
      ...line,
      color: textColor(isValid, fontColor.primary),
    }),
    activitySubtitle: (isValid?: boolean) => ({
      ...font,
      ...line,
      fontWeight: isValid
        ? (activitySubtitle?.fontWeight ?? activityTitle?.fontWeight ?? fontBold.fontWeight)
        : 'normal',
      color: textColor(isValid, fontColor.secondary),
    }),
    points: (isValid?: boolean) => ({
      ...fontBold,
      ...line,
      color: textColor(isValid, fontColor.primary),
      marginRight: 3,
    }),
    coinsContainer: { flexDirection: 'row', marginRight: 16 },
    sectionTitle: { ...fontBold, fontSize: 14, color: fontColor.secondary },
    section: { marginBottom: 20 },
    successContainer,
    challengeImage: { width: 100, height: 100 },
    bonusLineTop: { ...bonusLine, top: -10 },
    bonusLineBottom: { ...bonusLine, bottom: -10 },
    defaultChallengeImage: { width: '100%', height: '100%' },
    iconChallengeContainer: { width: 30, height: 30 },
    iwButton: { height: 40, marginVertical: 8 },
    ...placeholderStyles(theme),
    ...rankingStyles(theme),
    ...rewardStyles(theme),
    ...teamStyles(theme),
  } as const
}

export type FeedCardStyles = ReturnType<typeof getStyles>

export const placeholderStyles = ({ colors }: Theme) => {
  const shape = { backgroundColor: colors.grey20, overflow: 'hidden', borderRadius: 10 } as const
  return {
    placeHolderContainer: { paddingHorizontal: 20 },
    card: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: '100%',
      paddingVertical: 10,
      backgroundColor: colors.white,
    },
    title: { ...shape, width: 144, height: 15, marginBottom: 9 },
    content: { ...shape, width: 49, height: 15 },
    badgeImage: { ...shape, width: 48, height: 48, borderRadius: 24 },
    badge: { marginRight: 16 },
    placeHolderSuccessContainer: { ...shape, width: 49, height: 15, alignItems: 'flex-end' },
    picture: { ...shape, width: 271, height: 144, marginBottom: 9, alignSelf: 'flex-end' },
    date: { ...shape, width: 120, height: 15, marginTop: 20, marginBottom: 10 },
  } as const
}

export const rankingStyles = ({ colors, font, fontBold, fontColor }: Theme) => ({
  rankingActivitySubtitle: { ...font, fontSize: 14, lineHeight: 22, color: fontColor.secondary },
  rankingPoints: { ...fontBold, fontSize: 30, color: colors.primaryText },
  rankingBadge: { height: 144, width: '100%' } as const,
})

export const rewardStyles = ({ colors }: Theme) =>
  ({
    containerTitle: { flex: 1, width: '100%', paddingRight: 25 },
    badgeContainer: {
      flex: 1,
      width: '100%',
      height: 144,
      marginTop: 10,
      borderRadius: 8,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.grey20,
    },
    rewardBadge: { width: 100, height: 100, borderRadius: 50 },
    completionCounterContainer: {
      width: 44,
      height: 44,
      borderRadius: 40,
      borderWidth: 3,
      borderColor: colors.white,
      backgroundColor: colors.primary,
      top: -4,
      right: -3,
    },
    completionCounterContent: { color: 'white', fontWeight: 'bold', fontSize: 16 },
  }) as const

export const teamStyles = ({ font, fontColor }: Theme) => ({
  teamSuccessContainer: successContainer,
  teamActivitySubtitle: { ...font, fontSize: 14, lineHeight: 22, color: fontColor.secondary },
})

const successContainer = {
  width: 16,
  marginTop: -10,
  marginRight: -10,
  alignItems: 'flex-end',
} as const
