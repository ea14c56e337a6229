/*
 * Tests the choice of a role in both its uses: a new player creates one, and an account that has
 * one changes it. Three figures stand in a ring, and the confirm button acts on the one in front.
 * The connection is replaced by one that is ready at once, so what the view sends can be read from
 * `line` straight away. Screens, requests and recorded calls are cleared before each test, as all
 * of them are shared.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import type { RoleQuestion } from '../../../src/features/role/RoleQuestion';
import { RoleView } from '../../../src/features/role/RoleView';
import { PbSocket } from '../../../src/net/PbSocket';
import { isCalled } from '../../support/isCalled';
import '../../../src/service/PbServiceManager';
import { Tool } from '../../../src/app/Tool';
import { GameConfig } from '../../../src/features/start/GameConfig';
import type { SkeletonBox } from '../../../src/figures/SkeletonBox';
import { openLine } from '../../service/line';
import { step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';

GameConfig.init();

const line = openLine();
/**
 * Runs the callback at once in place of connecting. A test that needs a failure overrides this for
 * a single call.
 */
const connect = vi.spyOn(PbSocket, 'ensureConnected').mockImplementation((ready) => ready?.());
const tip = vi.spyOn(Tool, 'tip');

beforeEach(() => {
  for (const screen of screens.screens) screen.destroy();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Forgets the recorded calls but keeps the implementations, so `connect` goes on answering as
  // ready.
  vi.clearAllMocks();
  line.end();
  line.forget();
  useFiles({});
  // Stands for a player without a role; tests that need one set 102 themselves.
  GameData.userInfoModule = { roleId: 0 } as never;
});

/**
 * Without an account id the view creates a role; with one it changes the role of that account, and
 * offers a way back.
 */
function show(accountId?: number) {
  const view = new RoleView(accountId);
  view.show();
  return view;
}

/**
 * Sorted by position on the stage, so the middle entry is the figure in front.
 */
const fromLeft = (view: RoleView) =>
  [view.role101, view.role102, view.role103].sort((a, b) => a.x - b.x).map(({ name }) => Number(name));

/** Where a child points: at the figure. */
const pick = (view: RoleView, role: 101 | 102 | 103) => tap(view[`role${role}`].toStage(0, 0));
const question = () => screens.dialogs.at(-1) as RoleQuestion;

it('turns by one place to who is tapped, and rests before it turns again', async () => {
  const view = show();
  expect(fromLeft(view)).toEqual([102, 103, 101]);
  // The figure already in front, so nothing turns. The next tap starts a turn, and the one after
  // it is ignored because the ring is moving.
  pick(view, 103);
  pick(view, 101);
  pick(view, 102);
  await step(600);
  expect(fromLeft(view)).toEqual([103, 101, 102]);
  // The figures have reached their places, but the rest isn't over, so this tap is lost: 300 later
  // 101 is still in front at scale 0.8. The same tap then works.
  pick(view, 102);
  await step(300);
  expect([view.selectRoleId, view.role101.scaleX, view.role102.scaleX]).toEqual([101, 0.8, 0.6]);
  pick(view, 102);
  await step(900);
  expect(fromLeft(view)).toEqual([101, 102, 103]);
});

it('creates a role after a question, once, and again when the server refused', async () => {
  const closed = vi.fn();
  const view = show();
  view.closeHandler = closed;
  // The question whether the pet is still an egg.
  line.end();
  line.forget();
  tap(view.okBtn);
  await step(400);
  tap(question().cancelBtn);
  await step(400);
  expect(line.sent()).toEqual([]);

  tap(view.okBtn);
  await step(600);
  question().okBtn.emit('click');
  await step(400);
  // `emit` reaches the handlers whether or not a tap could get to the button. The request is still
  // unanswered, so no second one may follow.
  view.okBtn.emit('click');
  await step(400);
  const request = { Path: 'Account.Role', RoleId: 103 };
  expect(line.sent()).toEqual([request]);
  // The refusal must free the button again, or the second round below would send nothing.
  line.answer({ Code: 500, Msg: '创建角色失败' });
  expect(line.tips).toEqual(['创建角色失败']);

  view.okBtn.emit('click');
  await step(600);
  question().okBtn.emit('click');
  await step(400);
  expect(line.sent()).toEqual([request, request]);
  line.answer({ Data: { RoleId: 103, DressUp: { Hat: 9200 } } });
  await step();
  expect([GameData.DressUp, view.showPetBox.visible]).toEqual([{ Hat: 9200 }, true]);
  tap(view.sureBtn);
  expect(closed).toHaveBeenCalledOnce();
});

