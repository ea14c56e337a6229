/*
 * Lays out the picked pieces of a word side by side around x 0 of one node and at last puts the
 * whole word in their place. add and takeBack change a stack of pieces, and each then has arrange
 * move what is in it to new places; join empties the stack.
 */
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { Label } from '../../../engine/text/label';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { COMPOSE, PIECE } from './NewComposeViewUI';

const GAP = 14;
const FLIGHT = 240;

/** Where the picked pieces of a word snap together. Its middle is where the word stands. */
export class PieceLine {
  private pieces: Label[] = [];

  constructor(
    private readonly place: GameNode,
    private readonly word: Label,
  ) {}

  clear() {
    for (const piece of this.pieces) piece.destroy();
    this.pieces = [];
    this.word.text = '';
  }

  /** The piece flies here from its tile; the others make room. */
  add(text: string, tile: GameNode, arrived: () => void) {
    const piece = this.place.addChild(assign(new Label(), { ...PIECE, text: text.trim() }));
    const from = tile.pointIn(this.place, tile.width / 2, tile.height / 2);
    assign(piece, { ...from, scale: 0.8 });
    this.pieces.push(piece);
    this.arrange(arrived);
  }

  /** The last piece goes back to its tile. */
  takeBack(tile: GameNode) {
    // Popped before arrange runs, so the others close up without it. clear no longer reaches it
    // either: it is destroyed when its own flight ends.
    const piece = this.pieces.pop();
    if (!piece) return;
    const home = tile.pointIn(this.place, tile.width / 2, tile.height / 2);
    tween(piece, { ...home, scaleX: 0.3, scaleY: 0.3, alpha: 0 }, FLIGHT, { done: () => piece.destroy() });
    this.arrange();
  }

  private arrange(arrived?: () => void) {
    const { pieces } = this;
    const widths = pieces.map(({ width }) => width);
    // Starts at -2 * GAP because n pieces have n - 1 gaps: widths of 100 and 60 make 188. At a
    // scale of 0.5 they run from -47 to 47, with their middles at -22 and 32.
    const whole = widths.reduce((sum, width) => sum + width + 2 * GAP, -2 * GAP);
    const scale = Math.min(0.5, COMPOSE.line / whole);
    let x = (-whole / 2) * scale;
    for (const [i, piece] of pieces.entries()) {
      const middle = x + (widths[i] / 2) * scale;
      x += (widths[i] + 2 * GAP) * scale;
      // The newest piece alone carries the callback, so one call of arrange passes it on once,
      // however many pieces move.
      const done = i === pieces.length - 1 ? arrived : undefined;
      tween(piece, { x: middle, y: 0, scaleX: scale, scaleY: scale }, FLIGHT, { ease: 'cubicOut', done });
    }
  }

  /** The pieces become one: the word as it is written. */
  join(text: string, isRight: boolean) {
    this.clear();
    const { word } = this;
    // measure leaves the text in word, so this also puts the word there. The 1 keeps a width of 0
    // from being a divisor.
    const scale = Math.min(0.5, COMPOSE.line / Math.max(1, this.measure(text)));
    word.color = COMPOSE.right;
    word.scale = 0.6 * scale;
    tween(word, { scaleX: scale, scaleY: scale }, 360, { ease: 'backOut' });
    if (!isRight) EffectUtil.shake(this.place, true);
  }

  private measure(text: string) {
    this.word.text = text;
    return this.word.width;
  }
}
