/*
 * Drives the whole login page: by password, by a code sent to a phone, by WeChat, by a kept token
 * and by the faces of children who share a device. What the player does goes through `view`, what
 * the server says through `server.answers`, and `told` collects the texts the player reads. The
 * connection is replaced by a spy, so the number of its calls tells how often somebody was let in.
 * Many tests hold an answer back as a promise and resolve it late, to see that an outdated answer
 * changes nothing.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { easyFault } from '../../../src/core/rules/accountRules';
import { type StorageKey, storage } from '../../../src/core/storage';
import { View } from '../../../src/engine/screen';
import { music } from '../../../src/engine/sound/sounds';
import { screens } from '../../../src/engine/stack';
import { forgetLogin } from '../../../src/features/login/account/ownLogin';
import { credentialStore } from '../../../src/features/login/credentialStore';
import { LoginView } from '../../../src/features/login/LoginView';
import { QuickRegisterDialog } from '../../../src/features/login/QuickRegisterDialog';
import { recallPlayers } from '../../../src/features/login/recallPlayers';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { MessageManager } from '../../../src/net/MessageManager';
import { PbSocket } from '../../../src/net/PbSocket';
import { knownPlayers } from '../../../src/service/knownPlayers';
import { step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { insideApp, insideBrowser } from '../../support/phoneApp';
import { key, tap } from '../../support/player';
import { standIns } from '../../support/standIn';
import { ACCEPTED, loginServer } from './loginServer';

GameConfig.init();
GameData.IS_DEVELOP = false;
setScreens(standIns('NewMainScene'));
useFiles({});

const PHONE = '13800138000';
const told: string[] = [];
const connect = vi.spyOn(PbSocket, 'ensureConnected').mockImplementation(() => {});
vi.spyOn(Tool, 'tip').mockImplementation((text) => void told.push(text));
/**
 * Tips and notices end up in one list, in the order in which they appear. The spy has a name
 * because the last test needs the real notice back.
 */
const alert = vi.spyOn(Tool, 'alert').mockImplementation((text) => void told.push(text));
const kept = (...keys: StorageKey[]) => keys.map((key) => storage.getItem(key));

let view: LoginView;
let server: ReturnType<typeof loginServer>;

/**
 * Opens the page again on the same storage, as after a reload. What a test finds now has been
 * kept, not just left in a field.
 */
function reopen() {
  view?.close();
  view = new LoginView();
  view.show();
}

/**
 * A device that remembers nothing but `stored`. The tap at the end ticks the agreement, without
 * which the form sends nothing, so a further tap on the box takes the tick away.
 */
function open(stored: Record<string, string> = {}) {
  storage.clear();
  for (const [key, text] of Object.entries(stored)) storage.setItem(key as StorageKey, text);
  reopen();
  tap(view.agreeBox);
}

beforeEach(() => {
  server = loginServer();
  told.length = 0;
  connect.mockClear();
  // The type '1' is a login by account name, '4' one by phone. There is no token here: the name is
  // known, but the player has logged out.
  open({ loginType: '1', userName: 'demo' });
  view.pwd.text = '123456';
});
afterEach(() => {
  // From the top down, so that no screen is closed under one that still lies on it.
  for (const screen of screens.screens.reverse()) screen.close();
});
afterAll(() => vi.restoreAllMocks());

/** The owner of the phone types the code that was sent to it. */
async function proveNumber() {
  // Needs the phone form open, and answers for `sendsms` and `smslogin` set by the caller. Without
  // the first the field for the code doesn't come.
  view.phoneTxt.text = PHONE;
  tap(view.nextBtn);
  await step(100);
  view.codeTxt.text = '123456';
  tap(view.sureCodeBtn);
  await step(100);
}

// A code of 200 alone lets nobody in: an `op_code` can still refuse, and so does an answer without
// the data of the login. '<html>' is an answer that can't be read, 'down' a request that fails.
it.each([
  [{ Code: 400, Msg: '账号或密码错误' }, '账号或密码错误'],
  [{ ...ACCEPTED, op_code: 'disable' }, '账号已被禁用，请联系客服！'],
  [{ ...ACCEPTED, op_code: 'full' }, '家庭端本周使用时间已满'],
  [{ Code: 200 }, '账号或密码错误，请重试!'],
  ['<html>', '网络错误，请重试！'],
  ['down', '网络错误，请检查网络后重试！'],
])('says once why the player is refused, and lets them try again: %j', async (answer, reason) => {
  server.answers.account_login = answer;
  tap(view.loginBtn);
  tap(view.loginBtn);
  await step(100);
  expect([told, server.asked.length, connect.mock.calls.length]).toEqual([[reason], 1, 0]);
  view.pwd.text = '654321';
  // 13 is the enter key. The second request shows that the refusal has set the form free again.
  key(13);
  await step(100);
  expect(server.asked.length).toBe(2);
});