it('leads a new player to the button, and shows the new pet in the egg that waits at home', async () => {
  const view = show();
  expect([isCalled(view.role101), isCalled(view.okBtn)]).toEqual([true, false]);
  // One turn is enough to move the hint from the figure to the button, whichever side was tapped.
  pick(view, 102);
  await step(900);
  expect([isCalled(view.role101), isCalled(view.okBtn)]).toEqual([false, true]);

  // With a role already there, the button leads straight to the pet instead of asking about a new
  // one.
  Object.assign(GameData, { eggState: 0, userInfoModule: { roleId: 102 } });
  const given = () => view.selectPetBox.children.map((child) => (child as SkeletonBox).skeleton.url);
  tap(view.okBtn);
  await step(400);
  expect(given()).toEqual(['spine/yinghuaXT02.sk']);
  await step(6000);
  expect([given(), isCalled(view.sureBtn)]).toEqual([['spine/yinghuaXT01.sk'], true]);
  // The setup before each test doesn't touch this field, so it has to be put back here.
  GameData.eggState = -1;
});

it('greets the pet when only the answer was lost, and says so when there is no connection', async () => {
  const view = show();
  connect.mockImplementationOnce((_ready, failed) => failed?.(new Error('offline')));
  tap(view.okBtn);
  expect(tip).toHaveBeenLastCalledWith('网络连接异常，请检查网络后重试');
  // As if the server had created the role and its answer was lost: the next tap shows the pet,
  // with no question and no second creation.
  GameData.userInfoModule.roleId = 102;
  tap(view.okBtn);
  await step(400);
  expect([view.showPetBox.visible, screens.dialogs.length]).toEqual([true, 0]);
});

it('changes the role of an account to the one in front, and stays when that is refused', async () => {
  GameData.userInfoModule.roleId = 102;
  const view = show(10_001);
  // The account's own role starts in front, and no price is shown while it is there.
  expect([fromLeft(view), view.okLabel.text, view.returnBtn.visible, view.priceBox.visible]).toEqual([
    [101, 102, 103],
    '选择角色',
    true,
    false,
  ]);
  tap(view.okBtn);
  await step(400);
  expect([tip.mock.calls, line.sent()]).toEqual([[['已选角色,无需更换']], []]);

  // Right after the tap, with the ring still turning: what the player sees coming is what is paid for.
  pick(view, 103);
  expect(view.priceBox.visible).toBe(true);
  tap(view.okBtn);
  tap(view.okBtn);
  // Must change nothing: the request carries 103, which was in front when the button was tapped,
  // and so does the repeated one after the refusal.
  pick(view, 101);
  await step(400);
  const request = { Path: 'Account.ChangeRole', AccountId: 10_001, RoleId: 103 };
  expect(line.sent()).toEqual([request]);
  line.answer({ Code: 608, Msg: '金币不足' });
  await step();
  expect([line.tips, view.isClose, GameData.userInfoModule.roleId]).toEqual([['金币不足'], false, 102]);

  tap(view.okBtn);
  await step(400);
  line.answer({ Data: { DressUp: { Hat: 9300 } } });
  await step();
  expect([view.isClose, GameData.userInfoModule.roleId, GameData.DressUp]).toEqual([
    true,
    103,
    { Hat: 9300 },
  ]);
  // After the change has been accepted, the view asks for the account's data again.
  expect(line.sent().slice(1)).toEqual([request, { Path: 'Account.Info' }]);
});
