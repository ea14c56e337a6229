import { type PartAsked, partsAsked } from '../../../core/rules/courseQuestions/partsAsked';
import type { GameNode } from '../../../engine/node';
import { sounds } from '../../../engine/sound/sounds';
import { itemSound } from '../record/media';
import { threeChoices } from '../record/threeChoices';
import { type AskedView, showAsked } from './askedWord';
import type { Stage } from './LessonGame';
import { sayTask } from './sayTask';

/** The parts that a stage asks one after the other, each to be found among three. */
export class PartRound {
  private questions: PartAsked[] = [];
  /** The choice that was tapped last. */
  private tapped?: string;
  private isFirst = true;

  constructor(private readonly view: AskedView & GameNode) {}

  begin({ Details }: Stage) {
    this.questions = partsAsked(Details);
    this.isFirst = true;
  }

  get asked(): PartAsked {
    return this.questions[0];
  }

  get isOver() {
    return !this.questions.length;
  }

  /** Shows what is asked, and gives the three choices. */
  ask() {
    this.tapped = undefined;
    showAsked(this.view, this.asked);
    return threeChoices(this.asked.target, this.asked.wrong);
  }

  /** With the first question of a stage the task is said, and then the part that is asked. */
  pose(speak = () => this.speak()) {
    if (this.isFirst) sayTask(this.asked.title, this.view, speak);
    else speak();
    this.isFirst = false;
  }

  speak() {
    if (!this.isOver) say(this.asked.said);
  }

  /** A choice that can't be read is heard. */
  hear(word: string) {
    if (this.asked.areHeard) say(word);
  }

  /** True at the second tap on a choice: it is meant. A choice that is only heard may be heard again and again. */
  tap(word: string) {
    this.hear(word);
    const isMeant = word === this.tapped && !this.asked.areHeard;
    this.tapped = word;
    return isMeant;
  }

  /** Which of the choices would have been right, and how that sounds. */
  tellRight<Choice extends { word: string }>(choices: readonly Choice[]) {
    const { areHeard, target, said } = this.asked;
    this.tapped = undefined;
    say(areHeard ? target : said);
    return choices.find(({ word }) => word === target);
  }

  /** The part was found, and is read now. A word that is complete is said, and `rejoice` is called after it. */
  pass(rejoice: () => void) {
    const { isLast, said, shown } = this.asked;
    const whole = shown.length > 1 ? {} : { shown: [said], place: 0 };
    showAsked(this.view, { ...this.asked, ...whole }, true);
    if (isLast) say(said, rejoice);
    else rejoice();
    this.questions.shift();
  }
}

/** Silences every other voice. */
function say(item: string, done?: () => void) {
  sounds.stopAll();
  sounds.play(itemSound(item, 'Sound'), { done });
}
