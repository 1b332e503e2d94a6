// Modules run as CommonJS here, where an import() is a require() that comes later.
module.exports = ({template}) => {
  const late = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      Import({parentPath}) {
        parentPath.replaceWith(late({SOURCE: parentPath.node.arguments[0]}));
      },
    },
  };
};
