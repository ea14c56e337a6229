/*
 * Plays the reading of words aloud with a false microphone and caught uploads, so that the tests
 * decide what was heard and how it was judged. `play` opens the game, and `read` goes through one
 * round: begin, sound, stop, reply. After it the game offers either the next word or another try.
 * The microphone and the uploads are renewed before each test; afterwards the browser and its
 * globals are put back, since one test moves into the phone app.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { GameData } from '../../../src/core/GameData';
import type { TextbookUnit } from '../../../src/core/rules/wordPlay/sources';
import { screens } from '../../../src/engine/stack';
import { verdict } from '../../../src/features/wordModes/reading/verdict';
import { WordPronunceGameDemo } from '../../../src/features/wordModes/reading/WordPronunceGameDemo';
import { TestDis } from '../../../src/net/TestDis';
import { ALLOW } from '../../../src/widgets/speaking/task';
import { hearSounds, step } from '../../support/engine';
import { catchUploads, fakeMicrophone, newVisit, noMicrophone } from '../../support/microphone';
import { insideApp, insideBrowser } from '../../support/phoneApp';
import { key, tap } from '../../support/player';
import { line, opened, playWordModes, sent, start } from './play';

const ENTRANCE = 1800;
const FIGHT = 6000;
const SPACE = 32;

const set = (...Words: string[]) => ({
  wordData: { Words, WordsCn: Words.map(() => '词'), Symbols: Words.map(() => '[x]') },
});
const unitData = { TypeName: 't', BookName: '人教版', Grade: '三年级', Unit: 'Unit 1', GameMode: 4 };

let game: WordPronunceGameDemo;
let uploads: ReturnType<typeof catchUploads>;
let microphone: ReturnType<typeof fakeMicrophone>;

playWordModes();

beforeEach(() => {
  uploads = catchUploads();
  newVisit();
  microphone = fakeMicrophone();
  Object.assign(GameData, { environment: 'web', SOCEKT_URL: 'game', WEB_PORT: 8000 });
});
afterEach(() => {
  insideBrowser();
  GameData.withEngine = false;
  vi.unstubAllGlobals();
});

async function play(words: string[], monster: number | null = null, unit?: TextbookUnit) {
  // A textbook unit changes three things together: the first number, the unit's data and the last
  // flag. Without one, level 2 of island 1 is played.
  game = new WordPronunceGameDemo(unit ? 999 : 1, 2, { ...set(...words), unitData: unit }, monster, !unit);
  start(game);
  await step(ENTRANCE);
}

/** Speaks for a good second, and is told how that was. */
async function read(reply: object | string, begin = () => tap(game.startRecord)) {
  // The round may begin with another button or a key, but it is ended on `startRecord`. The reply
  // can only be given once the recording has been stopped and sent, so the order matters.
  begin();
  await step();
  microphone.hear(new Float32Array(128).fill(0.5));
  await step(1100);
  tap(game.startRecord);
  await step();
  uploads.answer(reply);
  await step();
}
const counts = () => [game._baseView.processTxt.text, game._baseView.wrongTxt.text];
/**
 * Keeps the order in which the names are asked for, so expected lists have to follow it.
 */
const shown = (...names: ('startRecord' | 'micBox' | 'retryBtn' | 'nextBtn' | 'plScore')[]) =>
  names.filter((name) => game[name].visible);

it('reads a unit to its result, with a fight for three words', async () => {
  await play(['a', 'b', 'c', 'd'], 104);
  const { hpLabel } = game._baseView;
  for (const LastIndex of [1, 2, 3]) {
    await read({ Score: 88, Result: 1, LastIndex, Phone: { PhoneScore: { Accuracy: 80 } } });
    expect([shown('micBox', 'nextBtn', 'plScore'), game.decTxt.text]).toEqual([
      ['nextBtn', 'plScore'],
      '成绩斐然88分',
    ]);
    // What would be tapped in vain doesn't look ready.
    expect(game.nextBtn.disabled).toBe(LastIndex === 3);
    // The third word starts the fight, and until that is over the button for the next word is
    // disabled. The first two words need no wait.
    await step(LastIndex === 3 ? FIGHT : 0);
    tap(game.nextBtn);
    await step(100);
  }
  expect([counts(), hpLabel.text, game.wordTxt.text]).toEqual([['3/4', '0'], '1/4', 'd']);
  await read({ Score: 70, Result: 1, LastIndex: 4, LastTotal: 4, PassFlag: 1, Prize: { Coin: 20 } });
  await step(FIGHT);
  // Unlike when a meaning is chosen, the result doesn't open by itself: it waits for a tap on the
  // button, even after the last fight.
  expect([hpLabel.text, opened]).toEqual(['0/4', []]);
  tap(game.nextBtn);
  await step(100);
  expect(opened.map(({ name, args }) => [name, ...args])).toEqual([
    ['MywordResult', { star: 3 }, 4, { Coin: 20, bigId: 1 }],
  ]);
  opened[0].dialog.emit('close', undefined);
  expect(game.isClose).toBe(true);
});

