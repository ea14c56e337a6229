/*
 * Drives the word study dialog the way a player does, by taps and messages, and checks what its
 * labels show and which reports reach the services. Word lookups are answered at once by spies, so
 * a page fills without a network. The tests share `dialog`, which `open` replaces; reading or
 * pressing anything needs that call first. Units of an island end in `ResultUp`, those of a
 * textbook in one `GameSubmit` for each word.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { dictionary, wordPage } from '../../content/words/records';
import { GameData } from '../../src/core/GameData';
import { Dialog } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';
import { stage } from '../../src/engine/stage';
import { MessageManager } from '../../src/net/MessageManager';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { setScreens } from '../../src/util/openScreen';
import { GameConfig } from '../../src/view/GameConfig';
import { WordStudyModeDialog } from '../../src/wordModes/study/WordStudyModeDialog';
import { hearSounds, step, useFiles } from '../support/engine';
import { tap } from '../support/player';

const { mywordService, wordGameService } = PbServiceManager;
const Words = ['cat', 'dog', 'pig'];
const WordsCn = ['小猫', '狗', '猪'];
const ISLAND = { bigId: 1, smallId: 4, microId: 1 };
const BOOK = { bigId: 999, smallId: -1, TypeName: '小学', BookName: '英语', Grade: '三年级', Unit: '1' };

/** Stands in for the dialog that ends a textbook's mode. */
class Result extends Dialog {
  override name = 'Result';
  readonly given: unknown[];

  constructor(...given: unknown[]) {
    super();
    this.given = given;
  }
}

let dialog: WordStudyModeDialog;
/**
 * Both spies are made once for the whole file, so calls would pile up from test to test without
 * the reset in `beforeEach`.
 */
const submit = vi.spyOn(mywordService, 'GameSubmit');
const resultUp = vi.spyOn(wordGameService, 'ResultUp');

beforeEach(() => {
  GameConfig.init();
  GameData.userInfoModule = { roleId: 101 } as never;
  GameData.guideStep = 30;
  stage.resize(1300, 700);
  useFiles({});
  hearSounds();
  vi.stubGlobal('fetch', async () => ({ status: 404 }));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(mywordService, 'gameWord').mockImplementation((word, done) => done?.(wordPage(word)));
  vi.spyOn(mywordService, 'getWordThirdLibInfo').mockImplementation((word, done) =>
    done?.({ Code: 200, Data: dictionary(word) } as never),
  );
  submit.mockReset();
  resultUp.mockReset();
});

afterEach(async () => {
  // The guide test leaves step 9, under which the close button does nothing. Step 30 comes back
  // before the dialog is told to close.
  GameData.guideStep = 30;
  MessageManager.sendMessage('CLOSE_WORD_GAME_VIEW_MSG');
  await step(300);
  vi.unstubAllGlobals();
});

async function open(unit: object, words = Words) {
  // Fields of `unit` win over those of `ISLAND`: `BOOK` brings its own `bigId` and `smallId` but
  // keeps `microId` 1.
  dialog = new WordStudyModeDialog({ ...ISLAND, ...unit }, { Words: words, WordsCn }, 104);
  dialog.popup();
  await step(2500);
}

/**
 * Looked up anew at each call, as every `open` makes another dialog.
 */
const page = () => dialog.wordDetailView as NonNullable<typeof dialog.wordDetailView>;

async function press(button: 'nextBtn' | 'preBtn') {
  tap(page()[button]);
  await step(1500);
}

const state = () => [page().word, dialog._baseView.processTxt.text, dialog._baseView.hpLabel.text];

