const {ensureBrowser} = require('../../scripts/support/project');
const {serveFolder} = require('../../scripts/support/serveFolder');
const {webBuild} = require('../../scripts/support/webBuild');

/** All journeys share one served build; TAVLORA_APP_URL names a running app to use instead. */
module.exports = async () => {
  ensureBrowser();
  if (!process.env.TAVLORA_APP_URL) {
    const app = await serveFolder(await webBuild({isDev: true}));
    process.env.TAVLORA_APP_URL = app.url;
    process.env.TAVLORA_APP_IS_BUILT = '1';
    globalThis.stopServedApp = app.stop;
  }
};
