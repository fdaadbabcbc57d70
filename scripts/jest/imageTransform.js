const path = require('node:path');

/** A picture is to a test what it is to the browser build. */
module.exports = {
  process: (_, file) => ({
    code: `module.exports = ${JSON.stringify({ uri: `/${path.basename(file)}`, width: 24, height: 24 })}`,
  }),
};
