import { StyleSheet, View } from 'react-native'
import { RaceFinisherResultText, type RaceResult } from '@/components/screens/tabs/challenges'
import { UserAvatar } from '@/design-system/vek-ui'
import { userUtils } from '@/engine/utils'
import type { Picture } from '@/shell/contexts'
import { CardContainer, CardPicture, LogoContainer } from './cardParts'

interface Member {
  picture?: string
  firstName?: string
  lastName?: string
}

export interface FinisherCrownProps extends Member {
  avatarSize?: number
  /** The picture of the wreath. */
  completeBackground?: Picture
  logo?: Picture
  result?: RaceResult
}

/** The member's avatar in a wreath, above the result as a text. */
export const FinisherCrown = ({
  avatarSize = 100,
  completeBackground,
  logo,
  result,
  ...member
}: FinisherCrownProps) => (
  <CardContainer>
    <View style={styles.upper}>
      <LaurelAvatar {...member} laurelImage={completeBackground} size={avatarSize} />
      {result && <RaceFinisherResultText result={result} />}
    </View>
    <LogoContainer logo={logo} />
  </CardContainer>
)

const LaurelAvatar = ({
  firstName,
  lastName,
  laurelImage,
  picture,
  size,
}: Member & { laurelImage?: Picture; size: number }) => {
  const square = { height: size, width: size }
  const side = size / 2
  return (
    <View style={[styles.wreath, square]}>
      <CardPicture picture={laurelImage} resizeMode="contain" style={square} />
      <View style={{ position: 'absolute', top: size / 10 }}>
        <CardPicture
          fallback={
            <UserAvatar
              backgroundColor="#E0E6E9"
              fontColor="#677286"
              fontSize={side * 0.4}
              initials={userUtils.getInitials(firstName, lastName)}
              size={side}
            />
          }
          picture={picture}
          style={{ borderRadius: side / 2, height: side, width: side }}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  upper: {
    alignItems: 'center',
    flex: 3,
    justifyContent: 'center',
    maxWidth: 250,
    width: '100%',
  },
  wreath: { alignItems: 'center', justifyContent: 'center' },
})
