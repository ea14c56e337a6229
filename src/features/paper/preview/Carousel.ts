import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { claim, type PointerEvent } from '../../../engine/pointer';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/time/tween';

/** From the left over the middle to the right; the last place is behind. */
const PLACES = [
  { x: 350, scale: 0.7, zOrder: 1 },
  { x: 650, scale: 1, zOrder: 3 },
  { x: 951, scale: 0.7, zOrder: 1 },
  { x: 650, scale: 0.5, zOrder: 0 },
];
const [LEFT, MIDDLE, RIGHT] = [0, 1, 2];
/** The sheet lies above the others while it comes to the front. */
const COMING = 5;
const TURN = 500;
/** So far a finger moves on the stage before it turns the sheets. */
const SWIPE = 50;

/** Sheets in a ring: a swipe, or a tap on one at the side, brings the next to the front. */
export class Carousel {
  private swipe?: { id: number; x: number };

  constructor(
    screen: GameNode,
    private sheets: readonly GameNode[],
    private readonly canTurn: () => boolean,
    private readonly turned: () => void,
  ) {
    for (const sheet of sheets) sheet.on('click', () => this.tap(sheet), screen);
    sheets.forEach((sheet, i) => {
      const { x, scale, zOrder } = PLACES[i];
      assign(sheet, { x, scale, zOrder });
    });
    screen.on('down', this.begin, this);
    stage.on('up', (event) => this.end(event), screen);
  }

  /** The sheet in front. */
  get chosen() {
    return this.sheets[MIDDLE];
  }

  private begin({ id, x }: PointerEvent) {
    this.swipe = { id, x };
  }

  private end({ id, x }: PointerEvent) {
    const { swipe } = this;
    if (swipe?.id !== id) return;
    this.swipe = undefined;
    if (Math.abs(x - swipe.x) < SWIPE) return;
    // The swipe ends on some sheet, which wasn't tapped.
    claim(id);
    this.bring(x > swipe.x ? LEFT : RIGHT);
  }

  private tap(sheet: GameNode) {
    const place = this.sheets.indexOf(sheet);
    if (place === LEFT || place === RIGHT) this.bring(place);
  }

  private bring(place: typeof LEFT | typeof RIGHT) {
    if (!this.canTurn()) return;
    const { sheets } = this;
    sheets[place].zOrder = COMING;
    this.sheets =
      place === LEFT ? [...sheets.slice(-1), ...sheets.slice(0, -1)] : [...sheets.slice(1), sheets[0]];
    this.sheets.forEach((sheet, i) => {
      const { x, scale, zOrder } = PLACES[i];
      const done = () => assign(sheet, { zOrder });
      tween(sheet, { x, scaleX: scale, scaleY: scale }, TURN, { ease: 'quadOut', done });
    });
    this.turned();
  }
}
