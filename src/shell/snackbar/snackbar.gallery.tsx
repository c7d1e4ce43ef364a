import { VekButton } from '@/design-system/vek-ui'
import { withSnackBar, type InputsOf } from '@/state'
import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import { SnackbarView } from './SnackbarView'

const action = { rightButtonText: 'Retry', onClickAction: () => {} }
const long = 'Your changes could not be saved because the server did not answer in time.'

const Live = withSnackBar(
  ({ showSnackBar }: Pick<InputsOf<typeof withSnackBar>, 'showSnackBar'>) => (
    <VekButton
      title="Show one"
      onPress={() => showSnackBar({ rightAction: action, title: long, type: 'error' })}
    />
  ),
)

export const sections: GallerySection[] = [
  {
    name: 'Short messages',
    render: () => (
      <Shelf>
        {(['success', 'warning', 'error', 'neutral'] as const).map(type => (
          <Example key={type} name={type} width={342}>
            <SnackbarView rightAction={{}} title="Your changes are saved." type={type} />
          </Example>
        ))}
        <Example name="with an action" width={342}>
          <SnackbarView rightAction={action} title={long} type="warning" />
        </Example>
        <Live />
      </Shelf>
    ),
  },
]
