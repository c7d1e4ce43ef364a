import type { EditionTheme } from '@/theme'
import { neuzeit } from '../shared/neuzeit'
import { textStyles } from '../shared/textStyles'
import { flat } from '../shared/tokens'

const colors = { primary: '#FF5630', secondary: '#DB421F', deep: '#C13821' }

export const fennrowTheme: EditionTheme = received => ({
  colors,
  ...textStyles(received, neuzeit),
  workoutGradient: flat('#316DCC'),
  distanceProfileGradient: flat(colors.deep),
})
