/*
 * Plays the dubbing of films through from the choice of a film to the result of its sentences. The
 * tests tap the views, let time pass with step, and take the server's part through line for
 * requests and uploads for recordings. beforeEach renews line, uploads, microphone and tips, which
 * helpers and tests share, so a test that needs another microphone has to replace it before its
 * view opens. openFilm brings a recording view to its first sentence, and score builds both
 * earlier results and new replies.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { PetModule } from '../../../src/core/records/pet';
import { loadAtlasMap, loadVersions } from '../../../src/engine/load/load';
import { screens } from '../../../src/engine/stack';
import { PronouncePreView } from '../../../src/features/phonics/dubbing/PronouncePreView';
import { PronounceTestView } from '../../../src/features/phonics/dubbing/PronounceTestView';
import { PronunciationEvaluationView } from '../../../src/features/phonics/dubbing/PronunciationEvaluationView';
import type { ReviewResultDialog } from '../../../src/features/phonics/dubbing/ReviewResultDialog';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { MessageManager } from '../../../src/net/MessageManager';
import { setShell } from '../../../src/net/shell';
import { ALLOW } from '../../../src/widgets/speaking/task';
import { openLine } from '../../service/line';
import { step, useFiles } from '../../support/engine';
import { useFilms } from '../../support/films';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { catchUploads, fakeMicrophone, newVisit, noMicrophone } from '../../support/microphone';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

GameConfig.init();
// Buttons are as large as their pictures.
useFiles('public');
// The atlas map is requested once the versions have arrived. Waiting for both here means that no
// test taps a button whose picture has no size yet.
await new Promise<void>((ready) => loadVersions(() => loadAtlasMap(ready)));

const FILM = 'http://films/cake.mp4';
let line: ReturnType<typeof openLine>;
let uploads: ReturnType<typeof catchUploads>;
let microphone: ReturnType<typeof fakeMicrophone>;
let tips: string[];

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  line = openLine();
  setShell({ alert: () => {} });
  uploads = catchUploads();
  newVisit();
  microphone = fakeMicrophone();
  useFilms({ [FILM]: { duration: 20 } });
  // With this screen replaced, opening it leaves an entry in openings, which the first test reads.
  // The second test needs the real view and constructs it directly.
  setScreens(standIns('PronouncePreView'));
  tips = [];
  // The callback looks up tips when it is called, so notices land in the array that was just
  // emptied for this test.
  vi.spyOn(Tool, 'tip').mockImplementation((text) => void tips.push(text));
  GameData.petModuleList = [new PetModule({ PetModelId: 102, PetLevel: 1 })];
  Object.assign(GameData, { SOCEKT_URL: 'wss://game', WEB_PORT: 80, MEMBER_TOKEN: 'me', withEngine: false });
});
afterEach(async () => {
  await leaveGame(line);
  vi.unstubAllGlobals();
});

const named = (Id: number, Name: string) => ({ Id, Name });
/**
 * The sentences get Ids 7 and 8, with Tm and Dt of 0 and 1, then 2 and 3.
 */
const sentences = ['Where is it?', 'Not here!'].map((Word, i) => ({
  Id: 7 + i,
  Word,
  Tm: 2 * i,
  Dt: 2 * i + 1,
}));
/**
 * PronCompletion is a fraction that the dialog shows as 29. In floating point 0.29 * 100 is
 * 28.999999999999996, so cutting off the decimals would give 28.
 */
const score = (SId: number, SuggestedScore: number, words: string) => ({
  SId,
  SuggestedScore,
  PronAccuracy: 90,
  PronFluency: 1,
  PronCompletion: 0.29,
  AudioUrl: '',
  Words: words.split(' ').map((Word) => ({ Word, PronAccuracy: 90 })),
});

