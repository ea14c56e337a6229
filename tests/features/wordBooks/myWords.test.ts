/*
 * Drives the dialog of the player's own books and the screen that teaches a unit, by tapping nodes
 * and answering requests by hand. Choosing a book asks for its units, and choosing a unit asks for
 * its status, whose reply opens a screen. That screen's goesOnWith can start the next mode. All
 * tests share one line and one stack of screens, so both are emptied after each test. Between
 * them, recallOptions is tried on its own with many random draws.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { storage } from '../../../src/core/storage';
import type { UnitWordRecord } from '../../../src/core/wordRecords';
import type { GameNode } from '../../../src/engine/node';
import { setRandom } from '../../../src/engine/random';
import { screens } from '../../../src/engine/stack';
import { isCalled } from '../../support/isCalled';
import '../../../src/service/PbServiceManager';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { MyWordDialog } from '../../../src/features/wordBooks/mine/MyWordDialog';
import type { MywordModeSelect } from '../../../src/features/wordBooks/mine/MywordModeSelect';
import { isRight, recallOptions } from '../../../src/features/wordBooks/mine/recallOptions';
import { WordLearnView } from '../../../src/features/wordBooks/mine/WordLearnView';
import { openLine } from '../../service/line';
import { chance } from '../../support/chance';
import { hearSounds, png, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { opened, standIns } from '../../support/standIn';

const line = openLine();
GameConfig.init();
// Only pictures are found, each as an image of 60 by 60; other paths give undefined.
useFiles((path) => (/png|jpg/.test(path) ? png(60, 60) : undefined));
vi.spyOn(console, 'warn').mockImplementation(() => {});

const BOOK = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上' };
const book = (id: number, Grade = BOOK.Grade) => ({
  ...BOOK,
  Grade,
  id,
  is_current: 0,
  Score: 0,
  TotalScore: 9,
  StudyWordNum: 0,
  TotalWordNum: 0,
});
const unit = (name: string, more = {}) => ({
  typename: BOOK.TypeName,
  bookname: BOOK.BookName,
  grade: BOOK.Grade,
  unit: name,
  totalwordnum: 3,
  ...more,
});
const word = (Word: string, Cn: string): UnitWordRecord => ({
  Word,
  Cn,
  Symbol: '[a]',
  Phonic: '',
  Syllable: '',
});
const WORDS = [word('cat', '猫'), word('dog', '狗'), word('pig', '猪')];
/**
 * The spread of more comes last so that a test can replace any field, even Data.
 */
const status = (more = {}) => ({
  ...BOOK,
  Unit: 'Unit 1',
  GameMode: 0,
  Idx: 0,
  RightWords: '',
  Data: JSON.stringify(WORDS),
  ...more,
});

const [STATUS, BOOKS, UNITS] = ['UnitStatus', 'BookStatusAllCompress', 'UnitListStatusCompress'].map(
  (name) => `Classification.${name}`,
);
/**
 * The cast lets optional lookups such as choice?.spellBtn be passed as they are.
 */
const press = (part?: GameNode) => tap(part as GameNode);

beforeEach(() => {
  storage.clear();
  hearSounds();
  GameData.StaminaRecovery = { Stamina: 60, StaminaLimit: 70 } as never;
  GameData.userInfoModule = { accountId: 1, roleId: 102, coin: 5, diamond: 1 } as never;
  setScreens(standIns('WordLearnView', 'ListenAndPick', 'SpellWordView', 'MywordResult'));
});
// Closing a dialog can send a request, so the line is ended and forgotten only after the screens
// are closed and time has passed. Otherwise that request would count in the next test.
afterEach(async () => {
  setRandom();
  screens.closeAll();
  await step(1000);
  line.end();
  line.forget();
});

