/*
 * Opens a StudyEntryDialog against scripted server replies and checks what it shows, which button
 * calls for a tap and which screens follow. A case first fills the shared `server` table, GameData
 * and storage, then `open` shows the dialog and lets engine time pass. Taps are followed by
 * another `step`, because replies and screen changes need time before `openings` and `tip` can be
 * compared. Replies can be swapped between steps, so that a later request sees a different world.
 * The hooks put the shared state back and close the screens, since the cases run in one process.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import { loadAtlasMap, loadVersions } from '../../../src/engine/load/load';
import { screens } from '../../../src/engine/stack';
import { stage } from '../../../src/engine/stage';
import { StudyEntryDialog } from '../../../src/features/hub/study/StudyEntryDialog';
import { fillOf, formatNumber, isReviewed, reviewText } from '../../../src/features/hub/study/studyProgress';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { TestDis } from '../../../src/net/TestDis';
import { hearSounds, step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';
import { server, tell, tip } from './server';

GameConfig.init();
// Buttons are as large as their pictures.
useFiles('public');
// The atlas map is requested only from the callback of the versions, and the top-level await holds
// back every case until both have loaded.
await new Promise<void>((ready) => loadVersions(() => loadAtlasMap(ready)));

/**
 * Storage outlives a case, so these keys are removed before each one. A case that stores another
 * key needs it added here.
 */
const KEYS = ['tabIdx', 'showJcTip', 'showEntryGuide', 'guideEndTime', 'reviewMode'] as const;
/** An island with one unit, which is won or not. */
const levels = (isWon: boolean) => [
  { SmallId: 1, SmallType: 0, Micros: [{ MicroId: 1, GameModes: isWon ? '0,7,3,1' : '0,7' }] },
];
const LEVELS = levels(false);
/**
 * Sets what the server answers about the current island. It acts only on requests made afterwards,
 * so it goes before `open`, or before the step that makes the dialog ask again.
 */
const learns = (BigId: number, Study = 1, Total = 10) => {
  server['WordGame.GetCurrentInfo'] = { Data: { BigId, Study, Total } };
};
const isDue = (words: object[]) => {
  server['Memo.GetMemoPlanCompress'] = { Data: words };
};

const NAMES = ['WorldIsland', 'SevenIsland', 'WorldMap', 'ReviewMain', 'ListenAndPick', 'NewComposeWordView'];
const MORE = ['SpellWordView', 'SelectBookDialog', 'BookDetailDialog', 'CollectBook', 'ResetAccountDialog'];

beforeEach(() => {
  for (const key of KEYS) storage.removeItem(key);
  tip.mockClear();
  const known = { ParentId: 0, guideData: undefined, setBigID: undefined };
  // Cases write `guideStep` and `setBigID` themselves. Without this reset, an island picked in one
  // case would still count as picked in the next.
  Object.assign(GameData, { guideStep: 2026, startPoint: 'wordwar', ...known });
  GameData.userInfoModule = { accountId: 7, roleId: 101, extend: { RaffleNum: 10 } } as never;
  setScreens(standIns(...NAMES, ...MORE));
  const today = { GameStudy: 3, GameNeed: 10, ClassificationStudy: 0, ClassificationNeed: 0 };
  // An undefined entry means that no answer comes, while the empty object is an answer without
  // Data, here that no textbook is chosen. The two lead to different behaviour, so keep them
  // apart.
  Object.assign(server, {
    'WordGame.GetCurrentInfo': undefined,
    'WordGame.BigStatus': { Data: LEVELS },
    'Memo.TodayProgress': { Data: today },
    'Classification.GetCurrentLearn': {},
  });
});
afterEach(async () => {
  Tool.closeGuide();
  // The newest screen is last in the list, so the reversed order closes from the top down.
  for (const screen of screens.screens.reverse()) screen.close();
  await step(500);
});

async function open(tab?: number) {
  // Marks the help as already seen unless the case has stored a value of its own. With '0' the
  // help would open by itself and cover the dialog.
  storage.setItem('showEntryGuide', storage.getItem('showEntryGuide') ?? '1');
  const entry = new StudyEntryDialog(tab);
  entry.show();
  await step(500);
  return entry;
}

