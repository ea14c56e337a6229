/*
 * Places visible children along one axis by their boxes; the two subclasses only choose the axis
 * and its size. A child's change arranges the row again and then updates the row's own size.
 */
import { GameNode } from '../node';

/** Lays its visible children out one after the other; hidden and removed ones leave no gap. */
abstract class Row extends GameNode {
  private gap = 0;
  private centered = false;
  private arranging = false;

  constructor(
    private readonly place: 'x' | 'y',
    private readonly size: 'width' | 'height',
  ) {
    super();
  }

  get space() {
    return this.gap;
  }
  set space(space: number) {
    this.gap = space;
    this.arrange();
  }

  /** Whether the children are centred across the row too. */
  get centers() {
    return this.centered;
  }
  set centers(centers: boolean) {
    this.centered = centers;
    this.arrange();
  }

  override get arranges() {
    return true;
  }

  override childChanged() {
    // `arrange` moves children itself; reports of those moves must not start it again halfway.
    if (this.arranging) return;
    this.arrange();
    this.sized();
  }

  private arrange() {
    this.arranging = true;
    const { place, size } = this;
    const [across, thickness, set] =
      place === 'x' ? (['y', 'height', this.setHeight] as const) : (['x', 'width', this.setWidth] as const);
    const shown = this.children
      .filter((child) => child.visible)
      .map((child) => ({ child, box: child.box() }));
    // A size set on the row wins over its thickest child. With nothing shown this can be
    // -Infinity, but then the loop doesn't run.
    const thick = set ?? Math.max(...shown.map(({ box }) => box[thickness]));
    let next = 0;
    for (const { child, box } of shown) {
      // Moves the box's edge, not the child's origin, to `next`: a box starting at -10 shifts by
      // 60 to reach 50.
      child[place] += next - box[place];
      next += box[size] + this.gap;
      if (this.centered) child[across] += (thick - box[thickness]) / 2 - box[across];
    }
    this.arranging = false;
  }
}

export class HBox extends Row {
  constructor() {
    super('x', 'width');
  }
}

export class VBox extends Row {
  constructor() {
    super('y', 'height');
  }
}
