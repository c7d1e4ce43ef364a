import type { ComponentType } from 'react'
import { useTheme } from '@/theme'
import { DrawingExample, Shelf, type GallerySection } from '@/utils/gallery'
import * as icons from '.'

type Inputs = Record<string, unknown>

const { CircleIcon, LongArrow, Position, ...others } = icons
const byName = Object.entries(others).sort(([one], [other]) => one.localeCompare(other))

// Props of the icons that are shown in their own colours. All others get the text colour, so that
// the white ones are visible.
const inputsOf: Partial<Record<keyof typeof icons, Inputs>> = {
  Add: { circleColor: '#1278A7' },
  Alert: { color: '#fea932' },
  CloseRound: { color: '#677286' },
  Contact: {},
  IconError: {},
  Logout: {},
  Success: {},
  EditCircle: { borderColor: '#A3ADBA' },
  // The size that screens use, since the default size is tiny.
  Globe: { scale: 7 },
}

// The hands are nearly white, so they need a coloured background, as on the screen that shows them.
const groundOf: Partial<Record<string, string>> = { HandShake: '#1278A7' }

const Icons = () => {
  const { colors } = useTheme()
  return (
    <Shelf>
      {byName.map(([name, icon]) => {
        const Icon = icon as ComponentType<Inputs>
        const inputs = inputsOf[name as keyof typeof icons] ?? { color: colors.black }
        return (
          <DrawingExample key={name} name={name} ground={groundOf[name]}>
            <Icon {...inputs} />
          </DrawingExample>
        )
      })}
      {['close', 'back', 'settings', 'warning'].map(type => (
        <DrawingExample key={type} name={`CircleIcon ${type}`}>
          <CircleIcon type={type} backgroundColor={colors.primary} fillOpacity={1} />
        </DrawingExample>
      ))}
      {[undefined, 'left', 'right', 'leftleft'].map(rotate => (
        <DrawingExample key={`${rotate}`} name={`LongArrow ${rotate ?? ''}`}>
          <LongArrow rotate={rotate} color={colors.black} />
        </DrawingExample>
      ))}
      {['up', 'down'].map(direction => (
        <DrawingExample key={direction} name={`Position ${direction}`}>
          <Position direction={direction} />
        </DrawingExample>
      ))}
    </Shelf>
  )
}

export const sections: GallerySection[] = [{ name: 'Icons', render: () => <Icons /> }]
