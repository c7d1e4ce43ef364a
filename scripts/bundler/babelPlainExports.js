// Metro exports every constant through a getter, in case its value changes. Constants do not
// change, and a plain assignment is a quarter of the size and quicker both to make and to read.
const { isTrimmed } = require('./skipIndexes')

module.exports = ({ template, types }) => ({
  name: 'plain-exports',
  visitor: {
    Program: {
      exit({ node }, { filename }) {
        if (!isTrimmed(filename) || !node.body.some(isExportedConstant)) return
        node.body = node.body.flatMap(statement => {
          if (!isExportedConstant(statement)) return statement
          const names = Object.keys(types.getBindingIdentifiers(statement.declaration))
          const assign = name => template.statement.ast(`exports.${name} = ${name}`)
          return [statement.declaration, ...names.map(assign)]
        })
        if (node.body.some(hasExports)) return
        node.body.unshift(
          template.statement.ast`Object.defineProperty(exports, '__esModule', { value: true })`,
        )
      },
    },
  },
})

const isExportedConstant = ({ declaration, type }) =>
  type === 'ExportNamedDeclaration' && declaration?.kind === 'const'

/** Whether other exports are left, for which Metro adds `__esModule` by itself. */
const hasExports = ({ specifiers, declaration, type }) =>
  type.startsWith('Export') && Boolean(declaration ?? specifiers?.length ?? true)
