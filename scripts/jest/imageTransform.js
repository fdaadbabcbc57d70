const path = require('node:path');

/** Tests import images in the same form as the browser build. */
module.exports = {
  process: (_, file) => ({
    code: `module.exports = ${JSON.stringify({ uri: `/${path.basename(file)}`, width: 24, height: 24 })}`,
  }),
};
