const PACKAGES = ['@corvane/core', '@corvane/platform', '@corvane/ui-kit'];

/**
 * Turns `import { a, b } from '@corvane/core'` into imports of '@corvane/core#a' and '#b', so that a bundle doesn't
 * contain the whole package. A package's index.ts must contain only exports, because release builds never run it.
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
