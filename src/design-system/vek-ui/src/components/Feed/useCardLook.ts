import type { TextStyle } from 'react-native'
import { useTranslation } from '@/i18n'
import { makeStyles, useRegisteredTheme } from '@/theme'
import { getStyles } from './getStyles'

type EditionTexts = Partial<
  Record<
    'sectionTitle' | 'rowTitle' | 'rowSubtitle' | 'activityTitle' | 'activitySubtitle',
    TextStyle
  >
>

/** What every row draws with. Through it a memoised row follows the theme and the language. */
export const useCardLook = () => {
  const theme = useRegisteredTheme()
  const own: EditionTexts = theme.feed ?? NONE
  return { colors: theme.colors, own, styles: useStyles(), t: useTranslation(), theme }
}

const NONE = {}

const useStyles = makeStyles(getStyles)
