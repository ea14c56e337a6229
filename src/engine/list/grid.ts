import type { Place } from '../place';

export interface GridSettings {
  /** Columns and rows; 0: as many as fit, or without a size as many as the items need. */
  repeatX: number;
  repeatY: number;
  spaceX: number;
  spaceY: number;
  /** So much of the first row lies above the list: room that only later rows need. */
  aboveY: number;
}

/** Where the cells of a list lie. A list that scrolls sideways fills its columns first, all others their rows. */
export class Grid {
  readonly columns: number;
  readonly rows: number;
  readonly step: Place;

  constructor(
    readonly settings: GridSettings,
    readonly cell: { width: number; height: number },
    window: { width?: number; height?: number },
    readonly direction: 'still' | 'down' | 'right',
    readonly count: number,
  ) {
    const { spaceX, spaceY, repeatX, repeatY } = settings;
    this.step = { x: cell.width + spaceX, y: cell.height + spaceY };
    const howMany = (size: number | undefined, step: number, space: number) =>
      size === undefined ? 0 : step <= 0 ? 1 : Math.max(1, Math.floor((size + space + 0.5) / step));
    const needed = (across: number) => Math.max(1, Math.ceil(count / across));
    const columns = repeatX || howMany(window.width, this.step.x, spaceX);
    const rows = repeatY || howMany(window.height, this.step.y, spaceY);
    const growsRight = direction === 'right' || (direction === 'still' && !columns && rows);
    this.columns = growsRight ? needed(rows || 1) : columns || 1;
    this.rows = direction === 'down' || !rows ? needed(this.columns) : rows;
  }

  place(index: number): Place {
    const [column, row] =
      this.direction === 'right'
        ? [Math.floor(index / this.rows), index % this.rows]
        : [index % this.columns, Math.floor(index / this.columns)];
    return { x: column * this.step.x, y: row * this.step.y - this.settings.aboveY };
  }

  get size() {
    const long = (count: number, step: number, space: number) => (count ? count * step - space : 0);
    return {
      width: long(this.columns, this.step.x, this.settings.spaceX),
      height: long(this.rows, this.step.y, this.settings.spaceY) - this.settings.aboveY,
    };
  }

  /** The records whose cells touch this part of the list, as a half-open range. */
  range(from: Place, window: { width: number; height: number }): [number, number] {
    if (this.direction === 'still') return [0, Math.min(this.count, this.columns * this.rows)];
    const [at, size, step, across] =
      this.direction === 'down'
        ? [from.y + this.settings.aboveY, window.height, this.step.y, this.columns]
        : [from.x, window.width, this.step.x, this.rows];
    const first = Math.max(0, Math.floor(at / step));
    const last = Math.ceil((at + size) / step);
    return [first * across, Math.min(this.count, last * across)];
  }
}
