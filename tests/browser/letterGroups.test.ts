/*
 * Finishes a letter group by reading its last two words into a microphone that plays prepared
 * voices. The group is stored as begun, with the other words answered, so that the test stays
 * short. Reading a word repeats itself until the page moves on, and the board must show the group
 * in green at the end.
 */
import { rmSync } from 'node:fs';
import { afterAll, expect, test } from 'vitest';
import { letterGroups } from '../../content/texts/letterGroups';
import type { WordLevelView } from '../../src/features/phonics/spelling/WordLevelView';
import { spoken } from '../support/spoken';
import { openHearingGame } from './hearingGame';
import { click, shows } from './player';
import { preparedFor } from './preparedFor';

/** In the fourth row of the second level, one that isn't passed yet: "fr-". */
const PLACE = 21;
/**
 * The indices count from 0: second level, fourth row, fourth group. They must name the same group
 * as PLACE, which is its position in the flat list of the board.
 */
const { letters, words } = letterGroups[1][3][3];
/**
 * The voices are made before the game opens, so that reading a word needs no wait for speech.
 */
const voices = new Map(await Promise.all(words.map(async (word) => [word, await spoken(word)] as const)));
/** All but the last two words are read. */
const folder = await preparedFor(({ groups }) => {
  const answers = words.slice(0, -2).map((word): [string, boolean] => [word, true]);
  groups.sets = [{ letters, words, answers, mode: 4, startedAt: Date.now() }];
});

const { page, complaints, hear, visit, close } = await openHearingGame({ folder });
afterAll(async () => {
  // The folder goes last, because the game works with it until it is closed.
  await close();
  rmSync(folder, { recursive: true, force: true });
});

/** Says the word on the page, once more where a busy machine was too late for the microphone. */
async function readWord(word: string) {
  await shows(page, 'SpellWordReadView', 'wordTxt', word);
  // The voice must be in the file before the button below opens the microphone.
  hear(voices.get(word) ?? Buffer.alloc(0));
  const next = await page.waitForFunction((word) => {
    const { retryBtn, recordLabel, wordTxt } = screens.find('SpellWordReadView') ?? {};
    // The word is done when another one stands in its place, or when the result has come, which is
    // how the last word ends.
    if (screens.find('SynchroResultView') || wordTxt?.text !== word) return 'done';
    // A visible retry button goes first; otherwise the label must say that recording can begin. In
    // any other state, such as during a recording, the value is false and the wait goes on.
    return (retryBtn.visible && 'retryBtn') || (recordLabel.text === '点击开启录音' && 'startRecord');
  }, word);
  const button = (await next.jsonValue()) as string;
  if (button === 'done') return;
  await click(page, 'SpellWordReadView', button);
  // The click only starts an attempt. The next call waits for its outcome and returns at once if
  // the word was taken.
  await readWord(word);
}

test('a letter group is chosen, its words are read aloud, and it turns green', async () => {
  await visit('WordLevelView');
  // Both waits begin before the click that opens the group, as its picture and its film may be
  // requested right away.
  const shown = [`spell/${letters}.png`, `phonics/group/${letters}.mp4`].map((path) =>
    page.waitForResponse((response) => response.url().endsWith(path)),
  );
  await click(page, 'WordLevelView', `wordList.shownCells.${PLACE}`);
  for (const response of await Promise.all(shown)) expect(response.ok()).toBe(true);
  await click(page, 'WordLevelView', 'nextBtn');
  for (const word of words.slice(-2)) await readWord(word);
  await shows(page, 'SynchroResultView', 'tipsTxt', '闯关成功');
  await click(page, 'SynchroResultView', 'sureBtn');
  await page.waitForFunction(() => !screens.find('SpellWordReadView'));
  await page.waitForFunction((place) => {
    const board = screens.find('WordLevelView') as unknown as WordLevelView;
    return board.wordList.shownCells[place].itembg.skin.endsWith('/greenbtn.png');
  }, PLACE);
  expect(complaints).toEqual([]);
});
