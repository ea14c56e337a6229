/*
 * Plays films in the video player and its dialogs, with simulated taps, a scripted server line and
 * time moved on by step. A film begins in two stages: setUrl sends a request for a signed address,
 * and the film is made once the line has answered it, so tests call setUrl, then sign, then step.
 * The line, the films and the collected tips are renewed before each test and read by the
 * expectations. The signed film lasts 100 seconds, which makes times and places on the bar easy to
 * work out.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { WebDialog } from '../../src/app/dialogs/WebDialog';
import { Tool } from '../../src/app/Tool';
import { GameData } from '../../src/core/GameData';
import { storage } from '../../src/core/storage';
import { page } from '../../src/engine/page';
import { setPageFrames } from '../../src/engine/pageFrame';
import { Dialog, Screen } from '../../src/engine/screen';
import { music } from '../../src/engine/sound/sounds';
import { screens } from '../../src/engine/stack';
import { stage } from '../../src/engine/stage';
import { CustomVideo } from '../../src/widgets/video/CustomVideo';
import { VideoDialog } from '../../src/widgets/video/VideoDialog';
import { WebVideoDialog } from '../../src/widgets/video/WebVideoDialog';
import { openLine } from '../service/line';
import { step, useFiles } from '../support/engine';
import { useFilms } from '../support/films';
import { lift, move, press, tap } from '../support/player';

const COURSE = 'assets/videos/course/3.mp4';
/**
 * What the player must hand to the film: a plain space in the path, while the %20 in the query
 * stays as it was sent.
 */
const SIGNED = 'https://films.test/a song.mp4?sign=a%20b';
const LIVE = 'https://films.test/live.mp4';

GameData.userInfoModule = { roleId: 101 } as never;

let line: ReturnType<typeof openLine>;
let films: ReturnType<typeof useFilms>;
let tips: string[];

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  tips = [];
  vi.spyOn(Tool, 'tip').mockImplementation((text) => void tips.push(text));
  useFiles({});
  line = openLine();
  // An address that is not listed here, such as missing.mp4, ends in a loading error.
  films = useFilms({ [SIGNED]: { duration: 100 }, [LIVE]: { duration: 0 } });
  // The lists are copied first, so a destroy that takes a node out of them cannot make the loop
  // skip its neighbour.
  for (const node of [...screens.screens, ...screens.top.children, ...stage.children])
    if (node instanceof Screen) node.destroy();
  stage.resize(1300, 700);
});

/**
 * The line sends the path with its space as %20. Only the first match is replaced, so the query is
 * left alone.
 */
const sign = (ObjUri = SIGNED.replace('a song', 'a%20song')) => line.answer({ Data: { ObjUri } });

/**
 * setUrl has to come first, since sign answers a request that is already waiting. Without an
 * address, sign falls back to its own default. The last 100 ms let the film load, and a film that
 * starts by itself is already running when the test goes on.
 */
async function open(player = new CustomVideo(1300, 600), address?: string) {
  stage.addChild(player);
  player.setUrl(COURSE);
  sign(address);
  await step(100);
  return player;
}

it('asks for a signed address and decodes only its path', async () => {
  const player = await open();
  player.setUrl('assets/videos/eyeDefend.mp4');
  expect(line.sent()).toEqual([
    { Path: 'Account.GetOssCdnUrl', ObjKey: COURSE },
    { Path: 'Account.GetOssUrl', ObjKey: 'assets/videos/eyeDefend.mp4' },
  ]);
  // The second request is still unanswered here, so the one film is that of the first address.
  expect(films.map(({ address }) => address)).toEqual([SIGNED]);
  line.answer({ Code: 500 });
  await step();
  const failed = '视频加载错误，请重试';
  // A refusal shows both as a tip and on the player, and the length of the earlier film, 100,
  // falls back to 0.
  expect([tips, player.loadingTxt.text, player.isPlaying, player.totalTime]).toEqual([
    [failed],
    failed,
    false,
    0,
  ]);
});

it('shows the film of the newest address alone, and none after its end', async () => {
  const player = stage.addChild(new CustomVideo(1300, 600));
  player.setUrl(COURSE);
  player.setUrl('assets/videos/eyeDefend.mp4');
  // This answers the older request after a newer one was sent, so its address must be dropped.
  line.answer({ Data: { ObjUri: LIVE } }, 'Account.GetOssCdnUrl');
  await step();
  expect(films).toHaveLength(0);
  // The newer request is still open now. Its answer must bring neither a film nor a tip to a
  // destroyed player.
  player.destroy();
  sign();
  await step(2000);
  expect([films.length, tips]).toEqual([0, []]);
});

