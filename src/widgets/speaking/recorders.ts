import { GameData } from '../../core/GameData';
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
import { MicrophoneDialog } from './MicrophoneDialog';
import { NoScore, type SpeechTest, type Task } from './task';

/** Records one reading and has it judged. A reading without a score throws `NoScore`. */
interface VoiceRecorder<Score> {
  /** Listens from when the promise is kept; it gives false when there is nothing to listen with. */
  start(): Promise<boolean>;
  /** Ends the recording and brings its score. */
  judge(): Promise<Score>;
  /** Ends the recording for good; also when it has ended already. */
  stop(): void;
  /** Lets the player hear the recording again. The page plays the file that the server keeps. */
  replay(file?: string): void;
  /** How loud the player is, 0 to 1, where that is known. */
  readonly level?: number;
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
  async start() {
    STUtil.onRecord(text);
    return true;
  },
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
  async start() {
    ChishengManager.startRecord(text === 'a' ? 'ax' : text, phonetic);
    return true;
  },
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
  private isOver = false;
  /** The number by which the server knows a recording that comes again. */
  private readonly id = wallClock.now();

  constructor(private readonly task: Task<Score>) {}

  get level() {
    return this.recorder?.level;
  }

  get isServed() {
    return PbSocket.getStatus();
  }

  start() {
    return new Promise<boolean>((ready) => {
      const begin = (recorder: Recorder) => {
        if (this.isOver) return;
        this.recorder = recorder;
        recorder.start();
        explained.clear();
        ready(true);
      };
      HZRecorder.get(begin, {}, (_, error) => {
        ready(false);
        return this.isOver || explain(error, this.task.goOn);
      });
    });
  }

  /**
   * Silence is sent, too: after enough tries the server lets the player go on, and a microphone may be broken for good.
   */
  async judge() {
    const recorder = this.recorder ?? new Recorder(undefined, SILENT_RATE, {});
    recorder.stop();
    const score = await this.send(recorder);
    if (recorder.loudest < SILENCE && !score.Result)
      throw new NoScore(this.recorder ? 'silence' : 'noMicrophone');
    return score;
  }

  /**
   * The server listens only to players whose game is open there. After its restart no game is, until it connects again,
   * and a player who reads aloud asks for nothing else that would connect it.
   */
  private async send(recorder: Recorder, isAgain = false): Promise<Score & { Result?: number }> {
    const reply = readReply(await this.deliver(recorder));
    const { Code = GRANTED } = reply;
    if (Code === GRANTED) return reply as Score & { Result?: number };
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
    return new Promise<string | undefined>((answered, failed) =>
      recorder.upload(speechAddress(path), form, (state, { target }) => {
        if (state === 'ok') answered(target.responseText);
        if (state === 'error') answered(undefined);
        if (state === 'cancel') failed(new NoScore('cancelled'));
      }),
    );
  }

  stop() {
    this.isOver = true;
    this.recorder?.stop();
  }

  /** The recording is heard whatever the switches of the sound say: the player has asked for it. */
  replay(file = '') {
    if (file) sounds.play(file, { volume: 1 });
  }
}

/**
 * Explanations that the player knows already. Nobody wants to hear them at every word, but screens differ in how to go
 * on.
 */
const explained = new Set<string>();

/** What to do about the microphone, and how to go on without one. */
function explain(error: Error, goOn?: string) {
  const advice = `${error.name} ${goOn}`;
  if (!explained.has(advice)) new MicrophoneDialog(error, goOn).popup();
  explained.add(advice);
  return true;
}

const connected = () =>
  new Promise<void>((ready, failed) =>
    PbSocket.ensureConnected(ready, undefined, () => failed(new NoScore('lost'))),
  );

function readReply(text: string): { Code?: number } {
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
