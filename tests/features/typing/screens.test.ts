/*
 * Plays the typing screens as a player would, with keys and taps, while the test itself gives the
 * server's answers and moves the clock by hand. A practice and a battle are followed from the
 * first key to the report of their result, and the choice of a mode and the entrance are checked
 * for where the hand points. Requests are looked up by their path, and what the screens open next
 * is read from `opened`. Answers and steps must keep their order, because several checks look at
 * the moment between a request and its answer.
 */
import { expect, it } from 'vitest';
import { alphabet, keyboard } from '../../../content/tables/keys';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { Dialog } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import { FingerTrainView } from '../../../src/features/typing/battle/FingerTrainView';
import { FingerEnterView } from '../../../src/features/typing/entrance/FingerEnterView';
import { ModeSelectDialog, type Scores } from '../../../src/features/typing/entrance/ModeSelectDialog';
import { FingerPracticeView } from '../../../src/features/typing/practice/FingerPracticeView';
import { MessageManager } from '../../../src/net/MessageManager';
import { step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { tap, type } from '../../support/player';
import { line, opened, playWordModes, requests, start, trail } from '../wordModes/play';

playWordModes();

it('a practice without a mistake is reported without the time for the help, and goes on with more keys', async () => {
  Object.assign(GameData, { environment: 'web', alphabetDataModule: alphabet, keyboardDataModule: keyboard });
  GameData.accountInfoModule = { ce: 120 } as never;
  const practice = new FingerPracticeView(1, 0);
  start(practice);
  // Three helps of forty seconds lie over the practice, two minutes together, yet the result below
  // expects 0 minutes and 1 second. A clock that ran on under a dialog would fail there.
  for (let i = 0; i < 3; i++) {
    type(practice.letterTxt.text.toLowerCase());
    await step(500);
    const help = new Dialog();
    help.popup();
    await step(40_000);
    help.close();
    await step(500);
  }
  expect([practice.processTxt.text, practice.accuracyTxt.text]).toEqual(['3/3', '100%']);
  expect(requests('Finger.ResultUp')[0]).toMatchObject({ Difficulty: 1, Score: 50, SmallId: 1 });
  // The report is left without an answer for 25 seconds, which brings up a ConfirmDialog. The
  // answer that comes afterwards must still lead to the result.
  await step(25_000);
  expect(screens.find('ConfirmDialog')).toBeDefined();
  line.answer({ CardNames: [] }, 'Finger.ResultUp');
  await step(100);
  const [{ args, dialog }] = opened;
  expect(args[1]).toMatchObject({ result: { star: 1 }, isLonger: true, m: 0, s: 1 });
  // The word 'again' is handed over before the dialog closes; the practice then starts its next
  // round, with eight keys instead of three because `isLonger` was true.
  dialog.emit('close', 'again');
  dialog.close();
  expect(practice.processTxt.text).toBe('0/8');
  await step(500);
  // Eight keys have seven waits of five seconds between them, which gives the 35 seconds expected
  // below. The wait after the last key no longer counts.
  for (let i = 0; i < 8; i++) {
    type(practice.letterTxt.text.toLowerCase());
    await step(5000);
  }
  line.answer({ CardNames: [] }, 'Finger.ResultUp');
  await step(100);
  // Slow fingers get as many keys once more.
  expect(opened[1].args[1]).toMatchObject({ result: { star: 1 }, isLonger: false, s: 35 });
});

it('a beginner who presses a wrong key gets the same keys again, and hears of no loss', async () => {
  Object.assign(GameData, { environment: 'web', alphabetDataModule: alphabet, keyboardDataModule: keyboard });
  GameData.accountInfoModule = { ce: 120 } as never;
  const practice = new FingerPracticeView(1, 0);
  start(practice);
  const first = practice.letterTxt.text;
  // The wrong key takes one of the three turns, so two right ones end the round. The report goes
  // out with score 0, and the same keys start again without waiting for its answer.
  type('1');
  for (let i = 0; i < 2; i++) type(practice.letterTxt.text.toLowerCase());
  await step(1000);
  expect(requests('Finger.ResultUp')[0]).toMatchObject({ Score: 0 });
  expect([practice.processTxt.text, practice.letterTxt.text, opened.length]).toEqual(['0/3', first, 0]);
});

it('a battle waits for the answer to its last word before it tells the score, and reports a refused one again', async () => {
  const battle = new FingerTrainView(4);
  start(battle);
  const Data = { Words: ['a', 'I'], Times: 30, Answer: [], AnswerIndex: 0, Correct: 0 };
  line.answer({ Data }, 'Finger.Start');
  await step(100);
  // Neither the x nor the small i submits anything, as the second word is a capital I. So one
  // request is out when the right key follows, and that key comes before the first answer.
  type('xai');
  await step(100);
  expect(requests('Finger.Submit').map(({ Word }) => Word)).toEqual(['a']);
  type('I');
  line.answer({ Answer: ['a'], Correct: 1, Result: 1 }, 'Finger.Submit');
  await step(100);
  expect(requests('Finger.ResultUp')).toEqual([]);
  // The score hangs on this answer: one correct word of two makes 50. Had the battle reported
  // after the first answer, the empty list expected above would not hold.
  line.answer({ Answer: ['a', '?'], Correct: 1, Result: 0 }, 'Finger.Submit');
  await step(100);
  expect(requests('Finger.ResultUp')[0]).toMatchObject({ Difficulty: 4, Score: 50 });
  // A refusal asks the player first; the tap on `okBtn` sends the second report, and the notice
  // that follows opens the result.
  line.answer({ Code: 500, Msg: '稍后再试' }, 'Finger.ResultUp');
  await step(500);
  tap((screens.find('ConfirmDialog') as ConfirmDialog).okBtn);
  await step(500);
  line.answer({}, 'Finger.ResultUp');
  expect(requests('Finger.ResultUp')).toHaveLength(2);
  MessageManager.sendMessage('FINGER_RESULT_NOTIFY_MSG');
  await step(100);
  expect([opened.at(-1)?.args, GameData.starNum]).toEqual([['typing'], 2]);
});

// Scores are kept by part. For part 1 a score of 50 leads from three letters to eight, 75 to
// twelve, and 100 on to the three letters of the next part. With 100 in all six parts the hand
// points at the way out.
it.each<[string, Scores, string[]]>([
  ['nothing', {}, ['单只左手3个字母']],
  ['a star', { 1: 50 }, ['单只左手8个字母']],
  ['two stars', { 1: 75 }, ['单只左手12个字母']],
  ['the first part', { 1: 100 }, ['单只右手3个字母']],
  ['all parts', { 1: 100, 2: 100, 3: 100, 4: 100, 5: 100, 6: 100 }, ['返回']],
])('after %s one hand shows what comes next', (_, scores, called) => {
  const dialog = new ModeSelectDialog(scores, () => {});
  dialog.popup();
  const { startList, partList, closeBtn } = dialog;
  // Start rows, parts and the close button are gathered into one list, so a second hand anywhere
  // on the dialog would fail the test too.
  expect([
    ...startList.shownCells.filter(({ startBtn }) => isCalled(startBtn)).map(({ startTxt }) => startTxt.text),
    ...partList.shownCells.filter(({ partBtn }) => isCalled(partBtn)).map(({ nameTxt }) => nameTxt.text),
    ...(isCalled(closeBtn) ? ['返回'] : []),
  ]).toEqual(called);
});

/**
 * Takes the place of the real battle, so that the entrance can open and close one without playing
 * it. The name is what `screens.find` looks for.
 */
class Battle extends Dialog {
  override name = 'battle';
}

it('the last part makes the giant whole, and nothing more is asked of the player', async () => {
  setScreens({ FingerTrainView: { load: async () => Battle } });
  // Gives the first parts a full score: `passed(5)` leaves part 6 grey, `passed(6)` completes the
  // giant.
  const passed = (parts: number) => ({
    Data: Array.from({ length: parts }, (_, i) => ({ difficulty: i + 1, score: 100 })),
    PassNums: [],
  });
  const entrance = new FingerEnterView();
  entrance.show();
  line.answer(passed(5), 'Finger.PrizeList');
  await step(100);
  const skin = (state: string) => `img/fingerTrainLevel/part6_${state}.png`;
  expect([entrance.medalIcon.gray, entrance.part6.skin]).toEqual([true, skin('g')]);
  tap(entrance.enterBtn);
  await step(100);
  const choice = screens.find<ModeSelectDialog>('ModeSelectDialog');
  expect(choice?.partIcon).toMatchObject({ skin: skin('g') });
  choice?.startList.onCellTap?.(0, '');
  await step(500);
  screens.find('battle')?.close();
  await step(500);
  line.answer(passed(6), 'Finger.PrizeList');
  await step(8000);
  expect([entrance.medalIcon.gray, entrance.part6.skin]).toEqual([false, skin('n')]);
  expect(screens.find('ModeSelectDialog')).toBeUndefined();
  // Reads the three places in a fixed order: the hand, the reward, the close button. The call
  // moves from the reward to the close button once the reward has been taken.
  const called = () => [entrance.handBox, entrance.rewardBox, entrance.closeBtn].map(isCalled);
  expect(called()).toEqual([false, true, false]);
  entrance.rewardBox.emit('click', {} as never);
  await step(100);
  line.answer({ Data: { Coin: 5000 } }, 'Finger.RecAwards');
  await step(500);
  expect(called()).toEqual([false, false, true]);
  screens.find('RewardDialog')?.close();
  entrance.close();
  // The newer entry stands first, so closing comes before opening. Nothing lies between them,
  // although a choice, a battle and a reward were open meanwhile.
  expect(trail(2)).toEqual(['关闭指法训练', '打开指法训练']);
});
