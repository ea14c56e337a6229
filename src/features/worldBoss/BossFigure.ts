import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { SoundUtil } from '../../sound/SoundUtil';
import { BOSSES, skeletonOf } from './bosses';

/** The boss on show. Bosses that were shown before wait out of sight. */
export class BossFigure {
  private readonly figures: Record<number, SkeletonBox> = {};
  private boss = 1;

  constructor(private readonly place: GameNode) {}

  show(boss: number, isBeaten: boolean) {
    this.boss = boss;
    this.figures[boss] ??= this.place.addChild(
      new SkeletonBox(skeletonOf(boss), 'idle', BOSSES[boss - 1].scale),
    );
    for (const [nr, figure] of Object.entries(this.figures)) figure.visible = Number(nr) === boss;
    this.turn(1);
    this.figure.changeAni(isBeaten ? 'lie' : 'idle');
  }

  /** Kept when the boss has done so once, at once where it can't, and never when the screen has closed. */
  async does(animation: 'attack' | 'hit' | 'die') {
    const { figure } = this;
    await new Promise<void>((done) => figure.changeAni(animation, false, done));
    if (animation !== 'die') figure.changeAni('idle');
  }

  /** The boss runs away from the pet. */
  flee() {
    this.turn(-1);
    this.figure.changeAni(BOSSES[this.boss - 1].flight);
  }

  cry(what: 'atk' | 'spn' | 'die') {
    SoundUtil.playLocalSound(`sound/new/boss${this.boss}_${what}.wav`);
  }

  private get figure() {
    return this.figures[this.boss];
  }

  private turn(scaleX: 1 | -1) {
    assign(this.figure, { scaleX });
  }
}
