import type { GameNode } from '../../../engine/node';
import { randomInt } from '../../../engine/random';
import { stage } from '../../../engine/stage';
import { type Bait, shoalOf } from './baits';
import { Fish } from './Fish';

/**
 * How fast the fish swim in each stage, in design units a second, and where the player has to think of missing letters.
 */
const SPEEDS = [105, 130, 165];
const SPEED_WITH_GAP = 140;
/** The distance from one fish to the next. */
const APART = 290;
const OUTSIDE = 160;

/** The fish of a stage. They come from the right, one after the other, so that no word covers another. */
export class Shoal {
  private readonly fish: Fish[] = [];
  private words: string[] = [];
  private speed = 0;
  private last?: Fish;

  constructor(private readonly sea: GameNode) {}

  /** The first fish takes the first bait, and is nearly there. */
  begin(baits: readonly Bait[], level: number, nearest: number) {
    for (const fish of this.fish) fish.goAway();
    this.words = shoalOf(baits);
    this.speed = this.words.some((word) => word.includes('__')) ? SPEED_WITH_GAP : SPEEDS[level - 1];
    this.send(baits[0].fish, nearest);
    for (let x = nearest + APART; x < this.edge; x += APART) this.send(this.words, x);
  }

  step() {
    if (!this.last || this.last.isGone || this.last.x < this.edge - APART) this.send(this.words, this.edge);
  }

  /** The first fish between these places that fits. */
  find(from: number, to: number, isMeant: (fish: Fish) => boolean) {
    return this.fish.find((fish) => !fish.isGone && fish.x > from && fish.x < to && isMeant(fish));
  }

  private get edge() {
    return this.sea.fromStage(stage.width, 0).x + OUTSIDE;
  }

  private send(words: readonly string[], from: number) {
    let fish = this.fish.find(({ isGone }) => isGone);
    if (!fish) {
      fish = this.sea.addChild(new Fish());
      this.fish.push(fish);
    }
    fish.swim(words[randomInt(0, words.length - 1)], from, this.sea.fromStage(0, 0).x - OUTSIDE, this.speed);
    this.last = fish;
  }
}
