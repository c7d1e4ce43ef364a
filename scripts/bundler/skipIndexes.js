// For an import from an index module, Metro bundles all that the index exports, and a browser's
// start would load it. So in browser exports, each imported name is resolved to the file that
// declares it: the Babel plugin writes `import { Tag } from '@/ui?Tag'`, and the resolver follows
// the index. The plugin reads no index itself, because Metro caches its output for each file.
const { existsSync, readFileSync } = require('node:fs')
const path = require('node:path')

const SOURCE = path.join(__dirname, '../../src')
const ANIMATIONS = 'react-native-reanimated'

/** Whether to trim a file: one of our own, or of the library of which a start uses the least. */
const isTrimmed = file => file.startsWith(SOURCE) || file.split(path.sep).includes(ANIMATIONS)

const babelPlugin = ({ types }) => {
  const split = (declaration, filename) => {
    const source = declaration.source?.value
    if (declaration.type !== 'ImportDeclaration' || !isIndex(source, filename)) return declaration
    if (!declaration.specifiers.length) return declaration
    const from = (specifier, text) =>
      types.importDeclaration([specifier], types.stringLiteral(text))
    return declaration.specifiers.map(specifier => {
      if (specifier.imported) return from(specifier, `${source}?${specifier.imported.name}`)
      return source === ANIMATIONS && specifier.type === 'ImportDefaultSpecifier'
        ? from(types.importNamespaceSpecifier(specifier.local), `${source}/lib/module/Animated`)
        : from(specifier, source)
    })
  }
  return {
    name: 'skip-indexes',
    visitor: {
      Program: {
        // On exit, type imports have already been removed.
        exit({ node }, { filename }) {
          if (isTrimmed(filename))
            node.body = node.body.flatMap(statement => split(statement, filename))
        },
      },
    },
  }
}

const isIndex = (source, importer) => {
  if (source === ANIMATIONS) return true
  if (!/^(@\/|\.)/.test(source)) return false
  const folder = source.startsWith('@/')
    ? path.join(SOURCE, source.slice(2))
    : path.resolve(importer, '..', source)
  // Some libraries import an index file by its full name.
  if (path.basename(folder) === 'index.js') return existsSync(folder)
  return ['index.ts', 'index.js'].some(name => existsSync(path.join(folder, name)))
}

/** Resolves an import that the plugin wrote. Names that an index declares or renames stay with it. */
const resolveName = (context, request, platform) => {
  const resolve = (originModulePath, source) =>
    context.resolveRequest({ ...context, originModulePath }, source, platform)
  const [source, name] = request.split('?')
  const find = module => {
    if (!/\.[jt]sx?$/.test(module.filePath ?? '')) return
    const { own, passedOn, wholeSources } = readExports(module.filePath)
    if (own.has(name)) return module
    if (passedOn.has(name)) return find(resolve(module.filePath, passedOn.get(name))) ?? module
    return wholeSources.map(whole => find(resolve(module.filePath, whole))).find(Boolean)
  }
  const index = resolve(context.originModulePath, source)
  return find(index) ?? index
}

const exportsOfFiles = new Map()

const readExports = file => {
  if (exportsOfFiles.has(file)) return exportsOfFiles.get(file)
  const ts = require('typescript')
  const found = { own: new Set(), passedOn: new Map(), wholeSources: [] }
  const code = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest)
  for (const statement of code.statements) {
    if (ts.isExportDeclaration(statement) && !statement.isTypeOnly) {
      const source = statement.moduleSpecifier?.text
      if (!statement.exportClause) found.wholeSources.push(source)
      for (const { isTypeOnly, name, propertyName } of statement.exportClause?.elements ?? []) {
        if (isTypeOnly) continue
        if (source && !propertyName) found.passedOn.set(name.text, source)
        else found.own.add(name.text)
      }
    } else if (statement.modifiers?.some(({ kind }) => kind === ts.SyntaxKind.ExportKeyword)) {
      if (ts.isInterfaceDeclaration(statement) || ts.isTypeAliasDeclaration(statement)) continue
      for (const { name } of statement.declarationList?.declarations ?? [statement]) {
        found.own.add(name?.text)
      }
    }
  }
  exportsOfFiles.set(file, found)
  return found
}

const isNameRequest = request => /\?[\w$]+$/.test(request)

module.exports = { babelPlugin, isNameRequest, isTrimmed, resolveName }
