import { act, render, screen } from '@testing-library/react-native'
import { memo } from 'react'
import { Text } from 'react-native'
import { runLocalServices } from '../../local-services/testServer'

runLocalServices()

test('a piece follows the texts: their arrival and a change of language', async () => {
  const { i18n, useTranslation } = require('.') as typeof import('.')
  const Piece = memo(() => <Text>{useTranslation()('global.button.back')}</Text>)
  render(<Piece />)
  expect(screen.getByText('global.button.back')).toBeTruthy()

  await act(
    () =>
      new Promise(resolve => {
        const languages = { clientSupportedLanguages: ['en', 'fr'], locale: 'en' }
        i18n.configure(languages, resolve as never)
      }),
  )
  expect(screen.getByText('Back')).toBeTruthy()
  await act(() => i18n.changeLanguage({ language: 'fr' }))
  expect(screen.getByText('Retour')).toBeTruthy()
})
