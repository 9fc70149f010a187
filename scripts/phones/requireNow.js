/** Jest can't run `import()`. A phone's bundle, too, has the code at hand. */
module.exports = ({ types, template }) => ({
  visitor: {
    CallExpression(path) {
      if (!types.isImport(path.node.callee)) return;
      const [FILE] = path.node.arguments;
      path.replaceWith(template.expression('Promise.resolve().then(() => require(FILE))')({ FILE }));
    },
  },
});
