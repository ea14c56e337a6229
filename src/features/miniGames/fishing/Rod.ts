import type { Place } from '../../../engine/place';
import { Polygon } from '../../../engine/shapes';

/**
 * A rod from the hand that holds it, straight and bent by a heavy fish: its tip, and where the tip would be without the
 * bend.
 */
const STRAIGHT = { tip: { x: 134, y: -66 }, knee: { x: 60, y: -40 } };
const BENT = { tip: { x: 122, y: -14 }, knee: { x: 84, y: -88 } };
const BUTT = { x: -22, y: 14 };
/** Half the thickness of the rod at both ends. */
const THICK = [5, 1.8];
const PIECES = 12;

const between = (from: Place, to: Place, part: number): Place => ({
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
});

/** The outline of a rod, there along its upper side and back along the lower one. */
function outline(tip: Place, knee: Place) {
  const [there, back]: [number[], number[]] = [[], []];
  for (let i = 0; i <= PIECES; i++) {
    const part = i / PIECES;
    const [one, other] = [between(BUTT, knee, part), between(knee, tip, part)];
    const { x, y } = between(one, other, part);
    const length = Math.hypot(other.x - one.x, other.y - one.y);
    const half = (THICK[0] + (THICK[1] - THICK[0]) * part) / length;
    const [dx, dy] = [(other.y - one.y) * half, (one.x - other.x) * half];
    there.push(x + dx, y + dy);
    back.unshift(x - dx, y - dy);
  }
  return [...there, ...back];
}

/** A rod that gives way to the fish that pulls at it. */
export class Rod extends Polygon {
  tip = STRAIGHT.tip;
  private bend = -1;

  /** One step towards this bend: 0 is straight, 1 as far as it goes. */
  bendTo(goal: number) {
    const way = goal - this.bend;
    if (Math.abs(way) < 0.004) return;
    this.bend = this.bend < 0 ? goal : this.bend + way * 0.15;
    this.tip = between(STRAIGHT.tip, BENT.tip, this.bend);
    this.points = outline(this.tip, between(STRAIGHT.knee, BENT.knee, this.bend));
  }
}
