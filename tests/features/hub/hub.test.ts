/*
 * Plays the hub through taps, server messages and passing time, and checks what it shows, what it
 * asks of the server and which screens it opens. Most target screens are replaced by bare views
 * that write their name and arguments into opened, while ConfirmDialog and the bubbles of the
 * guide are looked up in the stack. The tests share opened, the tips and the stored mark of the
 * study hint, so the hook after each test clears them once the screens are gone.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { guide } from '../../../content/texts/guide';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import { nodeAt } from '../../../src/engine/pointer';
import { View } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { MessageManager } from '../../../src/net/MessageManager';
import type { Friend } from '../../../src/net/protocol/friends';
import { setShell } from '../../../src/net/shell';
import { PbServiceManager } from '../../../src/service/PbServiceManager';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { comeHome, leave, logIn } from './home';
import { asked, sent, server, tell, tip } from './server';

useFiles({ 'json/tutorial.json': guide() });
hearSounds();

/** Notes what was opened, in place of the real screens. */
const opened: unknown[] = [];
/**
 * The note is written in the constructor, so an entry in opened proves that the screen was built
 * and with which arguments, not that it is still there.
 */
const screen = (name: string) => ({
  load: async () =>
    class extends View {
      constructor(...args: unknown[]) {
        super();
        this.name = name;
        this.mouseThrough = true;
        opened.push([name, ...args]);
      }
    },
});
const NAMES = [
  'StudyEntryDialog',
  'WorldMap',
  'WordBossDialog',
  'BagDialog',
  'NewbieGiftDialog',
  'InviteeRewardDialog',
  'OnlineRewardDialog',
  'CardWarHomeView',
  'EggHatchDialog',
];
setScreens(Object.fromEntries(NAMES.map((name) => [name, screen(name)])));

afterEach(async () => {
  await leave();
  opened.length = 0;
  tip.mockClear();
  storage.removeItem('showStudyTip');
});

/**
 * Finds the bubbles of the guide by name, such as TalkBox and GuideDialog. An empty list means
 * that the guide is silent.
 */
const talking = () => screens.screens.map(({ name }) => name).filter((name) => /Talk|Guide/.test(name));

it('asks in its order, shows the player, and uncovers the island', async () => {
  const hub = await comeHome();
  expect(asked.map(({ Path }) => Path)).toEqual([
    'Account.Info',
    'MyFriend.ApplyListCompress',
    'MySpace.Info',
    'MySpace.EventLogs',
    'SysNotice.List',
    'Ach.Info',
    'Account.NewbieTask',
    'InviteeReward.GetInviteeRewards',
  ]);
  const { userName, powerTxt, levelTxt, coinLabel, diamondLabel, aliveTxt } = hub;
  expect([userName, powerTxt, levelTxt, coinLabel, diamondLabel, aliveTxt].map(({ text }) => text)).toEqual([
    '小明',
    '战力值：900',
    '20',
    '500',
    '20',
    '50/50',
  ]);
  // Ach.Info and Account.NewbieTask have no answer in the table at this point, so the hub must
  // uncover itself without waiting for them.
  expect(screens.cover(hub)).toBe(false);
  expect([hub.studyTip.visible, hub.opearateMask.visible, hub.hornSp.visible]).toEqual([true, false, false]);
  expect(talking()).toEqual([]);
});

it('sees when a player comes home whether a gift was earned, and has a dot on the way to it', async () => {
  const hub = await comeHome();
  expect(hub.taskRedPoint.visible).toBe(false);
  // The answer changes after the hub has opened, so the dot can appear only if the hub asks again
  // when the view above it closes.
  server['Account.NewbieTask'] = { NewbieTask: { Tasks: [{ Id: 2, Status: 1000 }] } };
  const away = new View();
  away.show();
  await step(400);
  away.close();
  await step(400);
  expect(hub.taskRedPoint.visible).toBe(true);
});

