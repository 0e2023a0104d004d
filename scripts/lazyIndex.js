// Libraries ask for the index of all components, and one button would run the lists, dialogs and animations too. Here
// each runs when it is first used.

/** `export { default as View } from './View'` becomes a getter. */
module.exports = ({ template, types }) => {
  const getter = template.statement(
    'Object.defineProperty(exports, NAME, { enumerable: true, get: () => require(SOURCE).default });',
  );
  return {
    visitor: {
      ExportNamedDeclaration(path) {
        const { source, specifiers } = path.node;
        if (!source || specifiers.some(({ local }) => local.name !== 'default')) return;
        path.replaceWithMultiple(
          specifiers.map(({ exported }) =>
            getter({ NAME: types.stringLiteral(exported.name), SOURCE: source }),
          ),
        );
      },
      Program: {
        exit: (path) =>
          void path.unshiftContainer('body', template.statement.ast`exports.__esModule = true;`),
      },
    },
  };
};
