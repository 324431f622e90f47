/**
 * Expo's bundler removes an unused export from a library only if the exported name differs from the
 * local one: `export { _hydrate as hydrate }`, not `export { hydrate }`. So this plugin renames the
 * local ones.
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
