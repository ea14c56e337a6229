/*
 * Runs a quiz on one of two panels that slide in from above. `ask` picks the panel and the words,
 * then `show` and `goOn` take turns: the panel's callback leads to `goOn`, which shows the next
 * word or ends the quiz and reports the number of wrong answers. `done` is also the sign that a
 * quiz is running, so callbacks that come after `stop` are dropped.
 */
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { restAtFirst } from '../../../engine/pointer';
import { tween } from '../../../engine/time/tween';
import type { CardWord } from '../../../net/protocol/cardWar';
import { MeanModeView } from '../../../widgets/MeanModeView';
import { ComposeModeView } from '../quiz/ComposeModeView';
import { meaningsFor, wordsToMean } from './questions';

const AWAY = -1300;
const MOVES = 500;

type Done = (wrong: number) => void;

/** Asks the words of an attack, one after the other. */
export class Quiz {
  private readonly meaning: MeanModeView;
  private readonly chunks: ComposeModeView;
  private panel: MeanModeView | ComposeModeView;
  private words: readonly CardWord[] = [];
  private asked = 0;
  /** Hears the answers; missing while nobody waits for them. */
  private done?: Done;

  constructor(place: GameNode) {
    const hidden = { y: AWAY, visible: false };
    this.meaning = place.addChild(assign(new MeanModeView('cardWar', () => this.goOn()), hidden));
    this.chunks = place.addChild(assign(new ComposeModeView(() => this.goOn()), hidden));
    this.panel = this.meaning;
  }

  ask(words: readonly CardWord[], areMeanings: boolean, done: Done) {
    this.panel = areMeanings ? this.meaning : this.chunks;
    // `goOn` and the progress count by this list, which may differ from the one passed in.
    this.words = areMeanings ? wordsToMean(words) : words;
    this.asked = 0;
    this.done = done;
    this.panel.wrongNumber = 0;
    this.panel.visible = true;
    tween(this.panel, { y: 0 }, MOVES, { ease: 'backOut' });
    this.show();
    // Comes after `show`, so that the cells are those of the first question. They rest for as long
    // as the panel moves.
    for (const cell of this.panel.answerList.shownCells) restAtFirst(cell, MOVES);
  }

  /** Ends the quiz; its answers don't count any more. */
  stop() {
    if (!this.done) return;
    this.done = undefined;
    // Held for `hide`, which runs 500 ms later, when `this.panel` may be the other one.
    const { panel } = this;
    panel.dispose();
    const hide = () => {
      panel.visible = false;
    };
    tween(panel, { y: AWAY }, MOVES, { ease: 'backIn', done: hide });
  }

  private show() {
    const { meaning, chunks, words, asked } = this;
    const word = words[asked];
    if (this.panel === chunks) return chunks.setWords({ En: word.Word, Cn: word.Cn });
    const { options, index } = meaningsFor(word, words);
    meaning.setWords(options, index);
    meaning.setProcess(asked + 1, words.length);
  }

  private goOn() {
    // Taken before `stop` clears the field, or the last answer could not be reported.
    const { done } = this;
    if (!done) return;
    this.asked++;
    if (this.asked < this.words.length) return this.show();
    this.stop();
    done(this.panel.wrongNumber);
  }
}