it('leads a new player from the greeting to the study button', async () => {
  const hub = await comeHome({ step: 0, level: 1 });
  // comeHome has set isInGuide to true beforehand. It stays so during the greeting, together with
  // the mask, and closing the greeting clears both and reports step 2001.
  expect([talking(), GameData.isInGuide, hub.opearateMask.visible]).toEqual([['TalkBox'], true, true]);
  screens.find('TalkBox')?.close();
  await step(400);
  expect([talking(), GameData.isInGuide, hub.opearateMask.visible]).toEqual([['GuideDialog'], false, false]);
  expect(asked).toContainEqual({ Path: 'Account.Step', Step: 2001 });
  tap(hub.categorySprite);
  await step(400);
  expect([opened, talking()]).toEqual([[['StudyEntryDialog']], []]);
});

it.each([
  ['on the way to the words', 2007, 'GuideDialog', 1],
  ['home from the first rewards', 2009, 'TalkBox', 9],
])('leads a player who left the guide in the middle %s, without a greeting', async (_, kept, bubble, at) => {
  const hub = await comeHome({ step: kept, level: 1 });
  // The step kept by the server is turned into the guide's own count: 2007 goes on at 1 and 2009
  // at 9. isInGuide was true before the hub opened, so false shows that the hub itself has cleared
  // it.
  expect([talking(), GameData.guideStep, GameData.isInGuide]).toEqual([[bubble], at, false]);
  expect(hub.opearateMask.visible).toBe(false);
});

it('shows how the pet hatched to who left before the first rewards', async () => {
  await comeHome({ step: 2008, level: 5 });
  // Step 2008 lies between the two cases above: the hatching is shown first and the guide speaks
  // when that dialog has closed.
  expect([opened, talking()]).toEqual([[['EggHatchDialog', expect.any(Number)]], []]);
  screens.find('EggHatchDialog')?.close();
  await step(400);
  expect(talking()).toEqual(['GuideDialog']);
});

it('opens one screen at a time, and tells why a locked one stays closed', async () => {
  const hub = await comeHome({ level: 14 });
  // No time passes between the three taps. The first is refused with a tip, as level 14 is below
  // 15; the second starts to open the study dialog; the third comes while that is on its way and
  // must open nothing.
  tap(hub.worldBossBtn);
  tap(hub.categorySprite);
  tap(hub.mallBtn);
  await step(400);
  expect([opened, tip.mock.calls]).toEqual([[['StudyEntryDialog']], [['该功能15级才能解锁!']]]);
  expect([hub.lockNote.visible, hub.lockLevelTxt.text]).toEqual([true, 'Lv.14/15']);
  // Who has found the way to learning needs no finger any more.
  expect([hub.studyTip.visible, storage.getItem('showStudyTip')]).toEqual([false, '1']);
});

it('opens the way to learning by a tap on the hand beside it, but not where a menu has taken the hand away', async () => {
  const hub = await comeHome({ level: 14 });
  // The place is measured while the hand is visible and then used twice: with the tree menu open
  // something else or nothing is found there, and after a second tap on the tree has closed the
  // menu the hand is back.
  const at = hub.studyTip.toStage(hub.studyTip.width / 2, hub.studyTip.height / 2);
  tap(hub.treeArea);
  await step(600);
  expect([hub.treeMsgBox.visible, nodeAt(at.x, at.y) === hub.studyTip]).toEqual([true, false]);
  tap(hub.treeArea);
  await step(600);
  tap(at);
  await step(400);
  expect(opened).toEqual([['StudyEntryDialog']]);
});

it('wears the medals that the player has put on show', async () => {
  const hub = await comeHome();
  expect(hub.medalList.length).toBe(0);
  server['Account.UpdateMedalSet'] = { Data: '10101,10203' };
  await PbServiceManager.accountService.UpdateMedalSet(hub, { MedalSet: '10101,10203' });
  // The medals must appear from the answer to the hub's own request, in the order of the ids in
  // its text and without a new login.
  expect(hub.medalList.shownCells.map(({ icon }) => icon.skin)).toEqual([
    expect.stringContaining('/10101.png'),
    expect.stringContaining('/10203.png'),
  ]);
});

/**
 * Makes one day per flag, with DetailId counted from 1. gifts(2, 1, 0) has its first day claimed,
 * its second ready and its third still to come.
 */
const gifts = (...flags: number[]) => {
  const ActDetails = flags.map((RecFlag, i) => ({ DetailId: i + 1, RecFlag, Awards: {} }));
  return { Acts: [{ Id: 1, ActName: '新手豪礼', ActDetails }] };
};

