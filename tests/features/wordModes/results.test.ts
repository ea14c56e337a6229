/*
 * Builds the two result dialogs straight from a mode and an outcome and checks what the player may
 * do next. A click is sent to a button, hear collects what the dialog tells on 'close', and the
 * caption, the visibility and the told choice are compared together. Part of the input goes
 * through GameData rather than the constructor: stamina, the result of a word level, the account
 * and the guide step. A test therefore sets these before it builds its dialog, or before it
 * clicks.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { GameModeEnum } from '../../../src/core/PbConst';
import { WordGameResultModule } from '../../../src/core/records/wordGame';
import { WordMode, wordModes } from '../../../src/core/rules/wordMode';
import { assign } from '../../../src/engine/assign';
import { type Dialog, View } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import { TestDis } from '../../../src/net/TestDis';
import type { TalkBox } from '../../../src/widgets/guide/TalkBox';
import { MywordResult } from '../../../src/widgets/results/MywordResult';
import { NewResultDialog } from '../../../src/widgets/results/NewResultDialog';
import type { Choice } from '../../../src/widgets/results/unitResult';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { standIns } from '../../support/standIn';

// GameData and the screen stack outlive a test, so a dialog left open or a changed guide step
// would reach into the next one. The newbie guide test below overrides this step with its own.
beforeEach(() => {
  screens.closeAll();
  useFiles({});
  GameData.guideStep = 26;
  GameData.userInfoModule = { roleId: 102 } as never;
});

/**
 * Spread into other outcomes to add an island or a prize. The cases of lost games give either
 * PassFlag 2 or no flag, and for Compose the missing flag already leaves just another try.
 */
const PASSED = { PassFlag: 1 };
const { Study, Compose, Dictation, Copy, Reading, Meaning } = WordMode;

/** What a result tells of the player's choice. */
function hear(result: MywordResult | NewResultDialog) {
  // The array is returned empty and fills up later. A close without a choice still pushes
  // undefined, so [undefined] means that the dialog was left, while [] means that it is still
  // open.
  const told: Choice[] = [];
  result.on('close', (choice) => told.push(choice), told);
  return told;
}

// Each last column maps the caption of a visible button to the choice it tells. A passed Compose
// offers two ways, so it has two entries; an empty object demands that neither button can be seen.
it.each([
  ['guided study', Study, {}, { 词译模式练习: Meaning }],
  ['meaning', Meaning, PASSED, { 抄写模式练习: Copy }],
  [
    'meaning on the last level of an island',
    Meaning,
    { ...PASSED, modeType: 2 } as const,
    { 再来一次: Meaning },
  ],
  ['meaning, lost', Meaning, { PassFlag: 2 } as const, { 再来一次: Meaning }],
  ['compose', Compose, PASSED, { 听写模式练习: Dictation, 朗读模式练习: Reading }],
  ['compose outside of the chain', Compose, { ...PASSED, specialLvl: true }, { 再来一次: Compose }],
  ['compose, lost', Compose, {}, { 再来一次: Compose }],
  ['dictation', Dictation, PASSED, {}],
  ['reading aloud', Reading, {}, {}],
])('%s leads on', (_, mode, ended, ways) => {
  // Each button gets a dialog of its own, because a result tells one choice and a second click on
  // the same dialog would go unheard. The click is sent to hidden buttons too, and they are
  // dropped afterwards: a button counts when both it and the box around it are visible.
  const press = (button: 'meanBtn' | 'spellBtn', caption: 'modeTxt' | 'leftLabel') => {
    const result = new MywordResult({ star: 2 }, mode, ended);
    const told = hear(result);
    result[button].emit('click');
    return result.learModeBtnBox.visible && result[button].visible ? [[result[caption].text, told[0]]] : [];
  };
  const offered = [...press('meanBtn', 'modeTxt'), ...press('spellBtn', 'leftLabel')];
  expect(Object.fromEntries(offered)).toEqual(ways);
});

