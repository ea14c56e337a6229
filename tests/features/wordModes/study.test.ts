/*
 * Plays the study dialog through taps on its page and checks the progress, the health of the
 * monster and what is sent. Each test begins with open, which fills dialog and goesOn; page, press
 * and state read the dialog from there. An island unit sends one WordGame.ResultUp after its last
 * word, whereas a textbook unit sends one Classification.GameSubmit for each word. The tests
 * answer these requests by hand, so they decide when a result arrives.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { dictionary, wordPage } from '../../../content/words/records';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { screens } from '../../../src/engine/stack';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { WordStudyModeDialog } from '../../../src/features/wordModes/study/WordStudyModeDialog';
import { MessageManager } from '../../../src/net/MessageManager';
import { PbServiceManager } from '../../../src/service/PbServiceManager';
import { step } from '../../support/engine';
import { tap } from '../../support/player';
import { line, opened, playWordModes, requests, sent, start } from './play';

const { mywordService } = PbServiceManager;
const Words = ['cat', 'dog', 'pig'];
const WordsCn = ['小猫', '狗', '猪'];
const ISLAND = { bigId: 1, smallId: 4, microId: 1 };
const BOOK = { bigId: 999, smallId: -1, TypeName: '小学', BookName: '英语', Grade: '三年级', Unit: '1' };

let dialog: WordStudyModeDialog;
let goesOn: ReturnType<typeof start>;
const reports = () => requests('WordGame.ResultUp');
const question = () => screens.find('ConfirmDialog') as ConfirmDialog;

playWordModes();

beforeEach(() => {
  GameConfig.init();
  GameData.userInfoModule = { roleId: 101 } as never;
  // Requests for files fail with 404, and the word data comes from the content records through the
  // two mocks below. A word without a dictionary entry gets an empty object.
  vi.stubGlobal('fetch', async () => ({ status: 404 }));
  const granted = { Path: '', Code: 200 };
  vi.spyOn(mywordService, 'gameWord').mockImplementation(async (_, { Word }) => ({
    ...granted,
    Data: wordPage(Word),
  }));
  vi.spyOn(mywordService, 'getWordThirdLibInfo').mockImplementation(async (_, { word }) => ({
    ...granted,
    Data: dictionary(word) ?? {},
  }));
});

afterEach(() => {
  vi.unstubAllGlobals();
});

async function open(unit: object, words = Words) {
  // The unit is compared by identity, so the constant itself has to be passed: a spread copy of
  // ISLAND would get the monster of the textbooks.
  const monster = unit === ISLAND ? 104 : 10009;
  dialog = new WordStudyModeDialog({ ...ISLAND, ...unit }, { Words: words, WordsCn }, monster);
  goesOn = start(dialog);
  await step(2500);
}

/**
 * Looked up anew on each call, since dialog is replaced by each open and its view is optional in
 * the type.
 */
const page = () => dialog.wordDetailView as NonNullable<typeof dialog.wordDetailView>;

async function press(button: 'nextBtn' | 'preBtn') {
  tap(page()[button]);
  await step(1500);
}

const state = () => [page().word, dialog._baseView.processTxt.text, dialog._baseView.hpLabel.text];

// Going back from dog to cat and forward again leaves 1/3 and 2/3 as they were. After the last
// word the page stays on pig while the count reaches 3/3, and 'again' from the result starts over
// at 0/3.
it('strikes the monster for each new word, and for none twice', async () => {
  await open(ISLAND);
  expect([...state(), page().cnLabel.text]).toEqual(['cat', '0/3', '3/3', '小猫']);
  await press('nextBtn');
  expect(state()).toEqual(['dog', '1/3', '2/3']);
  await press('preBtn');
  await press('nextBtn');
  expect(state()).toEqual(['dog', '1/3', '2/3']);
  await press('nextBtn');
  expect([...state(), page().nextLabel.text]).toEqual(['pig', '2/3', '1/3', '完成']);
  await press('nextBtn');
  expect(state()).toEqual(['pig', '3/3', '0/3']);
  expect(reports()).toMatchObject([{ BigId: 1, SmallId: 4, MicroId: 1, GameMode: 0 }]);
  line.answer({ Data: { Coin: 5 } });
  await step(100);
  opened[0].dialog.emit('close', 'again');
  await step(1500);
  expect([...state(), page().preBtn.gray]).toEqual(['cat', '0/3', '3/3', true]);
});

