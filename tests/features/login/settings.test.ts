/*
 * Opens the settings dialog, works its buttons and checks the panels, GameData, the stored keys
 * and what reached the login server. A test goes through open, which pops the dialog up and
 * replies to 'Account.Info' with the profile that beforeEach has just built. The line, the tip spy
 * and the list of opened screens are shared by the whole module, so they are emptied or given
 * fresh answers between tests. Time moves by step, and an expectation holds only after the wait
 * before it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { openResetWindow } from '../../../src/core/resetWindow';
import { storage } from '../../../src/core/storage';
import { page } from '../../../src/engine/page';
import { View } from '../../../src/engine/screen';
import { music } from '../../../src/engine/sound/sounds';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { NewSettingDialog } from '../../../src/features/login/settings/NewSettingDialog';
import { depthOf } from '../../../src/features/login/settings/WeekChart';
import '../../../src/service/PbServiceManager';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { credentialStore } from '../../../src/features/login/credentialStore';
import { tellLeft } from '../../../src/features/login/recallPlayers';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { SoundUtil } from '../../../src/sound/SoundUtil';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { loginServer } from './loginServer';

GameConfig.init();
useFiles({});
hearSounds();

/**
 * Removed before each test. A test that writes another key, such as 'left' or 'userName', can't
 * count on this list to clear it.
 */
const KEYS = ['bgmOn', 'soundOn', 'useUS', 'guideEndTime', 'LoginToken', 'bgmValue'] as const;
const opened: unknown[][] = [];
const line = openLine();
const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
let profile: Record<string, unknown>;
let server: ReturnType<typeof loginServer>;

/**
 * Takes the place of the screens that the dialog opens. Each construction adds one entry with its
 * arguments, so the length of the list counts openings and [[7]] means one screen built with 7.
 */
class Opened extends View {
  constructor(...args: unknown[]) {
    super();
    opened.push(args);
  }
}

beforeEach(() => {
  server = loginServer();
  // A path without an answer stays pending until its request is aborted, so logout gets one up
  // front. Answers are looked up at each request, which lets a test replace this one later.
  server.answers.logout = { Code: 200 };
  for (const key of KEYS) storage.removeItem(key);
  // Emptied in place, because Opened keeps pushing to this same array.
  opened.length = 0;
  tip.mockClear();
  const player = { AccountId: 7, RealName: '小明', Level: 3, Exp: 5, RoleId: 102, Coin: 10_001 };
  profile = {
    UserInfo: player,
    WordNums: { GameMode1Num: 3000 },
    StudyTime: 61,
    WeekDayTimeReport: [
      { Day: '2026-12-21', TotalTime: 0 },
      { Day: '2026-12-22', TotalTime: 150 },
    ],
  };
  Object.assign(GameData, { Mobile: '未知', nowBigID: 1, nowSmallID: 23, ParentId: 0 });
  GameData.userInfoModule = { accountId: 7, roleId: 102 } as never;
  GameData.accountInfoModule = { accountId: 7, coin: 10_000, realName: '' } as never;
  // Resolves to the class, not to an instance, so whoever opens the screen constructs it and
  // thereby leaves an entry in opened.
  const load = async () => Opened;
  setScreens({ BindPhoneDialog: { load }, ResetAccountDialog: { load }, RoleView: { load } });
});
afterEach(async () => {
  // Screens outlive a test unless they are closed here, and later tests look up the last dialog in
  // the same list. The wait gives closing its time before the next test begins.
  for (const screen of screens.screens.reverse()) screen.close();
  await step(500);
});

/**
 * The reply comes after popup, when the dialog is there to take it. Without a tab the constructor
 * gets undefined and decides for itself what to show.
 */
async function open(tab?: number) {
  const dialog = new NewSettingDialog(tab);
  dialog.popup();
  line.answer(profile, 'Account.Info');
  await step(400);
  return dialog;
}

// Each row holds the tab number, the visibility of the account, sound and study panels in that
// order, and the tab that is marked. Number 5 shows the same panel as 2 but marks none of the four
// tabs.
it.each([
  [0, [true, false, false], 'studyTab'],
  [2, [false, false, true], 'accountTab'],
  [5, [false, false, true], undefined],
])('opened on tab %i it shows one panel and marks its tab', async (tab, shown, marked) => {
  const dialog = await open(tab);
  const { accountBox, soundBox, studySetBox } = dialog;
  expect([accountBox, soundBox, studySetBox].map(({ visible }) => visible)).toEqual(shown);
  const tabs = ['studyTab', 'soundTab', 'accountTab', 'aboutTab'] as const;
  expect(tabs.filter((name) => dialog[name].child('focusImg')?.visible)).toEqual(marked ? [marked] : []);
});