it('tells once what was chosen', () => {
  const result = new MywordResult({ star: 2 }, Meaning, PASSED);
  const told = hear(result);
  // Three clicks follow one another here, two on the same button and one on the way out. Just the
  // first may be told, so the list must end up with a single entry.
  result.popup();
  result.meanBtn.emit('click');
  result.meanBtn.emit('click');
  result.exitBtn.emit('click');
  expect(told).toEqual([wordModes[Meaning].next[0]]);
});

it.each([
  ['won', PASSED, ['继续学习']],
  ['lost', { PassFlag: 2 } as const, ['返回', '再来一次']],
])('from a %s level of the deep sea lead: %s', (_, ended, ways) => {
  const result = new MywordResult({ star: 3 }, Dictation, { ...ended, bigId: 8 });
  result.popup();
  // A won level shows sureBtn in place of the box with the two mode buttons, a lost one the
  // reverse. The caption of sureBtn is put in by the test itself, so its visibility is checked but
  // not its text.
  const { sureBtn, learModeBtnBox, exitTxt, modeTxt } = result;
  const texts = learModeBtnBox.visible ? [exitTxt.text, modeTxt.text] : [];
  expect([...texts, ...(sureBtn.visible ? ['继续学习'] : [])]).toEqual(ways);
});

it('shows no prize of a lost game', () => {
  // Coins are given on purpose: the prize box must stay hidden because the game was lost, not
  // because there was nothing to put into it.
  const { winBox, loseBox, propBox } = new MywordResult({ star: 2 }, 7, { PassFlag: 2, Coin: 5 });
  expect([winBox.visible, loseBox.visible, propBox.visible]).toEqual([false, true, false]);
});

it.each([
  ['textbook', 999],
  ['island', 1],
])('a won unit leads back to its %s, where the next one waits', (_, bigId) => {
  const result = new MywordResult({ star: 3 }, Compose, { ...PASSED, bigId });
  expect([result.exitTxt.text, result.exitBtn.skin]).toEqual(['继续学习', 'img/dialog/yellowBtn.png']);
});

// With seven words these cases put the bar at five right ones: four right are told almostWon,
// three are told lost. Six right ones in a lost game, or a list of two words out of seven, must
// not bring the claim that one more would have done.
it.each([
  ['one more would have been enough', 'xx✓✓✓✓x', 7, 'almostWon'],
  ['two more were needed', 'xx✓✓✓xx', 7, 'lost'],
  ['the set was too fast', '✓✓✓✓✓✓x', 7, 'lost'],
  ['the first words were answered another day', '✓x', 7, 'lost'],
])('comforts who has lost with what is true: %s', (_, answers, wordCount, line) => {
  // The sounds have to be listened to before the dialog exists, since the line is spoken while it
  // is being built; popup isn't called here.
  const heard = hearSounds();
  const words = [...answers].map((mark, i) => ({ word: `w${i}`, isRight: mark === '✓' }));
  new MywordResult({ star: 2 }, Meaning, { PassFlag: 2, words, wordCount });
  expect(heard.at(-1)?.path).toBe(`sound/guide/${line}.wav`);
});

// The list of words takes the place of the prizes. Two words with one wrong among them give 2
// learnt and 1 wrong; with 5 coins the prizes are shown and the words stay hidden.
it.each([
  { prize: {}, shown: [true, false, '学习单词：2　　错误单词：1'] },
  { prize: { Coin: 5 }, shown: [false, true, ''] },
])('shows the played words where nothing was won: $prize', ({ prize, shown }) => {
  const words = [
    { word: 'cat', isRight: true },
    { word: 'dog', isRight: false },
  ];
  const result = new MywordResult({ star: 2 }, Meaning, { ...PASSED, ...prize, words });
  expect([result.wordsBox.visible, result.propBox.visible, result.studiedTxt.text]).toEqual(shown);
});

it.each([
  { mark: '', shown: 1 },
  { mark: 'tester', shown: 3 },
])('shows props that nobody won to test accounts alone: "$mark"', ({ mark, shown }) => {
  // The mark is only a part of the account name "a tester", and that is enough to match. Both
  // fields are put back before the assertion, so that a failing case doesn't turn later tests into
  // test accounts.
  GameData.testAccountMark = mark;
  GameData.accountInfoModule = { accountName: 'a tester' } as never;
  const results = [
    new MywordResult({ star: 2 }, Meaning, { ...PASSED, Coin: 5 }),
    new NewResultDialog(Study, { bigId: 1, prize: { Coin: 5 } }),
  ];
  GameData.testAccountMark = '';
  GameData.accountInfoModule = undefined as never;
  expect(results.map(({ propList }) => propList.shownCells.length)).toEqual([shown, shown]);
});

