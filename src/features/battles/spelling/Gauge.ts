import { assign } from '../../../engine/assign';
import { tween } from '../../../engine/time/tween';
import type { WordGameViewUI } from './WordGameViewUI';

const FULL = 133;
const UP = { rotation: -20 };

/** A tube that fills with each letter that is right. The hand comes to tap along, and is away between two taps. */
export class Gauge {
  private share = 0;

  constructor(private readonly ui: Pick<WordGameViewUI, 'answerItem' | 'fingerAni'>) {}

  fill(share: number) {
    const { answerItem, fingerAni } = this.ui;
    const rest = () => {
      assign(fingerAni, { rotation: 0, visible: false });
    };
    if (share > this.share) {
      fingerAni.visible = true;
      tween(fingerAni, UP, 200, { done: rest });
    }
    this.share = share;
    tween(answerItem, { height: FULL * share }, 200, { ease: 'quadOut' });
  }
}