it('its music is as loud as that of the island', () => {
  music.volume = 1;
  // The volume set before is full, so the 0.5 must come from opening the page.
  reopen();
  expect(music.volume).toBe(0.5);
});

it('nobody logs in before they have agreed', async () => {
  // Takes away the tick that `open` has set. Button, enter key and phone form must then all stay
  // silent.
  tap(view.agreeBox);
  tap(view.loginBtn);
  key(13);
  tap(view.phoneLogin);
  tap(view.nextBtn);
  await step(100);
  expect([server.asked, told]).toEqual([[], []]);
});

/** Where the hand of the form leads. */
function pointedAt() {
  const { pwd, phoneTxt, agreeBox, loginBtn, nextBtn } = view;
  const places = {
    password: pwd,
    phone: phoneTxt,
    tick: agreeBox,
    button: view.loginBox.visible ? loginBtn : nextBtn,
  };
  // Takes the first marked place. Which button counts depends on the form that is open; with no
  // mark at all the result is undefined.
  return Object.entries(places).find(([, node]) => isCalled(node))?.[0];
}

it('a finger leads players back in who have logged out: to the password, to the tick, then to the button', async () => {
  // The kept password reaches the form with a delay, hence the step before looking. With password
  // and tick in place the button is next; without the tick the finger goes there, and without a
  // password it starts at the field.
  open({ loginType: '1', userName: 'demo', pwd: '123456' });
  await step(100);
  const ticked = pointedAt();
  tap(view.agreeBox);
  expect([ticked, pointedAt()]).toEqual(['button', 'tick']);
  // Who wants to read first has agreed to nothing.
  tap(view.xieyiLabel);
  expect(view.agreeTick.visible).toBe(false);
  open({ loginType: '1', userName: 'demo' });
  await step(100);
  expect(pointedAt()).toBe('password');
});

it.each([
  ['types a password', () => Object.assign(view.pwd, { focus: true })],
  ['names another account', () => view.userName.write('ben')],
])('the kept password stays out of the form when somebody %s before it has come', async (_, begin) => {
  // The password is still being fetched when `begin` runs. Once somebody has started by
  // themselves, it may belong to another account and must be dropped when it comes.
  open({ loginType: '1', userName: 'demo', pwd: '123456' });
  begin();
  await step(100);
  expect(view.pwd.text).toBe('');
});

// The first two answers share the code 400, so the code alone doesn't tell a wrong password from a
// login that has to wait. Only the first may cost the player the password.
it.each([
  [{ Code: 400, Msg: '账号或密码错误' }, '', 'password'],
  [{ Code: 400, Msg: '为了保护账号，请4秒后再试' }, '123456', 'button'],
  ['down', '123456', 'button'],
])(
  'the finger goes back to a wrong password, which is gone for good; all others stay: %j',
  async (answer, left, finger) => {
    // `open` clears the storage, yet the form finds this password afterwards. For the same reason
    // the test has to clear the store itself at its end.
    await credentialStore.write('123456');
    open({ loginType: '1', userName: 'demo' });
    await step(100);
    expect([view.pwd.text, pointedAt()]).toEqual(['123456', 'button']);
    server.answers.account_login = answer;
    tap(view.loginBtn);
    await step(100);
    expect([view.pwd.text, pointedAt()]).toEqual([left, finger]);
    // A fresh page shows whether the password is gone from the store as well, not just from the
    // field.
    reopen();
    await step(100);
    expect(view.pwd.text).toBe(left);
    await credentialStore.clear();
  },
);

it('one tap lets the player in who was here last, until the token is refused; a wrong password of somebody else changes nothing', async () => {
  open({ loginType: '1', userName: 'demo', LoginToken: 'old', phonenumber: PHONE });
  server.answers.account_login = { Code: 400, Msg: '账号或密码错误' };
  // A failed login under another name must leave the token of demo alone, or the button for coming
  // back would be lost.
  Object.assign(view.userName, { text: 'other' });
  Object.assign(view.pwd, { text: 'wrong' });
  tap(view.loginBtn);
  await step(100);
  // The tick goes, and the button for coming back works all the same.
  tap(view.agreeBox);
  // A fault of the server says nothing about the token, so it is kept and sent again: the third
  // request still carries 'old'. A 400 further down means that the token has ended, and it is
  // removed while the name stays.
  server.answers.tokenlogin = { Code: 500, Msg: '服务器开小差了，请稍后再试' };
  tap(view.comeBackBtn);
  await step(100);
  expect([view.knownBox.visible, view.knownTxt.text]).toEqual([true, 'demo，']);
  server.answers.tokenlogin = ACCEPTED;
  tap(view.comeBackBtn);
  tap(view.comeBackBtn);
  await step(100);
  expect([server.paths(), server.asked[2].body.LoginToken, connect.mock.calls.length]).toEqual([
    ['account_login', 'tokenlogin', 'tokenlogin'],
    'old',
    1,
  ]);
  open({ loginType: '1', userName: 'demo', LoginToken: 'ended' });
  server.answers.tokenlogin = { Code: 400, Msg: '登录状态已过期，请重新登录！' };
  tap(view.comeBackBtn);
  await step(100);
  expect([view.knownBox.visible, kept('LoginToken', 'userName')]).toEqual([true, [null, 'demo']]);
});