/**
 * The boxes stand in the order of the tab numbers, so the index found is the tab. It is -1 when no
 * box is visible.
 */
const shownTab = ({ adventureBox, bookBox, otherBox }: StudyEntryDialog) =>
  [adventureBox, bookBox, otherBox].findIndex(({ visible }) => visible);

const pointsAtMap = ({ changeIslandBtn }: StudyEntryDialog) => isCalled(changeIslandBtn);

// The columns are the guide step, the remembered tab, the tab asked for, the tab expected and
// whether the tip shows. A tab asked for wins over the remembered one, also when it is 0. A
// remembered '1' is returned to, but a remembered '2' opens on 0.
it.each([
  [15, '2', undefined, 0, false],
  [2026, '2', undefined, 0, true],
  // A hand calls from there to the islands, and the tip would lie on it.
  [2026, '2', 2, 2, false],
  [2026, '2', 0, 0, true],
  [2026, null, undefined, 0, true],
  [2026, '1', undefined, 1, false],
])(
  'at step %i, with the tab %s remembered and %s asked for, it opens on %i',
  async (guideStep, stored, tab, shown, tipped) => {
    GameData.guideStep = guideStep;
    if (stored) storage.setItem('tabIdx', stored);
    const entry = await open(tab);
    expect([shownTab(entry), entry.jcTipBox.visible]).toEqual([shown, tipped]);
  },
);

it('reckons counts and bars', () => {
  // From 100 on, a count is cut down to its full hundreds less one: 199 gives 100 - 1, so '99+',
  // and 1234 gives 1200 - 1, so '1199+'.
  expect([99, 100, 199, 200, 1234].map(formatNumber)).toEqual(['99', '99+', '99+', '199+', '1199+']);
  expect(reviewText(3, 117)).toBe('3/99+');
  // Reviewed means that something was done and nothing is left: 0 and 0 is not enough, nor is 3
  // done with 1 left.
  expect([isReviewed(0, 0), isReviewed(3, 1), isReviewed(4, 0)]).toEqual([false, false, true]);
  const bars = [{ Study: 0, Total: 40 }, { Study: 0, Total: 0 }, { Study: 50, Total: 40 }, undefined];
  // A full bar is 335 wide, and 50 of 40 is held at that. No progress and a total of 0 both give
  // 1.675, so the division by zero never shows, and a missing record gives 1. Rounding to
  // thousandths hides floating point noise.
  expect(bars.map((learnt) => Math.round(fillOf(learnt) * 1000) / 1000)).toEqual([1.675, 1.675, 335, 1]);
});

it("shows today's review, and that a prize waits", async () => {
  const entry = await open(0);
  // The second number is the whole day, done plus still needed: 3 + 10 gives 13.
  expect([entry.jrDmxReviewTxt.text, entry.jrJcReviewTxt.text]).toEqual(['3/13', '0/0']);
  expect([entry.dmxComIcon.visible, entry.jcComIcon.visible, entry.dmxFxBox.visible]).toEqual([
    false,
    false,
    true,
  ]);
  expect([entry.dmxfxBtn.skin, entry.ncFxBtn.skin]).toEqual([
    'img/studyEntry/reviewTen.png',
    'img/studyEntry/reviewBtn.png',
  ]);
  // With nothing due for the textbook its button is gray, and a gray button must not call.
  expect([entry.dmxfxBtn.gray, entry.ncFxBtn.gray]).toEqual([false, true]);
  expect([entry.dmxfxBtn, entry.ncFxBtn].map(isCalled)).toEqual([true, false]);
});

it('calls for the review once its help has closed', async () => {
  storage.setItem('showEntryGuide', '0');
  const heard = hearSounds();
  const entry = await open(0);
  // Pairs the hand on the button with the spoken call. Both must hold back while the help lies
  // over the dialog.
  const calls = () => [isCalled(entry.dmxfxBtn), heard.some(({ path }) => path.includes('guide/review'))];
  expect(calls()).toEqual([false, false]);
  tap(entry.guideBox);
  expect(calls()[0]).toBe(true);
});

