/*
 * Checks the messages that Tool puts over the game: alerts, questions, toasts, explanations and
 * guides, and the reloads that wait for them. Callbacks write into the shared list heard, and the
 * texts of open alerts are read from the screen stack, so a test can compare what was answered
 * with what is still shown. Where a reload is due, page.reload is replaced by a note and
 * connectTool must run first, as it ties the network side to these dialogs.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { connectTool } from '../../src/app/connect';
import type { AlertDialog } from '../../src/app/dialogs/AlertDialog';
import { ConfirmDialog } from '../../src/app/dialogs/ConfirmDialog';
import type { FunctionShowDialog } from '../../src/app/dialogs/FunctionShowDialog';
import type { TipDialog } from '../../src/app/dialogs/TipDialog';
import { Tool } from '../../src/app/Tool';
import { GameData } from '../../src/core/GameData';
import { release } from '../../src/engine/owner';
import { page } from '../../src/engine/page';
import type { Dialog } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';
import { hearLoginEnds } from '../../src/features/hub/start/loginEnds';
import { MessageManager } from '../../src/net/MessageManager';
import { alertAndReload, reloadRenewed } from '../../src/net/shell';
import { hearSounds, step, useFiles } from '../support/engine';
import { tap } from '../support/player';

const heard: string[] = [];
const note = (text: string) => () => void heard.push(text);
const alerts = () => screens.dialogs.filter(({ name }) => name === 'AlertDialog') as AlertDialog[];
const texts = () => alerts().map(({ msgTxt }) => msgTxt.text);
/**
 * Presses the topmost alert, then waits until its closing is over.
 */
const pressOk = async () => {
  tap((alerts().pop() as AlertDialog).okBtn);
  await step(500);
};

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  useFiles({});
  // A toast is left alone here, so one may still be showing when the next test begins.
  for (const screen of screens.screens) if (screen.name !== 'TipDialog') screen.destroy();
  heard.length = 0;
});

it('answers the open alert when the next one comes, each once', async () => {
  Tool.alert('one', note('one'));
  Tool.alert('two', note('two'));
  await step(500);
  // Opening the second alert has answered the first, as if its ok had been pressed.
  expect([heard, texts()]).toEqual([['one'], ['two']]);
  await pressOk();
  // 'two' was already answered by hand; the third alert must not answer it again while it closes.
  Tool.alert('three', note('three'));
  expect(heard).toEqual(['one', 'two']);
});

it('writes a long message smaller, so that all of it can be read', () => {
  const sizes = ['好！', '系统出现错误，请联系客服。'.repeat(12)].map((text) => {
    Tool.alert(text);
    const { fontSize, maxScrollY } = (alerts().pop() as AlertDialog).msgTxt;
    // Nothing to scroll means that the whole text fits its field.
    expect(maxScrollY).toBe(0);
    return fontSize;
  });
  expect(sizes[0]).toBeGreaterThan(sizes[1]);
});

it('lets an answer open the next alert', async () => {
  Tool.alert('one', () => Tool.alert('two', note('two')));
  await pressOk();
  // The alert opened from within the answer survives the closing of the one that opened it, and is
  // not answered along with it.
  expect([heard, texts()]).toEqual([[], ['two']]);
});

it('keeps an alert that does not close itself, below the next one', async () => {
  // The last argument keeps this alert open after ok.
  Tool.alert('update', note('store'), null, false);
  await pressOk();
  await pressOk();
  Tool.alert('memory');
  // Two presses and the arrival of 'memory' make three answers. The alert stays all the same, and
  // 'memory' lies above it.
  expect([heard, texts()]).toEqual([
    ['store', 'store', 'store'],
    ['update', 'memory'],
  ]);
  // The first press closes 'memory', the second reaches 'update' again and makes the fourth
  // answer.
  await pressOk();
  await pressOk();
  expect([heard.length, texts()]).toEqual([4, ['update']]);
});

it('never loads the game again before the reason was read', async () => {
  const reload = vi.spyOn(page, 'reload').mockImplementation(note('reload'));
  connectTool();
  alertAndReload('kicked');
  alertAndReload('maintenance');
  Tool.alert('memory');
  Tool.alert('disk');
  await pressOk();
  // The second reason was not shown, and 'disk' took the place of 'memory'. The press closed
  // 'disk', so 'kicked' is uncovered and still unread; only its own ok reloads.
  expect([heard, texts()]).toEqual([[], ['kicked']]);
  await pressOk();
  expect(heard).toEqual(['reload']);
  reload.mockRestore();
});

it('tells once that the game was renewed, and goes on in it when what was played has arrived', async () => {
  const reload = vi.spyOn(page, 'reload').mockImplementation(note('reload'));
  const unsaved = vi.spyOn(page, 'hasUnsaved').mockReturnValue(true);
  connectTool();
  reloadRenewed();
  // A second call must lead neither to another reload nor to an earlier one.
  reloadRenewed();
  expect(screens.find<TipDialog>('TipDialog')?.msgTxt.text).toBe('游戏更新啦，马上接着玩！');
  // While something is unsaved the reload waits, however long the toast has been up; it follows
  // within 200 ms of the last save.
  await step(3000);
  expect(heard).toEqual([]);
  unsaved.mockReturnValue(false);
  await step(200);
  expect(heard).toEqual(['reload']);
  unsaved.mockRestore();
  reload.mockRestore();
});