it('calls from the folded menu while a friend has written, until that is read', async () => {
  const hub = await comeHome();
  // The first value is the dot on the button inside the menu, the second the sign on the folded
  // menu. Opening the menu hides the second, because the first can then be seen itself; folding it
  // again brings the sign back while something is unread.
  const calls = () => [hub.newMsgPoint.visible, hub.menuNews.visible];
  expect(calls()).toEqual([false, false]);
  tell('MyFriend.RecMessage', {});
  expect(calls()).toEqual([true, true]);
  tap(hub.menuBtn);
  expect(calls()).toEqual([true, false]);
  await step(600);
  tap(hub.menuBtn);
  const friends = (UnReadNum: number) =>
    MessageManager.sendMessage('MyFriend_List', [{ UnReadNum }] as Friend[]);
  friends(1);
  expect(calls()).toEqual([true, true]);
  friends(0);
  expect(calls()).toEqual([false, false]);
});

it('offers a gift that is ready, and goes on calling until it is claimed', async () => {
  const hub = await comeHome({ login: gifts(2, 1, 0) });
  expect(opened).toEqual([['NewbieGiftDialog']]);
  const isCalling = () => hub.newbiegiftBtn.child('newFlag')?.visible;
  expect(isCalling()).toBe(true);
  // Claiming is announced by this message alone, with no new login, and must end the call at once.
  // The later login replaces the flags, and the third day, now 1, makes the button call again.
  MessageManager.sendMessage('Act_RecAwards', {});
  expect(isCalling()).toBe(false);
  // The next morning the game is still open.
  logIn({ login: gifts(2, 2, 1) });
  expect([isCalling(), GameData.newbieGiftData?.ActDetails[2].RecFlag]).toEqual([true, 1]);
});

it('calls a player who has left a card war back to it, before any gift', async () => {
  await comeHome({ login: { ...gifts(2, 1, 0), WarId: 5 } });
  // A gift is ready as well, as the 1 among the flags says, but a WarId other than 0 goes first.
  // The question itself is not in opened because ConfirmDialog is none of the replaced screens.
  expect(opened).toEqual([]);
  tap((screens.find('ConfirmDialog') as ConfirmDialog).okBtn);
  await step(400);
  expect(opened).toEqual([['CardWarHomeView']]);
});

it('lets the opponent of a card war wait no longer when the player does not go back', async () => {
  await comeHome({ login: { WarId: 5 } });
  tap((screens.find('ConfirmDialog') as ConfirmDialog).cancelBtn);
  // Refusing must tell the server, with the WarId of the login sent as GameId.
  expect(sent('CardGame.OutGame')).toEqual([{ Path: 'CardGame.OutGame', GameId: 5 }]);
});

it.each([
  { PassFlag: 1, Score: 25, told: '你赢了！' },
  // The opponent never came.
  { PassFlag: 1, Score: 0, told: '这一局不计分哦' },
  { PassFlag: 0, Score: -15, told: '你没有回去，算输哦' },
])('tells a player how the card war ended that they did not go back to: $told', async (end) => {
  const { PassFlag, Score, told } = end;
  await comeHome({ login: { ...gifts(2, 1, 0), WarId: 5 } });
  // The war ends while the question is still open. The result comes as a tip, chosen by PassFlag
  // and by whether the score is 0, and the question must go away since there is nothing left to
  // return to.
  tell('CardGame.End', { Data: { PassFlag, LastBloods: {}, Awards: { Score }, Upgrade: 0 } });
  expect(tip.mock.calls).toEqual([[`词牌大作战结束了，${told}`]]);
  await step(400);
  expect(screens.find('ConfirmDialog')).toBeUndefined();
});

it('opens one gift at most by itself, first that of the friend who has invited the player', async () => {
  const login = gifts(1);
  const news = { 'InviteeReward.GetInviteeRewards': { Data: { is_claimed: 0 } } };
  // Both gifts could be offered here: the friend's is unclaimed and the first day's flag is 1.
  // Just the friend's may open.
  await comeHome({ login, news });
  expect(opened).toEqual([['InviteeRewardDialog']]);
  // The hook runs only after the whole test, so the first hub is removed here before a second one
  // opens. With step 0 the guide leads the player, and then neither gift opens by itself.
  await leave();
  opened.length = 0;
  await comeHome({ login, news, step: 0, level: 1 });
  expect(opened).toEqual([]);
});

