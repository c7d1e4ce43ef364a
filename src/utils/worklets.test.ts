import { transformFileSync } from '@babel/core'
import { readdirSync, readFileSync } from 'node:fs'

const CALL_FROM_ELSEWHERE = /import \{([^}]*)\} from '(?:@\/|\.)/g

// On a phone, such a call crashes the application. Browsers and tests run everything on one thread,
// so they do not show the fault.
test('what runs on the animation thread calls nothing that lives on the other', () => {
  const faults = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!test|gallery|web)\.tsx?$/.test(file))
    .map(file => `src/${file}`)
    .filter(file => /react-native-(reanimated|gesture-handler)'/.test(readFileSync(file, 'utf8')))
    .flatMap(file => {
      const imported = [...readFileSync(file, 'utf8').matchAll(CALL_FROM_ELSEWHERE)]
        .flatMap(([, names = '']) => names.split(','))
        .map(name => name.trim())
      return getWorklets(file).flatMap(code =>
        imported.filter(name => name && code.includes(`${name}(`)).map(name => `${file}: ${name}`),
      )
    })
  expect(faults).toEqual([])
})

/** Returns the worklets of a file: the code that Reanimated runs on the animation thread. */
const getWorklets = (file: string) => {
  const { code } = transformFileSync(file, {
    babelrc: false,
    configFile: false,
    plugins: ['react-native-worklets/plugin'],
    presets: ['@babel/preset-typescript'],
  })!
  return [...code!.matchAll(/_init_data = \{\s*code: ("(?:[^"\\]|\\.)*")/g)].map(([, text]) =>
    JSON.parse(text!),
  ) as string[]
}
