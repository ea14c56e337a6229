import { clock } from '../../../engine/time/clock';
import { AudioMgr } from '../../../sound/AudioMgr';

/** Word and sentence are heard out, but not for longer. */
const LONGEST = 6000;

/** Speaks a word, then its sentence. */
export class Voices {
  /** The voice that speaks now. */
  private current?: object;

  get areHeard() {
    return !!this.current;
  }

  stop() {
    clock.cancelAll(this);
    this.current = undefined;
  }

  speak(word: string, sentence: string | undefined, done: () => void) {
    const voices = {};
    const end = () => {
      if (this.current !== voices) return;
      this.stop();
      done();
    };
    this.current = voices;
    clock.after(LONGEST, end, this);
    AudioMgr.playRemoteWord(word, () => {
      if (sentence && this.current === voices) AudioMgr.playRemoteSentence(sentence, end);
    });
  }
}