it('the pet keeps a child company who waits for long, until the first picture; after a fault the film can be asked for again', async () => {
  const player = stage.addChild(new CustomVideo(1300, 600));
  const seen = () => [player.waitingBox.children.length, player.loadingTxt.text, player.againBox.visible];
  // One player goes through both cases, so the second pass also proves that setUrl clears what the
  // first one left behind.
  for (const [address, after] of [
    [SIGNED, [0, '', false]],
    ['https://films.test/missing.mp4', [1, '视频加载错误，请重试', true]],
  ] as const) {
    player.setUrl(COURSE);
    await step(300);
    expect(seen()).toEqual([0, '视频加载中...', false]);
    await step(5000);
    expect(seen()).toEqual([1, '马上就来…', false]);
    sign(address);
    await step(100);
    expect(seen()).toEqual(after);
  }
  // The retry resets the display at once, before a new address has come.
  tap(player.againBtn);
  expect(seen()).toEqual([0, '视频加载中...', false]);
});

it('begins where it was asked to while its address was on the way', async () => {
  const player = stage.addChild(new CustomVideo(1300, 600));
  player.setUrl(COURSE);
  // There is no film yet, so the player must keep the 30 and use it after loading: 30 and 2
  // seconds of playing make about 32. Zero digits of precision allow a difference below 0.5.
  player.currentTime = 30;
  sign();
  await step(2000);
  expect(player.currentTime).toBeCloseTo(32, 0);
});

it('stays still when it was paused before it could play', async () => {
  const player = stage.addChild(new CustomVideo(1300, 600));
  player.setUrl(COURSE);
  // The pause has to outlast the loading, or the film would start as soon as it is ready.
  player.pause();
  sign();
  await step(1000);
  expect([player.isPlaying, player.playBox.visible]).toEqual([false, true]);
  tap(player.playBox);
  await step(1000);
  expect(player.currentTime).toBeCloseTo(1, 0);
});

it('plays, pauses where it is, and tells its end', async () => {
  const player = await open();
  const ended = vi.fn();
  player.on('playEnd', ended, {});
  // With the 100 ms from open this makes about 12.5 seconds, shown as 00:12; the length of 100
  // seconds reads 01:40.
  await step(12_400);
  expect([player.isPlaying, player.timeTxt.text]).toEqual([true, '00:12 / 01:40']);
  tap(player.playBtn);
  await step(5000);
  expect([player.currentTime, player.playBox.visible]).toEqual([expect.closeTo(12.4, 0), true]);
  tap(player.playBox);
  await step(1000);
  expect([player.currentTime, player.playBox.visible]).toEqual([expect.closeTo(13.4, 0), false]);
  // The end is some 87 seconds away, so a repeated playEnd would be counted too.
  await step(100_000);
  expect([ended.mock.calls.length, player.isPlaying]).toEqual([1, false]);
});

it('is wound by a tap on the bar without starting, and by its marker with starting', async () => {
  // The false keeps the loaded film from starting by itself.
  const player = await open(new CustomVideo(650, 300, true, false));
  expect(player.isPlaying).toBe(false);
  // The tap lands in the middle of the bar, and half of 100 seconds is 50.
  tap(player.timebarBg);
  expect([player.currentTime, player.isPlaying, player.controlBox.visible]).toEqual([50, false, true]);
  press(player.posflag);
  // A quarter of the width stands for a quarter of the film, 25 seconds.
  const quarter = player.timebarBg.toStage(player.timebarBg.width / 4, 300);
  move(quarter);
  lift(quarter);
  expect([player.currentTime, player.timeTxt.text, player.isPlaying]).toEqual([25, '00:25 / 01:40', true]);
});

it('hides its controls at a tap on the picture, never at one on a button', async () => {
  const player = await open();
  tap(player.playBtn);
  expect(player.controlBox.visible).toBe(true);
  tap({ x: 100, y: 100 });
  expect(player.controlBox.visible).toBe(false);
  tap({ x: 100, y: 100 });
  // Outside of the full screen the top strip stays hidden even when the controls come back.
  expect([player.controlBox.visible, player.topSp.visible]).toEqual([true, false]);
});

it('a film that always fills the stage begins without bars, but with a way back', async () => {
  const player = await open(new CustomVideo(650, 300, true, true, '', true));
  const bars = () => [player.topSp, player.topbg, player.controlBox].map(({ visible }) => visible);
  expect([player.isfullscreen, bars()]).toEqual([true, [true, false, false]]);
  tap({ x: 100, y: 200 });
  expect(bars()).toEqual([true, true, true]);
});

it('fills the stage above all dialogs, and returns to where it was', async () => {
  stage.resize(2400, 1080);
  const dialog = new Dialog();
  dialog.popup({ effect: false });
  // The player must live in the dialog to be returned to it, so open, which puts it on the stage,
  // is not used.
  const player = dialog.addChild(new CustomVideo(600, 400));
  Object.assign(player, { x: 40, y: 30 });
  const states = vi.fn();
  player.on('full-set', states, {});
  player.setUrl(COURSE);
  sign();
  await step(100);
  tap(player.fullscreenBtn);
  expect(player.parent === screens.top).toBe(true);
  // The stage changes while the film fills it, so the player has to follow instead of keeping the
  // size it took at the tap.
  stage.resize(1000, 700);
  const { x, y, width, height } = player.rectIn();
  expect([x, y, width, height].map(Math.round)).toEqual([0, 0, 1000, 700]);
  expect(player.topSp.visible).toBe(true);
  tap(player.backBtn);
  expect([player.parent === dialog, player.x, player.y, player.width, player.height, player.scaleX]).toEqual([
    true,
    ...[40, 30, 600, 400, 1],
  ]);
  expect(states.mock.calls).toEqual([[true], [false]]);
  dialog.close();
});

