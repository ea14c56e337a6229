/*
 * Lays out words and their meanings as two shuffled lists of cards and finds out whether two
 * picked cards belong together. Both cards of a pair carry the same StudyWord object, and that
 * identity decides the match. After two picks the table is locked and judge is called; the owner
 * has to answer with deal() or putBack(), which empty the selection and let the player go on.
 */
import type { StudyWord } from '../../core/rules/wordPlay/wordSet';
import type { Image } from '../../engine/image';
import type { Cell, List } from '../../engine/list/list';
import type { GameNode } from '../../engine/node';
import { random, shuffle } from '../../engine/random';
import type { Label } from '../../engine/text/label';
import { tween } from '../../engine/time/tween';
import { CARD, type ReviewWordViewUI } from '../../ui/newWordGame/ReviewWordViewUI';
import { EffectUtil } from '../../util/EffectUtil';
import { SoundUtil } from '../../util/SoundUtil';
import { burst } from '../parts/burst';
import { liveCell } from '../parts/liveCell';
import { partsOf } from '../parts/partsOf';

/**
 * The most pairs on the table at once.
 */
const MOST = 6;
const PATH = 'img/wordGame/img_review_frame_';

interface Card {
  pair: StudyWord;
  /**
   * The end of the skin's name while the card is at rest; paint() goes back to it after a wrong
   * pick.
   */
  look: string;
}

interface Face {
  bg: Image;
  wordTxt: Label;
  light: GameNode;
}

const cardOf = (cell: Cell) => cell.record as unknown as Card;

type Judge = (pair: StudyWord, isMatch: boolean) => void;

/** Words and meanings lie in any order; the player picks two cards that belong together. */
export class CardTable {
  /** The pairs that lie there. */
  private pairs: StudyWord[] = [];
  /**
   * Holds at most two cells; with two in it, taps are ignored.
   */
  private picked: Cell[] = [];

  constructor(
    private readonly ui: Pick<ReviewWordViewUI, 'wordList' | 'cnList' | 'mainUI'>,
    private readonly judge: Judge,
  ) {
    for (const list of this.lists) {
      list.onCellTap = (place) => this.tap(list.cellAt(place));
      list.renderHandler = (cell, order) => {
        const { wordTxt: text } = partsOf<Face>(cell);
        text.scale = 0.5 * Math.min(1, CARD.text / (text.width / 2));
        liveCell(cell, order);
      };
    }
  }

  private get lists(): List<object>[] {
    return [this.ui.wordList, this.ui.cnList];
  }

  get isEmpty() {
    return !this.pairs.length;
  }

  /** Fills the table up in a new order. When nothing is left to add, only the matched pair leaves. */
  deal(waiting: StudyWord[]) {
    // Takes the pairs out of the caller's own array. With 5 pairs still lying there, one more is
    // added.
    const added = waiting.splice(0, MOST - this.pairs.length);
    if (!added.length) return this.takeAway();
    this.picked = [];
    this.pairs.push(...added);
    this.lay(this.ui.wordList, 'normal', ({ word }) => word);
    this.lay(this.ui.cnList, 'normal2', ({ meaning }) => meaning);
  }

  private lay(list: List<object>, look: string, textOf: (pair: StudyWord) => string) {
    list.array = shuffle(this.pairs).map((pair) => ({
      ...{ pair, look },
      wordTxt: { text: textOf(pair) },
      bg: { skin: `${PATH}${look}.png` },
      light: { visible: false },
    }));
  }

  /** While two cards are judged, others can't be picked. */
  private tap(cell?: Cell) {
    const { picked } = this;
    if (!cell?.visible || picked.length === 2) return;
    SoundUtil.playLocalSound('sound/keyclick.wav');
    const isPicked = !picked.includes(cell);
    partsOf<Face>(cell).light.visible = isPicked;
    // At most one card is picked at this point, so the last one is the card just tapped.
    if (!isPicked) return void picked.pop();
    picked.push(cell);
    if (picked.length < 2) return;
    // Two cards from the same list can be picked too; they count as wrong when their pairs differ.
    // The pair of the first card is the one that gets judged.
    const [one, other] = picked.map((card) => cardOf(card).pair);
    const isMatch = one === other;
    this.paint(isMatch ? 'right' : 'wrong');
    // Removed before judge is called, so that isEmpty and deal() already reckon without it.
    if (isMatch) this.pairs = this.pairs.filter((pair) => pair !== one);
    this.judge(one, isMatch);
  }

  private paint(look?: string) {
    for (const cell of this.picked) {
      const { bg, light } = partsOf<Face>(cell);
      bg.skin = `${PATH}${look ?? cardOf(cell).look}.png`;
      light.visible = false;
      if (look === 'wrong') EffectUtil.shake(cell, true);
      if (look === 'right') burst(this.ui.mainUI, cell);
    }
  }

  /** The wrong pair lies there again as before. */
  putBack() {
    // Needs the picked cells, so they are painted before the selection is emptied.
    this.paint();
    this.picked = [];
  }

  private takeAway() {
    for (const cell of this.picked) {
      // Off at once, as the cell stays visible until it has shrunk.
      cell.mouseEnabled = false;
      const gone = () => {
        cell.visible = false;
      };
      tween(cell, { scaleX: 0, scaleY: 0 }, 180, { ease: 'backIn', done: gone });
    }
    // Doesn't wait for the shrinking, so the next two cards can be picked meanwhile.
    this.picked = [];
  }

  /** Taps a pair that lies there. */
  playItself() {
    // Cells of matched pairs may still be in the list, so only pairs that are left count. With
    // none left, word and meaning are undefined and tap() ignores both.
    const words = this.ui.wordList.shownCells.filter((cell) => this.pairs.includes(cardOf(cell).pair));
    const word = words[Math.floor(random() * words.length)];
    const meaning = word && this.ui.cnList.shownCells.find((cell) => cardOf(cell).pair === cardOf(word).pair);
    this.tap(word);
    this.tap(meaning);
  }
}