it('a phone never opens the account of who logged in after it', async () => {
  // The token belongs to the login by name, although a phone number from an earlier login is
  // stored beside it. Using it for that number would open the account of demo, so a code is sent
  // instead.
  open({ loginType: '1', userName: 'demo', LoginToken: 'of demo', phonenumber: PHONE });
  tap(view.phoneLogin);
  tap(view.nextBtn);
  await step(100);
  expect(server.paths()).toEqual(['sendsms']);
});

it('says what is missing in the form that is open, also when the enter key sends it', async () => {
  view.userName.text = view.pwd.text = '';
  tap(view.loginBtn);
  view.userName.text = 'demo';
  key(13);
  tap(view.phoneLogin);
  // This password sits in the form that is now hidden. The enter key must check the phone form, so
  // the missing number is told.
  view.pwd.text = '123456';
  key(13);
  await step(100);
  expect([told, server.asked]).toEqual([['请输入手机号码或账号', '请输入密码', '手机号不能为空'], []]);
});

it('a slow server is told once; the player may wait or try again, and only the newest answer counts', async () => {
  // A promise as the answer keeps the request pending until the test resolves it.
  let answerFirst = (_: unknown) => {};
  server.answers.account_login = new Promise((answer) => {
    answerFirst = answer;
  });
  tap(view.loginBtn);
  await step(3100);
  expect(told).toEqual(['网络不稳定，请重试！']);

  server.answers.account_login = { ...ACCEPTED, MemberToken: 'newer' };
  // Another password makes this a new try with a request of its own. The first answer, coming
  // after the second, must neither replace the token nor connect again.
  view.pwd.text = '654321';
  tap(view.loginBtn);
  await step(100);
  answerFirst({ ...ACCEPTED, MemberToken: 'older' });
  await step(100);
  expect([GameData.MEMBER_TOKEN, connect.mock.calls.length]).toEqual(['newer', 1]);
});

it('who tries again as soon as a slow server allows it is let in by the answer that was on its way', async () => {
  let answer = (_: unknown) => {};
  server.answers.account_login = new Promise((late) => {
    answer = late;
  });
  // The same login twice: the second tap, after the warning, sends nothing and goes on waiting for
  // the first request. Its late answer still lets the player in.
  for (let i = 0; i < 2; i++) {
    tap(view.loginBtn);
    await step(3100);
  }
  answer(ACCEPTED);
  await step(100);
  expect([server.asked.length, connect.mock.calls.length]).toEqual([1, 1]);
});

it('who is let in while trying again logs in only once', async () => {
  let [answer, check] = [(_: unknown) => {}, (_: unknown) => {}];
  server.answers.account_login = new Promise((late) => {
    answer = late;
  });
  tap(view.loginBtn);
  await step(3100);
  server.answers.check_in = new Promise((late) => {
    check = late;
  });
  tap(view.loginBtn);
  // The first login is accepted while the second try still waits for its check. When that check
  // then succeeds, the second try must not send a login of its own.
  answer(ACCEPTED);
  await step(100);
  check({ code: 0 });
  await step(100);
  expect([server.asked.length, connect.mock.calls.length]).toEqual([1, 1]);
});

// Each row names the request that is late, what was begun, and what another child taps meanwhile.
// Whatever the pair, the late answer belongs to somebody who is no longer waiting.
it.each([
  ['check_in', 'face', 'the own face'],
  ['check_in', 'face', 'the way for new players'],
  ['tokenlogin', 'face', 'the own face'],
  ['account_login', 'password', 'the own face'],
  ['account_login', 'password', 'the way for new players'],
  ['tokenlogin', 'face', 'the keys'],
  ['account_login', 'password', 'the keys'],
] as const)(
  'while %s is late for the %s of one child, nobody gets into that account who taps %s',
  async (path, begun, next) => {
    // Stands at place 1, so the second cell shows ben and the first one ann, whose login is the
    // current one.
    const ben = { type: '1', name: 'ben', token: '', nickName: '小本', face: '103', place: 1 };
    open({ loginType: '1', userName: 'ann', LoginToken: 'of ann', playersBefore: JSON.stringify([ben]) });
    const load = async () => QuickRegisterDialog;
    setScreens({ QuickRegisterDialog: { load }, NewStoryView: { load } });
    view.pwd.text = '123456';
    Object.assign(server.answers, { tokenlogin: ACCEPTED, account_login: ACCEPTED });
    let answer = () => {};
    // The answer prepared for this path is set aside and handed over unchanged once the other
    // child has tapped.
    const inTime = server.answers[path];
    server.answers[path] = new Promise((late) => {
      answer = () => late(inTime);
    });
    tap(begun === 'face' ? view.playerList.shownCells[0] : view.loginBtn);
    // Long enough for the warning, after which the page lets somebody else begin.
    await step(3100);
    if (next === 'the keys') view.userName.write('ben');
    else tap(next === 'the own face' ? view.playerList.shownCells[1] : view.registerBtn);
    await step(100);
    answer();
    await step(100);
    // Nobody is connected, and the button is not left locked by the abandoned login.
    expect([connect.mock.calls.length, view.loginBtn.disabled]).toEqual([0, false]);
  },
);

