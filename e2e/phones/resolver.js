/** Resolves packages to their source code for React Native, as Metro does. */
const packageFilter = (pkg) =>
  typeof pkg['react-native'] === 'string' ? { ...pkg, main: pkg['react-native'] } : pkg;

module.exports = (request, options) => options.defaultResolver(request, { ...options, packageFilter });