it('shows what the server tells of the player', async () => {
  const { accountBox: ui } = await open();
  // StudyTime counts minutes, so 61 reads as one hour and one minute. The Mobile value '未知' stands
  // for no phone, which gives the hint in phoneTxt and keeps bindPhone visible.
  expect(
    [ui.accountNameTxt, ui.roletitleTxt, ui.wordLevelTxt, ui.studyTimeTxt, ui.totalTimeTxt, ui.phoneTxt].map(
      ({ text }) => text,
    ),
  ).toEqual(['小明', '词屿小童', '魔法森林(23/25)', '01时01分', '150', '暂未绑定手机号']);
  expect([ui.wordPos.x, ui.currentWordTxt.text, ui.bindPhone.visible]).toEqual([745, '3000', true]);
  expect(ui.faceImg.skin).toContain('/102.png');
  expect(ui.headBox.skin).toContain('/800.png');
});

it('a chart with two days has one line, and tells of a day that is tapped', async () => {
  // The depth falls by 3 for each minute: 360 - 3 * 60 = 180, and 120 minutes reach 0. At 150 the
  // sum would be -90, but it is held at 0.
  expect([0, 60, 120, 150].map((TotalTime) => depthOf({ Day: '', TotalTime }))).toEqual([360, 180, 0, 0]);
  const { accountBox: ui } = await open();
  expect(ui.lineSp.children.length).toBe(1);
  // Scrolling comes before toStage, since the place of the cell on the stage depends on it.
  ui.panel.scrollTo(0, 514);
  const point = ui.informationList.cellAt(1)?.child('wrongImg');
  if (point) tap(point.toStage(15, 10));
  expect([ui.timeTip.visible, ui.timeTxt.text]).toEqual([true, '学习时长:150分钟']);
  tap(ui.timeTableBox.toStage(600, 300));
  expect(ui.timeTip.visible).toBe(false);
});

it('takes changes of name and report from the server while it is open', async () => {
  const { accountBox: ui } = await open();
  line.answer({ Data: { RealName: '小红' } }, 'Account.EditRealName');
  // An empty reply is enough to count as subscribed: ParentId goes from the 0 of beforeEach to 1.
  line.answer({}, 'Account.WechatFocus');
  expect([ui.accountNameTxt.text, ui.reportTxt.text, GameData.ParentId]).toEqual(['小红', '已订阅', 1]);
});

it('sound switches count at once and are remembered', async () => {
  // Stored before the dialog opens, so that music starts out switched off and the tap on bgmSwitch
  // further down turns it on.
  storage.setItem('bgmOn', '0');
  const { soundBox: ui } = await open(1);
  tap(ui.soundSwitch);
  tap(ui.usukSwitch);
  // One tap on the sound switch turns off effects and voices together and sets soundSet to 0. The
  // last value belongs to the other switch.
  expect([GameData.playSound, GameData.playAside, GameData.soundSet, GameData.useUS]).toEqual([
    false,
    false,
    0,
    false,
  ]);
  // getItem is passed without its object and gets the index as a second argument, so it must work
  // without "this" and ignore extras.
  expect((['soundOn', 'useUS'] as const).map(storage.getItem)).toEqual(['0', '0']);
  tap(ui.soundSwitch);
  expect([GameData.playSound, GameData.playAside, GameData.soundSet]).toEqual([true, true, 1]);
  tap(ui.usBtn);
  tap(ui.ukBtn, 250);
  expect(GameData.useUS).toBe(false);

  // Starting from 0 proves that the switch itself brings the volume to 0.5, with bgmValue removed
  // before the test.
  music.volume = 0;
  tap(ui.bgmSwitch);
  expect([SoundUtil.currSoundChannel?.path, music.volume]).toEqual([SoundUtil.MusicEnum.Big_Home, 0.5]);
});

it('counts down until the account can no longer start over', async () => {
  openResetWindow();
  // 3,570,000 ms are 59 minutes and 30 seconds, which leaves 30 seconds of the hour. Opening takes
  // 400 ms of them, so the text may show 29 or 30.
  storage.setItem('guideEndTime', String(wallClock.now() - 3_570_000));
  const { studySetBox: ui } = await open(2);
  // Kept before the time runs out, because the box can't be found through its own parent once it
  // is taken out.
  const rows = ui.resetAccountBox.parent;
  expect(ui.resetTimeTxt.text).toMatch(/^倒计时：00:(29|30)$/);
  await step(31_000);
  expect([rows?.children.includes(ui.resetAccountBox), storage.getItem('guideEndTime')]).toEqual([
    false,
    null,
  ]);
});

it('one tap at a time opens a dialog', async () => {
  openResetWindow();
  const { studySetBox: ui } = await open(2);
  tap(ui.resetAccountBtn);
  // Emitted on the button itself, so the click arrives whatever lies above it. It comes while the
  // first dialog is being opened and must be dropped; the same click 300 ms later counts.
  ui.bindPhoneBtn.emit('click');
  await step(100);
  expect(opened.length).toBe(1);
  await step(200);
  ui.bindPhoneBtn.emit('click');
  await step(100);
  expect(opened.length).toBe(2);
});

