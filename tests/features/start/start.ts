import { vi } from 'vitest';
import { installCallbacks } from '../../../src/app/callbacks';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import { openScene } from '../../../src/engine/scene';
import { View } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { LoadingView } from '../../../src/features/start/LoadingView';
import type { LoadingScene } from '../../../src/features/start/loading/LoadingScene';
import { loadingScene } from '../../../src/kit/loadingScene';
import { PbSocket } from '../../../src/net/PbSocket';
import { findNativeShell } from '../../../src/phone/bridge';
import { step, useFiles } from '../../support/engine';
import { standIns } from '../../support/standIn';

GameConfig.init();
GameData.IS_DEVELOP = false;

interface Surroundings {
  /** Inside the phone app, which answers the one-tap login with this. */
  app?: { oneTap?: string };
  /** The token of the last login. */
  token?: string;
  /** By the end of the address. What is missing never answers. */
  server?: Record<string, unknown>;
  /** Files that come late, or never. */
  files?: Record<string, unknown>;
}

/** The start of the game, in these surroundings, up to the moment when nothing more happens by itself. */
export async function start({ app, token, server = {}, files = {} }: Surroundings = {}) {
  const asked: { path: string; body: Record<string, unknown> }[] = [];
  /** Names of screens with their arguments. */
  const opened: unknown[][] = [];
  const connected = vi.spyOn(PbSocket, 'ensureConnected').mockImplementation(() => {});

  for (const screen of screens.screens) screen.close();
  const screenNamed = (name: string) => ({
    load: async () =>
      class extends View {
        constructor(...args: unknown[]) {
          super();
          opened.push([name, ...args]);
        }
      },
  });
  setScreens({
    LoginView: screenNamed('login'),
    NewMainScene: screenNamed('hub'),
    ...standIns('QuickRegisterDialog'),
    NewStoryView: screenNamed('story'),
  });
  vi.stubGlobal('fetch', async (address: string, { body }: { body?: string }) => {
    const path = address.split('/').pop() ?? '';
    asked.push({ path, body: JSON.parse(body || '{}') });
    if (!(path in server)) return new Promise(() => {});
    const answer = await server[path];
    if (answer === 'down') throw new Error('no connection');
    return new Response(typeof answer === 'string' ? answer : JSON.stringify(answer));
  });
  if (token) storage.setItem('LoginToken', token);
  else storage.removeItem('LoginToken');
  enterApp(app);
  useFiles({ 'Loading.scene': loadingScene, ...files });

  openScene('Loading.scene');
  await step(2500);
  const scene = screens.find<LoadingScene>('Loading.scene');
  return { asked, opened, connected, scene, script: scene?.script(LoadingView) };
}

/** A phone app that answers at once; without one the game runs in a browser. */
function enterApp(app: Surroundings['app']) {
  const says = globalThis as unknown as Record<string, (...values: string[]) => void>;
  const answers: Record<string, () => void> = {
    withEngine: () => says.checkWithEngine('0', '3.9.13', '200', 'shop', 'ad'),
    checkQickLogin: () => says.getPhoneNumber(app?.oneTap ?? '-1'),
    getUMID: () => says.getUMIDResult('um1'),
  };
  findNativeShell(
    app && { os: 'android', exit() {}, createBridge: () => ({ call: (method) => answers[method]?.() }) },
  );
  if (app) installCallbacks();
}
