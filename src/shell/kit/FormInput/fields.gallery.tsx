import { useState, type ComponentProps } from 'react'
import { View } from 'react-native'
import { useTheme } from '@/theme'
import { DrawingExample, Example, Shelf, type GallerySection } from '@/utils/gallery'
import {
  ChevronIcon,
  EyeClosedIcon,
  EyeOpenIcon,
  MessageAlertIcon,
  MessageCheckIcon,
  MessageInfoIcon,
  SearchGlyph,
} from './fieldDrawings'
import { FormInput } from './FormInput'
import { InputField } from './InputField'
import { InputMessage } from './InputMessage'

type FieldProps = Omit<ComponentProps<typeof FormInput>, 'onChange'>

const FieldExample = ({ name, ...props }: FieldProps & { name: string }) => {
  const [value, setValue] = useState(props.value)
  const [selectedValue, setSelectedValue] = useState(props.selectedValue)
  return (
    <Example name={name} width={300}>
      <FormInput
        {...props}
        value={value}
        selectedValue={selectedValue}
        onChange={props.type === 'select' ? setSelectedValue : setValue}
      />
    </Example>
  )
}

const countries = [
  { label: 'France', value: 'fr' },
  { label: 'Belgium', value: 'be' },
  { label: 'United Kingdom of Great Britain and Northern Ireland', value: 'gb' },
]
const link = { helperLinkText: 'Forgotten?', onPressHelperLink: () => {} }

const Fields = () => (
  <Shelf>
    <FieldExample name="Empty" placeholder="First name" value="" />
    <FieldExample name="Filled" placeholder="First name" value="Amélie" />
    <FieldExample name="Code" placeholder="Code" value="" defaultPlaceholderPosition={12} />
    <FieldExample name="Disabled" placeholder="E-mail" value="amelie@example.com" disabled />
    <FieldExample name="Password" type="password" placeholder="Password" value="secret" />
    <FieldExample name="Search" type="search" placeholder="Find a city" value="" />
    <FieldExample
      name="Success"
      placeholder="Code"
      value="RUN26"
      state="success"
      message="This code is valid."
    />
    <FieldExample
      name="Warning"
      placeholder="Code"
      value="RUN25"
      state="warning"
      message="This code ends today, so that you should use it soon."
    />
    <FieldExample
      name="Error with link"
      type="password"
      placeholder="Password"
      value="secret"
      state="error"
      message="This password is wrong."
      {...link}
    />
    <FieldExample
      name="Info"
      type="email"
      placeholder="E-mail"
      value=""
      state="info"
      message="Your company's address."
    />
    <FieldExample
      name="Select"
      type="select"
      placeholder="Country"
      selectOptions={countries}
      isNullable
    />
    <FieldExample
      name="Select with a choice"
      type="select"
      placeholder="Country"
      selectOptions={countries}
      selectedValue="gb"
    />
    <FieldExample
      name="Select, disabled"
      type="select"
      placeholder="Country"
      selectOptions={countries}
      selectedValue="fr"
      disabled
    />
    <Example name="InputField" width={300}>
      <InputField placeholder="Coupon" value="WELCOME" />
    </Example>
    <Example name="InputField, search" width={300}>
      <InputField type="search" placeholder="Company" value="" color="#1278A7" />
    </Example>
    <Example name="InputMessage" width={300}>
      <InputMessage type="info">Your birthday decides your age group.</InputMessage>
    </Example>
  </Shelf>
)

const Drawings = () => {
  const { colors } = useTheme()
  return (
    <Shelf>
      <DrawingExample name="EyeClosedIcon">
        <EyeClosedIcon />
      </DrawingExample>
      <DrawingExample name="EyeOpenIcon">
        <EyeOpenIcon />
      </DrawingExample>
      <DrawingExample name="ChevronIcon">
        <View style={{ height: 16, width: 16 }}>
          <ChevronIcon />
        </View>
      </DrawingExample>
      <DrawingExample name="MessageCheckIcon" ground={colors.grey80}>
        <MessageCheckIcon />
      </DrawingExample>
      <DrawingExample name="MessageInfoIcon" ground={colors.grey80}>
        <MessageInfoIcon />
      </DrawingExample>
      <DrawingExample name="MessageAlertIcon" ground={colors.grey80}>
        <MessageAlertIcon />
      </DrawingExample>
      <DrawingExample name="SearchGlyph">
        <SearchGlyph />
      </DrawingExample>
    </Shelf>
  )
}

export const sections: GallerySection[] = [
  { name: 'Form fields', render: () => <Fields /> },
  { name: 'Field drawings', render: () => <Drawings /> },
]
