/*
 * Plays whole sets of grammar questions, from the first screen to the request that hands them in.
 * The tests fill in the cards, move the time on with step and then read the one Grammar request
 * from the line. A set with open questions goes through ConfirmDialog first, while one whose time
 * runs out is sent without asking. The service manager is imported for its side effects alone.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { GameData } from '../../../src/core/GameData';
import { GrammarErrorDetailView } from '../../../src/features/grammar/errors/GrammarErrorDetailView';
import type { GrammarResultUpDialog } from '../../../src/features/grammar/questions/GrammarResultUpDialog';
import { GrammarTitleView } from '../../../src/features/grammar/questions/GrammarTitleView';
import type { GrammarQuestion } from '../../../src/net/protocol/grammar';
import '../../../src/service/PbServiceManager';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';

let line: ReturnType<typeof openLine>;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  line = openLine();
  hearSounds();
  useFiles({});
  GameData.userInfoModule = { roleId: 102 } as never;
});
afterEach(() => leaveGame(line));

/**
 * Title is the type written as text, and both options stay undefined for questions that are not a
 * choice. A semicolon in Answer separates the gaps.
 */
const question = (Id: number, Type: 1 | 2 | 3, Name: string, Answer: string, options: string[] = []) => {
  const [Opt1, Opt2] = options;
  return { Id, Type, Title: `${Type}`, Name, Answer, Opt1, Opt2, Difficulty: 25 } as GrammarQuestion;
};
/**
 * The order here differs from the one on screen, where the choice (Id 2) comes before the gaps (Id
 * 1). The first test relies on that difference.
 */
const QUESTIONS = [
  question(1, 2, 'I have two ______ and one ______ .', 'watches;clock'),
  question(2, 1, 'Two ____ .', 'cats', ['cat', 'cats']),
  question(3, 3, '两只猫', 'Two cats.'),
];

const EDGE = { plain: '#f0cf94', open: '#ff7a1a' };

/**
 * Names just the parts of a card that the tests touch. The cast below goes through unknown, so the
 * compiler won't notice when the real cards change.
 */
type Card = GameNode & {
  page: { lineColor: string };
  options: Map<string, GameNode>;
  fields: { inputTxt: { text: string } }[];
};
const cards = (set: GrammarTitleView) =>
  set.titleSp.children.filter((child) => child.name.startsWith('question')) as unknown as Card[];
/**
 * Yields the first Grammar request or undefined, which is how the tests tell that nothing has been
 * handed in yet.
 */
const sent = () => line.sent().find(({ Path }) => `${Path}`.startsWith('Grammar.'));

it('hands in what was picked and written, in the order in which it is shown', async () => {
  const set = new GrammarTitleView(QUESTIONS, { id: 7, name: '名词', section: 1000, known: 0 });
  set.show();
  await step(100);
  const [choice, gaps] = cards(set);
  const option = choice.options.get('cat');
  // If the option were missing the tap would be skipped, and the test would fail later, where
  // 'cat' is expected among the answers.
  if (option) tap(option);
  gaps.fields[0].inputTxt.text = 'watches';
  await step(9_000);
  // What hands them in comes after the last question.
  set.titlePanel.scrollTo(0, set.titleSp.height);
  await step(100);
  tap(set.submitBtn);
  await step(500);
  // One is still open, and called for when the player goes back to it.
  expect(sent()).toBeUndefined();
  (screens.find('ConfirmDialog') as ConfirmDialog).okBtn.emit('click', {} as never);
  await step(500);
  // okBtn leads back to the questions and marks the open one. The card with one of its two gaps
  // filled isn't marked, only the untouched third.
  expect(cards(set).map(({ page }) => page.lineColor)).toEqual([EDGE.plain, EDGE.plain, EDGE.open]);
  set.submitBtn.emit('click');
  (screens.find('ConfirmDialog') as ConfirmDialog).cancelBtn.emit('click', {} as never);
  await step(100);
  // Ids and answers must run in the same order. The empty second gap leaves 'watches;' with its
  // separator, and an untouched question gives an empty text. The steps up to here add up to
  // 10,200 ms, of which 10,000 are reported.
  expect(sent()).toMatchObject({
    CId: 7,
    Difficulty: 25,
    SubIds: [2, 1, 3],
    Answers: ['cat', 'watches;', ''],
    CostTime: 10_000,
  });
  line.answer(
    { Prize: { Accuracy: 0, Pass: 0, Difficulty: 25, Coin: 0, Diamond: 0 } },
    'Grammar.CurriculumRecordCommit',
  );
  await step(1000);
  expect(screens.find('GrammarResultDialog')).toBeDefined();
});

it('asks before questions of the error book are handed in that were overlooked', async () => {
  const chapter = { Id: 7, PId: 0, Name: '名词' };
  const book = new GrammarErrorDetailView(chapter, { Data: QUESTIONS, CurriumList: [] });
  book.show();
  await step(100);
  book.submitBtn.emit('click');
  expect(sent()).toBeUndefined();
  // cancelBtn is the way to hand in all the same, so the request follows with an empty answer for
  // each of the three questions.
  (screens.find('ConfirmDialog') as ConfirmDialog).cancelBtn.emit('click', {} as never);
  await step(100);
  expect(sent()).toMatchObject({ PId: 7, Answers: ['', '', ''] });
});

it('hands in by itself when the time is over', async () => {
  new GrammarTitleView(QUESTIONS, { id: 7, name: '名词-综合练习', section: 1000 }).show();
  // This set has 20 minutes, or 1,200,000 ms. The first step ends one second short of that and the
  // second goes 100 ms past it, so the limit is caught from both sides.
  await step(1_199_000);
  expect(sent()).toBeUndefined();
  await step(1_100);
  expect(sent()).toMatchObject({ Path: 'Grammar.CompRecordCommit', CostTime: 1_200_000 });
});

it('leaves a lamp that was won before, however the set ends', async () => {
  const set = new GrammarTitleView(QUESTIONS, { id: 7, name: '名词', section: 1000, known: 100 });
  set.show();
  // Nothing is answered for 900,100 ms, so the set ends through its time and not through a button.
  await step(900_100);
  line.answer(
    { Prize: { Accuracy: 0, Pass: 0, Difficulty: 100, Coin: 0, Diamond: 0 } },
    'Grammar.CurriculumRecordCommit',
  );
  await step(100);
  const dialog = screens.find('GrammarResultDialog') as GrammarResultUpDialog;
  // The result counts as lost, yet the fourth lamp keeps its colour because the set was opened
  // with 100 as already known.
  expect([dialog.loseBox.visible, dialog.lamp4.gray]).toEqual([true, false]);
});
