/** What a browser loads later is there from the start on a phone, and Jest can't load it otherwise. */
module.exports = ({ template }) => {
  const required = template.expression('Promise.resolve().then(() => require(FILE))');
  return {
    visitor: {
      CallExpression(path) {
        const { callee, arguments: given } = path.node;
        if (callee.type === 'Import') path.replaceWith(required({ FILE: given[0] }));
      },
    },
  };
};
