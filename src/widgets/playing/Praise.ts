/*
 * Plays a sound and a cheering figure on a place that is hidden at first: each call to give()
 * shows it, and the callback handed to the animation hides it again.
 */
import type { GameNode } from '../../engine/node';
import { randomInt } from '../../engine/random';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { SoundUtil } from '../../sound/SoundUtil';

/** Cheers for a right word, each time in other words. */
export class Praise {
  private readonly figure = new SkeletonBox('newspine/unlimit/uieffect_7.sk', 'animation_1', 0.4, false);

  constructor(private readonly place: GameNode) {
    place.visible = false;
    place.addChild(this.figure);
  }

  give() {
    SoundUtil.playLocalSound('sound/correct.wav');
    this.place.visible = true;
    this.figure.changeAni(`animation_${randomInt(1, 4)}`, false, () => {
      this.place.visible = false;
    });
  }
}
