import type { ComponentProps } from 'react'
import { Image, View } from 'react-native'
import { Text, useTheme } from '@/theme'
import { Example, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { AnimatedHeader } from './AnimatedHeader'

const Page = (props: ComponentProps<typeof AnimatedHeader>) => {
  const { fontBody1, fontColor } = useTheme()
  return (
    <AnimatedHeader back={() => {}} {...props}>
      <Image
        source={{ uri: `${samplePicture('landscape-4')}?w=684&h=480` }}
        style={{ width: '100%', height: 240 }}
      />
      <View style={{ padding: 20, height: 600 }}>
        <Text style={[fontBody1, { color: fontColor.primary }]}>
          Scroll: the header turns opaque, and its title comes in.
        </Text>
      </View>
    </AnimatedHeader>
  )
}

export const sections: GallerySection[] = [
  {
    name: 'Header',
    render: () => (
      <Shelf>
        <Example name="AnimatedHeader with share" width={342} height={420}>
          <Page
            title="Run in the rain, and enjoy it all the same"
            share={{ url: 'http://localhost:4400/web/articles/rain' }}
          />
        </Example>
        <Example name="with settings, black, slower" width={342} height={420}>
          <Page title="My profile" settings={() => {}} black position={160} />
        </Example>
      </Shelf>
    ),
  },
]
