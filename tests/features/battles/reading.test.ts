/*
 * Plays the reading battle, in which the player says each word into a faked microphone and the
 * server's score comes as the answer to an upload. A round goes from the word's voice to the beep,
 * the recording, the upload and the score, and then to the next word; the tests walk through it by
 * moving time on. Words and results come over the line, scores through the uploads. The tests also
 * cover a missing microphone, failed uploads, a potion, leaving, and results that come early or
 * not at all.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { PropModule } from '../../../src/core/records/prop';
import { screens } from '../../../src/engine/stack';
import { WordPronunceGameView } from '../../../src/features/battles/reading/WordPronunceGameView';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { step } from '../../support/engine';
import { catchUploads, fakeMicrophone, newVisit, noMicrophone } from '../../support/microphone';
import { key, tap } from '../../support/player';
import { hearSounds } from '../../support/sounds';
import { line, opened, playWordModes, requests } from '../wordModes/play';

/** A new word is looked at, said, and then comes the beep. */
const HEARD = 1200;
/**
 * After this wait the score of an accepted word is gone and the next word stands there, but its
 * microphone is still closed.
 */
const SCORE_SEEN = 2600;
const SPACE = 32;

let game: WordPronunceGameView;
let uploads: ReturnType<typeof catchUploads>;
/**
 * One test puts a new microphone here halfway through, so helpers must read the variable when they
 * run.
 */
let microphone: ReturnType<typeof fakeMicrophone>;

GameConfig.init();
playWordModes();

beforeEach(() => {
  uploads = catchUploads();
  newVisit();
  microphone = fakeMicrophone();
  Object.assign(GameData, { environment: 'web', SOCEKT_URL: 'game', WEB_PORT: 8000, soundSet: 1 });
});
// Puts back globals that were replaced with vi.stubGlobal, so that they don't reach the next test.
afterEach(() => vi.unstubAllGlobals());

/**
 * The words serve as their own translations and symbols too, which is why the report of a mistake
 * has 'Duck' as WordCn. Also used to answer the start of a second try.
 */
function begin(...Words: string[]) {
  line.answer({ Data: { Words, WordsCn: Words, Symbols: Words, AnswerIndex: 0, Correct: 0 } }, 'Game.Start');
  return step();
}

async function play(...words: string[]) {
  game = new WordPronunceGameView(2, '1', '5', 104);
  game.popup();
  await begin(...words);
}

/** The microphone is open. The player speaks for a good second, and is told how that was. */
async function speak(reply: object, end = () => tap(game.startRecord)) {
  // The voice must be heard before the recording ends, and the upload exists only after that, so
  // the score is answered last. `end` lets a test stop with the space key in place of a tap.
  microphone.hear(new Float32Array(128).fill(0.5));
  await step(1100);
  end();
  await step();
  uploads.answer(reply);
  await step();
}

/**
 * Words done, misses, and the strength left to the enemy. The letters below stay empty until a
 * word is accepted.
 */
const counts = () => [game.smallLevelTxt.text, game.missNumTxt.text, game.hpLabel.text];
const letters = () => game.charList.shownCells.map(({ charTxt }) => charTxt.text).join('');

it('hears each word without a tap, strikes for those that are read well, and shows the result', async () => {
  await play('ice cream', 'duck');
  expect(requests('Game.Start')).toMatchObject([{ GameMode: '4', BigId: 1, SmallId: 5, Difficulty: 0 }]);
  expect([microphone.open, letters()]).toEqual([0, '']);
  await step(HEARD);
  expect(microphone.open).toBe(1);

  // Result decides, not Score: with 85 points and Result 0 the word is still open, the enemy keeps
  // 2/2 and no miss is counted.
  await speak({ Score: 85, Result: 0, phone: { PhoneScore: { Accuracy: 80 }, SoundFile: 'mine.wav' } });
  expect([counts(), game.scoreTxt.text, letters()]).toEqual([['0/2', '错误：00', '2/2'], '85', '']);
  await step(1100);
  tap(game.retryBtn);
  await step();

  // The space key ends a recording as a tap does. With Result 1 the letters appear.
  await speak({ Score: 90, Result: 1, Correct: 1 }, () => key(SPACE, ' '));
  expect(letters()).toBe('icecream');
  // The word that was just read can't be read once more.
  key(SPACE, ' ');
  await step(SCORE_SEEN);
  expect([counts(), game.wordTxt.text]).toEqual([['1/2', '错误：00', '1/2'], 'duck']);
  await step(HEARD);
  // Taken only because it was tried so often, without a voice.
  await speak({ Score: 1, Result: 1, Correct: 2 });
  // A word accepted with 1 point gets comfort in place of its score, and it is not counted as a
  // miss either.
  expect([game.scoreTxt.visible, game.comfortTxt.text]).toEqual([false, '没关系的，下次再读']);
  await step(SCORE_SEEN);
  expect(counts()[1]).toBe('错误：00');
  // Three uploads for two words: ice cream was tried twice, and the extra space bar after it sent
  // nothing.
  expect(uploads.sent.map(({ fields }) => fields.Word)).toEqual(['ice cream', 'ice cream', 'duck']);
  line.answer({}, 'Game.End');
  line.answer({ Prize: { Pass: 1, Coin: 5, Diamond: 0 } }, 'Game.Result');
  await step();
  expect(opened.map(({ name, args }) => [name, ...args])).toEqual([
    ['WordGameResultDialog', 'reading', { bigId: 1 }],
  ]);

  opened[0].dialog.emit('close', 'again');
  // The same view starts over with all counts reset, and one word gives an enemy of 1/1.
  await begin('cat');
  expect([counts(), game.wordTxt.text]).toEqual([['0/1', '错误：00', '1/1'], 'cat']);
});

