import type { Thing } from './course';

/** Where the player's box, 100 wide and 200 high, stands in each lane, and the point at which things there are met. */
export const LANES = [
  { top: 26, meets: 130 },
  { top: 251, meets: 355 },
  { top: 475, meets: 579 },
];
const REACH = 50;
const HIGH = 200;

/** In which lane the player can be met; in none for a moment between two. */
export const laneAt = (top: number) => LANES.findIndex(({ meets }) => meets >= top && meets <= top + HIGH);

const fillsAllLanes = ({ kind }: Thing) => kind === 'door' || kind === 'wall';

/** The cave passes by in logical steps, and brings things in the player's way. */
export class Track {
  /** How far the cave has passed. */
  way = 0;
  /** How far the cave passes in each step. */
  speed = 4;
  /** At which `way` the course begins at the left edge of the design; without one it is endlessly far. */
  start = Number.POSITIVE_INFINITY;
  /** The things that are still to come, the nearest first. */
  ahead: Thing[] = [];

  /** Lays a course whose beginning will be at this x after so many steps. */
  lay(things: Thing[], x: number, steps: number) {
    this.ahead = [...things];
    this.start = this.way + steps * this.speed + x;
  }

  /** Where a thing is now. */
  xOf({ x }: Thing) {
    return this.start + x - this.way;
  }

  /** One step on. Tells what the player touches now, each thing once. */
  step(player: { x: number; y: number }): Thing | undefined {
    this.way += this.speed;
    while (this.ahead.length && this.xOf(this.ahead[0]) < player.x - REACH) this.ahead.shift();
    const lane = laneAt(player.y);
    if (lane < 0) return;
    const met = this.ahead.findIndex(
      (thing) => (thing.lane === lane || fillsAllLanes(thing)) && this.xOf(thing) <= player.x + REACH,
    );
    return met < 0 ? undefined : this.ahead.splice(met, 1)[0];
  }
}
