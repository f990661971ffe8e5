const PACKAGES = ['@corvane/core', '@corvane/platform', '@corvane/ui-kit'];

/**
 * A Babel plugin: `import { a, b } from '@corvane/core'` becomes one import from '@corvane/core#a' and one from
 * '@corvane/core#b'. Metro resolves each to the module that defines the name. So a bundle doesn't contain the whole
 * package. A package's index.ts must contain only exports, because release builds never run it.
 */
module.exports = ({ types }) => {
  function split(statement) {
    const { source, specifiers, importKind, exportKind } = statement.node;
    if (!PACKAGES.includes(source?.value) || (importKind ?? exportKind) === 'type') return;
    if (specifiers.some(({ type }) => type.includes('Namespace'))) return;

    const values = specifiers.filter((specifier) => (specifier.importKind ?? specifier.exportKind) !== 'type');
    const alone = (specifier) => ({
      ...statement.node,
      specifiers: [specifier],
      source: types.stringLiteral(`${source.value}#${(specifier.imported ?? specifier.local).name}`),
    });
    statement.replaceWithMultiple(values.map(alone));
  }

  return {
    visitor: {
      Program(program) {
        for (const statement of program.get('body')) {
          if (statement.isImportDeclaration() || statement.isExportNamedDeclaration()) split(statement);
        }
        program.scope.crawl();
      },
    },
  };
};
