// An ESLint rule: a flow imports from another flow only what that flow's `index.ts` exports.
import path from 'node:path'
import { fileURLToPath } from 'node:url'

const SOURCE = fileURLToPath(new URL('../../src', import.meta.url))
const SCREENS = path.join(SOURCE, 'components/screens')

export const flowsRule = {
  meta: {
    type: 'problem',
    messages: {
      inner: "Take it from '@/components/screens/{{flow}}', and offer it in that flow's index.ts.",
      own: 'A flow imports its own files by their names: its index would lead in a circle.',
    },
  },
  create(context) {
    const own = locate(context.filename)
    const check = node => {
      const target = locate(resolve(String(node.value), context.filename))
      if (!target) return
      if (target.flow === own.flow) {
        if (target.isIndex) context.report({ node, messageId: 'own' })
      } else if (!target.isIndex) context.report({ node, messageId: 'inner', data: target })
    }
    return {
      'Literal.source': check,
      "CallExpression[callee.name='require'] > Literal": check,
    }
  },
}

const resolve = (request, importer) => {
  if (request.startsWith('@/')) return path.join(SOURCE, request.slice(2))
  return request.startsWith('.') ? path.resolve(importer, '..', request) : ''
}

/** A flow is a folder in `components/screens`, or in its folder `tabs`. */
const locate = file => {
  if (!file.startsWith(SCREENS + path.sep)) return undefined
  const names = path.relative(SCREENS, file).split(path.sep)
  const depth = names[0] === 'tabs' ? 2 : 1
  const inside = names.slice(depth).join('/')
  return { flow: names.slice(0, depth).join('/'), isIndex: ['', 'index'].includes(inside) }
}
