import { makeStyles } from '@/theme'

/** The styles that the article screens share. */
export const useArticleStyles = makeStyles(({ colors, fontBold }) => ({
  page: { backgroundColor: colors.white, flex: 1 },
  largeTitle: { ...fontBold, color: colors.constWhite, fontSize: 40, lineHeight: 46 },
  onPage: { color: colors.black },
  inset: { marginHorizontal: 20 },
  centred: { flexGrow: 1, justifyContent: 'center', paddingVertical: 20 },
}))

/** The direction of a topic's gradient. */
export const slant = { start: { x: 0, y: 0.25 }, end: { x: 0.5, y: 1 } }
