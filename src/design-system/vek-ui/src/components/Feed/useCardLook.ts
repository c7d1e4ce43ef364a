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

/**
 * The theme, styles and translations of a row. Since it is a hook, memoised rows follow changes of
 * theme and language.
 */
export const useCardLook = () => {
  const theme = useRegisteredTheme()
  const own: EditionTexts = theme.feed ?? NONE
  return { colors: theme.colors, own, styles: useStyles(), t: useTranslation(), theme }
}

const NONE = {}

const useStyles = makeStyles(getStyles)