// Five stamina is too little here, while the tests further down use six. Study may still be
// repeated, but Copy may not, and the middle button leads nowhere from either. The lists tell
// leaving, [undefined], from staying, [].
it.each([
  { way: 'leftBtn', study: ['again'], copy: [] },
  { way: 'middleBtn', study: [], copy: [] },
  { way: 'rightBtn', study: [undefined], copy: [undefined] },
] as const)('lets a tired player only look again or leave: $way', ({ way, study, copy }) => {
  setScreens(standIns('AddLiveDialog'));
  GameData.StaminaRecovery = { ...GameData.StaminaRecovery, Stamina: 5 };
  const press = (mode: WordMode.Study | WordMode.Copy) => {
    const result = new NewResultDialog(mode, { bigId: 1 });
    const told = hear(result);
    result[way].emit('click');
    // The dialog must be closed exactly when it told something; a refused click leaves it open.
    expect(result.isClose).toBe(told.length > 0);
    return told;
  };
  expect([press(Study), press(Copy)]).toEqual([study, copy]);
});

/**
 * The constructor's arguments as a tuple, so that a table row can hold them and a test can spread
 * them into new.
 */
type Game = ConstructorParameters<typeof NewResultDialog>;

/**
 * The dialog takes the outcome of a level from GameData and not from its arguments, so this has to
 * run before it is built. Times are in milliseconds.
 */
function endLevel(Pass: 0 | 1, CurrentTime = 0, MinTime = 0) {
  const result = new WordGameResultModule({ Pass });
  result.GameWordNum = { StudyNum: 30, TotalNum: 145, CurrentTime, MinTime };
  GameData.wordGameResultModule = result;
}

const { Finger } = GameModeEnum;
const keys = (star: number, isLonger = false): Game => [Finger, { result: { star }, isLonger, m: 1, s: 5 }];

// The optional fourth column is the Pass of the level and counts as 1 when left out. It matters
// for Compose and Dictation, where a lost level drops the button to the next exercise.
it.each<[string, Game, Record<string, Choice>, (0 | 1)?]>([
  ['guided study', [Study, {}], { 再来一次: 'again', 词译模式: Meaning, 返回: undefined }],
  ['copying', [Copy, {}], { 再来一次: 'again', 拼写模式: Compose, 返回: undefined }],
  ['words from elsewhere', [Meaning, {}], { 继续学习: undefined }],
  ['a composed level', [Compose, {}], { 再来一次: 'again', 听写模式: Dictation, 返回: undefined }, 1],
  ['a level lost in composing', [Compose, {}], { 再来一次: 'again', 返回: undefined }, 0],
  ['a spelt level', [Dictation, {}], { 再来一次: 'again', 不听声音再来: Dictation, 返回: undefined }, 1],
  ['a level lost in spelling', [Dictation, {}], { 再来一次: 'again', 返回: undefined }, 0],
  ['keys that lead to more of them', keys(2, true), { 下一关卡: 'again', 返回: undefined }],
  ['keys without a mistake, but slow', keys(1), { 再来一次: 'again', 返回: undefined }],
  ['keys for all stars', keys(3), { 再来一次: 'again', 继续学习: undefined }],
  ['failed keys', keys(-1), { 再来一次: 'again', 返回: undefined }],
])('%s is followed by what its buttons say', (_, game, ways, pass = 1) => {
  GameData.StaminaRecovery = { ...GameData.StaminaRecovery, Stamina: 6 };
  endLevel(pass);
  const offered = (['left', 'middle', 'right'] as const).flatMap((side) => {
    const result = new NewResultDialog(...game);
    const told = hear(result);
    result[`${side}Btn`].emit('click');
    return result[`${side}Btn`].visible ? [[result[`${side}Label`].text, told[0]]] : [];
  });
  // Strict equality is needed here: toEqual would ignore keys whose value is undefined, and a way
  // back that was missing or not expected would go unnoticed.
  expect(Object.fromEntries(offered)).toStrictEqual(ways);
});

