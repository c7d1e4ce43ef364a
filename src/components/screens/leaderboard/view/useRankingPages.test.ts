import { act, renderHook } from '@testing-library/react-native'
import type { RankingRow } from '@/engine/utils/records'
import { PAGE_SIZE, useRankingPages, type RankingSource } from './useRankingPages'

const rowOf = (_id: string): RankingRow => ({ user: { _id } })

/** A source whose requests stay pending until the test responds to them, oldest first. */
const heldBack = (count = 90) => {
  const open: ((answer: never) => void)[] = []
  const read = () => new Promise<never>(resolve => open.push(resolve))
  const answer = (body: object) => act(async () => open.shift()!(body as never))
  return {
    onPageShown: jest.fn(),
    readOwnRow: read,
    readPage: read,
    givePage: (...ids: string[]) => answer({ data: ids.map(rowOf), meta: { count } }),
    giveOwnRow: (id: string) => answer(rowOf(id)),
  }
}

const show = (source: RankingSource) => renderHook(useRankingPages, { initialProps: source })

test.each(['first page', 'own row', 'further page'])(
  'a late %s of an earlier ranking changes nothing and is no view',
  async late => {
    const [earlier, later] = [heldBack(), heldBack()]
    const { rerender, result } = show(earlier)
    if (late !== 'first page') await earlier.givePage('old')
    if (late === 'further page') {
      await earlier.giveOwnRow('old')
      act(() => void result.current.loadMore())
    }
    earlier.onPageShown.mockClear()

    rerender(later)
    expect(result.current.rows ?? result.current.ownRow).toBeUndefined()
    await later.givePage('new')
    await later.giveOwnRow('own')
    await (late === 'own row' ? earlier.giveOwnRow('late') : earlier.givePage('late'))

    expect(result.current).toMatchObject({ ownRow: rowOf('own'), rows: [rowOf('new')] })
    expect(earlier.onPageShown).not.toHaveBeenCalled()
    expect(later.onPageShown).toHaveBeenCalledTimes(1)
  },
)

test.each([
  [PAGE_SIZE, false],
  [PAGE_SIZE + 1, true],
])('whether %d rows have a further page after the first: %s', async (count, hasMore) => {
  const source = heldBack(count)
  const { result } = show(source)
  await source.givePage('a')
  expect(result.current.hasMore).toBe(hasMore)
})

test('a row that has slipped into the next page shows once', async () => {
  const source = heldBack()
  const { result } = show(source)
  await source.givePage('a', 'b')
  await source.giveOwnRow('a')
  act(() => void result.current.loadMore())
  await source.givePage('b', 'c')
  expect(result.current.rows).toEqual(['a', 'b', 'c'].map(rowOf))
})
