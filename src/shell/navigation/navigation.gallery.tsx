import { useState, type ComponentType } from 'react'
import { VekButton } from '@/design-system/vek-ui'
import { useTheme } from '@/theme'
import { DrawingExample, Example, Shelf, type GallerySection } from '@/utils/gallery'
import { TabIconBadge } from './TabIconBadge'
import { tabIcons } from './tabIcons'
import { Medal } from './tabIcons/Medal'
import { TooltipPopover } from './TooltipPopover'

const Icons = () => {
  const { colors } = useTheme()
  return (
    <Shelf>
      {Object.entries<ComponentType<{ color?: string }>>(tabIcons).map(([name, Icon]) => (
        <DrawingExample key={name} name={name}>
          <TabIconBadge>
            <Icon color={colors.primary} />
          </TabIconBadge>
        </DrawingExample>
      ))}
      <DrawingExample name="Medal with background">
        <Medal withBackground width={50} height={50} />
      </DrawingExample>
      {[1, 12, 123].map(count => (
        <Example key={count} name={`badge ${count}`}>
          <TabIconBadge badgeCount={count}>
            <tabIcons.Friends color={colors.disabled} />
          </TabIconBadge>
        </Example>
      ))}
    </Shelf>
  )
}

const Tooltip = () => {
  const [state, setState] = useState<'closed' | 'open' | 'loading'>('closed')
  return (
    <>
      <VekButton title="Tooltip" onPress={() => setState('open')} />
      {state !== 'closed' && (
        <TooltipPopover
          anchor={{ x: 105, y: 400, width: 24, height: 24 }}
          isLoading={state === 'loading'}
          onDismiss={() => setState('closed')}
          onPress={() => setState('loading')}
        />
      )}
    </>
  )
}

export const sections: GallerySection[] = [
  { name: 'Tab icons', render: () => <Icons /> },
  { name: 'Challenge tooltip', render: () => <Tooltip /> },
]
