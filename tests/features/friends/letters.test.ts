/*
 * Opens letters with gifts and claims them while answers come late, are refused or can not be
 * read. Each answer is given by hand, so another letter can be opened between a claim and its
 * answer. The signs that must agree are the dot on the row, the button beside the text and the
 * light on the tab.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Tool } from '../../../src/app/Tool';
import { screens } from '../../../src/engine/stack';
import { FriendsDialog } from '../../../src/features/friends/FriendsDialog';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { LOOKED_AROUND } from '../../../src/widgets/leadBack';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { tap } from '../../support/player';

GameConfig.init();
useFiles({});
hearSounds();

let line: ReturnType<typeof openLine>;

/**
 * Awards is JSON as text, not an object, and RecFlag 0 marks a gift that still waits.
 */
const letter = (Id: number, Awards: string, RecFlag = 0) => ({
  Id,
  FromName: '邮差',
  Content: `L${Id}`,
  createtime: '2026-03-05',
  Awards,
  RecFlag,
});

async function open(...letters: ReturnType<typeof letter>[]) {
  const dialog = new FriendsDialog();
  dialog.popup();
  // The letters are asked for twice, when the dialog opens and when their tab is tapped. The light
  // is read in between, before the tab was seen.
  line.answer({ Data: letters }, 'SysMsg.List');
  await step(500);
  const wasLit = dialog.newSysMsg.visible;
  tap(dialog.tab4);
  line.answer({ Data: letters }, 'SysMsg.List');
  await step();
  return { dialog, wasLit, rows: dialog.emailList.shownCells };
}

beforeEach(() => {
  line = openLine();
});
afterEach(async () => {
  // Screens go first, while the line is still there for what they may do in closing.
  for (const screen of screens.screens) screen.close();
  await step(500);
  line.end();
  vi.restoreAllMocks();
});

it('marks the letter whose gift was claimed, though another one is open by then', async () => {
  // Gifts may also come in named groups of props. The groups are joined in order, here x2 and then
  // x1.
  const things = '{"A":[{"PropID":30,"Change":2}],"B":[{"PropID":31,"Change":1}]}';
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const { dialog, wasLit, rows } = await open(letter(1, '{"Coin":100,"Diamond":5}'), letter(2, things));
  const look = () => ({
    gifts: dialog.awardList.shownCells.map(({ countTxt }) => countTxt.text),
    button: dialog.reciveTxt.text,
    dots: rows.map(({ canRecIcon }) => canRecIcon.visible),
    tab: dialog.newSysMsg.visible,
  });
  expect(wasLit).toBe(true);
  tap(rows[0]);
  await step(400);
  expect(look()).toEqual({ gifts: ['x100', 'x5'], button: '领取', dots: [true, true], tab: true });
  tap(dialog.reciveBtn);
  // The second tap finds the claim under way and sends nothing.
  tap(dialog.reciveBtn);
  tap(rows[1]);
  expect(line.sent('SysMsg.RecAwards')).toMatchObject([{ Id: 1 }]);
  line.answer({}, 'SysMsg.RecAwards');
  await step();
  // The late answer clears the dot of letter 1 only. The button belongs to letter 2, now open, and
  // still offers its gift.
  expect(look()).toEqual({ gifts: ['x2', 'x1'], button: '领取', dots: [false, true], tab: true });

  tap(dialog.reciveBtn);
  // A refusal shows the server's words and leaves the gift to be claimed again, which the next tap
  // does.
  line.answer({ Code: 500, Msg: '稍后再试' }, 'SysMsg.RecAwards');
  await step();
  expect([line.tips, look().button, look().tab]).toEqual([['稍后再试'], '领取', true]);
  tap(dialog.reciveBtn);
  line.answer({}, 'SysMsg.RecAwards');
  await step();
  expect([dialog.reciveBtn.disabled, look()]).toMatchObject([true, { button: '已领取', tab: false }]);
  expect(tip.mock.calls).toEqual([['奖励领取成功'], ['奖励领取成功']]);
});

it('leads to the gifts of an open letter, and out only when none wait any more', async () => {
  const { dialog, rows } = await open(letter(1, '{"Coin":100}'));
  const called = () => [dialog.reciveBtn, dialog.closeBtn].map(isCalled);
  await step(LOOKED_AROUND);
  // Even after the waiting time no way out is shown, as a gift is still unclaimed in a letter not
  // yet opened.
  expect(called()).toEqual([false, false]);
  tap(rows[0]);
  await step(400);
  expect(called()).toEqual([true, false]);
  tap(dialog.reciveBtn);
  line.answer({}, 'SysMsg.RecAwards');
  await step();
  expect(called()).toEqual([false, true]);
});

// The last case mixes wrong kinds: text for a number, null for a prop, markup for an id and a
// number for a group. None of them becomes a gift, and the text of the letter is still shown.
it.each(['', 'null', '[]', '{"Coin":"x","A":[null,{"PropID":"<b>"}],"B":7}'])(
  'shows a letter whose gifts can not be read: %j',
  async (Awards) => {
    const { dialog, rows } = await open(letter(1, Awards));
    tap(rows[0]);
    expect([dialog.msgTxt.text, dialog.awardList.length]).toEqual(['L1', 0]);
  },
);
