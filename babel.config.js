/** Jest runs scripts, not modules: there, what the app imports later is required. */
const requireLater = ({ template }) => {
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
  plugins: api.env('test') ? [requireLater] : [],
});
