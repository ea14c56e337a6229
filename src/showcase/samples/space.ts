/*
 * Opens the hub scene and brings it into a chosen state: dragged, zoomed, clicked, or dressed as a
 * friend's space. One helper opens the scene, waits for the message with the house and then passes
 * both to a callback. The friend's space uses the same message, sent again with an altered record.
 */
import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import type { House } from '../../core/serverRecords';
import { assign } from '../../engine/assign';
import { clock } from '../../engine/time/clock';
import { MessageManager } from '../../net/MessageManager';

type Hub = NonNullable<Awaited<ReturnType<typeof openScreen<'NewMainScene'>>>>;

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** The hub once its space has come, without the flight to the island. */
async function hub(then?: (hub: Hub, own: House) => unknown) {
  const scene = await openScreen('NewMainScene');
  if (!scene) return;
  // The promise settles with the first message. Later ones, such as the one that friend sends,
  // don't run the callback again.
  const house = await new Promise<House>((come) => MessageManager.addMessage('MySpace_Info', scene, come));
  // Cancelling has to wait for the message: only then are the timers that it started there to be
  // dropped.
  clock.cancelAll(scene);
  Tool.hiedLoading();
  await then?.(scene, house);
}

/** The island at one of the ends of what it can be dragged and zoomed to. */
const seen =
  (x: number, y: number, scale = 1) =>
  () =>
    hub(({ moveBox }) => assign(moveBox, { x, y, scale }));

function friend(_: Hub, own: House) {
  // Works on a deep copy, so that the nested assignments below leave the player's own record as it
  // was.
  const house = structuredClone(own);
  const { UserInfo, MySpace } = house;
  assign(UserInfo, { AccountId: 10, RealName: '小海星', RoleId: 103, ModelId: 103, WingId: 4003 });
  assign(MySpace, { HouseId: 3, MoChong: { MoChongId: 3054 } });
  house.DressUp = { Clothes: 9201, Trousers: 9202, Face: 9601 };
  // Seven days, 2025-03-01 to 2025-03-07. The remainder of i by 3 is zero for the first, fourth
  // and seventh, so those carry four friend ids and the rest none.
  house.StealInfo = [5, 12, 20, 8, 30, 16, 25].map((LastDiamond, i) => ({
    AccountId: 10,
    Day: `2025-03-0${i + 1}`,
    LastDiamond,
    StealFriendIds: i % 3 ? [] : [1, 2, 3, 4],
  }));
  MessageManager.sendMessage('MySpace_Info', house);
}

export const samples = {
  space: () => hub(),
  spaceFar: seen(705, 60, 0.4),
  spaceSouthEast: seen(145, -1060),
  spaceMine: () => hub(({ mineArea }) => mineArea.emit('click')),
  spaceTree: () => hub(({ treeArea }) => treeArea.emit('click')),
  spaceFriend: () => hub(friend),
  spaceFriendTree: () =>
    hub((shown, own) => {
      // The friend's record has to be in place before the click, or the tree would answer for the
      // player's own house.
      friend(shown, own);
      shown.treeArea.emit('click');
    }),
  spaceQuiz: () =>
    hub(async ({ bubbleBox }) => {
      bubbleBox.children.find(({ visible }) => visible)?.emit('click');
      await wait(1500);
    }),
};
