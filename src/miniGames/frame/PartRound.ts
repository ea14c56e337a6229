import { sounds } from '../../engine/sound/sounds';
import { itemSound } from '../record/media';
import { type PartAsked, partsAsked } from '../record/partsAsked';
import { threeChoices } from '../record/threeChoices';
import { type AskedView, showAsked } from './askedWord';
import type { Stage } from './LessonGame';

/** The parts that a stage asks one after the other, each to be found among three. */
export class PartRound {
  private questions: PartAsked[] = [];

  constructor(private readonly view: AskedView) {}

  begin({ Details }: Stage) {
    this.questions = partsAsked(Details);
  }

  get asked(): PartAsked {
    return this.questions[0];
  }

  get isOver() {
    return !this.questions.length;
  }

  /** Shows what is asked, and gives the three choices. */
  ask() {
    showAsked(this.view, this.asked);
    return threeChoices(this.asked.target, this.asked.wrong);
  }

  speak() {
    if (this.isOver) return;
    sounds.stopAll();
    sounds.play(itemSound(this.asked.said, 'Sound'));
  }

  /** A choice that can't be read is heard. */
  hear(word: string) {
    if (this.asked.areHeard) sounds.play(itemSound(word, 'Sound'));
  }

  /** It was found, and a word that is complete now is said. */
  pass() {
    const { isLast, said } = this.asked;
    showAsked(this.view, this.asked, true);
    if (isLast) sounds.play(itemSound(said, 'Sound'));
    this.next();
  }

  next() {
    this.questions.shift();
  }
}
