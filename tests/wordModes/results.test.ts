/*
 * Checks what the result dialogs offer after a game and what they report when a button is pressed.
 * A dialog tells the choice through its close event, which hear collects in an array. The other
 * tests cover the prize of a lost game and the experience that carries over into the next level.
 */
import { beforeEach, expect, it } from 'vitest';
import { setScreens } from '../../src/app/openScreen';
import { GameData } from '../../src/core/GameData';
import { wayToNextLevel } from '../../src/core/rules/experience';
import { WordMode } from '../../src/core/rules/wordMode';
import { expToRise } from '../../src/core/tables/levelConfig';
import type { Choice } from '../../src/wordModes/parts/unitResult';
import { MywordResult } from '../../src/wordModes/results/MywordResult';
import { NewResultDialog } from '../../src/wordModes/results/NewResultDialog';
import { useFiles } from '../support/engine';

beforeEach(() => {
  useFiles({});
  GameData.guideStep = 26;
  GameData.userInfoModule = { roleId: 102 } as never;
});

const PASSED = { PassFlag: 1 };
const { Study, Compose, Dictation, Copy, Reading, Meaning } = WordMode;

/** What a result tells of the player's choice. */
function hear(result: MywordResult | NewResultDialog) {
  // The array is returned while still empty and fills as the dialog reports, so hear has to be
  // called before a button is pressed.
  const told: Choice[] = [];
  result.on('close', (choice) => told.push(choice), told);
  return told;
}

// A row holds a name, the mode played, how it ended, and the captions that must be offered with
// the mode each one leads to. An empty last object means that neither button is shown.
it.each([
  ['guided study', Study, {}, { 词译模式练习: Meaning }],
  ['meaning', Meaning, PASSED, { 抄写模式练习: Copy }],
  ['meaning on the last level of an island', Meaning, { ...PASSED, modeType: 2 }, { 再次挑战: Meaning }],
  ['meaning, lost', Meaning, { PassFlag: 2 } as const, { 再次挑战: Meaning }],
  ['compose', Compose, PASSED, { 听写模式练习: Dictation, 朗读模式练习: Reading }],
  ['compose outside of the chain', Compose, { ...PASSED, specialLvl: true }, { 再次挑战: Compose }],
  ['compose, lost', Compose, {}, { 再次挑战: Compose }],
  ['dictation', Dictation, PASSED, {}],
  ['reading aloud', Reading, {}, {}],
])('%s leads on', (_, mode, ended, ways) => {
  // A dialog reports one choice, so each button gets a new one. The click is sent even to a hidden
  // button, and its answer is dropped unless both the box and the button are visible.
  const press = (button: 'meanBtn' | 'spellBtn', caption: 'modeTxt' | 'leftLabel') => {
    const result = new MywordResult({ star: 2 }, mode, ended);
    const told = hear(result);
    result[button].emit('click');
    return result.learModeBtnBox.visible && result[button].visible ? [[result[caption].text, told[0]]] : [];
  };
  const offered = [...press('meanBtn', 'modeTxt'), ...press('spellBtn', 'leftLabel')];
  // Pairs of caption and mode become one object, so it does not matter which button carried which
  // caption.
  expect(Object.fromEntries(offered)).toEqual(ways);
});

it('tells once what was chosen', () => {
  const result = new MywordResult({ star: 2 }, Meaning, PASSED);
  const told = hear(result);
  result.popup();
  result.meanBtn.emit('click');
  result.meanBtn.emit('click');
  result.exitBtn.emit('click');
  // Three clicks on two buttons give one report, that of the first click.
  expect(told).toEqual([Copy]);
});

it('shows no prize of a lost game', () => {
  // The reply does carry 5 coins, yet the prize box must stay hidden because the game was lost.
  const { winBox, loseBox, propBox } = new MywordResult({ star: 2 }, 7, { PassFlag: 2, Coin: 5 });
  expect([winBox.visible, loseBox.visible, propBox.visible]).toEqual([false, true, false]);
});

it('counts a gain that lifts the player to the next level', () => {
  const need = expToRise(3);
  expect(wayToNextLevel(3, need - 1).level).toBe(3);
  // One point beyond the need of level 3 is carried over, so the share is 1 of what level 4 needs.
  expect(wayToNextLevel(3, need + 1)).toEqual({ level: 4, share: 1 / expToRise(4) });
});

// An empty list means that nothing was told and the dialog stayed open. A list with undefined
// means that it closed without a choice.
it.each([
  { way: 'leftBtn', study: ['again'], copy: [] },
  { way: 'middleBtn', study: [], copy: [] },
  { way: 'rightBtn', study: [undefined], copy: [undefined] },
] as const)('lets a tired player only look again or leave: $way', ({ way, study, copy }) => {
  setScreens({ AddLiveDialog: {} });
  GameData.StaminaRecovery = { ...GameData.StaminaRecovery, Stamina: 5 };
  const press = (mode: WordMode.Study | WordMode.Copy) => {
    const result = new NewResultDialog(mode, { bigId: 1 });
    const told = hear(result);
    result[way].emit('click');
    // The dialog may close only together with a report, so a refused button must leave it open.
    expect(result.isClose).toBe(told.length > 0);
    return told;
  };
  expect([press(Study), press(Copy)]).toEqual([study, copy]);
});
