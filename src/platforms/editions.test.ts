import type { EditionContexts } from '@/shell/contexts'
import { getInnerNodes, type NavigatorNode, type StackSpec } from '@/shell/navigation'
import { readBuildConfiguration } from '../../build-values'
import type { FontFace } from '@/theme/fontFace'
import { readCatalogue } from '../../local-services/catalogue'
import { familiesOf } from '../../scripts/bundler/oneEdition'
import { editionKeys } from '.'

const catalogue = readCatalogue('en')

describe.each(['android', 'ios'] as const)('on %s', system => {
  let records: typeof import('.')
  let registered: typeof import('@/shell/navigation/registered')
  let tabIcons: typeof import('@/shell/navigation/tabIcons')
  let themes: typeof import('@/theme')
  let webFonts: typeof import('@/shell/kit/HtmlWebView/useWebFont')
  beforeAll(() => {
    // The navigator trees read the system while their modules load.
    jest.resetModules()
    jest.doMock('@/config/platform', () => ({
      ...jest.requireActual('@/config/platform'),
      isIOS: system === 'ios',
      isAndroid: system === 'android',
      getValueFromDeviceType: <Value>(android: Value, ios: Value) =>
        system === 'ios' ? ios : android,
    }))
    records = require('.')
    registered = require('@/shell/navigation/registered')
    tabIcons = require('@/shell/navigation/tabIcons')
    themes = require('@/theme')
    webFonts = require('@/shell/kit/HtmlWebView/useWebFont')
  })

  test.each(editionKeys)('every screen and icon that %s names is there', edition => {
    const nodes = records.getEditionRecord(edition, 'Navigator')!.screens.flatMap(withInner)
    tabIcons.setContextIcons(records.getEditionRecord(edition, 'Assets')!.icons)
    expect(nodes.length).toBeGreaterThan(45)
    expect(nodes.filter(node => !registered.isBuildable(node))).toEqual([])
    expect(
      nodes.filter(node => node.type === 'TabScreen' && !tabIcons.findTabIcon(node.icon.type)),
    ).toEqual([])
  })

  test.each(editionKeys)('every file that the contexts of %s name is packaged', edition => {
    const assets = records.getEditionRecord(edition, 'Assets')!
    const contexts = JSON.stringify(records.getEditionRecord(edition, 'Contexts'))
    const named = contexts.match(/(?<=")\w+(?=\.(png|json|mp4)")/g)!
    expect(named.length).toBeGreaterThan(5)
    const missing = new Set(named.filter(name => !assets[name]))
    expect([...missing]).toEqual(edition === 'vasken' ? ['selectGroupHeader'] : [])
  })

  test.each(editionKeys)(
    'a store build of %s holds the fonts that it uses, and no other',
    edition => {
      themes.registerTheme(records.getEditionRecord(edition, 'Theme')!)
      const theme = themes.getTheme()
      const familyOf = (fontFamily: string) =>
        themes.getFontFace({ fontFamily })?.name.split('_')[0] ?? []
      const ofPages = familyOf(webFonts.getWebFont(theme).family)
      const ofTexts = JSON.stringify(theme)
        .match(/(?<=")[^"]+(?=")/g)!
        .flatMap(familyOf)
      expect(ofTexts).not.toEqual([])
      const packed = familiesOf(edition).map(family => {
        const faces = Object.values(require(`../theme/families/${family}`)).flat() as FontFace[]
        return faces[0]!.name.split('_')[0]
      })
      expect(new Set(packed)).toEqual(new Set([...ofTexts, ofPages]))
    },
  )

  test.each(editionKeys)('every text that %s names is in the catalogue', edition => {
    const tables = (['Contexts', 'Navigator'] as const).map(kind =>
      records.getEditionRecord(edition, kind),
    )
    const keys = JSON.stringify(tables).match(/(?<=")[\w-]+(\.[\w-]+)+(?<!\.(png|json|mp4))(?=")/g)!
    expect(keys.length).toBeGreaterThan(10)
    expect(keys.filter(key => !(key in catalogue || `${key}_plural` in catalogue))).toEqual([])
  })

  test.each(editionKeys)('the challenges tab of %s points beginners to it', edition => {
    const nodes = records.getEditionRecord(edition, 'Navigator')!.screens.flatMap(withInner)
    expect(nodes.find(({ name }) => name === 'TAB_CHALLENGES')).toMatchObject({
      component: { navigator: { navigatorOptions: { withChallengeTooltip: true } } },
    })
  })

  test('the health step is where the system has a health store', () => {
    const stepsOf = (edition: string) => {
      const onboarding = records
        .getEditionRecord(edition, 'Navigator')!
        .screens.find(({ name }) => name === 'ONBOARDING') as { navigator: StackSpec }
      return onboarding.navigator.screens.flatMap(node => (node ? [node.name] : [])).slice(-3)
    }
    const [newsletter, apps] = ['OnBoardingNewsletterScreen', 'OnBoardingConnectAppsScreen']
    const health = 'OnBoardingHealthScreen'
    const tracker = 'OnBoardingAndroidTrackerScreen'
    const isIOS = system === 'ios'
    expect(stepsOf('lottel')).toEqual(isIOS ? [newsletter, health, apps] : [newsletter, apps])
    expect(stepsOf('marvo')).toEqual([newsletter, isIOS ? health : tracker, apps])
  })
  if (system === 'android') {
    test('the build lets exactly those editions read steps that ask for them', () => {
      const asking = editionKeys.filter(edition => {
        const { AppContext } = records.getEditionRecord(edition, 'Contexts')!
        const nodes = records.getEditionRecord(edition, 'Navigator')!.screens.flatMap(withInner)
        const isAsked = nodes.some(({ name }) => name === 'OnBoardingAndroidTrackerScreen')
        return AppContext?.hasGoogleFit || isAsked
      })
      const { editions } = readBuildConfiguration()
      const reading = editionKeys.filter(
        edition => editions?.[edition]?.HAS_STEP_TRACKER_BACKGROUND_SERVICE === 'true',
      )
      expect(reading).toEqual(asking)
    })
  }
})

const withInner = (node: NavigatorNode): NavigatorNode[] => {
  const lite = 'lite' in node ? (node.lite?.screens ?? []) : []
  return [node, ...getInnerNodes(node).flatMap(withInner), ...lite]
}

test('runners and cyclists share a tree, not their settings', () => {
  const { getEditionRecord } = require('.') as typeof import('.')
  expect(getEditionRecord('fennrow', 'Navigator')).toBe(getEditionRecord('brask', 'Navigator'))
  const figures = (key: string) =>
    (getEditionRecord(key, 'Contexts') as EditionContexts).ChallengeContext
  expect(figures('fennrow')).not.toEqual(figures('brask'))
})

test.each(['toString', 'Fennrow', 'pallow', ''])('%s names no edition', key => {
  const { getEditionRecord } = require('.') as typeof import('.')
  expect(getEditionRecord(key, 'Theme')).toBeUndefined()
})
