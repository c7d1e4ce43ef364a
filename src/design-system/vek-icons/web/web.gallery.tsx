import { Platform } from 'react-native'
import { useTheme } from '@/theme'
import { DrawingExample, Example, Shelf, type GallerySection } from '@/utils/gallery'
import * as set from '.'

const WebIcons = () => {
  const { black80, grey60 } = useTheme().colors
  const { withIcon: _icon, withRotate: _rotate, withSvg: _svg, ...icons } = set
  const { ArrowSelect, ArrowTail, Cycling, Hiking, Running, Skiing, Swimming, Walking, Workout } =
    icons
  const look = { color: black80, height: '24px', stroke: grey60, width: '24px' }
  return (
    // One icon ignores `color` and has the fill of its parent.
    <div style={{ fill: black80, lineHeight: 0 }}>
      <Shelf>
        {Object.entries(icons).map(([name, Icon]) => (
          <DrawingExample key={name} name={`web ${name}`}>
            <Icon {...look} {...(name === 'Gift' && { color: '#e94930' })} />
          </DrawingExample>
        ))}
        {Object.entries({ Cycling, Hiking, Running, Skiing, Swimming, Walking, Workout }).map(
          ([name, Icon]) => (
            <Example key={name} name={`${name}, gradient`}>
              <Icon
                gradientColor1="#38aee4"
                gradientColor2="#ae23a3"
                gradientId={`web-${name}`}
                height="48px"
                width="48px"
              />
            </Example>
          ),
        )}
        {Object.entries({ ArrowSelect, ArrowTail }).flatMap(([name, Icon]) =>
          [0, 90, 180, 270].map(rotate => (
            <Example key={name + rotate} name={`${name} ${rotate}`}>
              <Icon {...look} rotate={rotate} />
            </Example>
          )),
        )}
      </Shelf>
    </div>
  )
}

export const sections: GallerySection[] =
  Platform.OS === 'web' ? [{ name: 'Web icons', render: () => <WebIcons /> }] : []