it('a new role takes more than 10000 coins', async () => {
  const dialog = await open(2);
  // Set after open, whose reply carries a Coin of its own. The limit is exclusive: 10,000 is
  // refused with a tip, 10,001 goes on to the question.
  GameData.userInfoModule.coin = 10_000;
  tap(dialog.studySetBox.changeBtn);
  expect(tip).toHaveBeenCalledWith('金币不足');
  GameData.userInfoModule.coin = 10_001;
  tap(dialog.studySetBox.changeBtn);
  await step(400);
  tap((screens.dialogs.at(-1) as ConfirmDialog).okBtn);
  await step(400);
  // Exactly one screen was opened, with the account id 7, and the settings dialog has closed.
  expect([opened, dialog.isClose]).toEqual([[[7]], true]);
});

it('logging out waits for results on their way, and asks when the line stays dead', async () => {
  storage.setItem('LoginToken', 'secret');
  GameData.LOGIN_TOKEN = 'secret';
  const reload = vi.spyOn(page, 'reload').mockClear();
  // Pretends that results are still on their way, which holds the logout back until the spy is
  // restored.
  const unsaved = vi.spyOn(page, 'hasUnsaved').mockReturnValue(true);
  const { studySetBox: ui } = await open(2);
  // In this question cancelBtn is the one that logs out, while okBtn stays.
  const logOut = async () => {
    ui.logoutBtn.emit('click');
    await step(400);
    tap((screens.dialogs.at(-1) as ConfirmDialog).cancelBtn);
    await step(1000);
  };
  await logOut();
  expect([storage.getItem('LoginToken'), reload.mock.calls.length]).toEqual(['secret', 0]);
  await step(25_000);
  const question = screens.dialogs.at(-1) as ConfirmDialog;
  expect(question.msgTxt.text).toContain('没有保存');
  // Closing without a choice leaves the player logged in, so the logout can be tried a second
  // time.
  question.close();
  await step(400);
  await logOut();
  // From here hasUnsaved gives its real answer, and the logout that was waiting must finish within
  // 200 ms.
  unsaved.mockRestore();
  await step(200);
  expect([storage.getItem('LoginToken'), reload.mock.calls.length]).toEqual([null, 1]);
  reload.mockRestore();
});

it('logging out forgets the login, here and on the server, and starts the game anew', async () => {
  storage.setItem('LoginToken', 'secret');
  GameData.LOGIN_TOKEN = 'secret';
  const reload = vi.spyOn(page, 'reload');
  const { studySetBox: ui } = await open(2);
  // The order matters: okBtn keeps the token, so the second round still has one to forget. The
  // reloads are a running total, 0 and then 1.
  for (const [button, token, reloads] of [
    ['okBtn', 'secret', 0],
    ['cancelBtn', null, 1],
  ] as const) {
    ui.logoutBtn.emit('click');
    await step(400);
    tap((screens.dialogs.at(-1) as ConfirmDialog)[button]);
    await step(400);
    expect([storage.getItem('LoginToken'), reload.mock.calls.length]).toEqual([token, reloads]);
  }
  const told = server.asked.filter(({ path }) => path === 'logout');
  // Two questions but one request: staying tells the server nothing. The body may hold more fields
  // than the token.
  expect(told.map(({ body }) => body)).toEqual([expect.objectContaining({ LoginToken: 'secret' })]);
});

it('a logout that the server could not hear is told at the next start', async () => {
  storage.setItem('left', '{"LoginToken":"left"}');
  // 'left' is stored once for all three rounds. A broken connection and a Code of 500 both keep it
  // for another try, and only the 200 removes it, so that round must come last.
  for (const [answer, kept] of [
    ['down', true],
    [{ Code: 500 }, true],
    [{ Code: 200 }, false],
  ] as const) {
    server.answers.logout = answer;
    tellLeft();
    await step(100);
    expect(!!storage.getItem('left')).toBe(kept);
  }
});

it('who logs out reads the password once more, or how to get one, unless a phone lets them in', async () => {
  const { studySetBox: ui } = await open(2);
  // Replaces the whole player, clicks logout and returns the text of the question. Closing it
  // without a choice keeps the login for the next call.
  const asked = async (player: object, Mobile = '未知') => {
    Object.assign(GameData, { userInfoModule: player, Mobile });
    ui.logoutBtn.emit('click');
    await step(400);
    const question = screens.dialogs.at(-1) as ConfirmDialog;
    question.close();
    await step(400);
    return question.msgTxt.text;
  };
  // The password is shown only when this name equals the accountName of the player. For another
  // name the text tells how to reset it, and with a phone number it leaves that out.
  storage.setItem('userName', 'ab123');
  await credentialStore.write('482913', true);
  expect(await asked({ accountName: 'ab123' })).toContain('482913');
  const other = await asked({ accountName: 'cd456' });
  expect([other.includes('482913'), other.includes('重置密码')]).toEqual([false, true]);
  expect(await asked({ accountName: 'cd456' }, '13800138000')).not.toContain('重置密码');
});
