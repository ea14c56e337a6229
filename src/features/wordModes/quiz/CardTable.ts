import { choicesFor } from '../../../core/rules/choices';
import type { StudyWord } from '../../../core/rules/wordPlay/wordSet';
import { tappedOnce } from '../../../engine/pointer';
import { random, shuffle } from '../../../engine/random';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { writeMeanings } from '../../../kit/message';
import { SoundUtil } from '../../../sound/SoundUtil';
import { burst } from '../../../widgets/playing/burst';
import { liveCell } from '../parts/liveCell';
import type { CardCell, ReviewWordViewUI } from './ReviewWordViewUI';

const MOST = 6;
const PATH = 'img/wordGame/img_review_frame_';

/** One side of a pair, with its place on the table. */
interface Card {
  pair: StudyWord;
  look: string;
  cell: CardCell;
  write: () => void;
}

type Judge = (pair: StudyWord, isMatch: boolean) => void;

/** Words and meanings lie in any order; the player picks two cards that belong together. */
export class CardTable {
  /** The pairs on the table. */
  private pairs: StudyWord[] = [];
  private picked: Card[] = [];
  private cards: Card[] = [];

  constructor(
    private readonly ui: Pick<ReviewWordViewUI, 'wordList' | 'cnList' | 'mainUI'>,
    private readonly judge: Judge,
  ) {
    // Their lines end elsewhere in another font.
    stage.on('fonts', this.write, ui.wordList);
    for (const list of [ui.wordList, ui.cnList])
      list.onCellTap = (place) => this.tap(this.cards.find(({ cell }) => cell === list.cellAt(place)));
  }

  get isEmpty() {
    return !this.pairs.length;
  }

  /**
   * Fills the table up in a new order, and gives back who still waits: words that mean the same never lie there together.
   * When nobody comes, only the matched pair leaves.
   */
  deal(waiting: readonly StudyWord[]) {
    const pairs = choicesFor(this.pairs, waiting, MOST, ({ meaning, also = [] }) => [meaning, ...also]);
    if (pairs.length === this.pairs.length) {
      this.takeAway();
      return waiting;
    }
    this.picked = [];
    this.cards = [];
    this.pairs = pairs;
    this.lay(this.ui.wordList, 'normal', ({ word }) => word);
    this.lay(this.ui.cnList, 'normal2', ({ meaning }) => meaning);
    return waiting.filter((pair) => !pairs.includes(pair));
  }

  private lay(list: ReviewWordViewUI['wordList'], look: string, textOf: (pair: StudyWord) => string) {
    list.show(shuffle(this.pairs), (cell, pair, order) => {
      const { wordTxt, bg, light } = cell;
      const others = this.pairs.filter((other) => other !== pair).map(textOf);
      const write = () => writeMeanings(wordTxt, textOf(pair), 30, others);
      write();
      bg.skin = `${PATH}${look}.png`;
      light.visible = false;
      this.cards.push({ pair, look, cell, write });
      liveCell(cell, order);
    });
  }

  private readonly write = () => {
    for (const { write } of this.cards) write();
  };

  /** While two cards are judged, others can't be picked. */
  private tap(card?: Card) {
    const { picked } = this;
    if (!card?.cell.visible || picked.length === 2) return;
    tappedOnce();
    SoundUtil.playLocalSound('sound/keyclick.wav');
    const isPicked = !picked.includes(card);
    card.cell.light.visible = isPicked;
    if (!isPicked) return void picked.pop();
    picked.push(card);
    if (picked.length < 2) return;
    const [one, other] = picked.map(({ pair }) => pair);
    const isMatch = one === other;
    this.paint(isMatch ? 'right' : 'wrong');
    if (isMatch) this.pairs = this.pairs.filter((pair) => pair !== one);
    this.judge(one, isMatch);
  }

  private paint(judged?: 'right' | 'wrong') {
    for (const { cell, look } of this.picked) {
      cell.bg.skin = `${PATH}${judged ?? look}.png`;
      cell.light.visible = false;
      if (judged === 'wrong') EffectUtil.shake(cell, true);
      if (judged === 'right') burst(this.ui.mainUI, cell);
    }
  }

  /** The card that belongs to the one that was picked first. */
  get partner() {
    const [first] = this.picked;
    return this.cards.find(({ pair, cell }) => pair === first?.pair && cell !== first.cell)?.cell;
  }

  /** The wrong pair lies there again as before. */
  putBack() {
    this.paint();
    this.picked = [];
  }

  private takeAway() {
    for (const { cell } of this.picked) {
      cell.mouseEnabled = false;
      const gone = () => {
        cell.visible = false;
      };
      // A finger that leaves the card takes over its size, but not this.
      tween(cell, { scaleX: 0, scaleY: 0, alpha: 0 }, 180, { ease: 'backIn', done: gone });
    }
    this.picked = [];
  }

  /** Taps a pair on the table. */
  playItself() {
    const pair = this.pairs[Math.floor(random() * this.pairs.length)];
    for (const card of this.cards.filter((each) => each.pair === pair)) this.tap(card);
  }
}
