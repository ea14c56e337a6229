import { installCallbacks } from '../../src/app/callbacks';
import { findNativeShell } from '../../src/phone/bridge';

type Callbacks = Record<string, (...values: unknown[]) => void>;

/** The game runs inside a phone app from now on, which notes what it is asked and answers when the test says so. */
export function insideApp(os: 'ios' | 'android') {
  const app = {
    bridgeClass: '',
    calls: [] as unknown[][],
    ended: false,
    /** Calls the page as the app does, by the name of the callback. */
    say: (callback: string, ...values: unknown[]) =>
      (globalThis as unknown as Callbacks)[callback](...values),
  };
  findNativeShell({
    os,
    createBridge(name) {
      app.bridgeClass = name;
      return { call: (...call) => app.calls.push(call) };
    },
    exit() {
      app.ended = true;
    },
  });
  installCallbacks();
  return app;
}

export const insideBrowser = () => findNativeShell(undefined);