/**
 * Replaces today's counts and the raffle tickets together, and has to run before `open`. GameStudy
 * stays at 13, so a need of 0 reads as a finished review and not as a day without one.
 */
const due = (GameNeed: number, ClassificationNeed: number, tickets = 0) => {
  const today = { GameStudy: 13, GameNeed, ClassificationStudy: 0, ClassificationNeed };
  server['Memo.TodayProgress'] = { Data: today };
  GameData.userInfoModule = { accountId: 7, roleId: 101, extend: { RaffleNum: tickets } } as never;
};
/**
 * Also takes the tickets away, as `tickets` falls back to 0. Otherwise the prize would draw the
 * hand that a case expects elsewhere.
 */
const nothingIsDue = () => due(0, 0);

// Each row gives the tab, then words due, textbook words due and tickets, then the one button
// expected to call. On tab 0, 14 words due beat 10 tickets, and the prize gets its turn only at 0
// words. When the target lies on another tab, the hand points at that tab's button.
it.each([
  ['the review, before its prize', 0, [14, 0, 10], 'dmxfxBtn'],
  ['the review of the other tab, before the prize', 1, [14, 0, 10], 'tab0'],
  ['the prize, when all is reviewed', 0, [0, 0, 10], 'lotBtn'],
  ['the islands, from the games', 2, [0, 0, 10], 'tab0'],
  ['the choice of a textbook, before one is chosen', 1, [0, 0, 0], 'jcBtn'],
  ['the tab where words are due', 2, [0, 3, 0], 'tab1'],
  ['the tab where words are due, from the other one', 1, [14, 0, 0], 'tab0'],
  ['the next textbook, when this one is learnt', 1, [0, 0, 0], 'bookChangeBtn', true],
  ['nothing, before the server has told what is due', 0, [undefined, 0, 10], undefined],
] as const)('calls to %s', async (_, tab, [words, ofBook, tickets], called, IsDone: boolean = false) => {
  const book = { TypeName: '小学', BookName: '词屿', Grade: '一', Study: 2, Total: 2, IsDone };
  // In the other rows the reply set in `beforeEach` stands, so no textbook is chosen and `jcBtn`
  // is what calls.
  if (IsDone) server['Classification.GetCurrentLearn'] = { Data: book };
  due(words ?? 0, ofBook, tickets);
  // Has to follow `due`, which writes the same entry and would bring the answer back.
  if (words === undefined) server['Memo.TodayProgress'] = undefined;
  const entry = await open(tab);
  const ways = [
    'dmxfxBtn',
    'lotBtn',
    'jcLotBtn',
    'tab0',
    'tab1',
    'jcBtn',
    'changeIslandBtn',
    'bookChangeBtn',
  ] as const;
  const hasHand = (way: (typeof ways)[number]) => isCalled(entry[way]);
  // Turns a name into a list of one and undefined into an empty list, so a second hand on any of
  // these buttons fails the row.
  expect(ways.filter(hasHand)).toEqual([called ?? []].flat());
});

it('the way on leads to the island that is learnt, also after a refusal, opens it once, and comes back from it', async () => {
  learns(3);
  const entry = await open(0);
  server['WordGame.BigStatus'] = { Code: 500, Msg: '稍后再试' };
  tap(entry.dmxBtn);
  await step(100);
  expect([openings, tip.mock.calls]).toEqual([[], [['稍后再试']]]);
  server['WordGame.BigStatus'] = { Data: LEVELS };
  tap(entry.dmxBtn);
  // The second tap comes before any time has passed, while the first still waits for its answer.
  // Only one opening may result.
  tap(entry.dmxBtn);
  await step(100);
  expect(openings).toEqual([['WorldIsland', 3, LEVELS]]);
  // The new progress is in place before the island closes, because the dialog asks again on coming
  // back.
  learns(3, 9);
  screens.screens.at(-1)?.close();
  await step(500);
  expect(entry.dmxProcessTxt.text).toContain('9/10');
});

