/*
 * Covers learning groups of letters: the levels, the board with its cards, the reading of words
 * aloud, and the result. openBoard shows a board, readGroup goes on from it to the reading screen,
 * speak gives one word and its reply, and resultOf does so for the last word and waits for the
 * result. The order matters, as a word has to be heard before the microphone opens by itself, and
 * a score has to be seen before the next word comes. HEARD and SCORE_SEEN are those waits in
 * milliseconds. Server replies go through line, and those to recordings through uploads.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { PetModule } from '../../../src/core/records/pet';
import { loadAtlasMap, loadVersions } from '../../../src/engine/load/load';
import { screens } from '../../../src/engine/stack';
import { screens as phonics } from '../../../src/features/phonics/screens';
import { SpellStudyView } from '../../../src/features/phonics/spelling/SpellStudyView';
import type { SpellWordReadView } from '../../../src/features/phonics/spelling/SpellWordReadView';
import type { SynchroResultView } from '../../../src/features/phonics/spelling/SynchroResultView';
import { WordLevelView } from '../../../src/features/phonics/spelling/WordLevelView';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { shell } from '../../../src/net/shell';
import { ears } from '../../../src/widgets/speaking/ears';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { useFilms } from '../../support/films';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { catchUploads, fakeMicrophone, newVisit, noMicrophone } from '../../support/microphone';
import { tap } from '../../support/player';
import { waitFor } from '../../support/waitFor';

GameConfig.init();
// Buttons are as large as their pictures.
useFiles('public');
// Top-level await holds back the tests until versions and then the atlas map are loaded, because
// the size of a button comes from its picture.
await new Promise<void>((ready) => loadVersions(() => loadAtlasMap(ready)));

/** A new word is looked at, said, and then comes the beep. */
const HEARD = 800;
/**
 * Long enough after a good reply for the next word, or the result after the last one, to take
 * over.
 */
const SCORE_SEEN = 2100;

let line: ReturnType<typeof openLine>;
let uploads: ReturnType<typeof catchUploads>;
let microphone: ReturnType<typeof fakeMicrophone>;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  hearSounds();
  useFilms({});
  line = openLine();
  uploads = catchUploads();
  newVisit();
  microphone = fakeMicrophone();
  // The real screens of the feature are registered here, so a tap on the board opens the reading
  // screen itself.
  setScreens(phonics);
  Object.assign(GameData, {
    environment: 'web',
    SOCEKT_URL: 'game',
    WEB_PORT: 8000,
    ASSETS_URL: 'http://assets',
    userInfoModule: { coin: 5, diamond: 6 },
    StaminaRecovery: { Stamina: 7, StaminaLimit: 70 },
    petModuleList: [new PetModule({ PetModelId: 102, PetLevel: 1 })],
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
  return leaveGame(line);
});

/**
 * The blank entry at index 4 is a cell without letters. It leaves ten groups that count towards
 * the progress.
 */
const LETTERS = ['oo', 'sk-', 'aw', 'oy', '', 'ou', 'ow', 'oi', 'ar', 'er', 'ir'];

/**
 * passed holds indexes into LETTERS, while the Ids sent to the board are one higher. The default
 * marks 'sk-' and 'aw' as passed, so the board opens at 'oo', and FRate 20 fits two groups of ten.
 */
async function openBoard(level = '5', passed = [1, 2]) {
  const List = LETTERS.map((Letters, i) => ({
    Id: i + 1,
    Letters,
    VideoUrl: `${Letters}.mp4`,
    PassFlag: passed.includes(i) ? '1' : '0',
  }));
  const board = new WordLevelView({ FRate: 20, List }, level);
  board.show();
  await step();
  return board;
}

const WORDS = ['book', 'moon', 'zoo'].map((Word) => ({ Word, Cn: Word, Symbol: `[${Word}]` }));

/** The player asks for the words of the chosen group, of which so many are read. */
async function readGroup(board: WordLevelView, LastIndex = 0) {
  tap(board.nextBtn);
  line.answer({ Data: { SubJson: WORDS, LastIndex } }, 'PhonicsKids.GroupWord');
  // The code of the screen is loaded meanwhile.
  await waitFor(async () => {
    await step();
    if (!screens.find('SpellWordReadView')) throw new Error('not open yet');
  });
  return screens.find('SpellWordReadView') as SpellWordReadView;
}

/** The microphone has opened by itself. The player speaks for a good second, and is told how that was. */
async function speak(reading: SpellWordReadView, reply: object) {
  microphone.hear(new Float32Array(128).fill(0.5));
  await step(1100);
  // This tap ends the recording and so causes the upload that is answered next.
  tap(reading.startRecord);
  await step();
  uploads.answer(reply);
  await step();
}