describe('the own books', () => {
  async function open(units: object[], books = [book(1), book(2, '二年级上')]) {
    const dialog = new MyWordDialog();
    dialog.popup();
    line.answer({ Data: books }, BOOKS);
    await step(300);
    // Without books there is no request for units to answer.
    if (books.length) line.answer({ Data: units }, UNITS);
    await step(300);
    return dialog;
  }

  it('train a new unit at once, and ask how to train one with stars', async () => {
    const dialog = await open([unit('Unit 1'), unit('Unit 2', { score: 2, GameModes: '0,7,3,1' })]);
    press(dialog.unitList.cellAt(0));
    // The second tap comes while the first request is still unanswered and must not send another.
    // toMatchObject also compares the length of the list, so exactly one request is allowed.
    press(dialog.unitList.cellAt(0));
    expect(line.sent(STATUS)).toMatchObject([{ Unit: 'Unit 1', GameMode: 0 }]);
    line.answer({ Data: status() }, STATUS);
    await step(300);
    opened()?.close();
    await step(300);

    press(dialog.unitList.cellAt(1));
    await step(500);
    const choice = screens.find<MywordModeSelect>('MywordModeSelect');
    const stars = [choice?.studyBtn, choice?.meanBtn, choice?.spellBtn].map(
      (button) => !(button?.child('star') as { skin?: string } | undefined)?.skin?.includes('_g'),
    );
    expect(stars).toEqual([true, true, false]);
    line.forget();
    press(choice?.spellBtn);
    // The choice is already made by the first tap, so the tap on meaning must send nothing.
    // Spelling asks for mode 2 here because 0, 7, 3 and 1 are done.
    press(choice?.meanBtn);
    expect(line.sent(STATUS)).toMatchObject([{ Unit: 'Unit 2', GameMode: 2 }]);
    line.answer({ Data: status({ GameMode: 2 }) }, STATUS);
    await step(500);
    expect([opened()?.given[0], choice?.destroyed]).toMatchObject([{ word: 'cat|dog|pig' }, true]);
  });

  it('call to the next new words, there to the mode that leads on, and back when all is learnt', async () => {
    const learnt = unit('Unit 1', { score: 2, GameModes: '0,7,3,1' });
    const dialog = await open([learnt, unit('Unit 2', { score: 1, GameModes: '0' }), unit('Unit 3')]);
    // The close button is put last: with three units the fourth flag belongs to it.
    const called = () => [...dialog.unitList.shownCells, dialog.closeBtn].map(isCalled);
    expect(called()).toEqual([false, true, false, false]);

    press(dialog.unitList.cellAt(1));
    await step(500);
    const choice = screens.find<MywordModeSelect>('MywordModeSelect');
    // While the choice is open the list stops calling, and the button of the next mode calls
    // instead. Only mode 0 is done, so that is meaning.
    expect([called().includes(true), isCalled(choice?.meanBtn)]).toEqual([false, true]);
    line.forget();
    press(choice?.spellBtn);
    // With mode 0 alone done, spelling is not open yet and its button sends nothing.
    expect(line.sent(STATUS)).toEqual([]);
    choice?.close();
    await step(500);
    expect(called()).toEqual([false, true, false, false]);

    press(dialog.bookList.cellAt(1));
    line.answer({ Data: [learnt] }, UNITS);
    await step(100);
    // The second book has a single unit and it is learnt, so the call moves to the close button.
    expect(called()).toEqual([false, true]);
  });

  it('lead through the modes that open dictation', async () => {
    const dialog = await open([unit('Unit 1', { score: 2, GameModes: '0,7,3' })]);
    press(dialog.unitList.cellAt(0));
    await step(500);
    const choice = screens.find<MywordModeSelect>('MywordModeSelect');
    expect(isCalled(choice?.spellBtn)).toBe(true);
    line.forget();
    press(choice?.spellBtn);
    // Mode 1 is missing from '0,7,3', so the spelling button first leads to Compose; with
    // '0,7,3,1' it asked for mode 2.
    expect(line.sent(STATUS)).toMatchObject([{ GameMode: WordMode.Compose }]);
  });

  it('tell every screen with the current book what was learnt', async () => {
    const dialog = await open([unit('Unit 1')]);
    line.forget();
    dialog.close();
    // Closing sends this one request and nothing else.
    expect(line.sent()).toMatchObject([{ Path: 'Classification.GetCurrentLearn' }]);
  });

  it('go on with the mode that a result offers', async () => {
    const dialog = await open([unit('Unit 1')]);
    press(dialog.unitList.cellAt(0));
    line.answer({ Data: status() }, STATUS);
    await step(300);
    const study = opened();
    if (study) study.goesOnWith = WordMode.Meaning;
    line.forget();
    study?.close();
    expect(line.sent(STATUS)).toMatchObject([{ GameMode: 7 }]);
    line.answer({ Data: status({ GameMode: 7 }) }, STATUS);
    await step(300);
    expect(opened()?.given[0]).toBe(999);
  });

  it('show the units of the book that was chosen last', async () => {
    const dialog = await open([unit('Unit 1')]);
    press(dialog.bookList.cellAt(1));
    press(dialog.bookList.cellAt(0));
    // This reply belongs to the book tapped first, which is no longer the chosen one. It must be
    // dropped, or its unit 'late' would appear under the other book.
    line.answer({ Data: [unit('late')] }, UNITS);
    line.answer({ Data: [unit('Unit 1'), unit('Unit 2')] }, UNITS);
    await step(100);
    expect(dialog.unitList.shownCells.map(({ titleTxt }) => titleTxt.text)).toEqual(['Unit 1', 'Unit 2']);
  });

  it('lead to the first one', async () => {
    const dialog = await open([], []);
    // With no books the dialog shows vitralBox and must not ask for units, as there is no book to
    // ask for.
    expect([dialog.vitralBox.visible, line.sent(UNITS)]).toEqual([true, []]);
  });
});