it('what is chosen on the map is what opens, however late the server agrees', async () => {
  learns(3);
  const entry = await open(0);
  tap(entry.changeIslandBtn);
  await step(100);
  // Stands for the choice made on the map, which the dialog picks up when the map closes. The
  // server still answers with island 3, yet the picture and the way on must follow the 7.
  GameData.setBigID = 7;
  screens.screens.at(-1)?.close();
  await step(100);
  expect(entry.islandImg.skin).toBe('img/studyEntry/area7.png');
  tap(entry.dmxBtn);
  await step(100);
  expect(openings).toEqual([['WorldMap', 2], ['SevenIsland']]);
});

it('a newly chosen island never stands beside the progress of the one before', async () => {
  Object.assign(GameData, { nowBigID: 3, nowSmallID: 1 });
  // Island 1 is learnt in full and its unit is won, so at first the bar shows and the hand points
  // at the map.
  learns(1, 145, 145);
  server['WordGame.BigStatus'] = { Data: levels(true) };
  nothingIsDue();
  const entry = await open(0);
  const shown = () => [entry.dmxProcessBox.visible, pointsAtMap(entry)];
  expect(shown()).toEqual([true, true]);
  tap(entry.changeIslandBtn);
  await step(100);
  GameData.setBigID = 2;
  screens.screens.at(-1)?.close();
  await step(100);
  // No answer about island 2 has come yet, so the bar of island 1 has to be gone, and with it the
  // hand that its completion had earned.
  expect(shown()).toEqual([false, false]);
  learns(2);
  server['WordGame.BigStatus'] = { Data: levels(false) };
  // Both replies are swapped before this message, since it makes the dialog fetch the progress
  // anew. With 1 of 10 learnt the bar returns, but the hand does not.
  tell('WordGame.SetCurrentBigId');
  await step(100);
  expect(shown()).toEqual([true, false]);
});

it('the other ways are free again when the network stays away', async () => {
  server['WordGame.BigStatus'] = undefined;
  const entry = await open(0);
  tap(entry.dmxBtn);
  await step(1000);
  // This tap falls into the wait for the island and opens nothing. The same tap works after the
  // long step, which leaves a single entry in `openings`.
  tap(entry.lotBtn);
  await step(25_000);
  tap(entry.lotBtn);
  await step(100);
  expect(openings).toEqual([['ReviewMain', { type: 0 }]]);
});

// The columns are `nowSmallID`, whether the unit is won, whether words are due and whether the
// hand points at the map. All rows have 145 of 145 learnt, so the first shows that a full count is
// not enough without a won unit.
it.each([
  ['stays away while a unit is left', 23, false, false, false],
  ['stays away while the next island is shut', 22, true, false, false],
  ['stays away while words are due, at which another points', 23, true, true, false],
  ['points at the map when the next island is open', 23, true, false, true],
])('a hand %s, and one button alone calls', async (_, nowSmallID, isWon, reviewWaits, points) => {
  Object.assign(GameData, { nowBigID: 1, nowSmallID });
  learns(1, 145, 145);
  server['WordGame.BigStatus'] = { Data: levels(isWon) };
  // Where a review waits, the 10 needed words from `beforeEach` stay in force.
  if (!reviewWaits) nothingIsDue();
  const entry = await open(0);
  // A filter on `dmxBtn` shows that it steps back for another button. With neither the map nor a
  // review calling, it stays unfiltered, also when the next island is shut.
  const isBlue = entry.dmxBtn.filters.length > 0;
  expect([pointsAtMap(entry), isBlue]).toEqual([points, points || reviewWaits]);
});

it('the deep sea is one island without a bar', async () => {
  learns(9);
  const entry = await open(0);
  expect([entry.islandTxt.text, entry.dmxProcessBox.visible]).toEqual(['海底深渊 (大学)', false]);
  tap(entry.dmxBtn);
  await step(100);
  expect(openings).toEqual([['SevenIsland']]);
});

/**
 * Each field has its own letter, so a value that lands in the wrong argument shows up in the
 * comparison.
 */
const word = (nr: number) => ({
  Word: `w${nr}`,
  Cn: `c${nr}`,
  Symbol: `s${nr}`,
  SymbolUs: `u${nr}`,
  NextTime: '',
});

