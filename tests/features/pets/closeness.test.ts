/*
 * Opens the dialog in which a pet is fed and checks the bar and medal it shows, what a tap on food
 * sends, and how answers change level and points. The pet, the bag and the account live in
 * `GameData`, where the dialog reads them and the tests replace them. The server line records
 * requests and plays back answers.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { ModuleFactory } from '../../../src/core/ModuleFactory';
import { startingPet } from '../../../src/core/startingPet';
import { PetLovelyDialog } from '../../../src/features/pets/PetLovelyDialog';
import { LOOKED_AROUND } from '../../../src/widgets/leadBack';
import { openLine } from '../../service/line';
import { step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';

let line: ReturnType<typeof openLine>;

function open(Closeness: number, Friendliness: number) {
  // The pet has to be in place before the dialog is made, since the dialog shows this pet's values
  // as soon as it opens.
  GameData.petModuleList = [ModuleFactory.getPet({ ...startingPet(101), Closeness, Friendliness })];
  const dialog = new PetLovelyDialog();
  dialog.popup();
  return dialog;
}

beforeEach(() => {
  useFiles({});
  line = openLine();
  GameData.userInfoModule = { accountId: 7 } as never;
  GameData.StaminaRecovery = { Stamina: 9, StaminaLimit: 90 } as typeof GameData.StaminaRecovery;
  // One piece of food 2002 and nothing else. The first food of the list is therefore missing and
  // the second can be fed.
  GameData.propModuleList = [{ propId: 2002, total: 1 }] as never;
});
afterEach(() => leaveGame(line));

// An empty bar is 1 wide and a full one 539. The 216.2 of the first row is 1 + 538 × 0.4, which
// fits 4 points out of 10. At level 200 the bar is full even with 0 points.
it.each([
  [1, 4, 216.2, true, '1级培养勋章'],
  [30, 999, 539, false, '1级培养勋章'],
  [150, 0, 1, false, '5级培养勋章'],
  [200, 0, 539, false, '5级培养勋章'],
])('shows how close they are: level %i with %i points', (level, points, width, gray, medal) => {
  const dialog = open(level, points);
  expect([dialog.expMask.width, dialog.medalIcon.gray, dialog.medalNameTxt.text]).toEqual([
    expect.closeTo(width),
    gray,
    medal,
  ]);
});

it('feeds what there is, once a tap, and grows with what the server says', async () => {
  const alert = vi.spyOn(Tool, 'alert').mockImplementation(() => {});
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const dialog = open(1, 4);
  const [mochi, cone] = dialog.foodList.shownCells;
  tap(mochi);
  expect([alert.mock.calls, line.sent()]).toEqual([[['获取途径:单词大冒险随机掉落。']], []]);
  tap(cone);
  // The first request is still unanswered, so the second tap must not send another one and spend
  // food twice.
  tap(cone);
  expect(line.sent()).toMatchObject([{ Path: 'Pet.AddFriendliness', PetId: 101, PropId: 2002 }]);
  line.answer({ Data: { Closeness: 3, Friendliness: 4, UpgradeLevel: 2 } });
  await step(100);
  expect([dialog.levelTxt.text, dialog.levelUpAni.visible, GameData.getPetModule().closeness]).toEqual([
    '亲密度:Lv3',
    true,
    3,
  ]);
  await step(2000);
  expect(dialog.levelUpAni.visible).toBe(false);
  tap(cone);
  line.answer({ Code: 500, Msg: '大甜筒不够了' });
  await step(100);
  expect([tip.mock.calls.at(-1), dialog.levelTxt.text]).toEqual([['大甜筒不够了'], '亲密度:Lv3']);
});

it('shows what the server says of a pet that a new connection has told of again', async () => {
  const dialog = open(1, 4);
  tap(dialog.foodList.shownCells[1]);
  // The pet object is replaced while the request is under way. The answer carries totals, so the
  // dialog must show level 3 from the new record and not write to the old object or add anything
  // up.
  GameData.petModuleList = [ModuleFactory.getPet({ ...startingPet(101), Closeness: 3, Friendliness: 4 })];
  line.answer({ Data: { Closeness: 3, Friendliness: 4, UpgradeLevel: 2 } });
  await step(100);
  expect([dialog.levelTxt.text, dialog.expTxt.text]).toEqual(['亲密度:Lv3', '4']);
});

it('leads back who has looked around, once the food is gone', async () => {
  const dialog = open(1, 4);
  await step(LOOKED_AROUND);
  expect(isCalled(dialog.closeBtn)).toBe(false);
  // Time alone brings no hand while food is left. Once the total drops to 0, the hand appears
  // without a new wait.
  line.answer({ ChangeProps: [{ PropID: 2002, Total: 0, Change: -1 }] }, 'Prop.Change');
  expect(isCalled(dialog.closeBtn)).toBe(true);
});
