/**
 * Expo's bundler takes an unused export out of a library only where its name differs from what it
 * names: `export { _hydrate as hydrate }`, not `export { hydrate }`. So each gets another name.
 */
module.exports = () => ({
  visitor: {
    Program: {
      exit(program) {
        for (const statement of program.get('body')) {
          if (!statement.isExportNamedDeclaration() || statement.node.source) continue;
          for (const { local, exported } of statement.node.specifiers)
            if (local.name === exported.name) program.scope.rename(local.name);
        }
      },
    },
  },
});
