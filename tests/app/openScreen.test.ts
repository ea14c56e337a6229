/*
 * Follows a screen from openScreen through the loading of its code and files to its place on the
 * stack, and back to the release of the files on closing. setScreens replaces the real table with
 * small entries, useFiles supplies the files, and step lets time pass for the loading. The stack
 * is shared by the tests, so those that open a screen close it again before they end.
 */
import { expect, it, vi } from 'vitest';
import { openScreen, setScreens } from '../../src/app/openScreen';
import { onUncaught } from '../../src/engine/errors';
import { has } from '../../src/engine/load/load';
import { View } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';
import type { Book } from '../../src/net/protocol/bookRecords';
import { setShell } from '../../src/net/shell';
import type { Prize } from '../../src/widgets/rewards/rewardCells';
import { step, useFiles } from '../support/engine';

it('opens once for an impatient player, and gives its files back when it closes', async () => {
  const files = 'res/atlas/img/about.atlas';
  useFiles({ [files]: { pages: [], frames: {} } });
  setScreens({ AboutUsDialog: { set: 'aboutUs', load: async () => View } });
  // Both calls come before anything has loaded. The earlier promise resolves to undefined and the
  // later one to the screen, so a caller must be ready to get none.
  const opened = [openScreen('AboutUsDialog'), openScreen('AboutUsDialog')];
  await step(100);
  expect([screens.screens.length, has(files)]).toEqual([1, true]);
  expect(await opened[0]).toBeUndefined();
  (await opened[1])?.close();
  expect(has(files)).toBe(false);
  // After the release the files have to be fetched anew. Right after the call no SmallLoading is
  // on the stack yet.
  openScreen('AboutUsDialog');
  expect(screens.find('SmallLoading')).toBeUndefined();
  await step(100);
  expect([screens.screens.length, has(files)]).toEqual([1, true]);
  screens.screens[0].close();
});

it('has the files of the next screen at hand, until it closes', async () => {
  const files = 'res/atlas/img/bag.atlas';
  useFiles({ [files]: { pages: [], frames: {} } });
  const load = async () => View;
  // Nobody opens BagDialog: its files come because AboutUsDialog names it in leadsTo. They belong
  // to the open screen, so closing that one gives them back too.
  setScreens({ AboutUsDialog: { leadsTo: ['BagDialog'], load }, BagDialog: { set: 'bag', load } });
  openScreen('AboutUsDialog');
  await step(2000);
  expect(has(files)).toBe(true);
  screens.screens[0].close();
  expect(has(files)).toBe(false);
});

it('opens what an impatient player has asked for last', async () => {
  class Shows extends View {
    constructor(readonly book: Book) {
      super();
    }
  }
  setScreens({ BookDetailDialog: { load: async () => Shows } });
  // Three requests in one go with different books: the first two are dropped before a screen is
  // made, and just 'food' appears.
  for (const BookName of ['animals', 'weather', 'food'])
    openScreen('BookDetailDialog', { TypeName: '', BookName, Grade: '' });
  await step(100);
  expect(screens.screens.map((screen) => (screen as Shows).book.BookName)).toEqual(['food']);
  screens.screens[0].close();
});

it('shows each of what comes in turn, one after the other', async () => {
  class Shows extends View {
    constructor(readonly prize: Prize) {
      super();
    }
  }
  // With inTurn the requests queue up instead of replacing one another. Closing the screen with 1
  // lets the one with 2 come, and so on; there are never two at once, and no prize is lost.
  setScreens({ RewardDialog: { inTurn: true, load: async () => Shows } });
  for (const Coin of [1, 2, 3]) openScreen('RewardDialog', { Coin });
  const seen: unknown[] = [];
  for (let i = 0; i < 3; i++) {
    await step(100);
    seen.push(screens.screens.map((screen) => (screen as Shows).prize.Coin));
    screens.screens[0].close();
  }
  expect(seen).toEqual([[1], [2], [3]]);
});

it('tells of a screen that fails while it is made', async () => {
  class Broken extends View {
    constructor() {
      super();
      throw new Error('no words');
    }
  }
  useFiles({});
  setScreens({ AboutUsDialog: { load: async () => Broken } });
  const heard: unknown[] = [];
  // The promise of openScreen is left alone here, as most callers would do, so the error has to
  // reach the general handler by itself.
  onUncaught((error) => heard.push(error));
  openScreen('AboutUsDialog');
  await step(100);
  expect(heard).toEqual([new Error('no words')]);
});

it('opens also when its code is asked for while the server starts anew', async () => {
  const load = vi.fn(async () => View);
  // Just the first attempt fails. The screen must then come from a further attempt within the 5000
  // of the step, without a new call.
  load.mockRejectedValueOnce(new Error('no connection'));
  setScreens({ AboutUsDialog: { load } });
  openScreen('AboutUsDialog');
  await step(5000);
  expect(screens.screens.length).toBe(1);
  screens.screens[0].close();
});

// One load fails at every attempt, the other never settles, so it needs a time limit to be
// noticed. Both must end within 31 seconds in exactly one message, however often the loading was
// tried.
it.each([
  ['breaks off', () => Promise.reject(new Error('no connection'))],
  ['never comes', () => new Promise<never>(() => {})],
])('tells the player when the code of a screen %s', async (_, load) => {
  const alert = vi.fn();
  setShell({ alert });
  setScreens({ AboutUsDialog: { load } });
  openScreen('AboutUsDialog');
  await step(31_000);
  expect(alert.mock.calls.map(([text]) => text)).toEqual([
    '连接断开，请检查当前网络环境是否稳定，点击确定重新连接！',
  ]);
});
