/*
 * Plays a child's turns on the letter-spelling screen and checks scores, colours, flowers and
 * texts against what the server answers. Before each test a level with the letters A and B is
 * shown over a fake line, fake uploads and a fake microphone, which must stand before the level is
 * built. A usual turn is speak, which records and sends, then judge, which answers that upload;
 * tests break the order to see how late, failed or dropped recordings are handled.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import { SpellLeveView } from '../../../src/features/phonics/spelling/SpellLeveView';
import { SkeletonBox } from '../../../src/figures/SkeletonBox';
import type { MicrophoneDialog } from '../../../src/widgets/speaking/MicrophoneDialog';
import { CustomVideo } from '../../../src/widgets/video/CustomVideo';
import { openLine } from '../../service/line';
import { hearSounds, png, step, useFiles } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { catchUploads, fakeMicrophone, newVisit, noMicrophone } from '../../support/microphone';
import { tap } from '../../support/player';

const [GREEN, BLUE] = ['#0f5423', '#175bb0'];

useFiles(() => png(60, 60));

let line: ReturnType<typeof openLine>;
let uploads: ReturnType<typeof catchUploads>;
let microphone: ReturnType<typeof fakeMicrophone>;
let level: SpellLeveView;

beforeEach(async () => {
  line = openLine();
  uploads = catchUploads();
  newVisit();
  microphone = fakeMicrophone();
  hearSounds();
  Object.assign(GameData, {
    SOCEKT_URL: 'game',
    WEB_PORT: 8000,
    MEMBER_TOKEN: 'me',
    userInfoModule: {},
    StaminaRecovery: {},
  });
  // A gets Id 1 and a score of 59.6, just under the mark of 60; B gets Id 2 and no score at all.
  const letter = (Upper: string, i: number) => ({
    Id: i + 1,
    Upper,
    Low: Upper.toLowerCase(),
    Symbol: '[x]',
    PassFlag: 0 as const,
    Score: i ? undefined : 59.6,
    VideoUrl: '',
    SpellVideo: '',
  });
  level = new SpellLeveView({ FRate: 0, List: ['A', 'B'].map(letter) });
  level.show();
  await step(100);
});
afterEach(() => {
  vi.unstubAllGlobals();
  return leaveGame(line);
});

/** The player speaks until the microphone closes. */
async function speak() {
  tap(level.startRecord);
  await step();
  // One block of 128 loud samples is heard, then step(3100) runs past the end of the recording, so
  // the upload is waiting when this returns.
  microphone.hear(new Float32Array(128).fill(0.5));
  await step(3100);
}
async function judge(SuggestedScore: number, FRate = 0) {
  uploads.answer({ Code: 200, FRate, Phone: { SuggestedScore, AudioUrl: 'mine.wav' } });
  await step();
}
const choose = (index: number) => tap(level.letterList.shownCells[index]);
const isHand = (part: GameNode) => part instanceof SkeletonBox;
const colours = () => level.letterList.shownCells.map(({ itemTxt }) => itemTxt.strokeColor);
const flowers = () => [level.flower1, level.flower2, level.flower3].filter(({ visible }) => visible).length;

it('counts from the score that is kept, not from the one that is shown', async () => {
  // 59.6 is rounded to 60 for the text, yet the letter stays blue, because its colour comes from
  // the unrounded score.
  expect([level.scoreTxt.text, colours()[0]]).toEqual(['60', BLUE]);
  await speak();
  await judge(60, 50);
  expect([colours()[0], flowers(), level.resultTxt.text, level.yRateTxt.text]).toEqual([
    ...[GREEN, 1, '读出来啦！再听一遍，学一学口型吧。', '进度：50%'],
  ]);
  await step(1100);
  await speak();
  // 59 is below the kept 60, so the number stays, while flowers and advice speak of this last try.
  await judge(59);
  expect([level.scoreTxt.text, flowers(), level.resultTxt.text]).toEqual([
    ...['60', 0, '发音不太标准哦，再读一次试试吧。'],
  ]);
});

it('gives a score to the letter that was said, whichever is looked at by then', async () => {
  await speak();
  // B is chosen while the upload for A is still unanswered. The 88 must turn A green and leave the
  // view of B at 0, with no flowers and no result text.
  choose(1);
  await judge(88);
  expect(colours()).toEqual([GREEN, BLUE]);
  expect([level.scoreTxt.text, flowers(), level.resultTxt.visible]).toEqual(['0', 0, false]);
  expect(uploads.sent.map(({ fields }) => fields.Id)).toEqual(['1']);
});

it('forgets what is being said when another letter is chosen', async () => {
  tap(level.startRecord);
  // step(1100) is well inside a recording, so the choice cuts it off; step(5000) then proves that
  // nothing is sent later.
  await step(1100);
  choose(1);
  await step(5000);
  expect([uploads.sent, microphone.open, level.startTxt.text]).toEqual([[], 0, '开始录音']);
  await speak();
  expect(uploads.sent[0].fields.Id).toBe('2');
});

it.each([
  ['an error page', () => uploads.answer('<html>'), '评测异常，请重试。'],
  ['no judgement', () => uploads.answer({ Code: 200, FRate: 0 }), '评测异常，请重试。'],
])('lets the player try again after %s', async (_, fail, text) => {
  await speak();
  fail();
  await step();
  expect([level.resultTxt.text, level.loadingTxt.visible]).toEqual([text, false]);
  // A second upload shows that the failure left the record button usable.
  await speak();
  expect(uploads.sent).toHaveLength(2);
});

it('tells a child without a microphone what to do, and lets it go on looking', async () => {
  // This replaces the fake microphone of beforeEach, so it has to come before the tap.
  noMicrophone();
  const heard = hearSounds();
  const play = vi.spyOn(CustomVideo.prototype, 'play');
  tap(level.startRecord);
  await step(100);
  const dialog = screens.find('MicrophoneDialog') as MicrophoneDialog;
  expect(dialog.goOnTxt.text).toContain('先看一看，听一听吧！');
  dialog.close();
  uploads.answer({ Code: 200, FRate: 0, Phone: { SuggestedScore: 0, AudioUrl: '' } });
  await step(500);
  expect([level.resultTxt.text, heard.at(-1)?.path]).toEqual([
    '麦克风没有打开，先看一看，听一听吧！',
    'sound/aside/langdu/look.wav',
  ]);
  expect(play).toHaveBeenCalledTimes(1);
  // Gives the index of the cell that carries the hand, or -1 when none does.
  const called = () => level.letterList.shownCells.findIndex((cell) => cell.children.some(isHand));
  expect(called()).toBe(1);
  choose(1);
  // All letters were looked at.
  expect([called(), level.closeBtn.children.some(isHand)]).toEqual([-1, true]);
  expect(level.letterList.shownCells[1].itembg.skin).toContain('选中');
});