it('a face lets in whom it shows, also when the form for new players is on its way, or somebody left in another window', async () => {
  const [ben, cora] = ['ben', 'cora'].map((name, i) => {
    return { type: '1', name, token: `of ${name}`, nickName: name, face: '103', place: i + 1 };
  });
  open({ loginType: '1', userName: 'ann', LoginToken: 'of ann', playersBefore: JSON.stringify([ben, cora]) });
  let loaded = (_: typeof QuickRegisterDialog) => {};
  // Loading lasts until the test calls `loaded`, so the face can be tapped while the form for new
  // players is still under way.
  const load = () =>
    new Promise<typeof QuickRegisterDialog>((late) => {
      loaded = late;
    });
  setScreens({ QuickRegisterDialog: { load }, NewStoryView: { load } });
  tap(view.registerBtn);
  // Does what a logout in another window would do to the shared storage. The cells were drawn
  // before, and the tap must still mean ben, whom the second one shows.
  storage.removeItem('LoginToken');
  tap(view.playerList.shownCells[1]);
  loaded(QuickRegisterDialog);
  await step(100);
  // Only ben is asked for, and the form that has loaded too late doesn't open over his login.
  expect([server.asked.map(({ body }) => body.LoginToken), screens.dialogs]).toEqual([['of ben'], []]);
});

it('an emptied page hears from the server who plays there, moves nothing under a finger, and forgets nobody when it is emptied while open', async () => {
  // Who had the first place has logged out.
  const players = ['ann', 'ben'].map((name, i) => {
    const face = { RealName: name, HeadPortrait: '', ModelId: 103 };
    return { AccountName: name, LoginToken: `of ${name}`, Place: i + 1, ...face };
  });
  storage.clear();
  let answer = (_: unknown) => {};
  // Set before `recallPlayers`, which sends the question, so that the page is open before the
  // answer comes.
  server.answers.known = new Promise((late) => {
    answer = late;
  });
  recallPlayers();
  reopen();
  answer({ Code: 200, Players: players });
  await step(100);
  // The players are known by now but not yet drawn, as cells that appear by themselves could push
  // away what a finger is aiming at. The next tap brings them out and does nothing else, so no
  // dialog opens.
  const before = view.playerList.visible;
  expect(knownPlayers().map(({ place }) => place)).toEqual([1, 2]);
  tap(view.registerBtn);
  expect([before, view.playerList.visible, screens.dialogs]).toEqual([false, true, []]);

  // Now the storage is emptied under the open page. It still has ben's token for the request, and
  // writes ann back as well: he comes first with the new token 'next', she follows with her old
  // one.
  storage.clear();
  server.answers.tokenlogin = ACCEPTED;
  tap(view.playerList.shownCells[1]);
  await step(100);
  expect(server.asked.map(({ body }) => body.LoginToken)).toEqual(['of ben']);
  expect(knownPlayers().map(({ name, face, token }) => [name, face, token])).toEqual([
    ['ben', '', 'next'],
    ['ann', '103', 'of ann'],
  ]);
});

it('a server that never answers is not told twice', async () => {
  tap(view.loginBtn);
  // Far beyond the first warning at about three seconds, so a second text at a later time limit
  // would show up here.
  await step(15_000);
  expect(told).toEqual(['网络不稳定，请重试！']);
});