test('impatient taps on a film open it once, and one without sentences not at all', async () => {
  const view = new PronounceTestView();
  view.popup();
  line.answer({ Data: [named(1, '入门')] });
  await step(500);
  line.answer({ Data: [named(3, '蛋糕'), named(4, '空的')] }, 'SpeechBook.List');
  await step();
  // Both taps come before the answers, so a second opening would show up as a second entry in
  // openings.
  const open = async (index: number, List: unknown[]) => {
    const cell = view.bookList.cellAt(index);
    if (!cell) throw new Error('no such film');
    tap(cell);
    tap(cell);
    line.answer({ Data: { SoundFile: FILM, List } }, 'SpeechSub.List');
    line.answer({ Data: {} }, 'Speech.Status');
    await step(100);
  };
  await open(1, []);
  expect(openings).toEqual([]);
  await open(0, sentences);
  expect(openings).toEqual([['PronouncePreView', 3, sentences, {}, FILM, '蛋糕']]);

  const done = () => view.bookList.shownCells.map(({ doneImg }) => doneImg.visible);
  expect(done()).toEqual([false, false]);
  // The message names no film. The mark has to go to the one opened last, at index 0, and leave
  // the other cell alone.
  MessageManager.sendMessage('Speech_End', { Path: 'Speech.End', Code: 200 });
  expect(done()).toEqual([true, false]);
});

test('a film that was watched leads on to its dubbing', async () => {
  const view = new PronouncePreView(3, sentences, {}, FILM, '蛋糕');
  view.popup();
  line.answer({ Data: { ObjUri: FILM } }, 'Account.GetOssUrl');
  // The film lasts 20 seconds: after 10 it is still running, after 22 it has ended and the hand
  // may point at the start button.
  await step(10_000);
  expect(isCalled(view.startBtn)).toBe(false);
  await step(12_000);
  expect(isCalled(view.startBtn)).toBe(true);
});

test('films of another grade are never on show, and those that got lost come with another tap', async () => {
  const view = new PronounceTestView();
  view.popup();
  line.answer({ Data: [named(1, '入门'), named(2, '进阶')] });
  await step(500);
  line.answer({ Data: [named(3, '蛋糕')] }, 'SpeechBook.List');
  await step();
  // Taps the second grade both times. The old films must be hidden before the answer is in, and
  // the failed first request must not keep the same grade from being asked for again.
  const choose = async (answer: Record<string, unknown>) => {
    const [, grade] = view.gradeList.shownCells;
    tap(grade);
    expect(view.bookList.visible).toBe(false);
    line.answer(answer, 'SpeechBook.List');
    await step();
  };
  await choose({ Code: 500, Msg: '稍后再试' });
  await choose({ Data: [named(4, '月亮')] });
  expect([view.bookList.visible, view.bookList.shownCells[0].bookNameTxt.text]).toEqual([true, '月亮']);
});

const speak = () => microphone.hear(new Float32Array(128).fill(0.5));

/**
 * By default sentence 8 already has 80 points, so a score for sentence 7 completes the film. The
 * sentences are cloned because the tests share them, and a view that changed them would affect the
 * next test.
 */
async function openFilm(SubStatus = [score(8, 80, 'not here')]) {
  const view = new PronunciationEvaluationView(5, structuredClone(sentences), { SubStatus }, FILM);
  view.popup();
  line.answer({ Data: { ObjUri: FILM } }, 'Account.GetOssUrl');
  await step(500);
  screens.find('PronounceTipsView')?.close();
  await step(500);
  return view;
}

test('a score goes to the sentence that was said, and the last one ends the film', async () => {
  const view = await openFilm();
  tap(view.startRecord);
  await step(1500);
  speak();
  // Tapped in the middle of a recording, this must not turn the page: the place stays 1/2 and the
  // one upload belongs to sentence 7. The next tap on startRecord ends the recording.
  tap(view.nextBtn);
  tap(view.startRecord);
  await step(100);
  expect([view.placeTxt.text, view.loadingBox.visible]).toEqual(['1/2', true]);
  expect(uploads.sent).toMatchObject([{ address: 'https://game:80/audio/speech', fields: { SId: '7' } }]);
  uploads.answer({ Code: 200, Data: score(7, 85.7, 'where is it') });
  await step(1000);
  // 85.7 is cut to 85, not rounded to 86, and the three children are the three words of the
  // sentence.
  expect([view.star.text, view.stenceBox.children.length, view.loadingBox.visible]).toEqual(['85', 3, false]);
  expect(line.sent().at(-1)).toMatchObject({ Path: 'Speech.End', SbId: 5 });
  line.answer({ Awards: '20,0' });
  const result = screens.find('ReviewResultDialog') as unknown as Record<string, { text: string }>;
  expect([result.fullTxt.text, result.scoreTxt.text, result.goldNum.text]).toEqual(['29', '85', '金币+20']);
});