it.each([1, 2, 3, 6])('of %i words there is always exactly one right answer to choose', (count) => {
  setRandom(chance(count));
  const words = [...'abcdef'].slice(0, count).map((name) => word(name, name));
  const lengths = new Set<number>();
  // The draw is random, so the rule is tried 200 times for each count, with a source that depends
  // on the count.
  for (let i = 0; i < 200; i++) {
    const options = recallOptions(words, words[0]);
    expect(options.filter((option) => isRight(option, options, words[0]))).toHaveLength(1);
    // An option may be undefined, but only in the last place.
    expect(options.slice(0, -1)).not.toContain(undefined);
    lengths.add(options.length);
  }
  // A single word gives one option or two. From two words on the number is fixed: two give 2,
  // three give 3, and six are cut to 4.
  expect([...lengths].sort()).toEqual(count === 1 ? [1, 2] : [Math.min(count, 4)]);
});

describe('learning a unit', () => {
  let screen: WordLearnView;
  async function learn(more = {}) {
    // A constant source keeps what the screen draws the same on every run.
    setRandom(() => 0.1);
    screen = new WordLearnView(status(more));
    screen.popup();
    await step(100);
  }
  /** Chooses a meaning and comes to the card of the word. */
  async function choose(Cn: string) {
    // The answers are hidden until the background is tapped. The waits let the list open and then
    // the card appear, so shortening them would make the next tap miss.
    press(screen.areaBg);
    await step(450);
    press(screen.answerList.shownCells.find(({ optionTxt }) => optionTxt.text === Cn));
    await step(600);
  }
  const answers = () =>
    line.sent('Classification.GameSubmit').map(({ Word, WordFlag }) => `${Word} ${WordFlag}`);

  it('counts what was known at once, forgives a slip, and ends with the result', async () => {
    // One word is answered and it was right, so the text reads 1 known, 0 missed, 3 in all, and
    // learning resumes at 'dog'.
    await learn({ Idx: 1, RightWords: 'cat' });
    expect(screen.newLearnTxt.text).toBe('1/0/3');
    await choose('猪');
    expect(screen.continueLabel.text).toBe('学习完成，再回想一遍');
    // After a wrong choice this button asks the word again without counting a miss: only 'dog 0'
    // is sent and the text goes from 1/0/3 to 2/0/3.
    press(screen.getWrongBtn);
    await choose('狗');
    press(screen.continueBtn);
    expect([screen.newLearnTxt.text, answers()]).toEqual(['2/0/3', ['dog 0']]);
    await choose('猪');
    // After a right choice the same button turns the answer into a miss. 'pig 1' is sent ahead of
    // 'pig 0', and the middle number rises to 1.
    press(screen.getWrongBtn);
    await choose('猪');
    press(screen.continueBtn);
    expect([screen.newLearnTxt.text, answers()]).toEqual(['2/1/3', ['dog 0', 'pig 1', 'pig 0']]);
    // One reply for each of the three answers sent; only the last carries PassFlag and the Data
    // for the result.
    for (const reply of [{}, {}, { PassFlag: 1, Data: {} }]) line.answer(reply, 'Classification.GameSubmit');
    await step(300);
    // The mode that the result closes with is handed on through goesOnWith, which the dialog of
    // the books reads.
    opened()?.emit('close', WordMode.Meaning);
    expect([screen.isClose, screen.goesOnWith]).toEqual([true, WordMode.Meaning]);
  });

  it('opens the answers after ten seconds, and closes at once without words', async () => {
    await learn();
    // With the 100 ms spent in learn this makes 9.6 seconds, just short of the limit; the next
    // step reaches 10.6.
    await step(9_500);
    expect(screen.answerList.visible).toBe(false);
    await step(1_000);
    expect(screen.answerList.visible).toBe(true);
    await learn({ Data: 'no list' });
    expect(screen.isClose).toBe(true);
  });
});
