// Before all that needs it.
import './engine/browser/olderBrowsers';
import { onResetReminder } from './core/GameData';
import { TestDis } from './net/TestDis';
// The services listen to the server before anything connects to it.
import './service/PbServiceManager';
import { connectTool } from './app/connect';
import { setScreens } from './app/openScreen';
import { GameConfig } from './features/start/GameConfig';
import { Main } from './features/start/Main';
import { SCREENS } from './screens';

// What lies below calls upwards through these.
connectTool();
onResetReminder(() => TestDis.Emit('showResetDialog'));
setScreens(SCREENS);
GameConfig.init();

const asked = import.meta.env.DEV && new URLSearchParams(location.search).get('screen');
if (asked) import('./showcase/open').then(({ open }) => open(asked));
else {
  new Main();
  // In development the page reloads once the server is back, which would throw the player out of a level. It waits for this
  // promise first, which never ends.
  import.meta.hot?.on('vite:ws:disconnect', () => new Promise<void>(() => {}));
}