/** After the last word. */
async function resultOf(reading: SpellWordReadView, reply: object) {
  await step(HEARD);
  // reply is spread last, so it can replace the passing score as well as add PassFlag or Prize.
  await speak(reading, { Score: 80, Result: 1, ...reply });
  await waitFor(() => step(SCORE_SEEN).then(() => expect(screens.find('SynchroResultView')).toBeTruthy()));
  await step(500);
  return screens.find('SynchroResultView') as SynchroResultView;
}

const card = (board: WordLevelView) => board.contentImg.skin.split('/').at(-1);

it('shows the cards of a group one after the other, and the rows have their labels', async () => {
  const board = await openBoard();
  expect(board.symbolList.shownCells.map(({ symbolTxt }) => symbolTxt.text)[1]).toBe('/ɔː(r)/');
  const seen = [card(board)];
  // The three pictures of 'oo' form a ring: a third step forward returns to oo1, and one step back
  // from there gives oo3.
  for (const arrow of [board.nextImg, board.nextImg, board.nextImg, board.preImg]) {
    tap(arrow);
    seen.push(card(board));
  }
  expect(seen).toEqual(['oo1.png', 'oo2.png', 'oo3.png', 'oo1.png', 'oo3.png']);
  // A fresh list leaves out the sounds made so far. The one that follows must match the card on
  // show, oo3.
  const heard = hearSounds();
  tap(board.contentImg);
  expect(heard.map(({ path }) => path)).toEqual(['http://assets/assets/sounds/spell/oo3.wav']);
  const cells = board.wordList.shownCells;
  // 'aw' has a single picture, so its file carries no number and there is no arrow to go on.
  tap(cells[2]);
  expect([card(board), board.nextImg.visible]).toEqual(['aw.png', false]);
  // The blank cell can't be chosen.
  tap(cells[4]);
  expect(card(board)).toBe('aw.png');
});

it.each([
  ['the letters', true, [0, 100, 30, 0, 0, 0], 'modeBtn0'],
  ['the first open groups, as letters have to be heard', false, [0, 100, 30, 0, 0, 0], 'modeBtn2'],
  ['the way back when nothing is left', false, [0, 100, 100, 100, 100, 100], 'closeBtn'],
] as const)('a hand among the levels calls to %s', async (_, isHeard, rates, button) => {
  // Without hearing, the letters at index 0 are skipped although their rate is 0. Index 1 is at
  // 100, so the hand goes to index 2 with its 30.
  ears.isOpen = isHeard;
  const levels = new SpellStudyView();
  levels.show();
  line.answer({ Data: rates }, 'PhonicsKids.Passed');
  await step();
  const places = [levels.modeBtn0, levels.modeBtn1, levels.modeBtn2, levels.closeBtn];
  // Filtering all four buttons also proves that no second one among them is called.
  expect(places.filter(isCalled)).toEqual([levels[button]]);
});

it('opens at the first group that is still to be learnt', async () => {
  const board = await openBoard('5', [0, 1]);
  // Indexes 0 and 1 are passed, which makes index 2, 'aw', the first one open.
  expect([card(board), isCalled(board.closeBtn)]).toEqual(['aw.png', false]);
  // From a finished board the way leads back.
  expect(isCalled((await openBoard('5', [...LETTERS.keys()])).closeBtn)).toBe(true);
});

it('goes on where the player left the group, and marks it once it is passed', async () => {
  const board = await openBoard();
  const reading = await readGroup(board, 1);
  const count = () => reading.smallLevelTxt.text;
  expect([reading.wordTxt.text, count()]).toEqual(['moon', '进度：1/3']);
  await step(HEARD);
  expect(microphone.open).toBe(1);

  // Result 0 means the word was misread, so the count has to stay at 1/3 until a later reply
  // brings Result 1.
  await speak(reading, { Score: 40, Result: 0 });
  await step(1100);
  expect(count()).toBe('进度：1/3');
  tap(reading.retryBtn);
  await step();
  // What gets lost can be read again.
  await step(1100);
  // The microphone is open again after the retry, so this tap sends the recording. The one after
  // the useless answer starts a new recording.
  tap(reading.startRecord);
  await step();
  uploads.answer('<html>');
  await step();
  tap(reading.startRecord);
  await step();
  await speak(reading, { Score: 90, Result: 1 });
  await step(SCORE_SEEN);
  expect([reading.wordTxt.text, count()]).toEqual(['zoo', '进度：2/3']);

  // Its answer got lost before, and the server has begun the group anew.
  const end = { PassFlag: 1, LastIndex: 0, LastTotal: 3, Prize: { Coin: 20 } };
  const result = await resultOf(reading, end);
  // The count must come out as 3/3 even though the reply says LastIndex 0. Going by LastIndex
  // alone would show 0/3.
  expect(count()).toBe('进度：3/3');
  // Includes the recording whose answer was unusable: the repeated one must go to the same group,
  // whose Id is 1.
  expect(
    uploads.sent.every(
      ({ address, fields }) => address.endsWith('/audio/phonics/group') && fields.Id === '1',
    ),
  ).toBe(true);
  expect([result.tipsTxt.text, result.countTxt.text]).toEqual(['闯关成功', 'x20']);
  tap(result.sureBtn);
  await step(1000);
  expect(screens.screens.map(({ name }) => name)).toEqual(['WordLevelView']);
  // Three of the ten that have letters.
  expect(board.rateTxt.text).toBe('进度：30%');
  // The second and the third group were passed before.
  expect(card(board)).toBe('oy.png');
  expect(line.sent().some(({ Path }) => Path === 'PhonicsKids.Passed')).toBe(true);
});

