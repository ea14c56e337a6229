import { assign } from '../../engine/assign';
import type { MembersOf } from '../../engine/layout/description';
import type { GameNode } from '../../engine/node';
import { sounds } from '../../engine/sound/sounds';
import { stopTweens, tween } from '../../engine/time/tween';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { COLOR } from '../../kit/style';
import type { SpeechScore } from '../../net/protocol/speech';
import type { microphone } from './microphonePart';
import { Reading } from './Reading';
import { sayWayOn, speakHere } from './speakHere';
import { ALLOW, REASONS, soundOf, type Task } from './task';
import { VoiceWaves } from './VoiceWaves';

const FULL = 270;
const EMPTY = -90;

/** What else happens on the screen while the player reads. */
interface Watcher extends Pick<ConstructorParameters<typeof Reading>[1], 'asked' | 'opened'> {
  showTime(left: number): void;
}

type Parts = MembersOf<ReturnType<typeof microphone>>;

/** The microphone: it waits to be tapped, listens, thinks about what it has heard, and plays that to the player. */
export class Microphone {
  private readonly figure = new SkeletonBox('newspine/unlimit/huatong.sk', 'animation', 0.35);
  private readonly waves = new VoiceWaves();
  /** The newest reading, and what the server has kept of it. */
  reading?: Reading<SpeechScore>;
  private recording?: string;

  /** A tap on `recordBox` lets the player hear itself. */
  constructor(private readonly ui: Parts & { recordBox: GameNode }) {
    const { startRecord, wavesBox, recordBox } = ui;
    recordBox.on('click', this.replay, this);
    startRecord.addChild(this.figure);
    assign(this.figure, { x: startRecord.width / 2, y: startRecord.height / 2, scale: 1.15 });
    wavesBox.addChild(this.waves);
  }

  /** Shows a beginner what to tap. */
  pointAt() {
    speakHere(this.ui.startRecord);
  }

  wait() {
    this.show('点击开启录音', false);
  }

  /**
   * The player reads something aloud once. Without a score the player has been told why, and can read again; after
   * `cancel` nothing comes any more.
   */
  async read<Score extends SpeechScore>(task: Task<Score>, { showTime, asked, opened }: Watcher) {
    // The microphone would hear all other sounds.
    sounds.stopAll();
    const reading = new Reading(task, {
      button: this.ui.startRecord,
      asked: () => {
        asked();
        this.show(ALLOW, false, COLOR.dark);
      },
      opened: () => {
        sounds.stopAll();
        return opened();
      },
      listening: (left) => {
        showTime(left);
        if (left === reading.seconds) this.listen(reading);
      },
      judging: () => this.judge(),
    });
    this.reading = reading;
    showTime(reading.seconds);
    const { score, reason } = await reading.outcome;
    if (reason === 'noMicrophone') this.leadOn();
    else if (reason) this.show(REASONS[reason], false, COLOR.dark);
    else this.recording = soundOf(score)?.SoundFile;
    this.ui.recordBox.gray = reading.isEmpty;
    return score;
  }

  /** Without a microphone a tap leads on. */
  leadOn() {
    this.show(REASONS.noMicrophone, false, COLOR.dark);
    this.pointAt();
    sayWayOn('tapOn', this.ui.startRecord);
  }

  judge() {
    this.show('', true);
  }

  stop() {
    this.reading?.stop();
  }

  cancel() {
    this.reading?.cancel();
    this.reading = undefined;
    this.wait();
  }

  private replay() {
    if (this.ui.recordBox.gray) return;
    sounds.stopAll();
    this.reading?.replay(this.recording);
  }

  /** The ring around it tells how much time is left to speak. */
  private listen(reading: Reading<unknown>) {
    const { timePie } = this.ui;
    this.show('点击结束录音', false);
    this.figure.changeAni('animation2');
    this.waves.follow(reading);
    timePie.endAngle = FULL;
    tween(timePie, { endAngle: EMPTY }, 1000 * reading.left);
  }

  private show(text: string, isJudging: boolean, color = COLOR.soft) {
    const { timePie, recordLabel, loadingBox } = this.ui;
    this.waves.rest();
    this.figure.changeAni('animation');
    stopTweens(timePie);
    timePie.endAngle = EMPTY;
    assign(recordLabel, { text, color });
    loadingBox.visible = isJudging;
  }
}
