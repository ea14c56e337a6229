/*
 * Follows the player through starting anew, deleting the account and sending a text to the makers
 * of the game. The dialogs send over `line`, where a test either grants or refuses what is
 * pending; only the code for a phone comes from `loginServer`. What counts is what was sent, which
 * dialogs stay open and whether the page is loaded again. Stored keys, the timer, open screens and
 * recorded calls would carry over from one test to the next, so all are cleared first.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import { page } from '../../../src/engine/page';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import type { FeedBackDialog } from '../../../src/features/login/account/FeedBackDialog';
import { LogoffDialog } from '../../../src/features/login/account/LogoffDialog';
import { ResetAccountDialog } from '../../../src/features/login/account/ResetAccountDialog';
import { WishDialog } from '../../../src/features/login/account/WishDialog';
import '../../../src/service/PbServiceManager';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { Tool } from '../../../src/app/Tool';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { openLine } from '../../service/line';
import { step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { loginServer } from './loginServer';

GameConfig.init();
useFiles({});

const line = openLine();
const reload = vi.spyOn(page, 'reload');
const tip = vi.spyOn(Tool, 'tip');

const MINUTE = 60_000;
const asked = () => line.sent().map(({ Path }) => Path);
/**
 * Answers the pending request, so something must have been sent before. The `step` lets the dialog
 * take the answer in before the test looks; the same goes for `grant`.
 */
const refuse = async (Msg: string) => {
  line.answer({ Code: 500, Msg });
  await step();
};
const grant = async () => {
  line.answer();
  await step();
};
/**
 * From the bottom up: the last name is the dialog on top.
 */
const open = () => screens.dialogs.map(({ name }) => name);

beforeEach(() => {
  for (const screen of screens.screens) screen.destroy();
  for (const key of ['skipResetTip', 'guideEndTime', 'userName'] as const) storage.removeItem(key);
  Object.assign(GameData, { userInfoModule: { accountName: 'abc12' }, Mobile: '13800138000' });
  // The first test leaves such a timer running when it closes the dialog without an answer.
  GameData.clearResetTimer();
  vi.clearAllMocks();
  line.end();
  line.forget();
});

function show<D extends { popup(): void }>(dialog: D) {
  dialog.popup();
  return dialog;
}

it('offers to start anew again half an hour later, unless the player has answered', async () => {
  storage.setItem('guideEndTime', String(wallClock.now() - 10 * MINUTE));
  // The closing button is no answer, so a timer stays behind to ask again. The other button is
  // one: it stops the timer and notes '1' under `skipResetTip`, so that the question doesn't come
  // back.
  tap(show(new ResetAccountDialog()).closeBtn);
  expect(GameData.resetTimer).toBeDefined();
  await step(300);

  tap(show(new ResetAccountDialog()).okBtn);
  await step(300);
  expect([GameData.resetTimer, storage.getItem('skipResetTip'), open()]).toEqual([undefined, '1', []]);
  expect(storage.getItem('guideEndTime')).not.toBeNull();
});

it('gives the friends away only after a second look, and starts anew once the server agrees', async () => {
  const dialog = show(new ResetAccountDialog());
  // A function, because each tap on the reset button may open a new question, and the one on top
  // is meant.
  const question = () => screens.dialogs.at(-1) as ConfirmDialog;
  tap(dialog.resetBtn);
  // The buttons are the other way round than one might expect: `okBtn` backs out and sends
  // nothing, `cancelBtn` goes on with the reset.
  tap(question().okBtn);
  await step(300);
  expect([asked(), open()]).toEqual([[], ['ResetAccountDialog']]);

  tap(dialog.resetBtn);
  tap(question().cancelBtn);
  await step(300);
  // The request is already on its way, so this tap must not send a second one.
  tap(dialog.resetBtn);
  expect(asked()).toEqual(['Account.GuideReset']);
  await refuse('稍后再试');
  expect([line.tips, open()]).toEqual([['稍后再试'], ['ResetAccountDialog']]);

  // The refusal has freed the button again, and the question is asked anew before the second
  // request goes out.
  tap(dialog.resetBtn);
  tap(question().cancelBtn);
  await step(300);
  await grant();
  await step(300);
  // Who stays for now is promised no friends that are given away.
  expect([reload.mock.calls, open()]).toEqual([[], ['ConfirmDialog']]);
  // The page is loaded again when the player closes the notice, not when the server agrees. Until
  // then the check above finds no reload.
  question().okBtn.emit('click');
  expect([reload.mock.calls.length, storage.getItem('skipResetTip')]).toEqual([1, '1']);
});

// Each row spoils a single field and leaves the others good, so the text proves which check
// stopped it. An account of digits alone, as '12345', is refused just like one with a space; '12'
// is too short for a password.
it.each([
  ['小岛主123', '123456', '13800138000', '毕业了', '请输入正确的用户名'],
  ['12345', '123456', '13800138000', '毕业了', '请输入正确的用户名'],
  ['ab c12', '123456', '13800138000', '毕业了', '请输入正确的用户名'],
  ['abc12', '12', '13800138000', '毕业了', '输入的密码格式不正确'],
  ['abc12', '123456', '12800138000', '毕业了', '请输入正确的手机号码'],
  ['abc12', '123456', '', '毕业了', '请输入正确的手机号码'],
  ['abc12', '123456', '13800138000', '', '注销原因不能为空'],
])('deletes no account for %s, %s, %s, %s', (account, password, phone, reason, fault) => {
  const dialog = show(new LogoffDialog());
  const typed = { accountTxt: account, passwordTxt: password, phoneTxt: phone, reasonTxt: reason };
  for (const [name, text] of Object.entries(typed)) dialog[name as keyof typeof typed].text = text;
  tap(dialog.logoffBtn);
  // One text and no request: the checks run before anything is sent and stop at the first fault.
  expect([tip.mock.calls, line.sent()]).toEqual([[[fault]], []]);
});

