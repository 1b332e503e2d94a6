const {readFileSync, statSync} = require('node:fs');

/** In bytes: icons are smaller. Larger pictures load better as files of their own. */
const largest = 1024;

const address = /"\/assets\/[^"]+\.png"/;

/**
 * Puts small pictures into the code of a browser's build: a screen is whole as soon as it is rendered,
 * also without a connection, and asks for no file an icon.
 */
const embedPictures = chunks => {
  const modules = new Set([...chunks].flatMap(chunk => [...chunk.deps]));
  for (const {path, output} of modules) {
    if (path.endsWith('.png') && statSync(path).size <= largest) {
      const data = `"data:image/png;base64,${readFileSync(path, 'base64')}"`;
      for (const {data: written} of output) {
        written.code = written.code.replace(address, data);
      }
    }
  }
};

module.exports = {embedPictures};
