import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { GameNode } from '../../engine/node';
import { tween } from '../../engine/time/tween';
import { playersPet } from '../../figures/playersPet';

const WAY = 110;
const LAP = 1600;

/** The player's pet runs up and down around its place while something is on its way. An egg stays where it is. */
export function waitingPet() {
  const place = new GameNode();
  const pet = place.addChild(playersPet());
  if (GameData.eggState >= 0) return place;
  const runTo = (x: number) => {
    pet.scaleX = Math.sign(x);
    tween(pet, { x }, LAP, { done: () => runTo(-x) });
  };
  pet.x = -WAY;
  pet.run();
  runTo(WAY);
  return place;
}

/** When there is no film, the pet stands in an empty theatre. */
export function onStage() {
  const place = new GameNode();
  const theatre = place.addChild(new Image());
  assign(theatre, { skin: 'img/common/theatre.png', anchorX: 0.5, anchorY: 1, y: 36 });
  place.addChild(playersPet());
  return place;
}
