/*
 * Follows a pet's evolution from its requirements to the film that celebrates it. `own` fills
 * `GameData` with a player who has just enough, and each test takes something away or adds to it
 * before `open` shows the dialog. The tests then check the counters, the button, the request sent
 * to the server, and the hand that points to the next useful step. Values change through server
 * answers and messages while the dialog stays open.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { ModuleFactory } from '../../../src/core/ModuleFactory';
import type { Pet } from '../../../src/core/serverRecords';
import { startingPet } from '../../../src/core/startingPet';
import { screens } from '../../../src/engine/stack';
import { PetInfoDialog } from '../../../src/features/pets/PetInfoDialog';
import { PetLvupDesDialog } from '../../../src/features/pets/PetLvupDesDialog';
import { PetLvupDialog } from '../../../src/features/pets/PetLvupDialog';
import { MessageManager } from '../../../src/net/MessageManager';
import type { TalkBox } from '../../../src/widgets/guide/TalkBox';
import { LOOKED_AROUND } from '../../../src/widgets/leadBack';
import { openLine } from '../../service/line';
import { step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;

interface Owned {
  coin?: number;
  diamond?: number;
  stone?: number;
  city?: number;
  rings?: number;
}

/** A player who has just enough for the first evolution, but for what is given. */
function own(pet: Partial<Pet> = {}, { coin = 80_000, diamond = 300, stone = 260, ...owned }: Owned = {}) {
  // City and rings are read here so that a test can name just the one thing it changes. The
  // defaults are exact limits: 79,999 coins or 14 rings are already too few.
  const { city = 2, rings = 15 } = owned;
  GameData.petModuleList = [ModuleFactory.getPet({ ...startingPet(102), Closeness: 10, ...pet })];
  GameData.userInfoModule = { accountId: 7, coin, diamond, extend: { Stone: stone } } as never;
  GameData.accountInfoModule = { roleLevel: 1 } as never;
  GameData.MySpace = { HouseId: city } as never;
  GameData.propModuleList = [{ propId: 10, total: rings }] as never;
  GameData.StaminaRecovery = { Stamina: 9, StaminaLimit: 90 } as typeof GameData.StaminaRecovery;
}

beforeEach(() => {
  useFiles({});
  line = openLine();
  GameData.guideStep = 26;
  setScreens({ ...standIns('PetLovelyDialog'), PetLvupDialog: { load: async () => PetLvupDialog } });
  own();
});
afterEach(() => leaveGame(line));

function open() {
  const dialog = new PetInfoDialog();
  dialog.popup();
  return dialog;
}

const film = () => screens.screens.find((screen) => screen instanceof PetLvupDialog);
const asked = () => line.sent('Pet.Up').length;

// Each row ends with the four counters and the names of the visible warning flags. Missing coins
// block the button without any of these flags. The city normally has to be one level above the pet
// (4 needs 5), but at pet level 5 a city of 5 is enough.
it.each<[string, Partial<Pet>, Owned, boolean, string]>([
  ['all is there', {}, {}, true, '2/2 10/10 260/260 15/15'],
  ['only coins are missing', {}, { coin: 79_999 }, false, '2/2 10/10 260/260 15/15'],
  ['a ring is missing', {}, { rings: 14 }, false, '2/2 10/10 260/260 14/15 noTips5'],
  ['the city is too small', { PetLevel: 4 }, { city: 4 }, false, '4/5 10/10 260/260 15/15 noTips2'],
  ['the city can grow no more', { PetLevel: 5 }, { city: 5 }, true, '5/5 10/10 260/260 15/15'],
])('evolves when all is there: %s', (_, pet, owned, ready, told) => {
  own(pet, owned);
  const dialog = open();
  const flags = (['noTips1', 'noTips2', 'noTips3', 'noTips4', 'noTips5', 'noTips6'] as const).filter(
    (flag) => dialog[flag].visible,
  );
  const { cityNeed, loveNeed, stoneNeed, ringNeed } = dialog;
  const values = [cityNeed, loveNeed, stoneNeed, ringNeed].map(({ text }) => text);
  expect([...values, ...flags].join(' ')).toBe(told);
  expect(dialog.brownBtn.disabled).toBe(!ready);
});

it('follows purse, bag, pet and house while it is open', () => {
  // Everything starts below its limit: closeness 9 of 10, city 1 of 2, and no coins, stones or
  // rings. Each of the following steps reaches the dialog by its own message, so a missing
  // listener would leave one counter behind.
  own({ Closeness: 9 }, { coin: 0, stone: 0, rings: 0, city: 1 });
  const dialog = open();
  const Total = { TotalCoin: 80_000, TotalDiamond: 300, TotalStone: 260 };
  line.answer({ Data: { ...Total, ChangeCoin: 0, ChangeDiamond: 0 } }, 'Money.Change');
  line.answer({ ChangeProps: [{ PropID: 10, Total: 15, Change: 15 }] }, 'Prop.Change');
  Object.assign(GameData.getPetModule(), { closeness: 10 });
  MessageManager.sendMessage('Pet_AddFriendliness', { Code: 200 } as never);
  // The house message carries no data, so the new city level has to be in `GameData` before it is
  // sent.
  GameData.MySpace.HouseId = 2;
  MessageManager.sendMessage('MySpace_HouseUp', {} as never);
  const { cityNeed, loveNeed, stoneNeed, ringNeed, brownBtn } = dialog;
  const values = [cityNeed, loveNeed, stoneNeed, ringNeed].map(({ text }) => text);
  expect([...values, brownBtn.disabled]).toEqual(['2/2', '10/10', '260/260', '15/15', false]);
});

