import type { MembersOf } from '../../engine/layout/description';
import { stopTweens, tween } from '../../engine/time/tween';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import type { microphone } from './microphonePart';
import type { Reading } from './Reading';
import { VoiceWaves } from './VoiceWaves';

const FULL = 270;
const EMPTY = -90;

type Parts = MembersOf<ReturnType<typeof microphone>>;

/** The microphone: it waits to be tapped, listens, and then thinks about what it has heard. */
export class Microphone {
  private readonly figure = new SkeletonBox('newspine/unlimit/huatong.sk', 'animation', 0.35);
  private readonly waves = new VoiceWaves();
  private hand?: SkeletonBox;

  constructor(private readonly ui: Parts) {
    const { startRecord, wavesBox } = ui;
    startRecord.addChild(this.figure);
    Object.assign(this.figure, { x: startRecord.width / 2, y: startRecord.height / 2, scale: 1.15 });
    wavesBox.addChild(this.waves);
  }

  /** Shows a beginner what to tap. */
  pointAt() {
    this.hand ??= tapHere(this.ui.startRecord);
  }

  wait() {
    this.show('点击开启录音', false);
  }

  /** The ring around it tells how much time is left to speak. */
  listen(reading: Reading<unknown>) {
    const { timePie } = this.ui;
    this.hand?.destroy();
    this.show('点击结束录音', false);
    this.figure.changeAni('animation2');
    this.waves.follow(reading);
    timePie.endAngle = FULL;
    tween(timePie, { endAngle: EMPTY }, 1000 * reading.left);
  }

  judge() {
    this.show('', true);
  }

  private show(text: string, isJudging: boolean) {
    const { timePie, recordLabel, loadingBox } = this.ui;
    this.waves.rest();
    this.figure.changeAni('animation');
    stopTweens(timePie);
    timePie.endAngle = EMPTY;
    recordLabel.text = text;
    loadingBox.visible = isJudging;
  }
}
