import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { getNoNetworkKeys } from './offlineTexts'

const platformNoNetworkKeys = { fr: { title: 'Hors ligne' }, ja: { title: '圏外' } }

test.each([
  ['fr', 'Hors ligne', 'Réessayer'],
  ['ro', 'Nu există nicio conexiune în acest moment', 'Încearcă din nou'],
  ['lv', 'Nav interneta savienojuma', 'Mēģināt vēlreiz'],
  ['lt', 'Šiuo metu nėra ryšio', 'Pabandykite dar kartą'],
  ['ja', 'No internet access', 'Retry'],
])('speaks %s', async (language, title, buttonTitle) => {
  await storage.setItem(AsyncStorageConstants.APP_LANGUAGE, language)
  expect(await getNoNetworkKeys({ platformNoNetworkKeys })).toMatchObject({ title, buttonTitle })
})

test('speaks English when the storage cannot be read', async () => {
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('Locked'))
  expect(await getNoNetworkKeys()).toMatchObject({ title: 'No internet access' })
})