it('evolves once, however often the button is tapped, and only then shows the film of it', async () => {
  const dialog = open();
  tap(dialog.brownBtn);
  tap(dialog.brownBtn);
  await step(600);
  // Two taps gave one request, and without an answer there is no film yet.
  expect([asked(), film()]).toEqual([1, undefined]);
  dialog.close();
  await step(300);
  // Who comes back on a slow line finds the old form.
  const again = open();
  // The dialog is a new one, but the first request is still open. The tap must not send a second,
  // so the waiting state has to outlive the dialog that began it.
  tap(again.brownBtn);
  await step(100);
  line.answer({ Data: { ...startingPet(102), PetLevel: 2 } }, 'Pet.Up');
  await step(100);
  const seen = film() as PetLvupDialog;
  // While the film runs, the second form behind it is still gray. It gets its colour after the
  // film is closed.
  expect([asked(), again.nodeImg_2.gray]).toEqual([1, true]);
  tap(seen.closeBtn);
  tap(seen.closeBtn);
  await step(500);
  expect([asked(), film()]).toEqual([1, undefined]);
  expect([again.nodeImg_2.gray, again.nodeImg_3.gray]).toEqual([false, true]);
});

it('celebrates nothing that was refused, and lets the player try again', async () => {
  const dialog = open();
  tap(dialog.brownBtn);
  await step(100);
  line.answer({ Code: 500, Msg: '稍后再试' }, 'Pet.Up');
  await step(100);
  expect([line.tips, film(), dialog.brownBtn.disabled]).toEqual([['稍后再试'], undefined, false]);
});

it('leads from one form to the next although every figure of the film is missing', async () => {
  const shown = new PetLvupDialog();
  shown.popup();
  // At 20,500 the button to go on is still hidden, and at 24,500 it is there at full size. The
  // missing figures must not hold up this timeline.
  await step(20_500);
  expect(shown.goOnBtn.visible).toBe(false);
  await step(4000);
  expect([shown.night.alpha, shown.goOnBtn.scaleX]).toEqual([0, 1]);
  tap(shown.goOnBtn);
  await step(300);
  expect(film()).toBeUndefined();
});

it('tells of a requirement where it comes from, and leads there; not before the guide has come by', async () => {
  // At guide step 16 the tap has no effect, and at 17 it opens the explanation, so 17 is the first
  // step of the two that allows it.
  GameData.guideStep = 16;
  const dialog = open();
  const told = () => screens.screens.find((screen) => screen instanceof PetLvupDesDialog);
  tap(dialog.petLoveBtn);
  expect(told()).toBeUndefined();
  GameData.guideStep = 17;
  tap(dialog.petLoveBtn);
  await step(400);
  tap((told() as PetLvupDesDialog).getBtn);
  // The button closes the explanation and opens the picnic dialog, which is why one opening is
  // recorded and the explanation can no longer be found.
  await step(400);
  expect([openings, told()]).toEqual([[['PetLovelyDialog']], undefined]);
});

// 2001 is food and 10 is the ring. The hand needs both something to feed and a closeness below the
// 10 that evolution asks for.
it.each([
  ['food and a pet to get closer to', 2001, 3, true],
  ['no food', 10, 3, false],
  ['a pet that is close enough', 2001, 10, false],
])('with %s, a hand leads to the picnic or not', (_, propId, Closeness, leads) => {
  own({ Closeness });
  GameData.propModuleList = [{ propId, total: 1 }] as never;
  expect(isCalled(open().petLoveBtn)).toBe(leads);
});

it.each([
  ['nothing to do', 10, 0, true],
  ['food for a pet to get closer to', 2001, 0, false],
  ['all that evolution asks for', 10, 80_000, false],
])('with %s, a hand leads back after a while or not', async (_, propId, coin, leads) => {
  // The coins also decide the closeness: with 80,000 the pet has 10 and can evolve, with 0 it has
  // 3. The hand leads back if the player can neither feed the pet nor evolve it.
  own({ Closeness: coin ? 10 : 3 }, { coin });
  GameData.propModuleList = [{ propId, total: 15 }] as never;
  const dialog = open();
  await step(LOOKED_AROUND);
  expect(isCalled(dialog.closeBtn)).toBe(leads);
});

it('shows a newcomer what a pet needs, and leads back when that is read', async () => {
  // The text is looked up by start point and step. Opening the dialog moves the guide from 9 to
  // 10, so the message is stored under 10.
  Object.assign(GameData, { guideStep: 9, startPoint: 'wordwar' });
  GameData.guideData = { wordwar: { 10: { msg: '继续学习能够获得材料' } } } as never;
  const dialog = open();
  const leave = vi.fn();
  dialog.closeHandler = leave;
  await step(1000);
  const guide = Tool.guideDialog as TalkBox;
  expect([guide.confirmTxt.text, GameData.guideStep]).toEqual(['继续学习能够获得材料', 10]);
  // While the guide is talking, this tap must not open an explanation. If it did, the list of
  // screens would not be empty at the end.
  tap(dialog.equip1);
  tap(guide.confirmBox);
  await step(500);
  expect([leave.mock.calls.length, Tool.guideDialog, screens.screens]).toEqual([1, null, []]);
});

it('has nothing more to ask for at the last stage, and says when there is no pet', () => {
  // Level 6 has no needs record. The dialog has to cope with that, hide the requirements and show
  // the progress bar at its full 781.
  own({ PetLevel: 6, UpNeedProp: undefined });
  const dialog = open();
  expect([dialog.equipBox.visible, dialog.brownBtn.disabled, dialog.processMask.width]).toEqual([
    false,
    true,
    781,
  ]);
  const alert = vi.spyOn(Tool, 'alert').mockImplementation(() => {});
  GameData.petModuleList = [];
  open();
  expect(alert).toHaveBeenCalledWith('获取精灵信息失败');
});
