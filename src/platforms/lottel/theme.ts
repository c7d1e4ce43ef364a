import type { EditionTheme } from '@/theme'
import { neuzeit } from '../shared/neuzeit'
import { textStyles } from '../shared/textStyles'
import { flat } from '../shared/tokens'

const colors = { primary: '#0099FF', secondary: '#007CCF', deep: '#098BD3' }

export const lottelTheme: EditionTheme = received => ({
  colors,
  ...textStyles(received, neuzeit),
  textButton: neuzeit.fontBold,
  onBoardingTitle: neuzeit.fontBold,
  workoutGradient: flat('#316DCC'),
  distanceProfileGradient: flat(colors.deep),
})
