import { screen } from '@testing-library/react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { PickerSelectField } from './PickerSelectField'

test.each([
  ['light', '#1F2020'],
  ['dark', '#FFFFFF'],
])('the choice can be read in %s mode where the theme names a dark colour', (mode, color) => {
  renderScreen(
    <PickerSelectField
      activeItem="lyon"
      pickerItems={[{ label: 'Lyon', value: 'lyon' }]}
      setActiveItem={jest.fn()}
    />,
    { edition: 'morvish', isDark: mode === 'dark' },
  )
  expect(screen.getByText('Lyon', { includeHiddenElements: true })).toHaveStyle({ color })
})