it('connects by what the server said, and leaves for the island once greeted', async () => {
  const opened: string[] = [];
  // Notes that it was shown, in place of the real island. It keeps the list outside itself, since
  // the page creates the screen on its own.
  class Hub extends View {
    override name = 'Hub';
    override show() {
      opened.push(this.name);
    }
  }
  setScreens({ NewMainScene: { load: async () => Hub } });
  server.answers.account_login = ACCEPTED;
  tap(view.loginBtn);
  await step(100);
  expect(server.asked[0].body).toEqual({
    AccountName: 'demo',
    LoginPwd: '123456',
    SysType: 0,
    Place: 0,
    channel_id: 0,
  });
  expect([GameData.SOCEKT_URL, GameData.MEMBER_TOKEN]).toEqual(['host', 'member']);
  // The token and the name are stored for the next visit. The password is not among the plain
  // keys, as the null for `pwd` shows.
  expect(kept('LoginToken', 'userName', 'loginType', 'pwd')).toEqual(['next', 'demo', '1', null]);
  // The player is let in and waits for the greeting, so this tap must not start a second login.
  tap(view.loginBtn);
  await step(100);
  expect(connect).toHaveBeenCalledOnce();

  GameData.userInfoModule = { roleId: 101, accountId: 1 } as never;
  MessageManager.sendMessage('ACCOUNT_INIT_RESPONSE_MSG');
  // The greeting can arrive twice, but the island is opened once.
  MessageManager.sendMessage('ACCOUNT_INIT_RESPONSE_MSG');
  await step(100);
  expect([opened, view.isClose]).toEqual([['Hub'], true]);
});

it('the home comes while a name is typed', () => {
  const load = vi.fn(async () => View);
  setScreens({ NewMainScene: { load } });
  expect(load).not.toHaveBeenCalled();
  // Loading begins with the focus on the name, so the island is on its way before the login is
  // done. Opening the page alone doesn't load it.
  view.userName.focus = true;
  expect(load).toHaveBeenCalled();
});

it('a phone gets one code a minute, and logs in with it', async () => {
  open();
  server.answers.sendsms = { Code: 400, Msg: '发送太频繁' };
  tap(view.nextBtn);
  // Has eleven digits and is still no mobile number, so the check looks at more than the length.
  // Neither this nor the empty field reaches the server.
  view.phoneTxt.text = '12012345678';
  tap(view.nextBtn);
  view.phoneTxt.text = PHONE;
  tap(view.nextBtn);
  await step(100);
  expect(told.splice(0)).toEqual(['手机号不能为空', '请输入正确的手机号码', '发送太频繁']);
  expect(view.getCodeBox.visible).toBe(false);

  server.answers.sendsms = { Code: 200 };
  tap(view.nextBtn);
  await step(100);
  // Back and forward within the minute: the field for the code opens again, but no third request
  // goes out. The two counted are the refused one and the one that was sent.
  tap(view.returnBtn);
  tap(view.nextBtn);
  await step(100);
  expect(view.getCodeBox.visible).toBe(true);
  expect(server.paths()).toEqual(['sendsms', 'sendsms']);
  await step(60_000);
  // When the minute is over, the countdown gives way to the button for a new code.
  expect([view.codeLabel.visible, view.codeBtn.visible]).toEqual([false, true]);

  tap(view.sureCodeBtn);
  server.answers.smslogin = { Code: 400, Msg: '验证码错误或已过期' };
  view.codeTxt.text = '123456';
  tap(view.sureCodeBtn);
  await step(100);
  expect(told).toEqual(['验证码已发送', '验证码不能为空', '验证码错误或已过期']);
  server.answers.smslogin = ACCEPTED;
  // A refused code doesn't close the form, so the player can send it again without asking for a
  // new one.
  tap(view.sureCodeBtn);
  await step(100);
  expect(server.asked.at(-1)?.body).toMatchObject({ Mobile: PHONE, RandomCode: '123456' });
  expect(kept('loginType', 'phonenumber')).toEqual(['4', PHONE]);
});

it('a code that is sent late leaves the form to who has gone on with it, and waits for its phone', async () => {
  const ben = { type: '4', name: '13900139000', token: '', nickName: '小本', face: '103', place: 1 };
  open({ loginType: '1', userName: 'ann', LoginToken: 'of ann', playersBefore: JSON.stringify([ben]) });
  let sent = (_: unknown) => {};
  server.answers.sendsms = new Promise((late) => {
    sent = late;
  });
  const next = () => {
    tap(view.phoneLogin);
    view.phoneTxt.text = PHONE;
    tap(view.nextBtn);
    return step(100);
  };
  await next();
  // Ben taps his face while the code for the other phone is on its way. Its arrival must not open
  // the field for the code in front of him, nor leave that number in the form.
  tap(view.playerList.shownCells[1]);
  sent({ Code: 200 });
  await step(100);
  expect([view.getCodeBox.visible, view.phoneTxt.text]).toEqual([false, '']);

  // The same number within the minute: the code sent before still counts, so the field opens at
  // once and `sendsms` is asked no second time.
  await next();
  expect([view.getCodeBox.visible, server.paths()]).toEqual([true, ['sendsms']]);
  // The number is changed after the code went out. The login must name the phone that received the
  // code, not what the field says now.
  view.phoneTxt.text = '13900139000';
  view.codeTxt.text = '123456';
  tap(view.sureCodeBtn);
  await step(100);
  expect(server.asked[1].body).toMatchObject({ Mobile: PHONE, RandomCode: '123456' });

  // A code is good only once.
  await step(3100);
  // The first login with this code is still unanswered. Sending the code again would use it twice,
  // so the tap sends nothing, however slow the server is.
  tap(view.sureCodeBtn);
  await step(100);
  expect(server.paths()).toEqual(['sendsms', 'smslogin']);
});

