import type { DimensionValue } from 'react-native'
import type { Picture } from '@/shell/contexts'
import { getThemeToken, type Theme } from '@/theme'

/** What an edition says of a page that holds the form. The texts are keys of the catalogue. */
export interface GroupPage {
  title?: string
  subtitle?: string
  headerImage?: Picture
  imageHeight?: DimensionValue
  withTopBar?: boolean
}

export const getGroupPageGround = (theme: Theme) =>
  getThemeToken(theme, 'selectGroupScreen.backgroundColor', theme.colors.white)
