import type { Place } from '../../../engine/place';
import { DESIGN } from '../../../engine/stage';

/** How large the island can be shown. */
export const ZOOM = { least: 0.4, most: 1.2, step: 0.1 };
const MIDDLE = { x: DESIGN.width / 2, y: DESIGN.height / 2 };
/** Where the island's place can be dragged to. At full size there is land in the middle of the screen then. */
export const REACH = { x: 145, y: -1060, width: 1150, height: 1165 };

const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

export const limited = (scale: number) => within(scale, ZOOM.least, ZOOM.most);

/** The nearest place where a smaller island has land in the middle, too: its reach shrinks towards there. */
export function inSight({ x, y }: Place, scale: number): Place {
  const left = MIDDLE.x + (REACH.x - MIDDLE.x) * scale;
  const top = MIDDLE.y + (REACH.y - MIDDLE.y) * scale;
  return { x: within(x, left, left + REACH.width * scale), y: within(y, top, top + REACH.height * scale) };
}

/** Two fingers, and the zoom that they take with them: it grows with their distance. */
export class Pinch {
  private readonly points = new Map<number, { x: number; y: number }>();
  private base?: { distance: number; scale: number };

  get running() {
    return !!this.base;
  }

  /** A third finger counts for nothing. `scale` is that of the moment. */
  press(id: number, x: number, y: number, scale: number) {
    if (this.points.size === 2) return;
    this.points.set(id, { x, y });
    const distance = this.distance();
    if (distance) this.base = { distance, scale };
  }

  /** The scale that the fingers ask for, if they do. */
  move(id: number, x: number, y: number) {
    if (!this.base || !this.points.has(id)) return;
    this.points.set(id, { x, y });
    return limited((this.base.scale * this.distance()) / this.base.distance);
  }

  /** One finger that leaves ends the zoom for both. */
  release(id: number) {
    if (!this.points.has(id)) return;
    this.points.clear();
    this.base = undefined;
  }

  private distance() {
    const [a, b] = [...this.points.values()];
    return a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0;
  }
}