it('a phone that logged in here before needs no code, and asks the other server when one is down', async () => {
  // Type '4' says that the token comes from a login by this phone, so it is used in place of a
  // code.
  open({ phonenumber: PHONE, LoginToken: 'old', loginType: '4', userName: 'demo' });
  GameData.STANDBY_URL = 'http://standby';
  // The failed login swaps this address for the standby one, and the next try goes there. It is
  // shared by all the tests, so it is put back at the end.
  const { RELEASE_URL } = GameData;
  server.answers.tokenlogin = 'down';
  tap(view.nextBtn);
  await step(100);
  expect([told, GameData.RELEASE_URL]).toEqual([['登录失败，请检查网络后重试'], 'http://standby/ope']);
  server.answers.tokenlogin = ACCEPTED;
  tap(view.nextBtn);
  await step(100);
  expect(server.paths()).toEqual(['tokenlogin', 'tokenlogin']);
  // A login by phone removes the account name, which would otherwise stand beside a token that
  // isn't its own.
  expect(kept('loginType', 'userName', 'LoginToken')).toEqual(['4', null, 'next']);
  Object.assign(GameData, { RELEASE_URL });
});

it('who comes by WeChat for the first time proves a phone', async () => {
  const app = insideApp('android');
  open();
  app.say('checkWithEngine', '1', '3.9.13', '200');
  // The code 300 lets nobody in: it says that no account belongs to this WeChat login yet, and
  // gives the id to bind.
  server.answers.wechatlogin = { Code: 300, UnionId: 'union' };
  tap(view.wxLoginBtn);
  await step(100);
  app.say('sendCodeToApp', 'code');
  await step(100);
  app.say('bindPhoneNumber', '-1');
  // The ways to other logins are hidden, because the player has to finish this one by proving a
  // phone.
  expect([view.hadAccount.visible, view.wxLoginBtn.visible]).toEqual([false, false]);
  Object.assign(server.answers, { sendsms: { Code: 200 }, smslogin: ACCEPTED });
  await proveNumber();
  // The id from WeChat goes along with the code, so that the server learns which login belongs to
  // the phone.
  expect(server.asked.at(-1)?.body).toMatchObject({ UnionId: 'union' });
  insideBrowser();
  GameData.isWxInstall = false;
});

it('asks before the account of who has logged out is forgotten for a new one', () => {
  tap(view.registerBtn);
  // The name is stored without a token, so the account could not be opened by a tap later on. That
  // is why the dialog asks first and names it.
  const question = screens.find('ConfirmDialog') as ConfirmDialog;
  expect(question.msgTxt.text).toContain('“demo”');
});

it('one tap registers a new player, and the next one leads into the game', async () => {
  // A setting of the device, not of the player: registering must leave it as it is.
  storage.setItem('bgmValue', '20');
  const dialog = new QuickRegisterDialog();
  dialog.popup();
  await step(500);
  server.answers.accountregister = { Code: 400, Msg: '这个账号已经被注册了' };
  tap(dialog.registerBtn);
  await step(100);
  expect([dialog.unameTip.text, dialog.succBox.visible]).toEqual(['这个账号已经被注册了', false]);
  // The name is taken, so the dialog has already put another one in its field. The next tap needs
  // no typing.
  expect(dialog.accountTxt.text).not.toBe(server.asked[0].body.AccountName);

  // Kept to be put back later: the final request has to show a password the dialog made up, not
  // one typed by the test.
  const { text: madeUp } = dialog.passwordTxt;
  dialog.passwordTxt.text = dialog.surePassTxt.text = '123456';
  server.answers.accountregister = { Code: 400, Msg: easyFault('123456') };
  tap(dialog.registerBtn);
  await step(100);
  expect([dialog.passTip.text, dialog.unameTip.text]).toEqual([
    easyFault('123456'),
    expect.stringContaining('qmd1207'),
  ]);
  dialog.passwordTxt.text = dialog.surePassTxt.text = madeUp;

  server.answers.accountregister = ACCEPTED;
  tap(dialog.registerBtn);
  tap(dialog.registerBtn);
  await step(100);
  // The third request, after the two refused ones. That there is no fourth, as counted at the end,
  // shows that the double tap registered one player.
  const { AccountName, LoginPwd } = server.asked[2].body;
  expect([AccountName, LoginPwd]).toEqual([
    expect.stringMatching(/^[a-z]{2}\d{3}$/),
    expect.stringMatching(/^\d{6}$/),
  ]);
  expect([view.userName.text, view.pwd.text]).toEqual([AccountName, LoginPwd]);
  expect(kept('loginType', 'userName', 'pwd', 'bgmValue')).toEqual(['1', AccountName, null, null]);
  // Registering stores the token but doesn't connect yet, which gives the player time to read name
  // and password. The tap below enters with what has been received, without another request.
  expect([connect.mock.calls.length, kept('LoginToken')]).toEqual([0, ['next']]);

  tap(dialog.loginBtn);
  await step(100);
  expect([server.asked.length, connect.mock.calls.length, kept('LoginToken')]).toEqual([3, 1, ['next']]);
});