it('breaks the recording off when it asks whether the words that were read may be lost', async () => {
  await play(['a', 'b']);
  await read({ Score: 88, Result: 1, LastIndex: 1 });
  tap(game.nextBtn);
  await step(100);
  tap(game.startRecord);
  await step(500);
  tap(game._baseView.closeBtn);
  await step(5000);
  // The closed microphone and the one upload, that of the first word, show that the half recording
  // was dropped and not sent.
  expect([microphone.open, uploads.sent.length]).toEqual([0, 1]);
  // This button stays in the game; `cancelBtn` is the one that leaves.
  screens.find<ConfirmDialog>('ConfirmDialog')?.okBtn.emit('click');
  await step(500);
  await read({ Score: 88, Result: 1, LastIndex: 2, LastTotal: 2, PassFlag: 1 });
  // With both words read there is nothing to lose, so the game closes without asking.
  tap(game._baseView.closeBtn);
  expect([counts()[0], game.isClose]).toEqual(['2/2', true]);
});

it('asks a word again until it is taken, counts it wrong once, and lets the monster strike', async () => {
  await play(['a', 'b'], 104);
  for (const begin of [game.startRecord, game.retryBtn, game.retryBtn]) {
    await read({ Score: 40, Result: 0 }, () => tap(begin));
    expect([counts(), shown('retryBtn', 'nextBtn')]).toEqual([['0/2', '1'], ['retryBtn']]);
  }
  tap(game.retryBtn);
  // Three failed tries have gathered three stones for the monster, although the word counts as one
  // mistake. Its strike uses them up.
  expect(game._baseView.getPowerCount()).toBe(3);
  await step(FIGHT);
  expect([game._baseView.getPowerCount(), game.mainUI.y]).toEqual([0, 0]);
  await read({ Score: 65, Result: 1, LastIndex: 1 }, () => tap(game.retryBtn));
  expect(counts()).toEqual(['1/2', '1']);
  tap(game.nextBtn);
  await step(100);
  // Taken only because it was tried so often.
  await read({ Score: 1, Result: 1, LastIndex: 2 });
  expect([counts(), shown('nextBtn')]).toEqual([['2/2', '1'], ['nextBtn']]);
});

it('comforts nobody who reads again already', async () => {
  const heard = hearSounds({ untilEnded: true });
  await play(['a']);
  await read({ Score: 40, Result: 0 });
  tap(game.retryBtn);
  // The comforting voice would come only after some seconds. The new try has to call it off, so
  // the wait must outlast that time.
  await step(6100);
  expect(heard.filter(({ path }) => path.includes('again'))).toEqual([]);
});

it.each([
  ['a server that refuses', () => read({ Code: 500 }), '评测异常，请重试'],
  ['an answer that is none', () => read('<html>'), '评测异常，请重试'],
  [
    'another network',
    async () => {
      tap(game.startRecord);
      await step(500);
      // The network changes in the middle of a recording. The label goes back to its invitation,
      // where the other two cases say that the judging failed.
      TestDis.Emit('NET_CHANGE');
    },
    '点击开启录音',
  ],
])('takes nothing from the player for %s', async (_, fail, text) => {
  await play(['a', 'b']);
  // One word is read first, so that there is something that could be lost: each failure must leave
  // '1/2' and no mistake.
  await read({ Score: 80, Result: 1, LastIndex: 1 });
  tap(game.nextBtn);
  await step(100);
  await fail();
  expect([counts(), shown('micBox', 'nextBtn'), game.recordLabel.text]).toEqual([
    ['1/2', '0'],
    ['micBox'],
    text,
  ]);
  await read({ Score: 80, Result: 1, LastIndex: 2 });
  expect(counts()).toEqual(['2/2', '0']);
});

