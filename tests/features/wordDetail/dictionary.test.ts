/*
 * Drives the real search dialog from typing to the saved history, with the word page it opens
 * replaced by one that only records its opening. Requests go out over line, and each test supplies
 * the reply itself. The history sits in storage under one key, cleared before each test, so a
 * second dialog in the same test shows what the first one saved.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { storage } from '../../../src/core/storage';
import { screens } from '../../../src/engine/stack';
import { SearchDialog } from '../../../src/features/wordDetail/dictionary/SearchDialog';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { key, tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;

beforeEach(() => {
  line = openLine();
  storage.removeItem('searchHistory');
  setScreens(standIns('WordDetailsDialog'));
});
afterEach(() => leaveGame(line));

function open() {
  const dialog = new SearchDialog();
  dialog.popup();
  return dialog;
}
async function search(dialog: SearchDialog, typed: string, Data: object) {
  dialog.wordInput.write(typed);
  tap(dialog.searchBtn);
  line.answer({ Data });
  await step(500);
  // A hit puts a page on top of the dialog and a miss puts none there, so the stack is checked
  // first; closing blindly would close the dialog itself.
  if (screens.screens.length > 1) screens.screens.at(-1)?.close();
  await step(500);
}
const listed = ({ historyList }: SearchDialog) =>
  historyList.shownCells.map(({ wordTxt, cnTxt }) => `${wordTxt.text} ${cnTxt.text}`);

it('keeps found words in the order in which they were found first, also for the next time', async () => {
  const tip = vi.spyOn(Tool, 'tip');
  const dialog = open();
  await search(dialog, 'Cat', { Word: 'cat', Cn: '猫' });
  await search(dialog, 'qqq', { Word: '' });
  // Plain objects inherit a property of this name, so a history that looked words up without
  // asking for own keys would think it already listed.
  await search(dialog, 'constructor', { Word: 'constructor', Cn: '建造者' });
  // A repeated hit opens the page again but leaves place and meaning alone: the list still says 猫,
  // not 小猫.
  await search(dialog, 'cat', { Word: 'cat', Cn: '小猫' });
  const pages = openings.map(([, word]) => (word as { Word: string }).Word);
  expect([pages, listed(dialog), tip.mock.calls]).toEqual([
    ['cat', 'constructor', 'cat'],
    ['cat 猫', 'constructor 建造者'],
    [['未查找到结果']],
  ]);
  dialog.close();
  await step(500);
  const again = open();
  expect(listed(again)).toEqual(['cat 猫', 'constructor 建造者']);
  tap(again.historyList.shownCells[0].clearBtn);
  expect([listed(again), storage.getItem('searchHistory')]).toEqual([
    ['constructor 建造者'],
    '{"constructor":"建造者"}',
  ]);
  tap(again.clearAllBox);
  expect([listed(again), storage.getItem('searchHistory')]).toEqual([[], null]);
});

// Besides text that doesn't parse, this covers JSON of the wrong shape: an array, null, and a
// number where a meaning belongs.
it.each(['not JSON', '[1]', 'null', '{"cat":7}'])('starts empty where %s is stored', (stored) => {
  storage.setItem('searchHistory', stored);
  expect(listed(open())).toEqual([]);
});

it('searches what is typed with Enter, and nothing for an empty line', async () => {
  const dialog = open();
  tap(dialog.searchBtn);
  dialog.wordInput.write('dog');
  dialog.wordInput.focus = true;
  key(13);
  // One request in total proves that the earlier tap on the empty line sent none.
  expect(line.sent('Classification.Word')).toEqual([{ Path: 'Classification.Word', Word: 'dog' }]);
});
