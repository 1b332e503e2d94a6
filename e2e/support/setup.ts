import {serveFolder} from '../../scripts/support/serveFolder';
import {webBuild} from '../../scripts/support/webBuild';

/** All journeys share one served build; TAVLORA_APP_URL names a running app to use instead. */
const setup = async () => {
  if (!process.env.TAVLORA_APP_URL) {
    const app = await serveFolder(await webBuild({isDev: true}));
    process.env.TAVLORA_APP_URL = app.url;
    Object.assign(globalThis, {stopServedApp: app.stop});
  }
};

export default setup;
