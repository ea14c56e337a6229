import type { GameNode } from '../../../engine/node';
import { tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { playersRole } from '../../../figures/playersRole';
import { type BookDetailDialgUI, TILE } from './BookDetailDialgUI';

const SIZE = 0.8;
/** The feet of the runners are as fast as the ground. */
const PACE = 0.6;
/** The floor moves one unit in a sixtieth of a second. */
const LAP = (TILE * 1000) / 60;

/** The hero and the pet run, and the ground passes beneath them. */
export function startRunning({ roleAniBox, petBox, tilesBox }: BookDetailDialgUI) {
  const hero = playersRole(SIZE, 'Run');
  hero.setPlayRate(PACE);
  roleAniBox.addChild(hero);
  const pet = playersPet(SIZE);
  pet.setFrameRate(PACE);
  pet.run();
  petBox.addChild(pet);
  roll(tilesBox);
}

/** All tiles are the same, so that after one of them everything may begin anew. */
function roll(tiles: GameNode) {
  tiles.x = 0;
  tween(tiles, { x: -TILE }, LAP, { done: () => roll(tiles) });
}
