import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { useTheme } from '@/theme'

/** Goes back one screen, unless `onPress` replaces that. */
export const TeamBackBar = ({ onPress }: { onPress?: () => void }) => (
  <ScreenHeader
    backAction={onPress}
    backgroundColor="transparent"
    buttonColor={useTheme().colors.secondary}
    fillOpacity={0.7}
    withBack
  />
)
