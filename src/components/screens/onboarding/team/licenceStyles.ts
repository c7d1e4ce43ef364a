import { makeStyles } from '@/theme'

/**
 * The styles of the licence step. The text is white in both modes, since the gradient behind it is
 * the same.
 */
export const useLicenceStyles = makeStyles(({ colors, fontBody1, fontBody2, onBoardingTitle }) => {
  const text = { color: colors.constWhite, marginHorizontal: 24, textAlign: 'center' } as const
  return {
    middle: {
      alignItems: 'center',
      alignSelf: 'stretch',
      flexGrow: 1,
      gap: 12,
      justifyContent: 'center',
    },
    foot: { alignItems: 'center', alignSelf: 'stretch', gap: 8, paddingBottom: 24, paddingTop: 16 },
    title: { ...onBoardingTitle, ...text },
    text: { ...fontBody1, ...text },
    note: { ...fontBody2, ...text, opacity: 0.8 },
  }
})
