import { action } from './actions'
import { getType, reset, setError, setLoading, setSuccess } from './requestState'

test('each step changes the state of its own request only', () => {
  const initial = {
    posts: { data: null, meta: null, error: null, isLoading: null, success: null },
    tags: { data: ['running'] },
  }
  const failed = setError(setLoading(initial, 'posts'), 'posts', 'refused')
  expect(failed.posts).toMatchObject({ data: null, error: 'refused', isLoading: false })

  const answered = setSuccess(failed, 'posts', { data: [1], meta: { skip: 0 } })
  expect(answered.posts).toMatchObject({ data: [1], isLoading: false, success: true })
  const loading = setLoading(answered, 'posts')
  expect(loading.posts).toMatchObject({ data: [1], meta: { skip: 0 }, isLoading: true })
  expect(setSuccess(loading, 'posts').posts).toMatchObject({ data: [1], isLoading: false })

  const emptied = reset(loading, initial, 'posts')
  expect(emptied).toEqual(initial)
  expect(emptied.tags).toBe(initial.tags)
})

test('the type of a creator that is given nothing', () => {
  expect(getType(action('LOAD', (id: string) => ({ id })))).toBe('LOAD')
})
