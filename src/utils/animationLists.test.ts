import { runLocalServices } from '../../local-services/testServer'

const services = runLocalServices()

let getRandomGif: typeof import('./animationLists').getRandomGif
beforeAll(() => {
  getRandomGif = require('./animationLists').getRandomGif
})

test('draws from the named list, read anew each time', async () => {
  jest.spyOn(Math, 'random').mockReturnValueOnce(0.99).mockReturnValueOnce(0)
  expect(await getRandomGif('win')).toMatch(/win-3\.png$/)
  expect(await getRandomGif('lose')).toMatch(/lose-1\.png$/)
  expect(await services.requests()).toHaveLength(2)
})

test('rejects without the list, and when the store refuses', async () => {
  await expect(getRandomGif('draw')).rejects.toThrow('draw')
  await services.arm('/assets/', { status: 403, body: { win: ['no'] } })
  await expect(getRandomGif('win')).rejects.toThrow('403')
})
