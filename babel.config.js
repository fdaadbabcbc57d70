/** Jest can't run `import()`. In tests, this plugin replaces it by `require`. */
const replaceDynamicImports = ({ template }) => {
  const required = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      Import: ({ parent, parentPath }) => {
        parentPath.replaceWith(required({ SOURCE: parent.arguments[0] }));
      },
    },
  };
};

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? [replaceDynamicImports] : [],
});