/** One tap on what the dialog offers; the answer comes when the test says so. */
async function registerLate() {
  let answer = (_: unknown) => {};
  server.answers.accountregister = new Promise((late) => {
    answer = late;
  });
  const dialog = new QuickRegisterDialog();
  dialog.popup();
  await step(500);
  tap(dialog.registerBtn);
  await step(100);
  // The dialog is closed while its request is pending. Its answer comes through the returned
  // function, which gives back the account name that the dialog made up.
  dialog.close();
  await step(500);
  return async (LoginToken: string) => {
    answer({ ...ACCEPTED, LoginToken });
    await step(100);
    return String(server.asked.find(({ path }) => path === 'accountregister')?.body.AccountName);
  };
}

it('children who share a device each come back with a tap, until they log out', async () => {
  open({ loginType: '1', userName: 'ann', LoginToken: 'of ann', nickName: '小安', headImg: '102' });
  // The inner `await` registers and closes the dialog, the outer one lets the answer arrive. What
  // comes out is the name of the new account.
  const newcomer = await (await registerLate())('of the newcomer');
  const shown = () => view.playerList.shownCells.map(({ nameTxt }) => nameTxt.text);
  // One known player gets the button for coming back; from two on, the list of faces takes its
  // place.
  expect([view.knownBox.visible, shown()]).toEqual([false, ['小安', newcomer]]);

  server.answers.tokenlogin = { ...ACCEPTED, LoginToken: 'of ann' };
  tap(view.playerList.shownCells[0]);
  await step(100);
  expect(server.asked.at(-1)?.body.LoginToken).toBe('of ann');
  // Nickname and face change together with the token, so the device doesn't show one child with
  // the name of another.
  expect(kept('userName', 'LoginToken', 'nickName', 'headImg')).toEqual(['ann', 'of ann', '小安', '102']);

  reopen();
  expect(shown()).toEqual(['小安', newcomer]);
  // Forgets ann, who logged in last, and nobody else. One player is left, so the page goes back to
  // the single button.
  await forgetLogin();
  reopen();
  expect([view.knownTxt.text, view.playerList.visible]).toEqual([`${newcomer}，`, false]);
});

it('a child with a new password is led to it, at each tap on a face that stays where it was', async () => {
  const before = { type: '1', name: 'ben', token: 'of ben', nickName: '小本', face: '103', place: 1 };
  const ann = { loginType: '1', userName: 'ann', LoginToken: 'of ann', nickName: '小安', playerPlace: '0' };
  open({ ...ann, playersBefore: JSON.stringify([before]) });
  const shown = () => view.playerList.shownCells.map(({ nameTxt }) => nameTxt.text);
  server.answers.tokenlogin = { Code: 400 };
  // The first tap asks the server and is refused. By the second the token is known to be
  // worthless, so the text is told again without a request: two texts, one path.
  for (const _ of ['refused', 'known to be refused']) {
    tap(view.playerList.shownCells[1]);
    await step(100);
    expect([shown(), view.userName.text, pointedAt()]).toEqual([['小安', '小本'], 'ben', 'password']);
  }
  expect([told.length, server.paths()]).toEqual([2, ['tokenlogin']]);

  view.pwd.text = '654321';
  // Leaving the field with a password in it moves the finger on to the button.
  view.pwd.emit('blur');
  expect(pointedAt()).toBe('button');
  server.answers.account_login = { ...ACCEPTED, LoginToken: 'new' };
  tap(view.loginBtn);
  await step(100);
  // Ben is now the current player but keeps place 1, so the faces don't change order. His nickname
  // comes from the list, as the old token did.
  expect([shown(), kept('LoginToken', 'nickName', 'playerPlace')]).toEqual([
    ['小安', '小本'],
    ['new', '小本', '1'],
  ]);
});

