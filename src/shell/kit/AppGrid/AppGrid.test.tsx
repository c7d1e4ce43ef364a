import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { startStore } from '@/start/testing/sampleClub'
import { AppGrid } from './AppGrid'

test('the grid hands on each tracker with the state of its first connection', async () => {
  const onSelectApp = jest.fn()
  const apps = ['a', 'b', 'c'].map(name => ({ name, display: { label: name } }))
  const userApps = [{ app: 'a' }, { app: 'b', isValid: false }, { app: 'b', isValid: true }]
  renderScreen(<AppGrid apps={apps} onSelectApp={onSelectApp} userApps={userApps} />, {
    store: await startStore(),
  })
  for (const { name } of apps) fireEvent.press(screen.getByText(name))
  expect(onSelectApp.mock.calls.map(([app]) => app.connectionStatus.isValid)).toEqual([
    true,
    false,
    null,
  ])
})
