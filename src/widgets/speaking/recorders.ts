import { GameData } from '../../core/GameData';
import { GOOD_ENOUGH, MOST_MISREAD } from '../../core/rules/spokenWell';
import type { Owner } from '../../engine/owner';
import { sounds } from '../../engine/sound/sounds';
import { wallClock } from '../../engine/time/clock';
import { GRANTED } from '../../net/answers';
import { MessageManager } from '../../net/MessageManager';
import { PbSocket } from '../../net/PbSocket';
import { TestDis } from '../../net/TestDis';
import { operations } from '../../phone/operations';
import { ChishengManager } from '../../phone/recording/ChishengManager';
import { HZRecorder, Recorder } from '../../phone/recording/HZRecorder';
import { speechAddress } from '../../phone/recording/speechAddress';
import { STUtil } from '../../phone/STUtil';
import { ears } from './ears';
import { NoScore, type SpeechTest, type Task } from './task';

/** Records one reading and has it judged. A reading without a score throws `NoScore`. */
interface VoiceRecorder<Score> {
  /** Opens what listens, where that takes a while; it gives false when there is nothing to listen with. */
  open?(): Promise<boolean>;
  /** Records from now on. */
  start(): void;
  /** Ends the recording and brings its score. */
  judge(): Promise<Score>;
  /** Ends the recording for good; also when it has ended already. */
  stop(): void;
  /** Lets the player hear the recording again. The page plays the file that the server keeps. */
  replay(file?: string): void;
  /** How loud the player is, 0 to 1, where that is known. */
  readonly level?: number;
  /** There is nothing to hear again. */
  readonly isEmpty?: boolean;
  /** The server judges the recording, and is there. */
  readonly isServed?: boolean;
}

/** Below this nobody has spoken: the microphone is covered, or switched off. */
const SILENCE = 0.01;
const SILENT_RATE = 16_000;
/** An upload may get lost on its way this often, before the player has to read again. */
const TRIES = 3;
const PAUSE = 1000;
/** The server's answer when the player's game isn't open there. */
const NOT_AT_PLAY = 402;
/** What the server answers to a word, to a sentence (`Data`) and to a single sound (`Phone`). */
interface Judged {
  Code?: number;
  Result?: number;
  IsSilent?: boolean;
  Data?: { Words?: unknown[] };
  Phone?: { SuggestedScore?: number };
}

/** A sentence in which the server found words has replaced the last reading, however few points it brought. */
const isHeard = ({ Result, Data, Phone }: Judged) =>
  !!Result || !!Data?.Words?.length || Number(Phone?.SuggestedScore) >= GOOD_ENOUGH;

/** The microphone was loud enough, but the server found only the noise of the room. */
const isNoise = ({ IsSilent, Phone, Data }: Judged) =>
  IsSilent || Phone?.SuggestedScore === 0 || Data?.Words?.length === 0;

/** For the log of the phone app. */
const REPORTED = '上报检测结果';

function orUnjudged<Score>(score: Score | undefined): Score {
  if (!score) throw new NoScore('unjudged');
  return score;
}

/** The speech test that some phone apps carry. */
const testRecorder = <Score>(
  { text }: Task<Score>,
  commit: NonNullable<Task<Score>['commitTest']>,
  owner: Owner,
): VoiceRecorder<Score> => ({
  start: () => STUtil.onRecord(text),
  async judge() {
    const test = await new Promise<SpeechTest>((found) => {
      MessageManager.addMessage('EVENT_RECORD_RESULT', owner, (result) => found(result as SpeechTest));
      STUtil.onStopRecord();
    });
    operations.nativeLog(REPORTED);
    return orUnjudged(await commit(test, Math.round(test.result?.overall ?? 0)));
  },
  stop: () => STUtil.onStopRecord(),
  replay: () => STUtil.onPlayRecord(),
});

/**
 * The speech engine of every phone app. It takes a single letter "a" for the article, unless it is told how that
 * sounds.
 */
const engineRecorder = <Score>(
  { text, phonetic, commit }: Task<Score>,
  owner: Owner,
): VoiceRecorder<Score> => ({
  start: () => ChishengManager.startRecord(text === 'a' ? 'ax' : text, phonetic),
  async judge() {
    await new Promise<void>((found) => {
      TestDis.AddNotice('GET_RES_SUCC', owner, found);
      ChishengManager.stopRecord();
    });
    operations.nativeLog(REPORTED);
    const score = await commit(ChishengManager.result);
    operations.nativeLog(`上报检测结果返回:${JSON.stringify(score)}`);
    return orUnjudged(score);
  },
  stop: () => ChishengManager.stopRecord(),
  replay: () => ChishengManager.playRecord(),
});

