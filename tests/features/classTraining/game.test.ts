/*
 * Plays the word game of a textbook unit against a scripted server, from typing to the result. A
 * full word or an Enter commits an answer, the verdict moves the game on, and a separate message
 * brings the result. Verdict and result may come in either order, late or not at all, and the
 * cases settle what the player sees then. The helpers share one game and one question set, both
 * made anew by open, which has to run first.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { TextBookWordGameDataModule } from '../../../src/core/records/wordBook';
import type { QuestionSet } from '../../../src/core/textbookRecords';
import { screens } from '../../../src/engine/stack';
import { BookWordView } from '../../../src/features/classTraining/game/BookWordView';
import { SentenceResultDialog } from '../../../src/features/classTraining/game/SentenceResultDialog';
import { MessageManager } from '../../../src/net/MessageManager';
import { PbSocket } from '../../../src/net/PbSocket';
import { step } from '../../support/engine';
import { tap, type } from '../../support/player';
import { line, playWordModes, requests, sent, written } from '../wordModes/play';

const [COMMON, PASS] = [1, 2];
/**
 * Pause after a verdict before the next word takes letters. A miss in a PASS game needs the longer
 * LESSON.
 */
const SEEN = 500;
const LESSON = 1300;
/** So long an Enter means the word before. */
const HABIT = 1000;

let game: BookWordView;
let set: QuestionSet;

playWordModes();

beforeEach(() => {
  GameData.environment = 'web';
  setScreens({ SentenceResultDialog: { load: async () => SentenceResultDialog } });
});

/**
 * Words are parted by "|": 'cat|dog' gives a LastTotal of 2 and '词|词' as meanings. The fields in
 * more come last and so replace the defaults.
 */
function open(Word: string, more: object = {}) {
  set = {
    Id: 7,
    SgId: 7,
    GameMode: COMMON,
    SubInfo: '',
    Word,
    WordCn: Word.replace(/[^|]+/g, '词'),
    LastIndex: 0,
    LastRight: 0,
    LastTotal: Word.split('|').length,
    ErrorNum: 0,
    SumTime: 0,
    PassFlag: 0,
    Result: 0,
    Reset: 0,
    StuId: 1,
    CreateTime: '',
    ...more,
  };
  game = new BookWordView(new TextBookWordGameDataModule(set), '动物 1', 'T');
  game.popup();
}

/** "#" is Enter. */
const cells = () => written(game.charList);
const counts = () => [game.progressTxt.text, game.errorTxt.text];

/** The server's word on what was typed. */
async function judge(LastIndex: number, Result: number, RightNum: number, ErrNum: number, pause = SEEN) {
  // The newest commit is answered by its own path, so the same helper serves both modes, which
  // commit under different names.
  line.answer(
    { Data: { LastIndex, Result, RightNum, ErrNum } },
    requests('WordSub.Commit', 'WordGame.Commit').at(-1)?.Path as string,
  );
  await step(pause);
}
const tellResult = (Data: object) => line.answer({ Data }, 'WordSub.Result');
const result = () => screens.find<SentenceResultDialog>('SentenceResultDialog');

it('goes on where the player left it, and has every sign but no blank typed', async () => {
  // One word is done, so the game starts at the second. 83_500 shows as 01:23, the half second
  // being dropped.
  const left = { LastIndex: 1, LastRight: 1, ErrorNum: 3, SumTime: 83_500 };
  open("dog|ice cream|o'clock", left);
  expect([game.timeTxt.text, ...counts()]).toEqual(['01:23', '闯关进度：1/3', '错误：03']);
  // The blank of "ice cream" is filled in by the game, so eight letters complete it. The ninth, x,
  // comes after the commit and must not get into it. The time sent goes on from 83_500.
  type('icecreamx');
  expect(sent('WordSub.Commit')).toEqual([expect.stringMatching(/^ice cream 7 83\d{3} T$/)]);
  await judge(2, 1, 2, 3);
  expect([cells(), ...counts()]).toEqual(['_______', '闯关进度：2/3', '错误：03']);
  // Unlike the blank, the apostrophe has a cell of its own and must be typed, which makes seven
  // cells.
  type("o'clock");
  expect(requests('WordSub.Commit').at(-1)?.Word).toBe("o'clock");
});

