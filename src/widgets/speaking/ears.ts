import { MicrophoneDialog } from './MicrophoneDialog';

/** No room is so still: the microphone is switched off, or broken. */
const DEAD = 0.0002;
/** One such recording may be a device that woke up too late. */
const SURE = 2;

/** What this visit has shown of the microphone. Every reading tries it again, as somebody may have mended it. */
class Ears {
  /** There was a microphone that the game may use, when it was needed last. */
  isOpen = true;
  private dead = 0;
  /**
   * Explanations that the player knows already. Nobody wants to hear them at every word, but screens differ in how to go
   * on.
   */
  private readonly explained = new Set<string>();

  /** The player can't be heard, and goes on by taps. */
  get areDeaf() {
    return !this.isOpen || this.dead >= SURE;
  }

  /** How loud a recording was. */
  heard(loudest: number, goOn?: string) {
    if (loudest >= DEAD) {
      this.dead = 0;
      this.explained.clear();
    } else if (++this.dead >= SURE) this.explain({ name: 'DeadMicrophone' }, goOn);
  }

  /** What to do about the microphone, and how to go on without one. */
  explain(error: Pick<Error, 'name'>, goOn?: string) {
    const advice = `${error.name} ${goOn}`;
    if (!this.explained.has(advice)) new MicrophoneDialog(error, goOn).popup();
    this.explained.add(advice);
    return true;
  }
}

export const ears = new Ears();
