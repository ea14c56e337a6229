import { guarded } from '../../engine/errors';
import type { GameNode } from '../../engine/node';
import { release } from '../../engine/owner';
import { wallClock } from '../../engine/time/clock';
import { shell } from '../../net/shell';
import { operations } from '../../phone/operations';
import { isAllowed } from '../../phone/recording/microphone';
import { hush, say } from '../../sound/say';
import { ears } from './ears';
import { recorderFor } from './recorders';
import { askLouder, hideHand } from './speakHere';
import { NoScore, type Reason, type Task } from './task';

/** What a screen shows while the player reads. */
interface Watcher {
  /** What the player taps to be heard. */
  button: GameNode;
  /** The browser asks whether the game may listen. Until somebody answers, the player may do anything else. */
  asked(): void;
  /** The microphone is open: what it shouldn't hear falls silent, and what calls the player to speak comes first. */
  opened(): void | Promise<void>;
  /** The microphone listens, for so many seconds more. */
  listening(left: number): void;
  /** The microphone has closed; the score is on its way. */
  judging(): void;
}

export type Outcome<Score> = { score: Score; reason?: undefined } | { score?: undefined; reason: Reason };

/** A browser that needn't ask has opened the microphone by then. */
const ASKING = 500;
/** So long may somebody think about whether the game may use the microphone. Then it goes on without one. */
const PERMISSION = 30_000;
/** So long does the player wait for a score: longer while the server is there, as a whole class may be reading. */
const LONGEST_WAIT = 15_000;
const LONGEST_IN_CLASS = 60_000;

/** Alerts for some reasons, beside what the screen does about them. */
const ALERTS: Partial<Record<Reason, string>> = { lost: '上传失败', cancelled: '上传被取消' };

/**
 * The player reads something aloud once: the microphone listens, closes after some seconds or at `stop`, and the
 * server says how it was. `outcome` comes once, with the score or with the reason why there is none; after `cancel`
 * it never comes.
 */
export class Reading<Score> {
  readonly outcome: Promise<Outcome<Score>>;
  /** So long may the player speak, and so much of it is left. */
  readonly seconds: number;
  left: number;
  /** The browser asks whether the game may listen. */
  isAsked = false;
  private readonly recorder;
  private isCancelled = false;
  /** What ends the running step: a tap, where that makes sense, or something that went wrong. */
  private endStep?: () => void;
  private giveUp?: (reason: NoScore) => void;

  constructor(
    task: Task<Score>,
    private readonly watcher: Watcher,
  ) {
    this.seconds = this.left = task.seconds ?? 3;
    this.recorder = recorderFor(task, this);
    this.outcome = new Promise((tell) => {
      this.run().then((outcome) => !this.isCancelled && tell(outcome));
    });
  }

  /** How loud the player speaks, 0 to 1. Phone apps don't tell. */
  get level() {
    return this.recorder.level;
  }

  /** Nothing was recorded that the player could hear again. */
  get isEmpty() {
    return !!this.recorder.isEmpty;
  }

  /** The player is done before the time is, or doesn't wait until the microphone is allowed. */
  stop() {
    this.endStep?.();
  }

  cancel() {
    if (!this.giveUp) return;
    if (this.isAsked) hush();
    this.isCancelled = true;
    release(this);
    this.giveUp(new NoScore('cancelled'));
    this.recorder.stop();
  }

  /** The player hears itself again; `file` is what the server has kept. */
  replay(file?: string) {
    this.recorder.replay(file);
  }

  private async run(): Promise<Outcome<Score>> {
    const { recorder } = this;
    const { button } = this.watcher;
    hideHand(button);
    try {
      if (await this.within(this.open())) {
        await this.within(Promise.resolve(this.watcher.opened()));
        recorder.start();
        await this.within(this.record());
      }
      this.watcher.judging();
      const since = wallClock.now();
      const endWait = () => {
        const longest = recorder.isServed ? LONGEST_IN_CLASS : LONGEST_WAIT;
        if (wallClock.now() - since >= longest) this.giveUp?.(new NoScore('late'));
      };
      wallClock.every(1000, endWait, this);
      return { score: await this.within(recorder.judge()) };
    } catch (error) {
      const reason = reasonOf(error);
      if (this.isCancelled) return { reason };
      recorder.stop();
      const alert = ALERTS[reason];
      if (alert) shell.alert(alert);
      if (reason === 'silence') askLouder(button);
      return { reason };
    } finally {
      this.giveUp = undefined;
      release(this);
    }
  }

  /** Gives false when there is nothing to listen with, or nobody allows it. */
  private open() {
    const { recorder, watcher } = this;
    return new Promise<boolean>((opened) => {
      const goWithout = () => {
        ears.isOpen = false;
        opened(false);
      };
      const ask = () => {
        // Whoever didn't answer before isn't kept waiting.
        if (!ears.isOpen) return goWithout();
        this.isAsked = true;
        this.endStep = goWithout;
        watcher.asked();
        say('sound/aside/langdu/allow.wav', watcher.button);
      };
      let isKnown = false;
      isAllowed().then((known) => {
        isKnown = known;
      });
      wallClock.after(ASKING, () => isKnown || ask(), this);
      wallClock.after(PERMISSION, goWithout, this);
      if (recorder.open) recorder.open().then(opened);
      else opened(true);
    }).finally(() => {
      this.isAsked = false;
    });
  }

  private record() {
    return new Promise<void>((done) => {
      const second = () => {
        // A page that hung makes up for several seconds at once.
        if (!this.left) return;
        this.left--;
        this.watcher.listening(this.left);
        // Nobody reads in less than a second: such a tap was one too many.
        this.endStep = done;
        if (this.left) return;
        operations.nativeLog('时间到停止录音');
        done();
      };
      this.watcher.listening(this.left);
      wallClock.every(1000, second, this);
    });
  }

  private async within<T>(step: Promise<T>) {
    if (this.isCancelled) throw new NoScore('cancelled');
    const given = new Promise<never>((_, fail) => {
      this.giveUp = fail;
    });
    try {
      return await Promise.race([step, given]);
    } finally {
      wallClock.cancelAll(this);
      this.endStep = undefined;
    }
  }
}

/** A fault of ours reaches the error reports, and the player can read on. */
function reasonOf(error: unknown): Reason {
  if (error instanceof NoScore) return error.reason;
  guarded(() => {
    throw error;
  });
  return 'unjudged';
}
