import type { TextStyle } from 'react-native'
import type { Theme } from '@/theme'

/** A single colour in the form of a gradient. */
export const flat = (color: string) => [color, color] as const

/** Badges that are pictures of their own shape, without the round frame. */
export const framelessBadge = {
  backgroundColor: 'transparent',
  borderColor: 'transparent',
  borderRadius: 0,
  borderWidth: 0,
  height: 93,
  width: 93,
}

const frameless = { badge: { borderRadius: 0, borderWidth: 0 } }

/** Shows badges without the round frame on the pages and cards of challenges. */
export const framelessChallengeBadges = (cardColors?: { activeColorOnBlack: string }) => ({
  cartridge: frameless,
  card: { ...frameless, ...(cardColors && { color: cardColors }) },
})

/** The icon of the rankings in the team hub: a gold medal on a white ribbon. */
export const medalOn = (backgroundColor: string, { colors }: Theme) => ({
  backgroundColor,
  ribbonColor: colors.constWhite,
  medalColor: '#FEA932',
})

/** Styles shared by the editions with their own font for the titles of feed and dashboard. */
export const ownTitles = (title: TextStyle) => ({
  feed: { sectionTitle: title, rowTitle: title, rowSubtitle: title, activityTitle: title },
  dashboardStats: { statsTitle: title, statsContent: title },
  challengeLabel: { paddingTop: 5 },
  challengeProgression: {
    progressBar: { backgroundColor: '#00AEAB' },
    textColor: { color: '#00AEAB', lineHeight: 15 },
  },
  profileBadges: { overflow: 'hidden' },
})

/** The login screen with a black background. */
export const blackLoginScreen = (buttonColor: string) => ({
  backgroundColor: '#000000',
  indicatorActiveColor: buttonColor,
  indicatorInactiveColor: '#FFFFFF',
  buttonTitleColor: '#FFFFFF',
  buttonColor,
  subtitleColor: '#FFFFFF',
})
