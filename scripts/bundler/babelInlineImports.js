// Turns the `import()` calls in the files of a folder into `require`.
module.exports = ({ template }, { folder }) => ({
  name: 'inline-imports',
  visitor: {
    CallExpression(call, { file, filename }) {
      if (call.node.callee.type !== 'Import') return
      if (!filename.replaceAll('\\', '/').includes(`/${folder}/`)) return
      const [source] = call.node.arguments
      // Like `import()`, this adds a `default` to modules without one, such as JSON files.
      const asNamespace = file.addHelper('interopRequireWildcard')
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => ${asNamespace}(require(${source})))`,
      )
    },
  },
})