it('ends on the full screen with its controls, and can be seen again', async () => {
  const player = await open();
  tap(player.fullscreenBtn);
  const seen = () => [player.controlBox, player.playBox].map(({ visible }) => visible);
  // Four seconds without a touch hide the controls. The end must bring them back, and the next tap
  // starts from 0 again.
  await step(4000);
  expect(seen()).toEqual([false, false]);
  await step(100_000);
  expect(seen()).toEqual([true, true]);
  tap(player.playBox);
  await step(1000);
  expect(player.currentTime).toBeCloseTo(1, 0);
});

it('takes a film without a length, and a missing one', async () => {
  const player = await open(undefined, LIVE);
  // With a length of 0 a place on the bar means no time: the marker stays at 0 and the film plays
  // on.
  tap(player.timebarBg);
  await step(3500);
  expect(player.timeTxt.text).toMatch(/^00:0[23] \/ 00:00$/);
  expect([player.posflag.x, player.isPlaying]).toEqual([0, true]);
  player.setUrl(COURSE);
  sign('https://films.test/missing.mp4');
  await step(100);
  expect([player.isPlaying, player.loadingTxt.visible]).toEqual([false, true]);
});

it('goes on in a web page of its own', async () => {
  const player = await open();
  const opened = vi.spyOn(page, 'open');
  player.parentDialog = { close: vi.fn() };
  player.onFullScreen();
  tap(player.tryOther);
  // The space is encoded again for the page, but the %20 of the query must not turn into %2520.
  expect(opened).toHaveBeenCalledWith('https://films.test/a%20song.mp4?sign=a%20b');
  expect([player.isPlaying, player.autoPlay]).toEqual([false, false]);
  expect(player.parentDialog.close).toHaveBeenCalledOnce();
});

it('a dialog with a full film hides all else, and its back button brings it back with the music', async () => {
  storage.setItem('bgmValue', '60');
  const other = new Dialog();
  other.name = 'RoleInfoDialog';
  other.popup({ effect: false });
  const dialog = new VideoDialog(COURSE, false, '字母歌曲', true);
  dialog.popup();
  sign();
  await step(100);
  // The film lies above the dialogs, so even its own dialog and the mask are hidden. The stored 60
  // returns as a volume of 0.6 after the back button.
  expect([other.visible, dialog.visible, screens.maskVisible, music.volume]).toEqual([
    false,
    false,
    false,
    0,
  ]);
  tap(dialog.videoElement.backBtn);
  expect([dialog.isClose, other.visible, screens.maskVisible, music.volume]).toEqual([true, true, true, 0.6]);
  expect(screens.top.children.some((child) => child instanceof CustomVideo)).toBe(false);
});

it('a reward waits for the end of the film', async () => {
  const dialog = new VideoDialog(COURSE, { Coin: 100 });
  dialog.popup();
  sign();
  await step(100);
  tap(dialog.closeBtn);
  const question = screens.find<Dialog>('ConfirmDialog');
  expect([dialog.isClose, !!question]).toEqual([false, true]);
  question?.destroy();
  // The question went away unanswered, so the dialog is still open. 101 seconds take the film past
  // its end, and now the same button closes the dialog and brings the reward.
  await step(101_000);
  tap(dialog.closeBtn);
  expect([dialog.isClose, !!screens.find('RewardDialog')]).toEqual([true, true]);
});

it('web pages open over their part of the stage, and only those of the web', async () => {
  const shown: string[] = [];
  const remove = vi.fn();
  setPageFrames(() => ({ show: (address) => shown.push(address), remove }));
  storage.setItem('bgmValue', '40');
  const film = new WebVideoDialog('https://films.test/a song.mp4?sign=a%20b', '关于词屿');
  film.popup();
  expect([film.titleImg.text, music.volume]).toEqual(['关于词屿', 0]);
  film.close();
  const legal = new WebDialog('隐私政策', 'javascript:alert(1)');
  legal.popup({ effect: false });
  tap(legal.closeBtn);
  await step(500);
  // Empty addresses are left out, so this lists what was really loaded: the web address, and not
  // the javascript: one.
  expect(shown.filter(Boolean)).toEqual(['https://films.test/a%20song.mp4?sign=a%20b']);
  expect([music.volume, remove.mock.calls.length]).toEqual([0.4, 2]);
});