it('lets the player read why the server is gone, though the hub and the line both notice it', async () => {
  const reload = vi.spyOn(page, 'reload').mockImplementation(note('reload'));
  // The check answers at once that there is maintenance, so both listeners have their reason
  // before the expectation.
  vi.spyOn(Tool, 'checkIn').mockImplementation((told) => told(true));
  connectTool();
  const hub = {};
  hearLoginEnds(hub);
  MessageManager.sendMessage('SOCKET_CLOSE_MSG');
  alertAndReload('maintenance');
  release(hub);
  // Two notices of the same loss give one alert, and no reload before it is read.
  expect([heard, texts()]).toEqual([[], ['系统正在维护，刷新查看详细内容。']]);
  reload.mockRestore();
});

it('asks with labels and actions on their own sides', async () => {
  const target = { name: 'screen' };
  const told = (text: string) =>
    function (this: typeof target) {
      heard.push(`${this.name} ${text}`);
    };
  // Mind the order: the action for yes comes before the one for no, but the label of the cancel
  // button comes before that of ok.
  Tool.confirm('sure?', told('yes'), target, told('no'), '退出应用', '去更新', false, false, true);
  const dialog = screens.find<ConfirmDialog>('ConfirmDialog') as ConfirmDialog;
  expect([dialog.cancelTxt.text, dialog.okTxt.text]).toEqual(['退出应用', '去更新']);
  expect(dialog.cancelBtn.x).toBeLessThan(dialog.okBtn.x);
  tap(dialog.okBtn);
  tap(dialog.cancelBtn);
  // With these flags neither answer closes the dialog, so both can be given. The close button then
  // ends it without calling either action.
  expect([heard, dialog.isClose]).toEqual([['screen yes', 'screen no'], false]);
  tap(dialog.closeBtn);
  expect([heard.length, dialog.isClose]).toEqual([2, true]);
});

it('keeps what gives something up on the left, and asks aloud', async () => {
  const sounds = hearSounds();
  // The first pair holds the name of the spoken question and its text. Then comes the side that
  // gives up, then the side that stays.
  Tool.confirmLoss(
    ['leaveQuiz', '答完单词才能获得奖励哦，确定要退出吗？'],
    ['退出', note('left')],
    ['继续答题', note('stayed')],
  );
  const dialog = screens.find<ConfirmDialog>('ConfirmDialog') as ConfirmDialog;
  expect([dialog.cancelTxt.text, dialog.okTxt.text]).toEqual(['退出', '继续答题']);
  tap(dialog.cancelBtn);
  Tool.confirm('sure?');
  // A question without a name of its own is asked with the general sound.
  expect([heard, sounds.map(({ path }) => path)]).toEqual([
    ['left'],
    ['sound/guide/ask/leaveQuiz.wav', 'sound/guide/ask/any.wav'],
  ]);
});

it('shows a toast for two seconds from its last text, over all and untouched by taps', async () => {
  const toast = () => screens.find<TipDialog>('TipDialog')?.msgTxt.text;
  Tool.tip('one', 5000);
  await step(1500);
  // The new text brings its own two seconds and drops the 5000 ms of the first.
  Tool.tip('two');
  Tool.alert('below', note('tapped'));
  // The alert was opened later, yet the toast stays on top of it.
  expect(screens.screens.pop()?.name).toBe('TipDialog');
  await pressOk();
  expect(heard).toEqual(['tapped']);
  // With the 500 ms inside pressOk this makes 1900 ms since 'two'; the 200 ms below pass the two
  // seconds.
  await step(1400);
  expect(toast()).toBe('two');
  await step(200);
  expect(toast()).toBeUndefined();
  Tool.tip('again');
  expect(toast()).toBe('again');
});

it('explains topic by topic, and tells when that is over', () => {
  GameData.userInfoModule = { roleId: 101 } as typeof GameData.userInfoModule;
  const topics = [
    { typename: '时间', explain: '十分钟' },
    { typename: '返回', explain: '回到地图' },
  ];
  Tool.state(topics, note('read'));
  // Closing at the first of two topics also counts as the end, so whoever waits for it is not left
  // hanging.
  screens.find<FunctionShowDialog>('FunctionShowDialog')?.close();
  expect(heard).toEqual(['read']);
});

it('ends a guide without the step that follows it', () => {
  const guide: Dialog = new ConfirmDialog('guide');
  // This handler is what must stay silent: closeGuide ends the dialog and forgets it, but doesn't
  // go on to the next step.
  guide.closeHandler = note('next step');
  guide.popup();
  Tool.guideDialog = guide;
  Tool.closeGuide();
  expect([guide.isClose, Tool.guideDialog, heard]).toEqual([true, null, []]);
});

it('starts anew when results have arrived, and on a dead line tells first how to keep them', async () => {
  const reload = vi.spyOn(page, 'reload').mockImplementation(note('reload'));
  const unsaved = vi.spyOn(page, 'hasUnsaved').mockReturnValue(true);
  const fail = async () => {
    connectTool();
    alertAndReload('failed');
    await step(500);
    await pressOk();
  };
  await fail();
  // Reading the reason is not enough: the reload still waits for the results to arrive.
  await step(1000);
  expect(heard).toEqual([]);
  unsaved.mockReturnValue(false);
  await step(200);
  expect(heard).toEqual(['reload']);
  unsaved.mockReturnValue(true);
  await fail();
  // Now nothing arrives. After this wait an alert says that results are unsaved, and heard still
  // holds just the first reload.
  await step(6000);
  expect([heard.length, texts()]).toEqual([1, [expect.stringContaining('还没有保存')]]);
  // Once that warning is confirmed the game reloads, even though hasUnsaved is still true.
  await pressOk();
  expect(heard).toEqual(['reload', 'reload']);
  unsaved.mockRestore();
  reload.mockRestore();
});
