import type { EditionTheme } from '@/theme'
import { neuzeit } from '../shared/neuzeit'
import { textStyles } from '../shared/textStyles'
import { flat } from '../shared/tokens'

const colors = {
  primary: '#07E29E',
  secondary: '#01BC82',
  deep: '#0BB27A',
  primaryOnLight: '#007D57',
}

export const braskTheme: EditionTheme = received => ({
  colors,
  ...textStyles(received, neuzeit),
  workoutGradient: flat('#316DCC'),
  distanceProfileGradient: flat(colors.deep),
})
