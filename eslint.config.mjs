import js from '@eslint/js'
import reactHooks from 'eslint-plugin-react-hooks'
import tseslint from 'typescript-eslint'
import { flowsRule } from './scripts/lint/flowsRule.mjs'
import { editionIds } from './scripts/bundler/oneEdition.js'
import { textKeysRule } from './scripts/lint/textKeysRule.mjs'

// From the lowest layer to the highest: a folder imports only from the folders before it.
const layers = [
  'config',
  'device',
  'theme',
  'tracking',
  'i18n',
  'utils',
  'icons',
  'design-system',
  'engine/utils',
  'engine/api',
  'engine/store',
  'state',
  'core',
  'shell',
  'platforms',
  'components/screens',
  'start',
]

// Pure functions and tables over the servers' records: every layer may use them.
const openToAll = ['engine/utils']

// The screen registry is the one place in the shell that knows the screens.
const exceptions = [{ files: ['src/shell/screenRegistry/**'], mayImport: ['components/screens'] }]

// The `Text` and `TextInput` of React Native do not find the bundled fonts.
const plainTexts = {
  name: 'react-native',
  importNames: ['Text', 'TextInput'],
  message: "Take them from '@/theme': they find the font file for the theme's font.",
}

const untypedStore = {
  name: 'react-redux',
  importNames: ['useDispatch', 'useStore'],
  message: "Take `useQelDispatch` and `useQelStore` from '@/state': they know the store's types.",
}

const forbid = (above, mayImport = []) => {
  const closed = above.filter(layer => !openToAll.includes(layer) && !mayImport.includes(layer))
  const message = 'A folder imports only from those before it in the `layers` of eslint.config.mjs.'
  const folders = closed.map(layer => layer.replace('engine/', '(engine/)?')).join('|')
  const patterns = [
    { group: closed.flatMap(layer => [`@/${layer}`, `@/${layer}/**`]), message },
    { regex: `^(\\.\\./)+(${folders})(/|$)`, message },
  ]
  return { 'no-restricted-imports': ['error', { paths: [plainTexts, untypedStore], patterns }] }
}

const layerRules = layers.slice(0, -1).flatMap((layer, position) => {
  const above = layers.slice(position + 1)
  return [
    { files: [`src/${layer}/**/*.{ts,tsx}`], rules: forbid(above) },
    ...exceptions
      .filter(({ files }) => files[0].startsWith(`src/${layer}/`))
      .map(({ files, mayImport }) => ({ files, rules: forbid(above, mayImport) })),
  ]
})

// Folders that every layer may import must not depend on the store, requests or components.
const keepPure = layer => {
  const { patterns } = forbid(layers.filter(other => ![layer, 'config'].includes(other)))[
    'no-restricted-imports'
  ][1]
  const message = 'This folder holds plain functions only.'
  const toolKit = {
    group: [
      'react',
      'react-*',
      'react-native/**',
      '@react-*/**',
      'expo',
      'expo-*',
      'redux*',
      'axios',
    ],
    message,
  }
  return {
    'no-restricted-imports': ['error', { patterns: [...patterns, toolKit] }],
    'no-restricted-globals': ['error', 'document', 'window'],
  }
}

// Tests, and their helpers: `testStore.ts`, `renderScreen.tsx`, whatever lies in a folder `testing`.
const testCode = ['**/*.test.{ts,tsx}', '**/test[A-Z]*', '**/renderScreen.tsx', '**/testing/**']

// An ESLint selector cannot contain a slash, so \W stands for one.
const testModule = String.raw`/(^|\W)(local-services|e2e|testing|testing-library|renderScreen|test[A-Z]\w*)(\W|$)|\.test$/`
const noTestCode = [
  `:matches(ImportDeclaration, ImportExpression, ExportAllDeclaration, ExportNamedDeclaration) > Literal.source[value=${testModule}]`,
  `CallExpression[callee.name='require'] > Literal[value=${testModule}]`,
].map(selector => ({
  selector,
  message: 'The local services and the test helpers are no part of the application.',
}))

// The registry cannot see the type of what it loads, so each screen's own file has to check it.
const noUncheckedScreen = {
  selector:
    "ObjectExpression:has(> Property[key.name='component']) > Property[key.name='name'][value.object.name='ScreenNames']",
  message: 'Export `defineScreen(route, component)`: it finds a forgotten wrapper.',
}

// A store build holds one edition: what it took from another would be empty there.
const noOtherEdition = {
  selector: String.raw`:matches(ImportDeclaration, ImportExpression, ExportAllDeclaration, ExportNamedDeclaration, CallExpression[callee.name='require']) > Literal[value=/(\.\.|platforms)\W(${editionIds.join('|')})(\W|$)/]`,
  message: 'No edition imports from another: move what both need to `platforms/shared`.',
}

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'ios', '.expo', 'test-results'] },
  js.configs.recommended,
  ...tseslint.configs.recommended,
  {
    plugins: { 'react-hooks': reactHooks },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      // TypeScript already reports undefined names.
      'no-undef': 'off',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      // `require` loads pictures, and modules that are loaded when first needed.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  ...layerRules,
  {
    files: ['index.ts', 'src/**/*.{ts,tsx}'],
    ignores: testCode,
    plugins: { texts: { rules: { 'known-keys': textKeysRule } } },
    rules: {
      'no-restricted-syntax': ['error', ...noTestCode, noUncheckedScreen],
      'texts/known-keys': 'error',
    },
  },
  {
    files: ['src/components/screens/**/*.{ts,tsx}'],
    ignores: testCode,
    plugins: { flows: { rules: { 'through-index': flowsRule } } },
    rules: { 'flows/through-index': 'error' },
  },
  {
    files: ['src/platforms/*/**/*.{ts,tsx}'],
    ignores: testCode,
    rules: { 'no-restricted-syntax': ['error', ...noTestCode, noOtherEdition] },
  },
  ...openToAll.map(layer => ({ files: [`src/${layer}/**/*.{ts,tsx}`], rules: keepPure(layer) })),
  {
    files: ['src/state/storeHooks.ts', 'src/theme/Text.tsx', 'src/utils/gallery.tsx'],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    files: ['e2e/**'],
    // The function that provides a Playwright fixture is also called "use", but is no React hook.
    rules: { 'react-hooks/rules-of-hooks': 'off' },
  },
  {
    files: ['**/*.test.{ts,tsx}'],
    // Tests may import from any layer.
    rules: { 'no-restricted-imports': 'off' },
  },
)