it('shows a result that the server tells by itself, once the last blow was seen', async () => {
  await play('duck');
  await step(HEARD);
  await speak({ Score: 70, Result: 1, Correct: 1 });
  // Told in the middle of the blow. After one second nothing may be open yet; the result follows
  // when the score has been seen, and as the server has already ended the game, no 'Game.End' is
  // sent.
  line.answer({ Prize: { Pass: 1, Coin: 5, Diamond: 0 } }, 'Game.Result');
  await step(1000);
  expect(opened).toEqual([]);
  await step(SCORE_SEEN);
  expect([opened.length, requests('Game.End')]).toEqual([1, []]);
});

it('listens no longer when the level ends in the middle of a word', async () => {
  await play('duck');
  await step(HEARD);
  // Comes while the microphone is open. The recording is dropped: the microphone closes and
  // nothing is uploaded.
  line.answer({ Prize: { Pass: 0, Coin: 0, Diamond: 0 } }, 'Game.Result');
  await step(4000);
  expect([opened.length, microphone.open, uploads.sent]).toEqual([1, 0, []]);
});

it('leads on who has no microphone: a line explains it once, and a hand waits for a tap on each word', async () => {
  noMicrophone('UnsafePage');
  const heard = hearSounds();
  const times = (sound: string) => heard.filter(({ path }) => path.includes(sound)).length;
  const told = () => [times('tapOn'), times('di.wav'), game.startRecord.child('speakHere')?.visible];
  await play('duck', 'cat');
  await step(HEARD);
  // Even without a microphone an upload is waiting for its score, so the word can go on.
  uploads.answer({ Score: 0, Result: 0 });
  screens.find('MicrophoneDialog')?.close();
  await step(500);
  // One spoken explanation, no beep, and the hand is shown.
  expect(told()).toEqual([1, 0, true]);
  tap(game.startRecord);
  await step();
  uploads.answer({ Score: 1, Result: 1, Correct: 1 });
  await step(SCORE_SEEN + HEARD);
  // At the second word the explanation is still counted once, while the hand is back and the
  // upload of cat has not yet gone out.
  expect([game.wordTxt.text, uploads.sent.length, ...told()]).toEqual(['cat', 2, 1, 0, true]);
});

it('beeps when the microphone is open, though effects are off, and records from the end of the beep', async () => {
  GameData.soundSet = 0;
  // Sounds last until the test ends them, which lets it stand between the beep's start and its
  // end.
  const heard = hearSounds({ untilEnded: true });
  await play('duck');
  await step(1000);
  // Ends the voice that says the word; the beep follows, with the microphone open but the record
  // button still gray.
  heard.at(-1)?.end();
  await step();
  expect([heard.at(-1)?.path, microphone.open, game.startRecord.gray]).toEqual(['sound/di.wav', 1, true]);
  // Heard during the beep, so it must not get into the recording.
  microphone.hear(new Float32Array(4800).fill(0.5));
  heard.at(-1)?.end();
  await step(110);
  expect(game.startRecord.gray).toBe(false);
  // 480 samples are a hundredth of a second, stored as 160 samples of two bytes: 44 + 320 = 364
  // bytes. Had the 4800 from the beep been kept, 3200 bytes more would be there.
  microphone.hear(new Float32Array(480).fill(0.5));
  await step(3100);
  // A header, and the hundredth of a second after the beep.
  expect((uploads.sent[0].fields.AudioData as Blob).size).toBe(44 + 2 * 160);
});

// Each case brings the word into a different trouble and must leave the microphone open at its
// end, for that is checked before the player speaks.
it.each<[string, () => Promise<unknown>]>([
  [
    'is heard again before it was said',
    async () => {
      // Tapped before the microphone opened, so the wait for voice and beep is counted from this
      // tap.
      tap(game.playSoundBtn);
      await step(HEARD);
    },
  ],
  [
    'does not reach the server',
    async () => {
      await step(HEARD);
      microphone.hear(new Float32Array(128).fill(0.5));
      await step(3100);
      // The recording ended by itself, and its upload fails three times with 1100 ms between.
      // After that the player can start a new recording.
      for (let i = 0; i < 3; i++) {
        uploads.fail();
        await step(1100);
      }
      tap(game.startRecord);
      await step();
    },
  ],
  [
    'finds no microphone at first',
    async () => {
      noMicrophone();
      await step(HEARD);
      uploads.answer({ Score: 0, Result: 0 });
      screens.find('MicrophoneDialog')?.close();
      // Kept in the shared variable, because `speak` must feed the microphone that is now in use.
      microphone = fakeMicrophone();
      await step(500);
      tap(game.startRecord);
      await step();
    },
  ],
])('a word that %s can be read all the same', async (_, meanwhile) => {
  await play('duck', 'cat');
  await meanwhile();
  expect(microphone.open).toBe(1);
  await speak({ Score: 70, Result: 1, Correct: 1 });
  expect(letters()).toBe('duck');
});

