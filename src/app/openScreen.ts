import type { SetName } from '../core/tables/preloadSets';
import { guarded } from '../engine/errors';
import { type LoadItem, load } from '../engine/load/load';
import { bringPictures } from '../engine/load/pictures';
import { type Owner, onRelease } from '../engine/owner';
import { Dialog, type Screen, type View } from '../engine/screen';
import { clock, wallClock } from '../engine/time/clock';
import { reloadToConnect } from '../net/shell';
import type { SCREENS, ScreenName } from '../screens';
import { ResConfig } from './ResConfig';
import { Tool } from './Tool';
import { ViewManager } from './ViewManager';

/** The code of screens is small: if it takes longer, it doesn't come any more. */
const CODE_LIMIT = 30_000;
/** A server that starts anew is back within seconds. */
const ASK_AGAIN = 2_000;
/** A new screen has moved in and has what it asked for itself. */
const SETTLED = 1_500;

type ScreenClass = new (...args: never) => View | Dialog;

interface Entry {
  /**
   * The preload set of the screen's files; they come behind the loading overlay. The set may depend on the arguments.
   */
  set?: SetName | ((...args: never[]) => SetName | `${'island' | 'guardian' | 'levelMap'}${number}`);
  /** The files come without the overlay. */
  quiet?: boolean;
  /** Each call shows something else, as prizes do: the next screen waits until the one before it is closed. */
  inTurn?: boolean;
  /** A full-screen view under which the hub needn't be drawn. */
  hidesHub?: boolean;
  /** Where players mostly go from here. These screens are brought while they look at this one. */
  leadsTo?: readonly string[];
  /** The code of the screen, loaded when it is opened first. */
  load: () => Promise<ScreenClass>;
}

export type Screens = Record<string, Entry>;

type ClassOf<Name extends ScreenName> = Awaited<ReturnType<(typeof SCREENS)[Name]['load']>>;
export type ArgumentsOf<Name extends ScreenName> = ConstructorParameters<ClassOf<Name>>;
type Opened<Name extends ScreenName> = InstanceType<ClassOf<Name>>;

let screens: Screens = {};
/**
 * Screens on their way, with the newest call for each: an impatient player gets one screen, as they asked for it last.
 */
const opening = new Map<Entry, symbol>();
/** For each screen that is shown `inTurn`: when the last one asked for is closed. */
const turns = new Map<Entry, Promise<void>>();
/** The preload sets of each screen: its own, and the sets brought ahead for screens it leads to. They go with it. */
const setsOf = new WeakMap<Owner, string[]>();

onRelease((screen) => {
  const sets = setsOf.get(screen);
  setsOf.delete(screen);
  sets?.forEach(ResConfig.clearResGroup);
});

/** The app hands in its register at start, so that screens can open each other without knowing each other. */
export function setScreens(register: Screens) {
  screens = register;
}

/**
 * Opens a screen by its name, with the arguments of its constructor: a dialog pops up, a view is shown. The promise
 * is kept when it stands there, also with nothing when the screen was asked for again meanwhile.
 */
export async function openScreen<Name extends ScreenName>(
  name: Name,
  ...args: ArgumentsOf<Name>
): Promise<Opened<Name> | undefined> {
  const entry: Entry = screens[name];
  if (!entry.inTurn) return open(entry, name, args);
  const opened = (turns.get(entry) ?? Promise.resolve()).then(() => open(entry, name, args));
  turns.set(entry, opened.then(closed));
  return opened;
}

const closed = (screen?: Screen) =>
  new Promise<void>((gone) => {
    if (screen && !screen.destroyed) screen.once('removed', gone, screen);
    else gone();
  });

async function open<Name extends ScreenName>(entry: Entry, name: Name, args: ArgumentsOf<Name>) {
  const { quiet, hidesHub } = entry;
  const set = setFor(entry, args);
  const call = Symbol(name);
  opening.set(entry, call);
  // Files that were loaded once come quickly, and the overlay would only flash.
  const overlay = !!set && !quiet && !Tool.LoadedRes.includes(set);
  if (overlay) Tool.showLoading();
  return make<Name>(entry, set, args, (create) => {
    // The overlay goes in the same frame as the screen comes, unless that screen asks for it again.
    if (overlay) Tool.hiedLoading();
    if (opening.get(entry) !== call) return;
    opening.delete(entry);
    const screen = create();
    if (screen instanceof Dialog) screen.popup();
    else if (hidesHub) ViewManager.addView(screen);
    else screen.show();
    return screen;
  });
}

/**
 * Brings the code and the files of a screen that will be opened soon, while there is time. The files stay as long as
 * the screen from which the player goes there, and without one for the whole run.
 */
export function expectScreen(name: string, from?: Screen) {
  const entry = screens[name];
  const set = setFor(entry);
  // Code that fails to load now is asked for again when the screen opens.
  entry.load().catch(() => {});
  const files: readonly LoadItem[] = (set && ResConfig.getResByName(set)) || [];
  load(files, { owner: from, done: () => bringPictures(files.flatMap(({ url }) => url)) });
  if (set && from) keepWith(from, set);
}

/** Makes a screen that its caller shows later. */
export async function prepareScreen<Name extends ScreenName>(
  name: Name,
  ...args: ArgumentsOf<Name>
): Promise<Opened<Name> | undefined> {
  const entry = screens[name];
  return make<Name>(entry, setFor(entry, args), args, (create) => create());
}

/**
 * The preload set of a screen. A screen that is only expected has no arguments yet: its set follows from where the
 * player is.
 */
const setFor = ({ set }: Entry, args: readonly unknown[] = []) =>
  typeof set === 'function' ? set(...(args as never[])) : set;

async function make<Name extends ScreenName>(
  { load, leadsTo = [] }: Entry,
  set: string | undefined,
  args: ArgumentsOf<Name>,
  build: (create: () => View | Dialog) => Screen | undefined,
) {
  const [ScreenClass] = await Promise.all([codeOf(load), set && loadSet(set)]);
  return new Promise<Opened<Name> | undefined>((made) => {
    let screen: Screen | undefined;
    // Nobody would hear of an error inside of a promise.
    guarded(() => {
      screen = build(() => new ScreenClass(...(args as never)));
      if (screen) for (const next of leadsTo) clock.after(SETTLED, expectScreen, screen, next, screen);
    });
    if (set) keepWith(screen, set);
    made(screen as Opened<Name> | undefined);
  });
}

const loadSet = (name: string) =>
  new Promise<void>((loaded) =>
    Tool.loadWithProgress(ResConfig.getResByName(name) ?? [], () => {
      if (!Tool.LoadedRes.includes(name)) Tool.LoadedRes.push(name);
      loaded();
    }),
  );

/** A screen that failed, or found nothing to show, is gone already. */
function keepWith(screen: Screen | undefined, set: string) {
  if (screen && !screen.destroyed) setsOf.set(screen, [...(setsOf.get(screen) ?? []), set]);
  else ResConfig.clearResGroup(set);
}

/** Without its code no screen opens. When it doesn't come, the connection is gone. */
const codeOf = (load: () => Promise<ScreenClass>) =>
  new Promise<ScreenClass>((here) => {
    const arrived = (code: ScreenClass) => {
      wallClock.cancelAll(here);
      here(code);
    };
    const ask = () => load().then(arrived, () => wallClock.after(ASK_AGAIN, ask, here));
    wallClock.after(CODE_LIMIT, reloadToConnect, here);
    ask();
  });
