import type { Place } from '../../../engine/place';
import { Polygon } from '../../../engine/shapes';

/**
 * A rod from the hand that holds it, straight and bent by a heavy fish: its tip, and where the tip would be without the
 * bend.
 */
const STRAIGHT = { tip: { x: 131, y: -79 }, knee: { x: 62, y: -46 } };
const BENT = { tip: { x: 119, y: -27 }, knee: { x: 81, y: -101 } };
/** So much of the rod is behind the hand. */
const BUTT = 26;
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
  const behind = -BUTT / Math.hypot(knee.x, knee.y);
  const butt = { x: knee.x * behind, y: knee.y * behind };
  for (let i = 0; i <= PIECES; i++) {
    const part = i / PIECES;
    const [one, other] = [between(butt, knee, part), between(knee, tip, part)];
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
