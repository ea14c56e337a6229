/*
 * Reads the story book as a player does, by tapping and waiting, and checks text, voices, music
 * and the way out. Spies stand in for sound and connection: `said` and `music` gather the paths in
 * order, and `gaveUp` keeps the callback for a lost connection, so that a test can call it later.
 * `open` shows a book, `turn` moves one spoken page on, and `pageOf` gives the id of the current
 * page. Closing the books comes before the spies are taken away, so what the closing sets off
 * still meets them.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { story } from '../../../content/texts/story';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { StoryView } from '../../../src/features/story/replay/StoryView';
import type { WaitStoryDialog } from '../../../src/features/story/replay/WaitStoryDialog';
import { PbSocket } from '../../../src/net/PbSocket';
import { setShell } from '../../../src/net/shell';
import { SoundUtil } from '../../../src/sound/SoundUtil';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';

GameConfig.init();
hearSounds();

let said: (string | undefined)[];
let music: (string | undefined)[];
let gaveUp: ((error: Error) => void) | undefined;

beforeEach(() => {
  // No picture and no voice is there: the book is read all the same.
  useFiles({});
  // The spies look these variables up at each call, so fresh arrays are enough to start each test
  // from nothing.
  [said, music, gaveUp] = [[], [], undefined];
  vi.spyOn(SoundUtil, 'playSound').mockImplementation((path) => void said.push(path));
  vi.spyOn(SoundUtil, 'playMusic').mockImplementation((path) => void music.push(path));
  vi.spyOn(PbSocket, 'ensureConnected').mockImplementation((_ready, failure) => {
    gaveUp = failure;
  });
  GameData.storyData = story();
  GameData.ASSETS_URL = 'http://content';
  GameData.userInfoModule = { roleId: 102 } as never;
});
afterEach(async () => {
  for (const screen of screens.screens.reverse()) screen.close();
  await step(500);
  vi.restoreAllMocks();
});

function open(isReplay = true) {
  const book = new StoryView(isReplay);
  book.show();
  return book;
}

/**
 * Two taps, because the first only completes a line that is still being written. It works for a
 * page that has just begun, not for one whose line is already complete.
 */
const turn = (book: StoryView) => {
  tap(book.clickArea);
  tap(book.clickArea);
};
const pageOf = (book: StoryView) => book.currentData?.id;

it('writes a line as it is spoken; a tap completes it, the next one turns the page', async () => {
  const book = open();
  const [{ dialog }] = story();
  // One character comes every 300 ms, so after 950 ms three are there and the fourth is not.
  await step(3 * 300 + 50);
  expect([book.dialogueTxt.text, book.nextPoint.visible]).toEqual([dialog.slice(0, 3), false]);
  tap(book.clickArea);
  expect([book.dialogueTxt.text, book.nextPoint.visible, pageOf(book)]).toEqual([dialog, true, 1]);
  // The writing must have stopped with the tap: another second changes nothing in the text.
  await step(1000);
  expect(book.dialogueTxt.text).toBe(dialog);
  tap(book.clickArea);
  expect([pageOf(book), said]).toEqual([2, ['/assets/sounds/story/1.wav', '/assets/sounds/story/2.wav']]);
});

it('is read from the first page to the last; pages without a line turn by themselves', async () => {
  const book = open();
  const pages = story();
  const silent: number[] = [];
  for (const { id: page } of pages) {
    await step(100);
    expect(pageOf(book)).toBe(page);
    // A visible click area marks a page with a line; the others are checked for turning without
    // help.
    if (book.clickArea.visible) turn(book);
    else {
      silent.push(page);
      // A tap must not hurry a silent page: it is still there 1800 ms later, and has gone when the
      // next round looks.
      tap({ x: 650, y: 600 });
      await step(1800);
      expect(pageOf(book)).toBe(page);
      await step(200);
    }
  }
  // The pages that turned by themselves must be exactly those without a dialog in the texts.
  expect(silent).toEqual(pages.filter(({ dialog }) => !dialog).map(({ id }) => id));
  expect(book.isClose).toBe(true);
  // A set, so this asks for a different voice on each page that has a line.
  expect(new Set(said).size).toBe(pages.length - silent.length);
  // The player speaks with the voice of their role.
  expect(said).toContainEqual(expect.stringMatching(/\/\d+_2\.wav$/));
  // The book's own music comes from the content address; the music of the home follows at the end.
  expect(music).toEqual([
    'http://content/assets/sounds/others/阿莫克洛魔法.mp3',
    SoundUtil.MusicEnum.Big_Home,
  ]);
});

it.each([9, 17, 18, 23])('whoever leaves on page %i sees no further one', async (page) => {
  const book = open();
  book.showStory(page);
  await step(500);
  // Set only after the page was opened, so that the test's own call is not counted.
  const shown = vi.spyOn(book, 'showStory');
  tap(book.backBtn);
  // Longer than a silent page stays, so a turn that was still waiting would show itself.
  await step(5000);
  expect([shown.mock.calls, screens.screens, music.at(-1)]).toEqual([[], [], SoundUtil.MusicEnum.Big_Home]);
});

it('asks a new reader whether it is them who will learn', async () => {
  const book = open(false);
  tap(book.clickArea);
  await step(500);
  const question = () => screens.find('WaitStoryDialog') as WaitStoryDialog;
  tap(question().notBtn);
  await step(500);
  // After a no the question is gone and no page has begun, so the next tap can ask again.
  expect([pageOf(book), question()]).toEqual([undefined, undefined]);
  tap(book.clickArea);
  await step(500);
  tap(question().yesBtn);
  await step(500);
  expect(pageOf(book)).toBe(1);
});

it('begins anew when the connection is gone for good, but not after the book was closed', () => {
  const alert = vi.fn();
  setShell({ alert });
  const book = open();
  // `gaveUp` still holds the callback of this closed book, and calling it must stay silent. The
  // next `open` replaces it with that of the new book.
  book.close();
  gaveUp?.(new Error('closed'));
  expect(alert).not.toHaveBeenCalled();
  open();
  gaveUp?.(new Error('closed'));
  expect(alert.mock.calls[0][0]).toBe('连接断开，请检查当前网络环境是否稳定，点击确定重新连接！');
});