it('tells of visits and news, each line of what it shows', async () => {
  const CreateTime = '2026-03-05 09:07:00';
  const hub = await comeHome({
    news: {
      'MySpace.EventLogs': { Data: [{ accountid: 9, RealName: '小红', EventType: 2, CreateTime }] },
      'SysNotice.List': { Data: [{ Title: '新岛屿', Content: 'img/functionShow/世界地图.png', CreateTime }] },
    },
  });
  const firstLine = () => {
    const { msgTxt, timeTxt, updateTxt, visitBtn } = hub.msgList.shownCells[0];
    return [msgTxt, timeTxt, updateTxt].map(({ text }) => text).concat(visitBtn.visible ? '前往' : '');
  };
  // The headline is the visit, as the notice of March is old by December. In the list the time
  // loses its year, its seconds and the leading zeros of month, day and hour: 03-05 09:07:00
  // becomes 3-5 9:07.
  expect([hub.msgTxt.text, firstLine()]).toEqual([
    '小红拜访了你的小屋',
    ['小红来帮你浇水了', '3-5 9:07', '', '前往'],
  ]);
  // There is one visit, at index 0, so a tap at index 1 must do nothing. The requests show it:
  // account 7 from coming home, account 9 from the visit button.
  hub.msgList.onCellTap?.(1, '');
  hub.msgList.onCellTap?.(0, 'visitBtn');
  expect(sent('MySpace.Info').map(({ AccountId }) => AccountId)).toEqual([7, 9]);
  hub.updateTab.emit('click');
  expect(firstLine()).toEqual(['', '', '新岛屿', '']);
  hub.msgList.onCellTap?.(0, '');
  expect(screens.dialogs.at(-1)?.name).toBe('UpdateDialg');
});

it('stays usable when the server refuses', async () => {
  const hub = await comeHome();
  server['WordGame.GetCurrentInfo'] = { Code: 500, Msg: '稍后再试' };
  hub.wordsAdventureSprite.emit('click');
  await step(400);
  // After a refusal nothing has opened and no cover is left over the hub, so the same button works
  // again as soon as the server agrees.
  expect([opened, screens.cover(hub)]).toEqual([[], false]);

  server['WordGame.GetCurrentInfo'] = { Data: { BigId: 3 } };
  hub.wordsAdventureSprite.emit('click');
  await step(400);
  expect([opened, GameData.setBigID]).toEqual([[['WorldMap']], 3]);
});

it('asks again for a player whom the server does not tell of, and gives up in the end', async () => {
  const alert = vi.fn();
  setShell({ alert });
  await comeHome({ unknown: true });
  // With the 4 s of coming home 18 s have passed. By then the hub has asked four times in all and
  // shown one alert.
  await step(14_000);
  expect(sent('Account.Info')).toHaveLength(4);
  expect(alert).toHaveBeenCalledTimes(1);
});

it('counts stamina by the clock of the server, also after the connection was lost', async () => {
  const hub = await comeHome({ stamina: 48, nextPoint: 1 });
  expect([hub.aliveTxt.text, hub.liveTimeTxt.text]).toEqual(['48/50', '00:56']);
  // 61 s have now passed since NOW. The point due at 60 s has been added, and the next, 15 minutes
  // after it, is 14:59 away.
  await step(57_000);
  expect([hub.aliveTxt.text, hub.liveTimeTxt.text]).toEqual(['49/50', '14:59']);

  // The device slept; the server tells how things stand now.
  wallClock.setNow(wallClock.now() + 3_600_000);
  // 61 min 1 s have passed since NOW and the next point is due at 70 min, hence 08:59. The stamina
  // is the 49 the server names, without points added for the hour asleep.
  logIn({ stamina: 49, nextPoint: 70 });
  expect([hub.aliveTxt.text, hub.liveTimeTxt.text]).toEqual(['49/50', '08:59']);
  tell('Account.StaminaChange', { Data: { CurrentStamina: 50 } });
  // At the limit nothing grows any more, so the countdown is hidden.
  expect([hub.aliveTxt.text, hub.aliveTimeBox.visible]).toEqual(['50/50', false]);
});