it('strikes the monster for each new word, and for none twice', async () => {
  await open(ISLAND);
  expect([...state(), page().cnLabel.text]).toEqual(['cat', '0/3', '3/3', '小猫']);
  await press('nextBtn');
  expect(state()).toEqual(['dog', '1/3', '2/3']);
  // Back to "cat" and on again: it was counted before, so progress stays 1/3 and health 2/3.
  await press('preBtn');
  await press('nextBtn');
  expect(state()).toEqual(['dog', '1/3', '2/3']);
  await press('nextBtn');
  expect([...state(), page().nextLabel.text]).toEqual(['pig', '2/3', '1/3', '完成']);
  await press('nextBtn');
  // The finishing press turns no page: "pig" stays while the last point of health goes.
  expect(state()).toEqual(['pig', '3/3', '0/3']);
  expect(resultUp).toHaveBeenCalledTimes(1);
  expect(resultUp.mock.calls[0].slice(0, 4)).toEqual([1, 4, 1, 0]);
  MessageManager.sendMessage('study_restart');
  await step(1500);
  expect([...state(), page().preBtn.gray]).toEqual(['cat', '0/3', '3/3', true]);
});

describe('a unit of a textbook', () => {
  it('shows its result when the last answer brings one, and goes on to the meaning mode from there', async () => {
    const unitStatus = vi.spyOn(mywordService, 'unitStatus').mockReturnValue();
    // Has to be set before the answer below arrives, since that is what brings up the result.
    setScreens({ MywordResult: { load: async () => Result } });
    await open(BOOK, ['cat']);
    MessageManager.sendMessage('Classification_GameSubmit', { Code: 200 } as never);
    await step(100);
    expect(screens.find('Result')).toBeUndefined();
    // The experience comes in a message of its own, ahead of the coins; the result gets both as
    // one object, `{ Coin: 5, addExp: 12 }`.
    MessageManager.sendMessage('Account_AddExp', { AddExp: 12 } as never);
    MessageManager.sendMessage('Classification_GameSubmit', { PassFlag: 1, Data: { Coin: 5 } } as never);
    await step(300);
    const result = screens.find('Result') as Result;
    expect(result.given).toEqual([{ star: 1 }, 0, { Coin: 5, addExp: 12 }]);
    result.emit('close', '词译模式练习');
    result.close();
    expect(unitStatus.mock.calls).toEqual([['小学', '英语', '三年级', '1', 7]]);
    expect(dialog.isClose).toBe(true);
  });

  it('goes on where it was left, and reports each word from there once', async () => {
    // `Idx` counts from zero: 1 opens the second word with one of three already done. Passing
    // "cat" again therefore reports nothing.
    await open({ ...BOOK, Idx: 1 });
    expect(state()).toEqual(['dog', '1/3', '2/3']);
    await press('preBtn');
    await press('nextBtn');
    expect(submit).not.toHaveBeenCalled();
    await press('nextBtn');
    await press('nextBtn');
    expect(submit.mock.calls.map(([{ Word, GameMode }]) => [Word, GameMode])).toEqual([
      ['dog', 0],
      ['pig', 0],
    ]);
    expect(resultUp).not.toHaveBeenCalled();
  });
});

it('ends a single word with one press, and keeps a player of the newbie guide until then', async () => {
  GameData.guideStep = 9;
  await open(ISLAND, ['cat']);
  expect(page().nextLabel.text).toBe('完成');
  // During the guide this tap is ignored; the same tap closes the dialog once the word is
  // finished.
  tap(dialog._baseView.closeBtn);
  expect(dialog.isClose).toBe(false);
  await press('nextBtn');
  expect(resultUp).toHaveBeenCalledTimes(1);
  tap(dialog._baseView.closeBtn);
  expect([dialog.isClose, GameData.inBattle]).toEqual([true, false]);
});

it('sends its report once, and the very same again when that got lost', async () => {
  // Never answers, so the report stays under way and the second press must not send another.
  resultUp.mockImplementation(() => {});
  await open(ISLAND, ['cat']);
  await press('nextBtn');
  await press('nextBtn');
  expect(resultUp).toHaveBeenCalledTimes(1);
  // The seventh argument is the callback for a failed report. Calling it lets the next press send
  // again; the comparison takes the first five arguments only, which leaves callbacks out.
  const lost = resultUp.mock.calls[0][6];
  lost?.('');
  await press('nextBtn');
  const [first, second] = resultUp.mock.calls.map((report) => report.slice(0, 5));
  expect(second).toEqual(first);
});