it('lets the player hear the word while the browser asks for the microphone, and then go on without one', async () => {
  // A promise that never settles is a question of the browser that nobody answers.
  fakeMicrophone({ allowed: new Promise(() => {}) });
  await play(['cat', 'dog']);
  tap(game.startRecord);
  await step(600);
  expect(game.recordLabel.text).toBe(ALLOW);
  const heard = hearSounds({ untilEnded: true });
  tap(game.playSoundBtn);
  expect(heard.at(-1)?.path).toContain('cat');
  // The second tap gives up waiting. An upload is made even without a recording, and its reply
  // lets the player go on.
  tap(game.startRecord);
  await step();
  uploads.answer({ Score: 1, Result: 1, LastIndex: 1 });
  await step();
  // Nothing was recorded.
  expect([shown('nextBtn'), game.recordBox.gray]).toEqual([['nextBtn'], true]);
  await step(6100);
  expect(heard.at(-1)).toMatchObject({ path: 'sound/aside/langdu/next.wav', state: 'playing' });
  // The spoken line, which hides the server's `line` within this test. It is kept to see that the
  // tap on the next word cuts it off.
  const line = heard.at(-1);
  tap(game.nextBtn);
  expect(line?.state).toBe('stopped');
});

it('shows how to allow the microphone, and goes on once it is there', async () => {
  noMicrophone();
  await play(['a']);
  tap(game.startRecord);
  await step();
  // The try without a microphone is answered as failed, yet no mistake is counted in the end.
  uploads.answer({ Score: 0, Result: 0 });
  screens.find('MicrophoneDialog')?.close();
  microphone = fakeMicrophone();
  await step(500);
  await read({ Score: 90, Result: 1, LastIndex: 1 });
  expect(counts()).toEqual(['1/1', '0']);
});

it('is played to its end with the space key', async () => {
  await play(['a']);
  const press = () => key(SPACE, ' ');
  // The key begins the recording here, and further below it takes the place of the button that
  // leads to the result. The recording itself is still stopped with a tap.
  await read({ Score: 90, Result: 1, LastIndex: 1, LastTotal: 1, PassFlag: 1 }, press);
  await step(2000);
  press();
  await step(100);
  expect(opened).toHaveLength(1);
});

it('hands what the phone app found to the textbook, and shows it sound by sound', async () => {
  const app = insideApp('android');
  GameData.withEngine = true;
  // `Idx` is as high as the number of words, and the game begins with the first one, 'cat'.
  await play(['cat', 'dog'], null, { ...unitData, Idx: 2 });
  app.say('isHasSTResult');
  tap(game.startRecord);
  await step(3100);
  const phonemes = [
    { phoneme: 'k', sound_like: 'k', pronunciation: 59.5 },
    { phoneme: 'æ', sound_like: 'e' },
  ];
  app.say('getSTRecordResult', JSON.stringify({ result: { overall: 71.4, words: [{ phonemes }] } }));
  await step();
  // The total of 71.4 is handed in as 71. '[object Object]' is only how `sent` joins a nested
  // value into text.
  expect(sent('Classification.SoundScoreCommit')).toEqual(['t 人教版 三年级 Unit 1 cat [object Object] 71']);
  line.answer({ Score: 71, Result: 1, LastIndex: 1 }, 'Classification.SoundScoreCommit');
  await step();
  const rows = game.plScoreSTList.shownCells.map(({ phonemeTxt, soundTxt, judgeTxt, pointsTxt }) =>
    [phonemeTxt, soundTxt, judgeTxt, pointsTxt].map(({ text }) => text).join(' '),
  );
  expect(rows).toEqual(['/k/ /k/ 一致 60', '/æ/ /e/ 混淆 0']);
  // The list of sounds takes the place of the plain score, which must not show as well.
  expect(shown('plScore')).toEqual([]);
});

it('leaves nothing running when it is closed in the middle', async () => {
  await play(['a', 'b'], 104);
  tap(game.startRecord);
  await step(500);
  // No word has been read yet, so nothing is asked before closing. The recording that was running
  // is dropped without an upload.
  tap(game._baseView.closeBtn);
  await step(5000);
  expect([screens.screens, screens.top.children, microphone.open, uploads.sent]).toEqual([[], [], 0, []]);
});

// The words go by the exact score, the number by the rounded one: 79.6 is shown as 80 but gets the
// praise below that of a true 80, and 59.5 likewise stays below 60. At 0 and 1 no number is told,
// and the two texts differ.
it.each([
  [80, 1, '成绩斐然80分'],
  [79.6, 1, '卓有成效80分'],
  [60, 1, '渐入佳境60分'],
  [59.5, 0, '初展锋芒60分'],
  [0, 0, '再听一听，跟着读'],
  // Taken only for patience: nobody is asked to read it again.
  [1, 1, '没关系的，下次再读'],
])('says of %s, result %s: %s', (Score, Result, text) => expect(verdict({ Score, Result })).toBe(text));
