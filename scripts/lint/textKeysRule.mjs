// An ESLint rule: every text key in the code exists in the catalogue.
import { readdirSync, readFileSync } from 'node:fs'

const FOLDER = new URL('../../local-services/catalogue/en/', import.meta.url)

export const textKeysRule = {
  meta: { type: 'problem', messages: { unknown: 'The catalogue has no text "{{key}}".' } },
  create(context) {
    const keys = readKeys()
    const families = new Set(keys.map(familyOf))
    // Tables and constants contain keys too, whole or as the beginning of computed ones.
    const looksLikeKey = text =>
      DOTTED.test(text) &&
      !FILE_OR_HOST.test(text) &&
      (families.has(familyOf(text)) || text.split('.').length > 2) &&
      !keys.some(key => key.startsWith(text))
    const check = (node, key) => {
      if (typeof key !== 'string' || key === '' || keys.includes(key)) return
      if (TAKE_OTHER_NAMES.includes(calleeOf(node))) return
      const isKey = isTranslated(node) || looksLikeKey(key)
      if (isKey) context.report({ node, messageId: 'unknown', data: { key } })
    }
    return {
      Literal: node => check(node, node.value),
      'TemplateLiteral[expressions.length=0]': node => check(node, node.quasis[0].value.cooked),
    }
  },
}

const DOTTED = /^[a-z][\w-]*(\.[\w-]+)+$/
const FILE_OR_HOST = /\.(png|jpe?g|gif|json|mp4|pdf|com|org|net|io)$|^(com|android)\./
const TAKE_OTHER_NAMES = ['exists', 'getThemeToken']

const familyOf = key => key.split('.')[0]

// Reads the catalogue again after two seconds: editors keep ESLint running while texts are added.
let read = { keys: [], at: 0 }
const readKeys = () => {
  if (Date.now() - read.at > 2000) {
    const files = readdirSync(FOLDER).map(name => readFileSync(new URL(name, FOLDER), 'utf8'))
    read = { keys: files.flatMap(file => Object.keys(JSON.parse(file))), at: Date.now() }
  }
  return read.keys
}

const isTranslated = node => {
  const { parent } = node
  const isChoice = parent.type === 'ConditionalExpression' && parent.test !== node
  if (isChoice || parent.type === 'JSXExpressionContainer') return isTranslated(parent)
  if (parent.type === 'JSXAttribute') return parent.name.name === 'tKey'
  return calleeOf(node) === 't' && parent.arguments[0] === node
}

/** Returns the name of the function that a text is passed to. */
const calleeOf = ({ parent: { callee } }) => (callee?.property ?? callee)?.name
