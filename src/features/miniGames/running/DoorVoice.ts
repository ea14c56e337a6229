import type { Question } from '../../../core/courseRecords';
import { saysAnswer } from '../../../core/rules/courseQuestions/titles';
import { sounds } from '../../../engine/sound/sounds';
import { itemSound, wordSound } from '../record/media';
import type { Thing } from './course';

const rightOf = ({ labels = [], lane }: Thing) => labels[lane].toLowerCase();

/** The voices of the doors in a stage. */
export class DoorVoice {
  /** The door that was announced last. */
  private announced?: Thing;

  private readonly isAsked: boolean;

  constructor({ Title }: Question) {
    this.isAsked = saysAnswer(Title);
  }

  /** The question of a door is heard from the moment it is seen, until the player is through. */
  announce(door: Thing) {
    if (door === this.announced) return;
    this.announced = door;
    if (this.isAsked) sounds.play(wordSound(rightOf(door)), { loops: 0 });
  }

  /** Answers that could only be read so far are said. */
  pass(door: Thing) {
    if (this.isAsked) sounds.stopAll();
    else this.say(door);
  }

  say(door: Thing) {
    sounds.play(itemSound(rightOf(door), 'Letter'));
  }
}
