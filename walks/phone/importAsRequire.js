/** Jest cannot follow `import()`. Code that fails to load is reported: the app would try again for ever. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return;
      const load = template.expression(`
        (async () => {
          try {
            const loaded = require(FILE);
            return loaded.__esModule ? loaded : { default: loaded };
          } catch (error) {
            console.error(error);
            throw error;
          }
        })()
      `);
      path.replaceWith(load({ FILE: path.node.arguments[0] }));
    },
  },
});