it.each([
  ['few keys', keys(1, true), '下一关卡'],
  ['all stars', keys(3), '继续学习'],
])('the orange button after %s leads on', (_, game, text) => {
  const { leftBtn, leftLabel, middleBtn, middleLabel } = new NewResultDialog(...game);
  // The orange button is told by its greater width, and which side it is on depends on the stars:
  // one star with more keys to come gives 下一关卡, three stars give 继续学习.
  const orange = leftBtn.width > middleBtn.width ? leftLabel : middleLabel;
  expect(orange.text).toBe(text);
});

// 41.5 s beats the old 52 s, so it is shown as the best time as well and counts as a record.
// Exactly 60000 ms still reads 60秒, while 61000 reads 1分1秒. 5678 ms is cut to 5.67 and not rounded
// up, and an old time of 0 means there was none, so a first time is the best one but no record.
it.each([
  { times: [41_500, 52_000], shown: ['41.5秒', '41.5秒'], isRecord: true },
  { times: [61_000, 60_000], shown: ['1分1秒', '60秒'], isRecord: false },
  { times: [5_678, 0], shown: ['5.67秒', '5.67秒'], isRecord: false },
])('tells the time of a spelt level, and a record: $times', ({ times, shown, isRecord }) => {
  const heard = hearSounds();
  endLevel(1, ...times);
  const { currentTimeTxt, bestTimeTxt, petTxt } = new NewResultDialog(Dictation, { bigId: 1 });
  expect([currentTimeTxt.text, bestTimeTxt.text]).toEqual([`本次用时：${shown[0]}`, `最快用时：${shown[1]}`]);
  expect(petTxt.text.includes('破纪录')).toBe(isRecord);
  expect(heard.some(({ path }) => path.includes('quanpin/speed'))).toBe(isRecord);
});

it.each([
  { icon: 'goCopyBtn', mode: Copy },
  { icon: 'goGroupBtn', mode: Compose },
] as const)('sends who lost in spelling back to an easier exercise: $icon', ({ icon, mode }) => {
  GameData.StaminaRecovery = { ...GameData.StaminaRecovery, Stamina: 6 };
  endLevel(0);
  const result = new NewResultDialog(Dictation, { bigId: 1 });
  const told = hear(result);
  result[icon].emit('click');
  expect(told).toEqual([mode]);
});

/**
 * These are functions because the dialogs must be built after the test has set the guide step, and
 * the bubble can be looked up only once the guide has opened it.
 */
const ofMeaning = () => new MywordResult({ star: 2 }, Meaning, PASSED);
const ofStudy = () => new NewResultDialog(Study, { bigId: 1 });
const bubble = () => (Tool.guideDialog as TalkBox).confirmBox;

it.each([
  ['the way out', ofMeaning, (result: Dialog) => (result as MywordResult).exitBtn],
  ['the way out of guided study', ofStudy, (result: Dialog) => (result as NewResultDialog).rightBtn],
  ['its bubble', ofMeaning, bubble],
])('the newbie guide leads home by %s', async (_, open, way) => {
  // The message lies under 9, one past the step set here, and under the name of the start point.
  Object.assign(GameData, { guideStep: 8, startPoint: 'wordwar' });
  GameData.guideData = { wordwar: { 9: { msg: '获得了好多奖励' } } } as never;
  const home = vi.fn();
  TestDis.AddNotice('showTutorial', home, home);
  // It stays open when the first try to reach the island failed.
  assign(new View(), { name: 'StudyEntryDialog' }).show();
  const result = open();
  result.popup();
  await step(3000);
  expect((result instanceof MywordResult ? result.meanBtn : result.middleBtn).disabled).toBe(true);
  tap(way(result));
  await step(500);
  // Home is called once, and the stack must be empty: the entry dialog below the result has to go
  // as well, not just the result that was tapped.
  expect([home.mock.calls.length, screens.screens]).toEqual([1, []]);
});