it('lets the player look at a new word, although a voice that was cut off tells its end only now', async () => {
  await play('duck', 'cat');
  await step(HEARD);
  await speak({ Score: 30, Result: 0 });
  // The space key cuts this voice off and starts recording at once. Its end is still to be told
  // later.
  tap(game.playSoundBtn);
  key(SPACE, ' ');
  await step(1800);
  await speak({ Score: 70, Result: 1, Correct: 1 });
  // The next word needs 2600 + 1200 = 3800 ms until its microphone is open. After 3150 ms cat is
  // on the screen but must still be closed; the old voice's end, taken for that of cat, would open
  // it too soon.
  await step(3150);
  expect([game.wordTxt.text, microphone.open]).toEqual(['cat', 0]);
});

it('encourages who was not believed, but says the word again only when asked to', async () => {
  await play('duck');
  await step(HEARD);
  const heard = hearSounds();
  await speak({ Score: 30, Result: 0 });
  await step(1100);
  // The number in the second name varies, hence the pattern. The word itself is not among the
  // sounds until its button is tapped.
  expect(heard.map(({ path }) => path)).toEqual([
    'sound/TryAgain.wav',
    expect.stringMatching(/langdu\/again_\d.wav$/),
  ]);
  tap(game.retryBtn);
  await step();
  await speak({ Score: 30, Result: 0 });
  tap(game.playSoundBtn);
  await step(1100);
  expect(heard.at(-1)?.path).toContain('duck');
});

it('asks what to do when the result does not come', async () => {
  await play('duck');
  await step(HEARD);
  await speak({ Score: 90, Result: 1, Correct: 1 });
  await step(SCORE_SEEN);
  line.answer({}, 'Game.End');
  // The reply to 'Game.End' alone is not a result. After eight seconds without one the player is
  // asked.
  await step(8100);
  expect(screens.find('ConfirmDialog')).toBeDefined();
});

it('closes when too many wrong words are to be practised first', async () => {
  game = new WordPronunceGameView(2, '1', '5', 104);
  game.popup();
  // Answered here and not through `play`, which would send words. This code brings a tip and
  // closes the view.
  line.answer({ Code: 606 }, 'Game.Start');
  await step();
  expect([line.tips, game.isClose]).toEqual([['错题超过20个'], true]);
});

it('ends the game of who leaves, and listens no longer', async () => {
  await play('duck');
  await step(HEARD);
  tap(game.returnBtn);
  await step(400);
  expect([requests('Game.End').length, microphone.open, GameData.inBattle]).toEqual([1, 0, false]);
});

it('takes a miss back with a potion, once', async () => {
  GameData.propModuleList = [new PropModule({ PropID: 102, Total: 2 })];
  await play('duck', 'cat');
  await step(HEARD);
  await speak({ Score: 30, Result: 0 });
  // No miss is counted yet, as the word is still open, so the potion is not spent.
  tap(game.propBtn102);
  expect(requests('Prop.Use')).toEqual([]);
  await step(1100);
  tap(game.retryBtn);
  await step();
  // Accepted with 30 points, this word does count as a miss, unlike one accepted with 1 point.
  await speak({ Score: 30, Result: 1, Correct: 1 });
  await step(SCORE_SEEN);
  expect(counts()[1]).toBe('错误：01');
  tap(game.propBtn102);
  line.answer({ Data: { PropId: 102 } }, 'Prop.Use');
  await step();
  // Two potions were there at the start, so it is not for want of one that the second tap sends
  // nothing: the miss is already taken back.
  tap(game.propBtn102);
  expect([counts()[1], requests('Prop.Use').length]).toEqual(['错误：00', 1]);
});

it('takes a report of a mistake in the word', async () => {
  await play('Duck');
  tap(game.wrongBoxBtn);
  // The third choice, told as '2' because the list counts from zero. The word keeps its capital in
  // the report, while the path of its sound is in small letters.
  tap(game.bugList.cellAt(2) ?? game);
  expect(requests('Monite.BugUp')).toMatchObject([
    {
      AccountId: 7,
      ModuleName: '单词大冒险',
      WordEn: 'Duck',
      WordCn: 'Duck',
      Remarks: '2',
      Info: '魔法森林/05关(朗读模式)',
      Sound: expect.stringMatching(/words\/en\/duck\.wav$/),
    },
  ]);
  line.answer({}, 'Monite.BugUp');
  await step();
  expect(game.wrongBox.visible).toBe(false);
});