it.each([
  ['an island asks, since it begins anew', ISLAND, true],
  ['a textbook lets go, since it goes on from there', BOOK, false],
])('a half-studied unit of %s', async (_, unit, asks) => {
  await open(unit);
  await press('nextBtn');
  tap(dialog._baseView.closeBtn);
  // Either the question is there and the dialog still open, or there is no question and the dialog
  // has closed.
  expect([!!question(), dialog.isClose]).toEqual([asks, !asks]);
});

describe('a unit of a textbook', () => {
  it('shows its result when the last answer brings one, and goes on to the meaning mode from there', async () => {
    await open(BOOK, ['cat', 'dog']);
    await press('nextBtn');
    line.answer({}, 'Classification.GameSubmit');
    await press('nextBtn');
    // This press comes after the last word was handed in and must send nothing more: two words,
    // two requests. No result opens either, as just the first of them has been answered.
    await press('nextBtn');
    expect([opened, sent('Classification.GameSubmit').length]).toEqual([[], 2]);
    // The experience arrives in a message of its own before the last answer, and has to be kept
    // until the result opens with it.
    MessageManager.sendMessage('Account_AddExp', { AddExp: 12 });
    line.answer({ PassFlag: 1, Data: { Coin: 5 } }, 'Classification.GameSubmit');
    await step(300);
    const [{ name, args, dialog: result }] = opened;
    expect([name, ...args]).toMatchObject(['MywordResult', { star: 1 }, 0, { Coin: 5, addExp: 12 }]);
    result.emit('close', WordMode.Meaning);
    expect(goesOn).toEqual([WordMode.Meaning]);
  });

  // Idx 1 starts at the second word with the first already counted, hence 1/3. Passing cat and
  // coming back sends nothing; reports begin when dog is left, and end with pig.
  it('goes on where it was left, and reports each word from there once', async () => {
    await open({ ...BOOK, Idx: 1 });
    expect(state()).toEqual(['dog', '1/3', '2/3']);
    await press('preBtn');
    await press('nextBtn');
    expect(sent('Classification.GameSubmit')).toEqual([]);
    await press('nextBtn');
    await press('nextBtn');
    expect(requests('Classification.GameSubmit')).toMatchObject([
      { Word: 'dog', GameMode: 0 },
      { Word: 'pig', GameMode: 0 },
    ]);
    expect(reports()).toEqual([]);
  });
});

// With one word the button says 完成 at once. The close button does nothing during the guide, but
// when the report is lost, the question offers a way out that also ends the battle.
it('ends a single word with one press, and keeps a player of the newbie guide until then', async () => {
  GameData.guideStep = 9;
  await open(ISLAND, ['cat']);
  expect(page().nextLabel.text).toBe('完成');
  tap(dialog._baseView.closeBtn);
  expect(dialog.isClose).toBe(false);
  await press('nextBtn');
  expect(reports()).toHaveLength(1);
  line.lose();
  await step(300);
  tap(question().cancelBtn);
  expect([dialog.isClose, GameData.inBattle]).toEqual([true, false]);
});

it('sends its report once, and again only when it was refused', async () => {
  await open(ISLAND, ['cat']);
  await press('nextBtn');
  await press('nextBtn');
  // After this wait the player is asked, though the first report is still pending. Agreeing then
  // must not send it twice; only after the refusal with Code 500 does the same button send it
  // again, with the same content.
  await step(25_000);
  tap(question().okBtn);
  await step(300);
  expect(reports()).toHaveLength(1);
  line.answer({ Code: 500 }, 'WordGame.ResultUp');
  await step(300);
  tap(question().okBtn);
  const [first, second] = reports();
  expect(second).toEqual(first);
});
