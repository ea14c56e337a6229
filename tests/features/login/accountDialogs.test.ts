/*
 * Plays three account dialogs through as a player would: binding a phone, changing a name and
 * setting a new password. Fields are filled and buttons tapped, and `step` lets the time pass that
 * answers need. Requests about the phone go to what `loginServer` returns, while names and
 * passwords go over `line`, which records what was sent and answers when the test says so. `line`
 * is shared by all the tests, so it is ended and emptied before each of them.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { storage } from '../../../src/core/storage';
import { BindPhoneDialog } from '../../../src/features/login/account/BindPhoneDialog';
import { ChangeNameDialog } from '../../../src/features/login/account/ChangeNameDialog';
import { ResetPassDialg } from '../../../src/features/login/account/ResetPassDialg';
import { credentialStore } from '../../../src/features/login/credentialStore';
import '../../../src/service/PbServiceManager';
import { Tool } from '../../../src/app/Tool';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { openLine } from '../../service/line';
import { step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { loginServer } from './loginServer';

GameConfig.init();
useFiles({});

const line = openLine();
/**
 * The same array as `line.tips`. The spy on `Tool.tip` pushes into it too, so texts from both
 * sources stand in the order in which the player reads them.
 */
const told = line.tips;
vi.spyOn(Tool, 'tip').mockImplementation((text) => void told.push(text));
afterAll(() => vi.restoreAllMocks());
beforeEach(() => {
  line.end();
  line.forget();
});

it('a phone is bound with the code that was sent to it', async () => {
  const server = loginServer();
  GameData.LOGIN_TOKEN = 'token';
  const dialog = new BindPhoneDialog();
  dialog.popup();
  await step(500);

  dialog.phoneTxt.text = '13800138000';
  tap(dialog.bindBtn);
  // A refused code starts no countdown, so the second tap is sent as well. The third falls into
  // the running minute and sends nothing, which leaves two requests in all.
  server.answers.sendsms = { Code: 400 };
  tap(dialog.codeBtn);
  await step(100);
  server.answers.sendsms = { Code: 200 };
  tap(dialog.codeBtn);
  await step(100);
  tap(dialog.codeBtn);
  // `splice(0)` also empties the list, so the check after the binding starts from nothing.
  expect(told.splice(0)).toEqual(['验证码不能为空', '验证码发送失败，请重试', '验证码发送成功']);
  await step(60_000);
  expect([dialog.codeLabel.text, server.asked.length]).toEqual(['获取验证码', 2]);

  dialog.codeTxt.text = '123456';
  server.answers.bind_phone = 'down';
  tap(dialog.bindBtn);
  await step(100);
  server.answers.bind_phone = { Code: 200 };
  tap(dialog.bindBtn);
  tap(dialog.bindBtn);
  await step(500);
  expect(told).toEqual(['网络异常，请稍后重试', '手机号绑定成功']);
  // The first three requests are two for the code and the binding that failed. One entry after
  // them means that the double tap was sent once.
  expect(server.asked.slice(3)).toEqual([
    { path: 'bind_phone', body: { Phone: '13800138000', Code: '123456', Authorization: 'token' } },
  ]);
  expect([GameData.Mobile, dialog.isClose]).toEqual(['13800138000', true]);
  expect(line.heard).toEqual([['BindPhoneSuccess', undefined]]);
});

it('a name is changed at most twice a month, and two quick taps count once', async () => {
  // One of the two changes is used up, so 2 - 1 = 1 is left. After the next one the dialog refuses
  // by itself, without asking the server.
  Object.assign(GameData, {
    accountInfoModule: { realName: '小明' },
    userInfoModule: { extend: { EditRealNameNum: 1 } },
  });
  const dialog = new ChangeNameDialog();
  dialog.popup();
  await step(500);
  expect(dialog.msgTxt.text).toBe('本月剩余修改次数：1');
  tap(dialog.okBtn);
  expect(line.sent()).toEqual([]);

  dialog.accountNameTxt.text = '小红';
  tap(dialog.okBtn);
  tap(dialog.okBtn);
  expect(line.sent()).toEqual([{ Path: 'Account.EditRealName', RealName: '小红' }]);
  line.answer({ Data: { RealName: '小红' } });
  await step();
  expect([GameData.accountInfoModule.realName, dialog.msgTxt.text]).toEqual(['小红', '本月剩余修改次数：0']);
  dialog.accountNameTxt.text = '小刚';
  tap(dialog.okBtn);
  expect(told).toEqual(['名称修改成功', '本月改名次数已用完']);
  dialog.close();
});

it('a new password is typed twice, and a refusal leaves the form', async () => {
  const remembered = vi.spyOn(credentialStore, 'write').mockResolvedValue(undefined);
  GameData.userInfoModule = { accountName: 'abc12' } as never;
  // Differs from the account name in case alone. It still counts as the same account, so the new
  // password is remembered.
  storage.setItem('userName', 'ABC12');
  const dialog = new ResetPassDialg();
  dialog.popup();
  await step(500);
  const submit = (password: string, again: string) => {
    dialog.passwordTxt.text = password;
    dialog.surePassTxt.text = again;
    tap(dialog.sureBtn);
    return [dialog.passTip.text, dialog.surePassTip.text];
  };
  const hint = '密码应该设为3-20个字符';
  // One fault is shown at a time: while the first field is too short, the second keeps its plain
  // hint.
  expect(submit('ab', '')).toEqual(['密码必须为3-20位', hint]);
  expect(submit('abc', '')).toEqual([hint, '请再次输入密码']);
  expect(submit('abc', 'abd')).toEqual([hint, '两次输入的密码不一致']);
  expect(line.sent()).toEqual([]);

  submit('abc', 'abc');
  line.answer({ Code: 500, Msg: '稍后再试' });
  await step();
  expect([told, dialog.succBox.visible]).toEqual([['稍后再试'], false]);
  submit('abc', 'abc');
  line.answer();
  await step();
  expect([dialog.newPassTxt.text, dialog.titleTxt.text]).toEqual(['***', '重置成功']);
  // After the success the same button closes the dialog. The two requests counted below are the
  // refused one and the granted one.
  tap(dialog.sureBtn);
  await step(500);
  expect([dialog.isClose, line.sent().length]).toEqual([true, 2]);
  expect(remembered.mock.calls).toEqual([['abc']]);
});

it('the login form keeps the password of another account', async () => {
  const remembered = vi.spyOn(credentialStore, 'write').mockResolvedValue(undefined);
  // The spy of the test before is still in place, as mocks are restored only after the last test.
  // Its call with 'abc' has to go first.
  remembered.mockClear();
  storage.setItem('userName', 'sister');
  const dialog = new ResetPassDialg();
  dialog.popup();
  dialog.passwordTxt.text = dialog.surePassTxt.text = 'new one';
  dialog.sureBtn.emit('click');
  line.answer();
  await step();
  expect([dialog.succBox.visible, remembered.mock.calls]).toEqual([true, []]);
  dialog.close();
});
