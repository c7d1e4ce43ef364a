import { act, render, screen } from '@testing-library/react-native'
import { createElement, useContext } from 'react'
import { Text } from 'react-native'
import { withoutNullsInside } from '@/engine/utils/values'
import { renderScreen } from '@/start/testing/renderScreen'
import { AppContext, ContextsProvider, resolveContextAssets, withAppContext } from '.'
import { mergeContexts } from './mergeContexts'

const draw = () => ({})
const drawing = createElement('svg')
const file = { width: 3, image: 'noNetwork.png' }

test.each<[string, unknown, unknown, unknown]>([
  ['records', { a: { b: 1, c: 2 } }, { a: { b: 3 }, d: 4 }, { a: { b: 3, c: 2 }, d: 4 }],
  ['a shorter list', ['Points', 'Distance'], ['Steps'], ['Steps', 'Distance']],
  ['a list over a record', { a: { b: 1 } }, { a: [1] }, { a: [1] }],
  ['a record over a list', { a: [1, 2] }, { a: { 1: 3 } }, { a: [1, 3] }],
  ['a record over a function', { a: draw }, { a: { b: 1 } }, { a: { b: 1 } }],
  ['null', { a: { b: 1 } }, { a: null }, { a: null }],
  ['a prototype', {}, JSON.parse('{"__proto__": {"isAdmin": true}}'), {}],
])('the client lays %s over the edition', (_, edition, client, merged) => {
  expect(mergeContexts(edition, client)).toEqual(merged)
  expect(({} as { isAdmin?: boolean }).isAdmin).toBeUndefined()
})

test('with null, a client takes back a setting of the edition at any depth', () => {
  const edition = { titles: ['a', 'b', 'c'], page: { draw, drawing, title: 'a' } }
  const client = { titles: ['x', null], page: { title: null } }
  expect(withoutNullsInside(mergeContexts(edition, client))).toStrictEqual({
    titles: ['x', 'c'],
    page: { draw, drawing },
  })
})

test('what one client changes is gone with the next', () => {
  const edition = { AppContext: { titles: ['a', 'b'], icons: draw, mark: drawing } }
  mergeContexts(edition, { AppContext: { titles: ['x'], extra: true, mark: { type: 'b' } } })
  const next = mergeContexts(edition, {}) as typeof edition
  expect(next).toEqual({ AppContext: { titles: ['a', 'b'], icons: draw, mark: drawing } })
  expect(next.AppContext.icons).toBe(draw)
})

test.each([
  ['noNetwork.png', file],
  ['Logo.PNG', 7],
  ['a.b.png', 8],
  ['missing.png', undefined],
  ['photo.jpeg', 'photo.jpeg'],
  ['https://assets.test:4400/x.png', 'https://assets.test:4400/x.png'],
  ['//assets/x.png', '//assets/x.png'],
  ['data:image/png', 'data:image/png'],
  [['noNetwork.png'], ['noNetwork.png']],
  [[{ image: 'Logo.PNG' }], [{ image: 7 }]],
  [draw, draw],
  [drawing, drawing],
  [null, null],
])('%j becomes %j', (value, resolved) => {
  const assets = { noNetwork: file, Logo: 7, 'a.b': 8 }
  expect(resolveContextAssets({ value }, assets)).toEqual({ value: resolved })
})

test('health flags need the health tracker, and inputs of the parent win', () => {
  const Flags = withAppContext((inputs: { hasHealthStepCount?: boolean; splashLogo?: unknown }) => (
    <Text>{JSON.stringify([inputs.hasHealthStepCount, inputs.splashLogo])}</Text>
  ))
  render(
    <AppContext.Provider
      value={{ hasIOSHealthTracker: false, hasHealthStepCount: true, splashLogo: 'edition' }}
    >
      <Flags splashLogo="own" />
    </AppContext.Provider>,
  )
  expect(screen.getByText('[false,"own"]')).toBeTruthy()
})

test('a client changes the settings until the next one comes, and nothing else redraws them', () => {
  const seen: unknown[] = []
  const Reader = () => {
    const settings = useContext(AppContext)
    seen.push([settings?.splashLogo, settings?.hasCollection])
    return null
  }
  const edition = { AppContext: { splashLogo: 'logo.png', hasCollection: true } }
  const { store } = renderScreen(
    <ContextsProvider assets={{ logo: 1, other: 2 }} defaultContexts={edition}>
      <Reader />
    </ContextsProvider>,
  )
  const arrive = (contexts?: object) =>
    act(() => {
      const client = { _id: 'c1', features: { app: { contexts } } }
      store.dispatch({ type: 'SET_CLIENT_SUCCESS', client } as never)
    })
  arrive({ AppContext: { splashLogo: 'other.png' } })
  // The same client again, since the server's response follows the stored copy.
  arrive({ AppContext: { splashLogo: 'other.png' } })
  arrive({ AppContext: null })
  arrive({ AppContext: { splashLogo: null, hasCollection: null } })
  arrive()
  expect(seen).toEqual([
    [1, true],
    [2, true],
    [undefined, undefined],
    [undefined, undefined],
    [1, true],
  ])
})