it('listens at a tap, whatever is still being said', async () => {
  const board = await openBoard();
  // With untilEnded the sounds keep playing, so the word is still being said after 600 ms and the
  // microphone has to wait. Installed before readGroup, the list catches that first word.
  const heard = hearSounds({ untilEnded: true });
  const reading = await readGroup(board);
  await step(600);
  expect([heard.at(-1)?.state, microphone.open]).toEqual(['playing', 0]);
  tap(reading.startRecord);
  await step(500);
  expect([heard.at(-1)?.state, microphone.open]).toEqual(['stopped', 1]);
  await speak(reading, { Score: 90, Result: 1 });
  await step(SCORE_SEEN);
  // Before anything was said, nothing is.
  const before = heard.length;
  tap(reading.startRecord);
  await step(1000);
  expect([reading.wordTxt.text, microphone.open, heard.length]).toEqual(['moon', 1, before]);
});

it('says a word again that was misread, and once more before it goes on without it', async () => {
  const reading = await readGroup(await openBoard());
  await step(HEARD);
  const heard = hearSounds();
  // splice empties the list, so a call returns what was heard since the last one. Folder, ending
  // and variant number are cut off: 'a/again_2.wav' becomes 'again'.
  const voices = () => heard.splice(0).map(({ path }) => path.replace(/.*\/|_\d?\.wav|\.wav/g, ''));
  await speak(reading, { Score: 40, Result: 0 });
  await step(1100);
  expect(voices()).toEqual(['TryAgain', 'book', 'again']);
  tap(reading.retryBtn);
  await step();
  // Result decides, not Score: even 1 point with Result 1 leads on to the next word.
  await speak(reading, { Score: 1, Result: 1 });
  await step(500);
  expect(voices()).toEqual(['click', 'book', 'next']);
});

it('begins anew when all words are read, and says when there are none', async () => {
  const board = await openBoard();
  const alert = vi.spyOn(shell, 'alert').mockImplementation(() => {});
  // Two quick taps may send one request. After the empty answer the board must be free to ask
  // again, which readGroup does below.
  tap(board.nextBtn);
  tap(board.nextBtn);
  line.answer({}, 'PhonicsKids.GroupWord');
  await step();
  expect(alert.mock.calls).toEqual([['暂无数据']]);
  expect(line.sent('PhonicsKids.GroupWord')).toHaveLength(1);
  // All three words are read already, and index 3 would lie past the end, so reading starts over
  // at 'book'.
  const reading = await readGroup(board, 3);
  expect([reading.wordTxt.text, reading.smallLevelTxt.text]).toEqual(['book', '进度：0/3']);
});

it('who could only look at a group is not praised for reading it', async () => {
  noMicrophone();
  const heard = hearSounds();
  const reading = await readGroup(await openBoard());
  await step(HEARD);
  // Nothing is spoken, yet the replies count as passed. PassFlag comes with the third, since
  // spreading false adds nothing to the others, and after it there is no word left to start.
  for (const LastIndex of [1, 2, 3]) {
    uploads.answer({ Score: 1, Result: 1, LastIndex, ...(LastIndex === 3 && { PassFlag: 1 }) });
    screens.find('MicrophoneDialog')?.close();
    await step(SCORE_SEEN + HEARD);
    if (LastIndex < 3) tap(reading.startRecord);
    await step();
  }
  await waitFor(() => step(100).then(() => expect(!!screens.find('SynchroResultView')).toBe(true)));
  expect(heard.at(-1)?.path).toBe('sound/aside/langdu/seen.wav');
});

it('a group that failed shows no coins, and can be read once more', async () => {
  // Starting at index 2 leaves one word, so a single reply ends the group.
  const reading = await readGroup(await openBoard(), 2);
  const result = await resultOf(reading, { PassFlag: 2, Prize: { Coin: 0 } });
  expect([result.tipsTxt.text, result.coinBox.visible]).toEqual(['闯关失败', false]);
  tap(result.againBtn);
  await step(500);
  // The same reading view is used again, so its word and count must have been reset, and the
  // microphone has to open by itself as it did the first time.
  expect([reading.wordTxt.text, reading.smallLevelTxt.text]).toEqual(['book', '进度：0/3']);
  await step(HEARD);
  expect(microphone.open).toBe(1);
});