/** The page records by itself, and the server listens. */
class PageRecorder<Score> implements VoiceRecorder<Score> {
  private recorder?: Recorder;
  /** A microphone that opens later is of no use. */
  private isClosed = false;
  private isOver = false;
  private sending?: XMLHttpRequest;
  /** The player knew before that it isn't heard, and that a tap leads on. */
  private readonly tapsOn: boolean;
  /** The number by which the server knows a recording that comes again. */
  private id = wallClock.now();

  constructor(private readonly task: Task<Score>) {
    this.tapsOn = ears.areDeaf && !task.goOn;
  }

  get level() {
    return this.recorder?.level;
  }

  get isEmpty() {
    return !this.recorder || ears.areDeaf;
  }

  get isServed() {
    return PbSocket.getStatus();
  }

  open() {
    return new Promise<boolean>((ready) => {
      const begin = (recorder: Recorder) => {
        ears.isOpen = true;
        if (this.isClosed) return;
        this.recorder = recorder;
        recorder.start();
        ready(true);
      };
      HZRecorder.get(begin, {}, (_, error) => {
        ears.isOpen = false;
        ready(false);
        return this.isClosed || ears.explain(error, this.task.goOn);
      });
    });
  }

  start() {
    this.recorder?.forget();
  }

  /**
   * Silence is sent, too: after enough tries the server lets the player go on, and a microphone may be broken for good.
   * A player who knows of a broken microphone makes all these tries with one tap.
   */
  async judge() {
    this.isClosed = true;
    const recorder = this.recorder ?? new Recorder(undefined, SILENT_RATE, {});
    recorder.stop();
    if (this.recorder) ears.heard(recorder.loudest, this.task.goOn);
    const score = await this.send(recorder);
    const isSilent = recorder.loudest < SILENCE || isNoise(score);
    // A soft voice may still be heard.
    if (!isSilent || isHeard(score)) return score;
    if (!this.isEmpty) throw new NoScore('silence');
    if (!this.tapsOn) throw new NoScore('noMicrophone');
    // Silence needs to be listened to only once.
    recorder.forget();
    return this.tryOn(recorder);
  }

  /** Each try is a recording of its own. */
  private async tryOn(recorder: Recorder, left = MOST_MISREAD): Promise<Score> {
    this.id++;
    const score = await this.send(recorder);
    return score.Result || left === 1 ? score : this.tryOn(recorder, left - 1);
  }

  /**
   * The server listens only to players whose game is open there. After its restart no game is, until it connects again,
   * and a player who reads aloud asks for nothing else that would connect it.
   */
  private async send(recorder: Recorder, isAgain = false): Promise<Score & Judged> {
    const reply = readReply(await this.deliver(recorder));
    const { Code = GRANTED } = reply;
    if (Code === GRANTED) return reply as Score & Judged;
    if (Code !== NOT_AT_PLAY || isAgain) throw new NoScore('unjudged');
    // The connection only looks sound.
    PbSocket.cleanSocket();
    return this.send(recorder, true);
  }

  private async deliver(recorder: Recorder) {
    for (let left = TRIES; left; left--) {
      await connected();
      if (this.isOver) throw new NoScore('cancelled');
      const answer = await this.upload(recorder);
      if (answer !== undefined) return answer;
      if (left > 1) await new Promise<void>((over) => wallClock.after(PAUSE, over, {}));
    }
    throw new NoScore('lost');
  }

  /** Gives nothing when the upload got lost. */
  private upload(recorder: Recorder) {
    const { path, fields } = this.task.upload;
    const form = { MemberToken: GameData.MEMBER_TOKEN, RequestId: this.id, ...fields };
    return new Promise<string | undefined>((answered, failed) => {
      this.sending = recorder.upload(speechAddress(path), form, (state, { target }) => {
        if (state === 'ok') answered(target.responseText);
        if (state === 'error') answered(undefined);
        if (state === 'cancel') failed(new NoScore('cancelled'));
      });
    });
  }

  stop() {
    this.isClosed = this.isOver = true;
    this.recorder?.stop();
    // On a slow line it would arrive when the player has begun anew, and count there.
    this.sending?.abort();
  }

  /** The recording is heard whatever the switches of the sound say: the player has asked for it. */
  replay(file = '') {
    if (file) sounds.play(file, { volume: 1 });
  }
}

const connected = () =>
  new Promise<void>((ready, failed) =>
    PbSocket.ensureConnected(ready, undefined, () => failed(new NoScore('lost'))),
  );

function readReply(text: string): Judged {
  try {
    const reply = JSON.parse(text);
    if (reply) return reply;
  } catch {
    // The error below tells of it.
  }
  throw new NoScore('unjudged');
}

/** Which recorder is used is settled for the whole reading: the app may tell of its speech test in the middle of it. */
export function recorderFor<Score>(task: Task<Score>, owner: Owner): VoiceRecorder<Score> {
  const { commitTest } = task;
  if (!GameData.withEngine) return new PageRecorder(task);
  return commitTest && STUtil.canUse() ? testRecorder(task, commitTest, owner) : engineRecorder(task, owner);
}