it('an account that was opened by phone is deleted with a code instead of a password', async () => {
  const server = loginServer();
  server.answers.sendsms = { Code: 200 };
  // The name equals the phone of the player, and by this the dialog takes the account for one
  // opened by phone. It hides the rows for name and password and fills in the name itself.
  GameData.userInfoModule.accountName = '13800138000';
  const dialog = show(new LogoffDialog());
  await step(500);
  expect([dialog.accountRow.visible, dialog.passwordRow.visible]).toEqual([false, false]);
  dialog.reasonTxt.text = '毕业了';
  tap(dialog.logoffBtn);
  expect(tip).toHaveBeenLastCalledWith('验证码不能为空');
  tap(dialog.codeBtn);
  await step(100);
  expect(server.asked).toEqual([{ path: 'sendsms', body: { Mobile: '13800138000' } }]);
  dialog.codeTxt.text = '654321';
  tap(dialog.logoffBtn);
  const Mobile = '13800138000';
  // The code travels in `LoginPwd`, where other accounts send their password.
  expect(line.sent()).toEqual([
    { Path: 'Account.Del', AccountName: Mobile, LoginPwd: '654321', Mobile, Remark: '毕业了' },
  ]);
});

it('who has no phone is not asked for one', () => {
  GameData.Mobile = '';
  const dialog = show(new LogoffDialog());
  // Without a bound phone neither number nor code can be asked for, and the check of the number
  // must not hold the request back.
  expect([dialog.phoneRow.visible, dialog.codeRow.visible]).toEqual([false, false]);
  Object.assign(dialog.accountTxt, { text: 'abc12' });
  Object.assign(dialog.passwordTxt, { text: '123456' });
  Object.assign(dialog.reasonTxt, { text: '毕业了' });
  tap(dialog.logoffBtn);
  expect(line.sent()).toMatchObject([{ AccountName: 'abc12', LoginPwd: '123456', Mobile: '' }]);
});

it('deletes an account once, forgets its name and starts again', async () => {
  storage.setItem('userName', 'abcd');
  GameData.userInfoModule.accountName = 'abcd';
  const dialog = show(new LogoffDialog());
  Object.assign(dialog.accountTxt, { text: 'abcd' });
  // A name of four letters and a password of 32 characters pass the checks, so the limits of this
  // form are wide enough for both.
  Object.assign(dialog.passwordTxt, { text: 'p'.repeat(32) });
  Object.assign(dialog.phoneTxt, { text: '13800138000' });
  Object.assign(dialog.reasonTxt, { text: '毕业了' });
  tap(dialog.logoffBtn);
  // Falls between request and answer and is dropped. After the refusal the button works again, as
  // the tap below shows.
  tap(dialog.logoffBtn);
  expect(asked()).toEqual(['Account.Del']);
  await refuse('账号或密码错误');
  expect(line.tips).toEqual(['账号或密码错误']);

  tap(dialog.logoffBtn);
  // Closing the dialog doesn't call the request back. The answer still opens the notice, and the
  // reload waits until that is confirmed.
  dialog.close();
  await grant();
  expect(reload).not.toHaveBeenCalled();
  tap((Tool.alertDialog as NonNullable<typeof Tool.alertDialog>).okBtn);
  await step(100);
  // The stored name belonged to the deleted account, so it goes with it.
  expect([reload.mock.calls.length, storage.getItem('userName')]).toEqual([1, null]);
});

it('a text from one dialog is answered there, and kept when it was refused', async () => {
  // The number decides the title, and the dialog for writing, opened from here, takes the same
  // title over.
  const wish = show(new WishDialog(3));
  expect([wish.titleTxt.text, wish.writeBox.visible]).toEqual(['投诉举报', false]);
  tap(wish.feedbackBtn);
  const feedback = screens.dialogs.at(-1) as FeedBackDialog;
  expect(feedback.titleTxt.text).toBe('投诉举报');
  tap(feedback.okBtn);
  expect([tip.mock.calls, line.sent()]).toEqual([[['请输入您想要提交的内容']], []]);

  // A single blank counts as content and is sent untrimmed. The second tap comes before the answer
  // and sends nothing.
  feedback.nameTxt.text = ' ';
  tap(feedback.okBtn);
  tap(feedback.okBtn);
  expect(line.sent()).toEqual([{ Path: 'Account.Proposal', Content: ' ' }]);
  await refuse('');
  expect(line.tips).toEqual(['请求失败，请重试']);
  await step(300);
  // After the refusal the dialog stays open, so the text can be sent again without typing it anew.
  // Once it is granted, only the dialog below is left.
  expect(open()).toEqual(['WishDialog', 'FeedBackDialog']);

  tap(feedback.okBtn);
  await grant();
  await step(300);
  expect(open()).toEqual(['WishDialog']);
});
