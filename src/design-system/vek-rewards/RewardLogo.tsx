import { Image, View, type StyleProp, type ViewStyle } from 'react-native'
import type { UserReward } from '@/engine/utils/records'
import { useTheme } from '@/theme'

type WithLogo = Pick<UserReward, 'imgLogo' | 'img_index'>

export const getLogo = ({ img_index: small, imgLogo }: WithLogo) => imgLogo || small

interface RewardLogoProps {
  reward: WithLogo
  size: number
  /** Width of a border in the page's colour, which is included in `size`. */
  rim?: number
  style?: StyleProp<ViewStyle>
}

/** The brand's logo in a circle. Renders nothing for a reward without a logo. */
export const RewardLogo = ({ reward, rim = 0, size, style }: RewardLogoProps) => {
  const { grey20, white } = useTheme().colors
  const uri = getLogo(reward)
  if (!uri) return null
  return (
    <View style={[circle(size), { backgroundColor: white, padding: rim }, style]}>
      <Image
        resizeMethod="resize"
        source={{ uri }}
        style={[circle(size - 2 * rim), { backgroundColor: grey20 }]}
      />
    </View>
  )
}

const circle = (size: number) => ({ borderRadius: size / 2, height: size, width: size })
