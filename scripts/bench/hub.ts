/*
 * Opens the island hub from made-up records and measures its frames while a finger drags the
 * island. `openHub` fills the shared game data, builds the hub with its two areas and then sends
 * the house message. `drag` compares the engine's frames with those of a flat copy, in which the
 * island is a container of its own, so that moving it takes one change of position.
 */
import { Container, Matrix } from 'pixi.js';
import { GameData } from '../../src/core/GameData';
import type { House } from '../../src/core/serverRecords';
import { release } from '../../src/engine/owner';
import { fingers } from '../../src/engine/pointer';
import { prepareToDraw } from '../../src/engine/sight';
import { stage } from '../../src/engine/stage';
import { HubMap } from '../../src/features/hub/map/HubMap';
import { NewMainViewUI } from '../../src/features/hub/NewMainViewUI';
import { HubSpace } from '../../src/features/hub/space/HubSpace';
import { MessageManager } from '../../src/net/MessageManager';
import { flattenInto } from './flatten';
import { draw, passed, ratio } from './measure';

const bubbles = [5, 8, 12, 20, 30, 9, 7];
const player = { AccountId: 7, RoleId: 102, ModelId: 102, WingId: 4002 };
/**
 * Only part of a house record is here, hence the cast. Each number in `bubbles` becomes one
 * `StealInfo` entry, the first with a `LastDiamond` of 5.
 */
const house = {
  MySpace: {
    HouseId: 3,
    Mine: { Level: 3, RecNum: 0 },
    Tree: { Level: 3, TotalWaterNum: 0 },
    MoChong: { MoChongId: 3054 },
  },
  UserInfo: { ...player, Pets: [{ PetId: 102, PetModelId: 102, PetLevel: 3 }] },
  DressUp: { Face: 9550 },
  StealInfo: bubbles.map((LastDiamond) => ({ AccountId: 7, Day: '', LastDiamond, StealFriendIds: [] })),
} as unknown as House;

/** The hub with all that lives on its island. */
export function openHub() {
  const { MySpace } = house;
  Object.assign(GameData, { userInfoModule: { accountId: 7, roleId: 102 }, isInGuide: false, MySpace });
  const hub = new NewMainViewUI();
  const areas = [
    new HubMap(hub),
    new HubSpace(
      hub,
      () => {},
      () => {},
    ),
  ];
  for (const area of areas) area.fit();
  hub.show();
  MessageManager.sendMessage('MySpace_Info', house);
  const close = () => {
    // The areas were built on the hub, so they are released while it still exists.
    for (const area of areas) release(area);
    hub.destroy();
  };
  return { hub, close };
}

/** A finger that drags the island, beside bare nodes that are moved. */
export const dragging = {
  async drag() {
    const { moveBox } = openHub().hub;
    await passed(4000);
    prepareToDraw();
    fingers.press(600, 350, 0, 0);
    // Each takeover replaces both containers. The measured work reads these variables anew, so it
    // draws the latest copy.
    let [bareMap, root] = [new Container(), new Container()];
    const takeOver = () => {
      [bareMap, root] = [new Container(), new Container()];
      for (const child of moveBox.display.children) flattenInto(child, bareMap);
      // The map puts `bareMap` at the island's place in the drawing order, where the walk would
      // otherwise flatten `moveBox` into the root.
      flattenInto(stage.display, root, new Matrix(), 1, new Map([[moveBox.display, bareMap]]));
      // `flattenInto` gives this container no transform, so the pivot comes from the island, and
      // each bare frame sets the position.
      bareMap.pivot.copyFrom(moveBox.display.pivot);
    };
    let tick = 0;
    const way = () => 60 * Math.sin(tick / 15);
    return ratio(
      () => {
        tick++;
        fingers.move(600 + way(), 350 + way());
        prepareToDraw();
        draw(stage.display);
      },
      () => {
        bareMap.position.set(705 + way(), 105 + way());
        draw(root);
      },
      60,
      // The last pictures may come late.
      (isWarm) => isWarm || takeOver(),
    );
  },
};
