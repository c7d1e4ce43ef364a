import type { DimensionValue } from 'react-native'
import type { Picture } from '@/shell/contexts'
import { getThemeToken, type Theme } from '@/theme'

/** An edition's settings for a page with `GroupSelectForm`. The texts are translation keys. */
export interface GroupPage {
  title?: string
  subtitle?: string
  headerImage?: Picture
  imageHeight?: DimensionValue
  withTopBar?: boolean
}

export const getGroupPageGround = (theme: Theme) =>
  getThemeToken(theme, 'selectGroupScreen.backgroundColor', theme.colors.white)