// The same two words reach each screen in a different shape: whole records, parallel lists, or
// strings joined by '|'. No stored mode and '4' both lead to ListenAndPick.
it.each([
  [null, ['ListenAndPick', -1, -1, [word(1), word(2)], -1], '词译'],
  [
    '2',
    [
      'NewComposeWordView',
      ...[666, -1, -1],
      {
        wordData: {
          Words: ['w1', 'w2'],
          WordsCn: ['c1', 'c2'],
          WordsAlso: [undefined, undefined],
          Symbols: ['s1', 's2'],
          SymbolsUs: ['u1', 'u2'],
        },
      },
    ],
    '拼写',
  ],
  ['3', ['SpellWordView', { word: 'w1|w2', wordCn: 'c1|c2' }, '', -1, -1, 666, 1], '听写'],
  ['4', ['ListenAndPick', -1, -1, [word(1), word(2)], -1], '词译'],
])('reviews in the way %s that the player chose', async (mode, screen, ribbon) => {
  isDue([word(1), word(2)]);
  const entry = await open(0);
  if (mode) storage.setItem('reviewMode', mode);
  // The dialog is already open when the mode is stored, so this event is what makes it read the
  // choice again.
  TestDis.Emit('reviewModeSelect');
  tap(entry.dmxfxBtn);
  await step(100);
  expect([entry.modeTxt.text, openings]).toEqual([ribbon, [screen, ['单词大冒险']]]);
});

it('reviews ten words at most, and says when none are due', async () => {
  const due = Array.from({ length: 25 }, (_, at) => word(at));
  isDue(due);
  const entry = await open(0);
  tap(entry.dmxfxBtn);
  await step(100);
  // Index 3 is the word list among the recorded values, after the name and two numbers. Of w0 to
  // w24, the first ten are expected in their order.
  expect(openings[0][3]).toEqual(due.slice(0, 10));
  screens.screens.at(-1)?.close();
  isDue([]);
  tap(entry.dmxfxBtn);
  await step(100);
  expect(tip).toHaveBeenCalledWith('今日复习任务已经完成啦~');
});

it('leads to a textbook, or to the choice of one', async () => {
  const entry = await open(1);
  tap(entry.jcZbBtn);
  await step(100);
  expect(tip).toHaveBeenCalledWith('请先选择教材进行学习');
  tap(entry.jcBtn);
  await step(100);
  screens.screens.at(-1)?.close();
  const book = { TypeName: '小学', BookName: '人教|三年级', Grade: '三/上', Study: 1, Total: 2 };
  tell('Classification.GetCurrentLearn', { Data: book });
  // Only the part of BookName before the '|' enters the path. The slash in the grade is encoded as
  // %2F, as a bare one would split the file name into a folder and a file.
  expect(entry.bookcoverImg.skin).toMatch(/\/bookcover\/%E4%BA%BA%E6%95%99\/%E4%B8%89%2F%E4%B8%8A\.png$/);
  tap(entry.jcBtn);
  await step(100);
  expect(openings).toEqual([['SelectBookDialog'], ['BookDetailDialog', book]]);
});

it('opens the textbook also when it is tapped before the server has told of it', async () => {
  const late = 'Classification.GetCurrentLearn';
  server[late] = undefined;
  const entry = await open(1);
  const book = { TypeName: '小学', BookName: '词屿', Grade: '一', Study: 1, Total: 2 };
  // The answer appears only after the dialog has opened, so the tap itself has to ask again before
  // it can choose the screen.
  server[late] = { Data: book };
  tap(entry.jcBtn);
  await step(100);
  expect(openings).toEqual([['BookDetailDialog', book]]);
});

it('shows the help by itself once, with the tabs above the dark, and its voice goes with it', async () => {
  // Keeps sounds playing until something ends them, so 'stopped' can only come from closing the
  // help.
  const heard = hearSounds({ untilEnded: true });
  const told = () => heard.filter(({ path }) => path.endsWith('ways.wav')).map(({ state }) => state);
  storage.setItem('showEntryGuide', '0');
  const entry = await open(0);
  const home = entry.top_left;
  expect([entry.guideBox.visible, entry.tabBox.parent]).toEqual([true, entry.guideTabBox]);
  expect(told()).toEqual(['playing']);
  tap(entry.guideBg);
  expect(told()).toEqual(['stopped']);
  // The tabs return to index 0 of their old parent, beneath its other children. The stored '1'
  // keeps the help from opening by itself next time.
  expect([entry.guideBox.visible, home.indexOf(entry.tabBox), storage.getItem('showEntryGuide')]).toEqual([
    false,
    0,
    '1',
  ]);
});