test.each([
  ['nothing', [], 'nobody'],
  ['the first sentence', [7], 'nextBtn'],
  ['both sentences', [7, 8], 'closeBtn'],
])('after %s was said well a hand leads on', async (_, said, to) => {
  const view = await openFilm(said.map((id) => score(id, 80, 'not here')));
  const buttons = ['previousBtn', 'nextBtn', 'closeBtn'] as const;
  // The row without scores expects no hand on these buttons, for which find gives undefined and
  // the fallback 'nobody'.
  const called = buttons.find((name) => isCalled(view[name]));
  expect(called ?? 'nobody').toBe(to);
});

test('a missed sentence is recorded again with one tap', async () => {
  const view = await openFilm();
  tap(view.startRecord);
  await step(1500);
  speak();
  tap(view.startRecord);
  await step(100);
  // A score of 0 still opens the result dialog, from which againBtn must close the dialog and
  // start recording without a tap on startRecord.
  uploads.answer({ Code: 200, Data: score(7, 0, 'where') });
  await step(1000);
  const result = screens.find('ReviewResultDialog') as ReviewResultDialog;
  tap(result.againBtn);
  await step(1000);
  expect([view.startTxt.text, result.isClose]).toEqual(['完成录音', true]);
});

test('while the browser asks for the microphone the film goes on teaching', async () => {
  let allow = () => {};
  // The executor runs at once, so allow is the real resolver before the view opens. Until it is
  // called, the request for the microphone stays pending.
  microphone = fakeMicrophone({
    allowed: new Promise((yes) => {
      allow = yes;
    }),
  });
  const view = await openFilm();
  tap(view.startRecord);
  await step(1000);
  tap(view.playSound);
  expect([tips, view.soundTxt.text]).toEqual([[ALLOW], '结束原音']);
  tap(view.nextBtn);
  expect([view.placeTxt.text, view.recordingBtn.visible]).toEqual(['2/2', false]);
  tap(view.startRecord);
  await step(1000);
  // Recording was asked for on both sentences, yet one microphone opens. The original sound, still
  // playing until now, has to stop for it.
  allow();
  await step(100);
  expect([microphone.open, view.startTxt.text, view.soundTxt.text]).toEqual([1, '完成录音', '播放原音']);
});

// The last column is how often the upload has to end that way before the player hears of it: a
// lost one is repeated, so it takes three failures. Words is overridden because splitting an empty
// string still yields one word.
test.each([
  ['an upload that gets lost', () => uploads.fail(), 3],
  ['a page in place of an answer', () => uploads.answer('<html>'), 1],
  ['nothing that was understood', () => uploads.answer({ Data: { ...score(7, 0, ''), Words: [] } }), 1],
  ['no microphone', () => uploads.answer({ Data: { ...score(7, 0, ''), Words: [] } }), 1],
])('after %s the player is told, and can go on', async (what, end, times) => {
  if (what === 'no microphone') noMicrophone();
  const view = await openFilm();
  tap(view.startRecord);
  await step(1000);
  speak();
  await step(9100);
  for (let i = 0; i < times; i++) {
    end();
    await step(1100);
  }
  // What the dialog says needs no second notice.
  const isTold = tips.length + (screens.find('MicrophoneDialog') ? 1 : 0);
  screens.find('MicrophoneDialog')?.close();
  await step(500);
  // Tips and dialog are added up, so being told twice fails the test just as silence does.
  expect([isTold, view.startTxt.text, view.loadingBox.visible]).toEqual([1, '开始录音', false]);
  tap(view.nextBtn);
  expect(view.placeTxt.text).toBe('2/2');
});
