import { tappedOnce } from '../../../engine/pointer';
import { clock } from '../../../engine/time/clock';
import { EffectUtil } from '../../../figures/EffectUtil';
import { fitText } from '../../../kit/runTime/fitText';
import { SoundUtil } from '../../../sound/SoundUtil';
import { liveCell, STEPPED_BACK } from '../parts/liveCell';
import type { Help } from '../play/help';
import { ComposedWord } from './ComposedWord';
import { type NewComposeViewUI, TILE } from './NewComposeViewUI';
import { PieceLine } from './PieceLine';
import { PuzzleHand } from './PuzzleHand';

const REFUSED_FOR = 500;

type Look = 'normal' | 'green' | 'wrong';

/** The pieces of a word on their tiles, and the line to which they go in the order of the taps. */
export class Puzzle {
  composed = new ComposedWord('');
  private readonly line = new PieceLine(this.ui.pieceBox, this.ui.wordTxt);
  private readonly hand = new PuzzleHand(this.ui);
  /**
   * Set where each piece is checked at once: hears of a piece that doesn't come next. Else the word is judged as a
   * whole, and only who is led can't go astray.
   */
  missed?: (piece: string) => void;
  private isOpen = false;

  /** `done` runs when the last piece has snapped in. */
  constructor(
    private readonly ui: Pick<NewComposeViewUI, 'tileList' | 'lineBg' | 'pieceBox' | 'wordTxt' | 'resetBtn'>,
    private readonly done: () => void,
  ) {
    ui.tileList.onCellTap = (place) => this.tap(place);
  }

  show(composed: ComposedWord) {
    this.composed = composed;
    this.hand.begin(composed);
    this.line.clear();
    this.isOpen = true;
    this.ui.tileList.show(composed.offered, (tile, piece, order) => {
      const { chunkTxt: text, tileImg, numBox } = tile;
      text.text = piece.trim();
      fitText(text, TILE.text);
      tileImg.skin = skinOf('normal');
      numBox.visible = false;
      // From within it would cover the piece beside.
      tile.handFrom = order % 2 ? 'right' : 'left';
      liveCell(tile, order);
    });
  }

  /** The word can be answered. Who has missed it again and again is helped. */
  open(help?: Help) {
    if (help) this.ease();
    if (help === 'led') this.hand.lead();
    else this.hand.wait();
  }

  /** A piece that doesn't belong to the word steps back. */
  private ease() {
    const { composed, ui } = this;
    const pieces = composed.solve();
    const wrong = ui.tileList.shownCells.find(({ index }) => !pieces.includes(index));
    if (wrong) wrong.alpha = STEPPED_BACK;
  }

  /** False when there is nothing to take back any more. */
  reset() {
    if (!this.isOpen) return false;
    this.line.clear();
    for (const place of this.composed.picked.splice(0)) this.mark(place, 'normal');
    this.hand.wait();
    return true;
  }

  tap(place: number) {
    const { composed, ui, line } = this;
    const isChecked = this.missed || this.hand.leads;
    if (isChecked && this.isOpen && !composed.leadsOn(place)) return this.refuse(place);
    const tile = ui.tileList.cellAt(place);
    const change = this.isOpen && tile && composed.toggle(place);
    if (!change) return;
    tappedOnce();
    this.hand.wait();
    const isPicked = change === 'picked';
    SoundUtil.playLocalSound('sound/keyclick.wav');
    this.mark(place, isPicked ? 'green' : 'normal', isPicked ? composed.picked.length : 0);
    if (!isPicked) return line.takeBack(tile);
    ui.lineBg.visible = true;
    const isLast = composed.isComplete;
    this.isOpen = !isLast;
    line.add(composed.offered[place], tile, () => isLast && this.done());
  }

  /** Pieces that fit stay where they are. */
  private refuse(place: number) {
    const { composed, ui } = this;
    const tile = ui.tileList.cellAt(place);
    if (!tile || composed.picked.includes(place)) return;
    this.mark(place, 'wrong');
    EffectUtil.shake(tile, true);
    const forgive = () => composed.picked.includes(place) || this.mark(place, 'normal');
    clock.after(REFUSED_FOR, forgive, tile);
    this.missed?.(composed.offered[place]);
  }

  /** The pieces make way for the word itself. */
  judge() {
    const { isRight, picked, word } = this.composed;
    this.line.join(word, isRight);
    if (!isRight) for (const [i, place] of picked.entries()) this.mark(place, 'wrong', i + 1);
  }

  playItself() {
    for (const [i, place] of this.composed.solve().entries())
      clock.after(100 * i, () => this.tap(place), this.ui.tileList);
  }

  private mark(place: number, look: Look, order = 0) {
    const tile = this.ui.tileList.cellAt(place);
    if (!tile) return;
    tile.tileImg.skin = skinOf(look);
    tile.numTxt.text = `${order}`;
    tile.numBox.visible = order > 0;
  }
}

const skinOf = (look: Look) => `img/wordGame/img_compose_${look}.png`;
