import { useState } from 'react'
import { View } from 'react-native'
import { Example, missingPicture, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { CompletionCounter } from '../CompletionCounter/CompletionCounter'
import { UserAvatar } from '../UserAvatar/UserAvatar'
import { Avatar } from './Avatar'
import { LetterAvatar } from './LetterAvatar'

/** An avatar whose picture can only be loaded after a press. */
const Retried = () => {
  const [picture, setPicture] = useState(missingPicture)
  return (
    <Avatar
      title="AB"
      source={picture}
      size={64}
      onPress={() => setPicture(samplePicture('ana'))}
      accessibilityLabel="Another picture"
    />
  )
}

export const sections: GallerySection[] = [
  {
    name: 'Avatars',
    render: () => (
      <Shelf>
        <Example name="UserAvatar">
          <UserAvatar picture={samplePicture('ana')} firstName="Ana" lastName="Bell" />
        </Example>
        <Example name="without picture">
          <UserAvatar firstName="ana" lastName="bell" />
        </Example>
        <Example name="picture that fails">
          <UserAvatar picture={missingPicture()} initials="AB" />
        </Example>
        <Example name="64, in colours">
          <UserAvatar
            initials="AB"
            size={64}
            fontSize="20px"
            fontColor="white"
            backgroundColor="#1278A7"
          />
        </Example>
        <Example name="one name">
          <UserAvatar firstName="Ana" />
        </Example>
        <Example name="with a badge">
          <UserAvatar picture={samplePicture('bell')} size={64}>
            <CompletionCounter
              completionCounter={3}
              containerStyle={{
                right: -4,
                bottom: -4,
                width: 28,
                height: 28,
                borderRadius: 14,
                backgroundColor: '#1278A7',
              }}
              textStyle={{ color: 'white', fontSize: 12, fontWeight: 'bold' }}
            />
          </UserAvatar>
        </Example>
        <Example name="LetterAvatar">
          <View style={{ flexDirection: 'row', alignItems: 'flex-end', gap: 8 }}>
            {[undefined, 40, 64, 96].map(size => (
              <LetterAvatar key={size ?? 0} title="runners" size={size} />
            ))}
          </View>
        </Example>
        <Example name="emoji, picture">
          <View style={{ flexDirection: 'row', gap: 8 }}>
            <LetterAvatar title="🇫🇷 France" size={64} overlayColor="#F3F5F6" />
            <LetterAvatar title="Ana" size={64} source={samplePicture('ana')} />
          </View>
        </Example>
        <Example name="Avatar: press for another picture">
          <Retried />
        </Example>
        <Example name="long titles">
          <View style={{ flexDirection: 'row', gap: 8 }}>
            <Avatar title="ABCDE" size={64} />
            <Avatar title="ABCDEFGHIJ" size={64} />
          </View>
        </Example>
      </Shelf>
    ),
  },
]