it('has a missed word corrected and repeated before the result of the game is shown', async () => {
  open('cat|dog');
  type('cat');
  await judge(1, 1, 1, 0);
  // Without this wait the Enter below would still count for "cat" and commit nothing.
  await step(HABIT);
  // Enter commits an unfinished word, with "?" in the place of the missing letter.
  type('do#');
  expect(requests('WordSub.Commit').at(-1)?.Word).toBe('do?');
  await judge(2, 0, 1, 1);
  // The result is there already, but the dialog has to wait until the missed word is put right.
  tellResult({ PassFlag: 1, Coin: 5, LastMinTime: 90_000 });
  expect([cells(), result()]).toEqual(['do_', undefined]);
  // The first g fills the gap in "do_", then the whole word is typed once more.
  type('gdog');
  await step(SEEN + 100);
  const shown = result();
  expect([shown?.minTimeTxt.text, shown?.coinTxt.text, shown?.recordImg.visible]).toEqual([
    '90秒',
    'x5',
    true,
  ]);
  tap(shown?.sureBtn ?? game);
  await step(300);
  expect([result(), game.isClose]).toEqual([undefined, true]);
});

it('is over with the second mistake where it has to be passed', async () => {
  open('cat|dog|cow', { GameMode: PASS });
  type('#');
  await judge(1, 0, 0, 1, LESSON);
  expect(cells()).toBe('___');
  await step(HABIT);
  type('#');
  // Here the result comes before the verdict on the second miss. The dialog still opens only after
  // the lesson, and "cow" is never asked.
  tellResult({ PassFlag: 0, Coin: 0 });
  await judge(2, 0, 0, 2, LESSON + 100);
  expect([result()?.loseBox.visible, sent('WordGame.Commit').length]).toEqual([true, 2]);
});

it('asks the server where the game stands when an answer was refused', async () => {
  open('cat|dog');
  type('cat');
  line.answer({ Code: 500, Msg: '稍后再试' }, 'WordSub.Commit');
  await step();
  // A refused commit leaves open whether the answer counted, so the game takes its place from this
  // reply: index 1, the word "dog". The letter typed afterwards shows that the keys work again.
  line.answer({ Data: { ...set, LastIndex: 1, LastRight: 1 } }, 'WordTGame.Title');
  await step();
  expect([cells(), counts()[0]]).toEqual(['___', '闯关进度：1/2']);
  type('d');
  expect(cells()).toBe('d__');
});

it('shows the result that came too late for the last answer, and no new game', async () => {
  open('cat|dog', { LastIndex: 1, LastRight: 1 });
  type('dog');
  await step(25_000);
  line.answer({ Data: { LastIndex: 2, Result: 1, RightNum: 2, ErrNum: 0 } }, 'WordSub.Commit');
  tellResult({ PassFlag: 1, Coin: 5, SumTime: 12_345 });
  // This reply still has index 1 and would start "dog" again. The result has come by now and takes
  // precedence.
  line.answer({ Data: set }, 'WordTGame.Title');
  await step(SEEN);
  expect([result()?.coinTxt.text, result()?.currTimeTxt.text]).toEqual(['x5', '12.345秒']);
});

it('looks for a connection that brings the result', async () => {
  // The mock keeps the game from opening a real connection. No result is told after the last
  // verdict, and that is what makes the game look for one.
  const connect = vi.spyOn(PbSocket, 'ensureConnected').mockReturnValue();
  open('cat');
  type('cat');
  await judge(1, 1, 1, 0);
  expect(connect).toHaveBeenCalled();
});

it('tells the list behind it once when the player leaves', async () => {
  // Counts the messages over the whole closing time, so a second one sent when the screen is gone
  // would show as 2.
  let told = 0;
  MessageManager.addMessage('CLOSER_TYPEWORD_RESPONSE_MSG', {}, () => told++);
  open('cat|dog');
  tap(game.returnBtn);
  await step(500);
  expect([told, game.isClose]).toEqual([1, true]);
});
