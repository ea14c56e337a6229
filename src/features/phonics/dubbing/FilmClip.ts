import { clock } from '../../../engine/time/clock';
import type { FilmSentence } from '../../../net/protocol/dubbing';
import { CustomVideo } from '../../../widgets/video/CustomVideo';

/** In ms, before a sentence is said again. */
const BREATH = 500;

/** A film of which one sentence is shown at a time. Before the first one it runs silently. */
export class FilmClip extends CustomVideo {
  constructor(width: number, height: number) {
    super(width, height, false);
    this.volume = 0;
    // The buttons of the screen play the film.
    this.playBox.removeSelf();
  }

  override destroy() {
    this.playBox.destroy();
    super.destroy();
  }

  /** Plays the sentence again and again, until it is stopped. */
  repeat(sentence: FilmSentence) {
    this.begin(sentence, 1, () => {
      this.stop();
      clock.after(BREATH, this.repeat, this, sentence);
    });
  }

  /** Plays the sentence once, without its voice: the player speaks. */
  playSilently(sentence: FilmSentence) {
    this.begin(sentence, 0, () => this.stop());
  }

  stop() {
    this.endWatch();
    this.pause();
  }

  private begin(sentence: FilmSentence, volume: number, ended: () => void) {
    this.endWatch();
    this.volume = volume;
    this.rewind(sentence);
    clock.everyFrames(1, this.watch, this, sentence.Dt, ended);
  }

  /** A film that is still on its way begins at this sentence. */
  private rewind({ Tm }: FilmSentence) {
    this.currentTime = Tm;
    this.play();
  }

  private endWatch() {
    clock.cancel(this.watch, this);
    clock.cancel(this.repeat, this);
  }

  /** A film may stand still for want of data, so its own time tells when the sentence ends. */
  private watch(end: number, ended: () => void) {
    if (this.currentTime >= end) ended();
  }
}
