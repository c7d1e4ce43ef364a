import type { EditionTheme } from '@/theme'

export const fennrowTheme: EditionTheme = ({ fontColor }) => ({
  colors: { primary: '#FF5630', secondary: '#DB421F', deep: '#C13821' },
  fontBody1: { color: fontColor.primary },
  fontBody2: { color: fontColor.primary },
  fontBody3: { color: fontColor.secondary },
  fontTitle3: { color: fontColor.primary },
  fontTitle4: { color: fontColor.primary },
  fontTitle5: { color: fontColor.secondary, fontSize: 16, lineHeight: 24 },
  fontCaption: { color: fontColor.secondary },
})
