/** How large the island can be shown. */
export const ZOOM = { least: 0.4, most: 1.2, step: 0.1 };

export const limited = (scale: number) => Math.min(Math.max(scale, ZOOM.least), ZOOM.most);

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
