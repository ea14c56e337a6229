/** Where the tower stands in the wide world of this game. */
export const TOWER = 1300;

const SPEED = 6;
const MIDDLE = 650;
const EDGE = 1300;
/** Where the tower stands at first: all of it can be seen. */
const RIGHT = 1140;
/** So near to the tower everything begins to shrink, to show all of it. */
const NEAR = 400;
/** How far to the side the saucer can reach a crate. */
const REACH = 65;
/** From this far the saucer comes back to a place that it has flown past. */
const RETURNS = 220;
/** A distance of less than this is as good as none. */
const CLOSE = 8;

/** The saucer flies to the middle of the screen; then the world passes below it. All in steps. */
export class Flight {
  /** The place of the saucer on the screen. */
  x = 248;
  /** The place of the tower on the screen. */
  tower = RIGHT;

  /** To the left, -1, or to the right, 1. */
  step(direction: number) {
    const way = direction * SPEED;
    const isBefore = (MIDDLE - this.x) * direction > 0;
    const worldMoves = direction > 0 ? this.tower > 0 : this.tower < RIGHT;
    if (isBefore || !worldMoves) this.x = Math.min(Math.max(this.x + way, 0), EDGE);
    else this.tower -= way;
  }

  /** 0 above the tower, 1 where the distance no longer counts. */
  private get distance() {
    return Math.min(Math.abs(this.x - this.tower) / NEAR, 1);
  }
  get zoom() {
    return 0.8 + 0.2 * this.distance;
  }
  get y() {
    return 30 + 87 * this.distance;
  }

  /** The place below the saucer, in units of the world. */
  get below() {
    return TOWER + (this.x - this.tower) / this.zoom;
  }

  shows(x: number) {
    const at = this.tower + (x - TOWER) * this.zoom;
    return at > 0 && at < EDGE;
  }

  isNear(x: number) {
    return Math.abs(this.below - x) < RETURNS;
  }

  /** The direction in which this place lies; 0 above it, or far away. */
  towards(x: number) {
    const way = x - this.below;
    return Math.abs(way) > CLOSE && this.isNear(x) ? Math.sign(way) : 0;
  }

  reaches(x: number) {
    return Math.abs(this.below - x) * this.zoom <= REACH;
  }
}

export const isAtTower = (x: number) => Math.abs(x - TOWER) <= REACH;
