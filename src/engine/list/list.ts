import { Container } from 'pixi.js';
import { assign } from '../assign';
import { guarded } from '../errors';
import { GameNode } from '../node';
import type { Box } from '../place';
import type { PointerEvent } from '../pointer';
import { withProps } from '../props';
import { Grid, type GridSettings } from './grid';
import { Scroller } from './scroller';

/** A cell of a list: the parts that its layout names, and the place of the item that it shows. */
export type Cell<Parts = unknown> = GameNode & Parts & { index: number };

type Draw<Parts> = (cell: Cell<Parts>, item: never, index: number) => void;

const GRID: GridSettings = { repeatX: 0, repeatY: 0, spaceX: 0, spaceY: 0, aboveY: 0 };

/**
 * Cells built from one template. With a scroll-bar skin the list clips, scrolls and reuses its cells, so that thousands
 * of items work; without one each item keeps its own cell, and what code did to a cell stays until the next `show`.
 */
export class List<Parts = unknown> extends withProps(GRID) {
  /** Makes one cell. */
  template?: () => GameNode;
  /** Hears of taps on any cell, with the part that was hit, or '' for the cell itself. */
  onCellTap: ((index: number, hit: (keyof Parts & string) | '') => void) | null = null;

  private items: readonly unknown[] = [];
  private draw?: Draw<Parts>;
  private readonly bars = { v: '', h: '' };
  private scroller?: Scroller;
  private cells = new Map<number, Cell<Parts>>();
  private spare: Cell<Parts>[] = [];
  private cellSize?: { width: number; height: number };
  private chosen = -1;
  /** How a new cell looks: what code did to a cell is undone before its next item. */
  private untouched = {};

  // ---- data

  /** One cell for each item. `draw` fills it, again whenever the cell gets another item. */
  show<Item>(items: readonly Item[], draw: (cell: Cell<Parts>, item: Item, index: number) => void) {
    this.items = items;
    this.draw = draw;
    for (const index of [...this.cells.keys()]) this.putAway(index);
    this.sized();
  }

  get length() {
    return this.items.length;
  }

  /** Draws the cells again, after their items changed inside. */
  refresh() {
    for (const [index, cell] of this.cells) this.fill(cell, index);
  }

  cellAt(index: number): Cell<Parts> | undefined {
    return this.cells.get(index);
  }
  /** The cell that shows this item, as long as it is on the screen. */
  cellOf(item: unknown) {
    return this.cellAt(this.items.indexOf(item));
  }
  /** The cells on the screen now, in order. */
  get shownCells(): Cell<Parts>[] {
    return [...this.cells].sort(([a], [b]) => a - b).map(([, cell]) => cell);
  }

  get selectedIndex() {
    return this.chosen;
  }
  set selectedIndex(index: number) {
    if (index === this.chosen) return;
    this.chosen = index;
    this.refresh();
    this.emit('select', index);
  }

  // ---- grid

  protected override changed() {
    this.sized();
  }

  private get grid() {
    const direction = this.bars.v ? 'down' : this.bars.h ? 'right' : 'still';
    const window = { width: this.setWidth, height: this.setHeight };
    return new Grid(this.props, this.measureCell(), window, direction, this.items.length);
  }

  private measureCell() {
    if (!this.cellSize) {
      const cell = this.makeCell();
      this.cellSize = { width: cell.width, height: cell.height };
      this.spare.push(cell);
    }
    return this.cellSize;
  }

  protected override natural() {
    const { width, height } = this.template ? this.grid.size : { width: 0, height: 0 };
    return { x: 0, y: 0, width, height };
  }
  protected override sized() {
    super.sized();
    if (this.items.length) this.arrange(true);
    this.scroller?.refresh();
  }
  override childChanged() {}

  // ---- cells

  /** Shows the cells that can be seen, each at its place; only new ones are filled. */
  private arrange(placesAll = false) {
    if (!this.template || this.destroyed) return;
    const { grid } = this;
    const at = this.scroller?.at ?? { x: 0, y: 0 };
    const [from, to] = grid.range(at, this);
    for (const index of this.cells.keys()) if (index < from || index >= to) this.putAway(index);
    for (let index = from; index < to; index++) {
      const old = this.cells.get(index);
      const cell = old ?? this.takeCell(index);
      if (!old || placesAll) this.moveTo(cell, grid, index);
      if (!old) this.fill(cell, index);
    }
  }

  private moveTo(cell: Cell<Parts>, grid: Grid, index: number) {
    const { x, y } = grid.place(index);
    cell.x = x + cell.display.pivot.x;
    cell.y = y + cell.display.pivot.y;
  }

  private makeCell() {
    const cell = (this.template?.() ?? new GameNode()) as Cell<Parts>;
    cell.mouseEnabled = true;
    const { scaleX, scaleY, rotation, alpha, gray, disabled, mouseEnabled } = cell;
    this.untouched = { scaleX, scaleY, rotation, alpha, gray, disabled, mouseEnabled };
    cell.visible = false;
    cell.on('click', this.tapped, this, cell);
    return this.addChild(cell);
  }

  private takeCell(index: number) {
    const cell = this.spare.pop() ?? this.makeCell();
    cell.name = `item${index}`;
    cell.index = index;
    this.cells.set(index, cell);
    assign(cell as GameNode, { ...this.untouched, visible: true });
    return cell;
  }

  private putAway(index: number) {
    const cell = this.cells.get(index);
    if (!cell) return;
    this.cells.delete(index);
    cell.visible = false;
    this.spare.unshift(cell);
  }

  private fill(cell: Cell<Parts>, index: number) {
    // One item that a screen can't show leaves the others in sight.
    guarded(() => this.draw?.(cell, this.items[index] as never, index));
  }

  private tapped(cell: Cell<Parts>, { target }: PointerEvent) {
    this.onCellTap?.(cell.index, target === cell ? '' : (target.name as keyof Parts & string));
  }

  // ---- scrolling

  get vScrollBarSkin() {
    return this.bars.v;
  }
  set vScrollBarSkin(skin: string) {
    this.scrolls('v', skin);
  }
  get hScrollBarSkin() {
    return this.bars.h;
  }
  set hScrollBarSkin(skin: string) {
    this.scrolls('h', skin);
  }

  private scrolls(bar: 'v' | 'h', skin: string) {
    this.bars[bar] = skin;
    if (!skin || this.scroller) return;
    const moved = () => {
      this.arrange();
      this.emit('scroll');
    };
    const content = () => (this.template && this.items.length ? this.grid.size : { width: 0, height: 0 });
    this.scroller = new Scroller(
      this,
      this.inner,
      content,
      () => ({ x: !!this.bars.h, y: !!this.bars.v }),
      moved,
    );
  }

  protected override makeInner() {
    return this.display.addChild(new Container());
  }

  get scrollBar(): Scroller | undefined {
    return this.scroller;
  }
  /** The position, in units. */
  get scrollValue() {
    return this.scroller ? this.scroller.at.x + this.scroller.at.y : 0;
  }
  set scrollValue(value: number) {
    this.scroller?.scrollTo(value, value);
  }
  /** Brings the row (or column) of this record to the start, as far as there is enough after it. */
  scrollToIndex(index: number) {
    const { x, y } = this.grid.place(index);
    this.scroller?.scrollTo(x, y);
  }
  get firstShown() {
    return this.grid.range(this.scroller?.at ?? { x: 0, y: 0 }, this)[0];
  }

  override get clip(): Box | undefined {
    return this.scroller ? { x: 0, y: 0, width: this.width, height: this.height } : super.clip;
  }
}