it('the help shows one way at a time, again and again, whatever the window does, and leaves all as it was', async () => {
  storage.setItem('showEntryGuide', '0');
  const entry = await open(0);
  const pages = [entry.dmxImg, entry.jcImg, entry.otherImg, entry.tapImg];
  const shown = () => pages.map(({ visible }) => visible).indexOf(true);
  const told = [shown()];
  // Each round lasts 1700 + 1300 = 3000, one page of the help, with a resize in the middle that
  // must neither restart nor skip a page. Four rounds lead through all pages and back to the
  // first.
  for (let i = 0; i < 4; i++) {
    await step(1700);
    stage.resize(1000 + 100 * i, 700);
    await step(1300);
    told.push(shown());
  }
  expect([told, isCalled(entry.dmxBtn)]).toEqual([[0, 1, 2, 3, 0], true]);
  tap(entry.guideBg);
  // Full alpha proves that closing undoes the dimming, whichever page was showing.
  expect([entry.tab0, entry.tab2, entry.dmxBeside, entry.otherBox].map(({ alpha }) => alpha)).toEqual([
    1, 1, 1, 1,
  ]);
});

it('starts what the hand of the help taps on, and puts the help away', async () => {
  storage.setItem('showEntryGuide', '0');
  learns(2);
  const entry = await open(0);
  const home = entry.dmxBtn.parent;
  // Three pages of 3000 pass, which brings up the last one, where the hand taps on the button.
  await step(9000);
  stage.resize(1000, 700);
  tap(entry.dmxBtn);
  await step(500);
  expect([entry.guideBox.visible, openings]).toEqual([false, [['WorldIsland', 2, LEVELS]]]);
  // The button has to end up under its old parent with no children, so that neither the help nor
  // its hand keeps hold of it.
  expect([entry.dmxBtn.parent === home, entry.dmxBtn.children]).toEqual([true, []]);
});

it('leads a new player from the tabs to the first island, and closes behind them', async () => {
  GameData.guideStep = 1;
  learns(4);
  const entry = await open(2);
  tap(entry.tab1);
  // At this step a tap on another tab still leads to tab 0, and moves the guide on by one.
  expect([shownTab(entry), GameData.guideStep]).toEqual([0, 2]);
  Tool.guideDialog?.close();
  await step(500);
  expect(GameData.guideStep).toBe(3);
  tap(entry.dmxBtn);
  await step(500);
  // The server names island 4 as current, but the guide opens island 1. The dialog and the guide
  // both have to be gone by then.
  expect([openings, entry.isClose, Tool.guideDialog]).toEqual([[['WorldIsland', 1, LEVELS]], true, null]);
});

it('ends the guide with the help, and offers once to start over', async () => {
  const tipped = vi.fn();
  // Unlike the offer, this notice is expected in all three rounds.
  TestDis.AddNotice('showStudyTip', {}, tipped);
  // The last one is the player's sibling.
  for (const [offers, accountId] of [
    [1, 7],
    [0, 7],
    [1, 8],
  ]) {
    GameData.userInfoModule.accountId = accountId;
    GameData.guideStep = 19;
    const entry = await open(0);
    Tool.guideDialog?.close();
    await step(500);
    // `open` has marked the help as seen, yet the end of the guide shows it. Splicing empties
    // `openings`, so each round counts only its own offer: account 7 gets one the first time, and
    // account 8 gets its own.
    expect([entry.guideBox.visible, openings.splice(0).length]).toEqual([true, offers]);
    for (const screen of screens.screens.reverse()) screen.close();
    await step(500);
  }
  expect([tipped.mock.calls.length, Number(storage.getItem('guideEndTime')) > 0]).toEqual([3, true]);
});