it('a child who came by phone keeps the face as well, and is led to that form, which tells no number of others', async () => {
  // Without a nickname the number has to serve as the name. It is shown with the middle hidden,
  // 13800138000 as 138****8000.
  const before = { type: '4', name: PHONE, token: 'of ben', nickName: '', face: '103', place: 1 };
  const ann = { loginType: '4', phonenumber: '13900139000', LoginToken: 'of ann', nickName: '小安' };
  open({ ...ann, playersBefore: JSON.stringify([before]) });
  const shown = () => view.playerList.shownCells.map(({ nameTxt }) => nameTxt.text);
  server.answers.tokenlogin = { Code: 400 };
  for (const [i, [number, finger]] of [
    ['13900139000', 'button'],
    ['', 'phone'],
  ].entries()) {
    // Switches to the form for account names, so that the open phone form must be the work of the
    // tap on the face.
    tap(view.hadAccount);
    tap(view.playerList.shownCells[i]);
    await step(100);
    // Ann's number is the one last used here and is filled in, so the button is next. Ben's stays
    // out of the form, and the finger points to the empty field.
    expect([shown(), view.inputPhoneBox.visible, view.phoneTxt.text, pointedAt()]).toEqual([
      ['小安', '138****8000'],
      true,
      number,
      finger,
    ]);
  }
  expect(told.join()).not.toContain(PHONE);

  Object.assign(server.answers, { sendsms: { Code: 200 }, smslogin: { ...ACCEPTED, LoginToken: 'new' } });
  await proveNumber();
  // The proven number is matched with the face it belongs to: ben gets the new token at his old
  // place, and no third face appears.
  expect([shown(), kept('LoginToken', 'nickName', 'playerPlace')]).toEqual([
    ['小安', '138****8000'],
    ['new', '', '1'],
  ]);
});

it.each(['1', '4'])(
  'a child with a phone number and a password needs only type the password, and nobody else reads the number: %s',
  async (type) => {
    const ben = { type, name: PHONE, token: '', nickName: '小本', face: '103', place: 1 };
    open({ loginType: '1', userName: 'ann', LoginToken: 'of ann', playersBefore: JSON.stringify([ben]) });
    // Typed before the face is chosen, so it belongs to ann. Tapping ben has to empty the field,
    // or her password would be sent for his account.
    view.pwd.text = 'of ann';
    tap(view.playerList.shownCells[1]);
    tap(view.hadAccount);
    expect([view.userName.text, view.pwd.text]).toEqual(['138****8000', '']);
    view.pwd.text = '123456';
    tap(view.loginBtn);
    await step(100);
    // The field shows the masked number, but the request must carry the full one, since no account
    // is called 138****8000.
    expect(server.asked[0].body).toMatchObject({ AccountName: PHONE, LoginPwd: '123456' });
  },
);

it('a child who comes by the name of the account and by its phone has one face, and none after the logout', async () => {
  open({ loginType: '1', userName: 'Ann', LoginToken: 'of ann', nickName: '小安' });
  // The answer to the login by phone names the account. 'ann' matches the stored 'Ann' in spite of
  // the case, and so both ways lead to one face.
  const answer = { ...ACCEPTED, AccountName: 'ann', Mobile: PHONE };
  Object.assign(server.answers, { sendsms: { Code: 200 }, smslogin: answer });
  tap(view.phoneLogin);
  await proveNumber();
  reopen();
  expect([view.knownTxt.text, view.playerList.visible]).toEqual(['小安，', false]);
  // Must remove the player under the name as well as under the phone, or one of the two would come
  // back as a face.
  await forgetLogin();
  reopen();
  expect([view.knownBox.visible, view.playerList.visible]).toEqual([false, false]);
});

it('a new account that is told late takes the device from nobody who has come back meanwhile', async () => {
  open({ loginType: '1', userName: 'ann', LoginToken: 'of ann' });
  const answer = await registerLate();
  server.answers.tokenlogin = { ...ACCEPTED, LoginToken: 'of ann' };
  // Ann comes back while the registration is still unanswered. The late answer must not put the
  // new token in the place of hers.
  tap(view.comeBackBtn);
  await step(100);
  await answer('of the newcomer');
  expect(kept('userName', 'LoginToken')).toEqual(['ann', 'of ann']);
});

it('a new account that is told late leaves the form to who types there', async () => {
  const answer = await registerLate();
  view.userName.write('ben');
  await answer('of the newcomer');
  // Without typing, the form would be filled with the new account. Here it keeps the name typed
  // meanwhile and the password that was there from the start.
  expect([view.userName.text, view.pwd.text]).toEqual(['ben', '123456']);
});

it('the enter key belongs to a notice while that is read', async () => {
  // The spy would just note the text. With the real notice open, the enter key must not reach the
  // login form beneath, although name, password and tick are all in place.
  alert.mockRestore();
  Tool.alert('维护');
  key(13);
  await step(100);
  expect(server.asked).toEqual([]);
});
