const {createServer} = require('node:http');
const {createReadStream, statSync} = require('node:fs');
const path = require('node:path');

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** Serves a browser build on a free loopback port; addresses that name no file show the app. */
const serveFolder = folder =>
  new Promise(resolve => {
    const server = createServer((request, response) => {
      const {pathname} = new URL(request.url, 'http://127.0.0.1');
      // URL has resolved every "..", so the file lies inside the folder.
      const wanted = path.join(folder, decodeURIComponent(pathname));
      const isFile =
        wanted.startsWith(folder) && statSync(wanted, {throwIfNoEntry: false})?.isFile();
      const isPage = !isFile && !path.extname(pathname);
      if (!isFile && !isPage) {
        response.writeHead(404).end();
        return;
      }
      const file = isFile ? wanted : path.join(folder, 'index.html');
      response.writeHead(200, {
        'content-type': types[path.extname(file)] ?? 'application/octet-stream',
      });
      createReadStream(file).pipe(response);
    });
    server.listen(0, '127.0.0.1', () =>
      resolve({
        url: `http://127.0.0.1:${server.address().port}`,
        /** Another build takes over under the same address. */
        show: other => {
          folder = other;
        },
        stop: () => {
          server.close();
          server.closeAllConnections();
        },
      }),
    );
  });

module.exports = {serveFolder};
