import { tween } from '../../../engine/time/tween';
import type { WordGameViewUI } from './WordGameViewUI';

const FULL = 133;
const UP = { rotation: -20 };

/** A tube that fills with each letter that is right. The hand taps along, and is away while there is nothing to tap. */
export class Gauge {
  private share = 0;

  constructor(private readonly ui: Pick<WordGameViewUI, 'answerItem' | 'fingerAni'>) {}

  fill(share: number) {
    const { answerItem, fingerAni } = this.ui;
    const rest = () => {
      fingerAni.rotation = 0;
    };
    if (share > this.share) tween(fingerAni, UP, 200, { done: rest });
    this.share = share;
    fingerAni.visible = share > 0;
    tween(answerItem, { height: FULL * share }, 200, { ease: 'quadOut' });
  }
}