it('gives the gift for staying once it is ready', async () => {
  const hub = await comeHome();
  // The first wait is 30 s, as the last line of this test shows; part of it has gone by while the
  // player came home.
  expect(hub.onLineTimeTxt.text).toBe('00:27');
  await step(27_000);
  const dot = hub.onLineReward.child('newFlag');
  expect([hub.onLineTimeTxt.text, dot?.visible]).toEqual(['可领取', true]);

  server['OnlineAward.Rec'] = { Code: 500, Msg: '稍后再试' };
  tap(hub.onLineReward);
  await step(100);
  // A refused claim must change nothing: the gift stays ready and the state stays 0, so that the
  // player can try again.
  expect([hub.onLineTimeTxt.text, GameData.OnlineAwardState]).toEqual(['可领取', 0]);

  server['OnlineAward.Rec'] = { Data: { Coin: 100 } };
  tap(hub.onLineReward);
  tap(hub.onLineReward);
  await step(100);
  // One request was refused and one granted. The second of the last two taps fell before the
  // answer and must not send a third.
  expect(sent('OnlineAward.Rec')).toHaveLength(2);
  expect([hub.onLineTimeTxt.text, GameData.OnlineAwardState]).toEqual(['05:00', 1]);
  expect(opened).toEqual([['OnlineRewardDialog', 0, { Coin: 100 }]]);

  // That was the last one of today.
  server['OnlineAward.Rec'] = { Data: { Coin: 300 }, OnlineAwardState: 3 };
  // The wait after the first gift is five minutes. The answer to the next claim carries state 3,
  // which hides the button, and a login with state 0 starts the round again at 00:30.
  await step(300_000);
  tap(hub.onLineReward);
  await step(100);
  expect(hub.onLineReward.visible).toBe(false);
  logIn();
  expect([hub.onLineReward.visible, hub.onLineTimeTxt.text]).toEqual([true, '00:30']);
});

it('takes a tap on the name of a round button as one on its picture', async () => {
  const hub = await comeHome();
  const { mallBtn, worldBossBtn, houseBtn, weekBtn, menuBtn } = hub;
  for (const button of [mallBtn, worldBossBtn, houseBtn, weekBtn, menuBtn])
    for (const x of [0, button.width]) {
      // Ten units below the picture is where the name stands. Both its ends are tried, since a
      // name can be as wide as the picture.
      const name = button.toStage(x, button.height + 10);
      expect(nodeAt(name.x, name.y)).toBe(button);
    }
});

it('the menu folds at a tap on anything else, also when that opens a screen', async () => {
  const hub = await comeHome();
  const place = async (node: typeof hub.menuBtn) => {
    tap(node);
    await step(600);
    return hub.otherGroup.x;
  };
  const folded = hub.otherGroup.x;
  const open = await place(hub.menuBtn);
  // This handler opens a view within the very click that should fold the menu. The menu must still
  // slide back to where it was before it opened.
  hub.categorySprite.on('click', () => new View().show(), hub);
  expect([open < folded, await place(hub.categorySprite)]).toEqual([true, folded]);
});

it('the news go away at a tap on anything else, which still counts there', async () => {
  const visit = { accountid: 3, RealName: '小红', EventType: 2, CreateTime: '2026-12-21 09:07:00' };
  const hub = await comeHome({ news: { 'MySpace.EventLogs': { Data: [visit] } } });
  const tapped = async (node: typeof hub.hornSp) => {
    tap(node);
    await step(400);
    return hub.msgBox.visible;
  };
  // The taps follow one another: the horn opens the news, a tab inside them keeps them open, and
  // the menu button closes them. That last tap must also open the menu, which the position of the
  // group proves below.
  expect([await tapped(hub.hornSp), await tapped(hub.updateTab), await tapped(hub.menuBtn)]).toEqual([
    true,
    true,
    false,
  ]);
  await step(400);
  expect(hub.otherGroup.x).toBeLessThan(hub.kefuBtn.x - 300);
  // The horn works both ways: it opens the news and, when tapped again, closes them.
  expect([await tapped(hub.hornSp), await tapped(hub.hornSp)]).toEqual([true, false]);
});
