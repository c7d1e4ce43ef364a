// Turns a library's inner `import()` calls into `require`. Each would become a chunk of its own, and
// what these share, nearly all of the library, would move into the file that every start loads.
module.exports = ({ template }, { library }) => ({
  name: 'inline-imports',
  visitor: {
    CallExpression(call, { filename }) {
      if (call.node.callee.type !== 'Import') return
      if (!filename.replaceAll('\\', '/').includes(`/node_modules/${library}/`)) return
      const [source] = call.node.arguments
      call.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${source}))`)
    },
  },
})
