import { guarded } from '../engine/errors';
import type { View } from '../engine/screen';
import { wallClock } from '../engine/time/clock';
import { alertAndReload } from '../net/shell';
import type { ScreenName } from '../screens';
import { ResConfig } from './ResConfig';
import { Tool } from './Tool';

/** Screens are small: what takes longer doesn't come any more. */
const CODE_LIMIT = 30_000;

interface Entry {
  /** The preload set of its files; they come behind the loading overlay. */
  set?: string;
  /** Its code is loaded when it is opened first. */
  load: () => Promise<new (...args: never[]) => View>;
}

export type Screens = Record<string, Entry>;

let screens: Screens = {};

/** The app hands in its register at start, so that screens can open each other without knowing each other. */
export function setScreens(register: Screens) {
  screens = register;
}

/** Opens a screen by its name, with the arguments of its constructor. */
export async function openScreen(name: ScreenName, ...args: unknown[]) {
  const { set, load } = screens[name];
  if (set) Tool.showLoading();
  const [ScreenClass] = await Promise.all([codeOf(load), set && loadSet(set)]);
  return new Promise<View>((opened) => {
    // Nobody would hear of an error inside of a promise, and the overlay would stay.
    guarded(() => {
      const screen = new ScreenClass(...(args as never[]));
      screen.show();
      if (set) Tool.hiedLoading();
      opened(screen);
    });
  });
}

const loadSet = (name: string) =>
  new Promise<void>((loaded) => Tool.loadWithProgress(ResConfig.getResByName(name) ?? [], () => loaded()));

/** Without its code no screen opens: the connection is gone, or the game was renewed since it was loaded. */
const codeOf = (load: Entry['load']) =>
  new Promise<Awaited<ReturnType<Entry['load']>>>((here) => {
    wallClock.after(CODE_LIMIT, lostConnection, here);
    load()
      .then(here, lostConnection)
      .then(() => wallClock.cancelAll(here));
  });

const lostConnection = () => alertAndReload('连接断开，请检查当前网络环境是否稳定，点击确定重新连接！');
