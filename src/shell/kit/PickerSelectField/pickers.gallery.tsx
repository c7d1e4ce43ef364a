import { useState, type ComponentProps } from 'react'
import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import { PickerSelectField } from './PickerSelectField'

type PickerProps = Partial<ComponentProps<typeof PickerSelectField<string | null>>>

const PickerExample = ({ name, ...props }: PickerProps & { name: string }) => {
  const [activeItem, setActiveItem] = useState(props.activeItem)
  return (
    <Example name={name} width={300}>
      <PickerSelectField
        pickerItems={cities}
        {...props}
        activeItem={activeItem}
        setActiveItem={setActiveItem}
      />
    </Example>
  )
}

const cities = ['Lyon', 'Lille', 'Saint-Rémy-en-Bouzemont-Saint-Genest-et-Isson'].map(label => ({
  label,
  value: label,
}))

const Pickers = () => (
  <Shelf>
    <PickerExample name="Nothing chosen" inputPlaceholder="City" />
    <PickerExample name="Chosen" inputPlaceholder="City" activeItem="Lille" />
    <PickerExample name="Without label" activeItem="Lyon" />
    <PickerExample name="Placeholder" placeholder={{ label: 'All cities', value: null }} />
    <PickerExample
      name="Error"
      inputPlaceholder="City"
      placeholder={{ label: '', value: null }}
      hasError
    />
    <PickerExample name="Disabled" inputPlaceholder="City" activeItem="Lyon" isDisabled />
    <PickerExample name="Long text" inputPlaceholder="City" activeItem={cities[2]?.value} />
    <PickerExample
      name="Own styles"
      inputPlaceholder="City"
      activeItem="Lyon"
      labelStyle={{ letterSpacing: 1 }}
      valueStyle={{ color: '#1278A7', fontSize: 16 }}
    />
  </Shelf>
)

export const sections: GallerySection[] = [{ name: 'Picker fields', render: () => <Pickers /> }]
