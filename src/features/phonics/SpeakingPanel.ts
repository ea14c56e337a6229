import { GameData } from '../../core/GameData';
import { GOOD_ENOUGH, soundsRight } from '../../core/rules/spokenWell';
import { assign } from '../../engine/assign';
import type { MembersOf } from '../../engine/layout/description';
import { tappedOnce } from '../../engine/pointer';
import { sounds } from '../../engine/sound/sounds';
import { wallClock } from '../../engine/time/clock';
import type { SpokenSound } from '../../net/protocol/phonics';
import { operations } from '../../phone/operations';
import { ChishengManager } from '../../phone/recording/ChishengManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { say } from '../../sound/say';
import { ears } from '../../widgets/speaking/ears';
import { Reading } from '../../widgets/speaking/Reading';
import { hideHand, sayWayOn, speakHere } from '../../widgets/speaking/speakHere';
import { ALLOW, REASONS, type Reason, type Task } from '../../widgets/speaking/task';
import { VoiceWaves } from '../../widgets/speaking/VoiceWaves';
import type { CustomVideo } from '../../widgets/video/CustomVideo';
import { FLOWERS, type speakingPanel } from './speakingParts';

/** A letter or a phonetic symbol, with its best score. */
interface Sound {
  Id: number;
  Score?: number | string;
}

interface Screen<S, Answer> {
  path: Task<Answer>['upload']['path'];
  /** What phone apps listen for: a text, or the name of a single sound. */
  text(sound: S): string;
  phonetic?: boolean;
  commit(found: { Id: number; MemberToken: string; AudioData: unknown }): Promise<Answer | undefined>;
  /** Teaches the sound. While the microphone or the player's own voice is on, nothing else is to be heard. */
  film: Pick<CustomVideo, 'play' | 'pause' | 'on'>;
  /** The server has judged an attempt. Its best score stands in the sound already. */
  judged(sound: S, answer: Answer): void;
  /** The player can't be heard, and has seen all there is. */
  goOn?(): void;
}

/** Scores that bring one flower, two and three. */
const FLOWERS_AT = [GOOD_ENOUGH, 70, 85];
/** A good score is enjoyed, before a finger that taps on and on begins anew. */
const JOY = 1000;

const GO_ON = '先看一看，听一听吧！';
const PRAISE = { text: '太棒了！读得不错哦！', color: '#009b33' };
const FORGIVEN = { text: '读出来啦！再听一遍，学一学口型吧。', color: '#e97200' };
const TRY_AGAIN = { text: '发音不太标准哦，再读一次试试吧。', color: '#e97200' };
const told = (reason: Reason) => ({
  text: reason === 'noMicrophone' ? `麦克风没有打开，${GO_ON}` : `${REASONS[reason]}。`,
  color: TRY_AGAIN.color,
});

export const bestOf = ({ Score }: Sound) => Number(Score) || 0;

/** Lets the player say a sound, as often as it likes. The best score stays. */
export class SpeakingPanel<S extends Sound, Answer extends SpokenSound> {
  private sound?: S;
  private reading?: Reading<Answer>;
  private readonly waves = new VoiceWaves();
  /** Where the server keeps the last attempt; phone apps keep it themselves. */
  private recording?: string;
  private step: 'idle' | 'listening' | 'judging' | 'glad' = 'idle';

  constructor(
    private readonly ui: MembersOf<ReturnType<typeof speakingPanel>>,
    private readonly screen: Screen<S, Answer>,
  ) {
    ChishengManager.clear();
    operations.getRecordAudio();
    ui.wavesBox.addChild(this.waves);
    ui.startRecord.on('click', this.tapped, this);
    ui.playSoundBtn.on('click', this.replay, this);
    screen.film.on('playEnd', this.invite, this);
    ui.readSp.once('removed', () => this.reading?.cancel(), this);
  }

  /** Asks for another sound. An attempt that is running was meant for the sound before, and counts for nothing. */
  show(sound: S) {
    if (this.step === 'listening') {
      this.reading?.cancel();
      this.rest();
    }
    this.sound = sound;
    hideHand(this.ui.startRecord);
    this.ui.resultTxt.visible = false;
    this.keep(undefined);
    this.showBest();
    this.showFlowers(bestOf(sound));
  }

  /** After the film it's the player's turn. */
  private invite() {
    const { step, sound, ui } = this;
    if (step === 'idle' && sound && bestOf(sound) < GOOD_ENOUGH && !ears.areDeaf) speakHere(ui.startRecord);
  }

  private tapped() {
    const { step, reading, sound } = this;
    if (step === 'idle' && sound) this.read(sound);
    else if (step === 'listening') reading?.stop();
    else return;
    tappedOnce();
  }

  private async read(sound: S) {
    this.hush();
    this.step = 'listening';
    this.ui.resultTxt.visible = false;
    this.showFlowers(0);
    const reading = new Reading(this.taskOf(sound), {
      button: this.ui.startRecord,
      asked: () => this.tell({ text: `${ALLOW}。`, color: TRY_AGAIN.color }),
      opened: () => this.hush(),
      listening: (left) => this.listen(reading, left),
      judging: () => this.judge(),
    });
    this.reading = reading;
    const { score: answer, reason } = await reading.outcome;
    if (answer?.Phone) return this.end(sound, answer, answer.Phone);
    this.rest();
    if (sound !== this.sound) return;
    this.tell(told(reason ?? 'unjudged'));
    const watch = () => {
      if (this.step !== 'idle' || sound !== this.sound) return;
      this.screen.film.play();
      this.screen.goOn?.();
    };
    if (reason === 'noMicrophone') sayWayOn('look', this.ui.startRecord, watch);
  }

  private taskOf(sound: S): Task<Answer> {
    const { path, phonetic, text, commit } = this.screen;
    const { Id } = sound;
    const { MEMBER_TOKEN: MemberToken } = GameData;
    return {
      text: text(sound),
      phonetic,
      goOn: GO_ON,
      upload: { path, fields: { Id } },
      commit: (AudioData) => commit({ Id, MemberToken, AudioData }),
    };
  }

  private listen(reading: Reading<Answer>, left: number) {
    this.ui.resultTxt.visible = false;
    if (left === reading.seconds) this.waves.follow(reading);
    this.ui.startTxt.text = `结束(${left}秒)`;
    this.ui.startRecord.skin = 'img/newSpell/点击录音-选中.png';
  }

  private judge() {
    this.step = 'judging';
    this.ui.resultTxt.visible = false;
    this.showJudging(true);
  }

  private showJudging(isJudging: boolean) {
    const { loadingTxt, loadingBox, startTxt } = this.ui;
    this.waves.rest();
    loadingTxt.visible = loadingBox.visible = isJudging;
    startTxt.visible = !isJudging;
  }

  /** The player may look at another sound by now. */
  private end(sound: S, answer: Answer, { SuggestedScore: score, AudioUrl }: NonNullable<Answer['Phone']>) {
    const isGood = score >= GOOD_ENOUGH;
    if (score > bestOf(sound)) sound.Score = score;
    this.screen.judged(sound, answer);
    this.rest();
    if (!isGood || soundsRight(score))
      SoundUtil.playLocalSound(`sound/${isGood ? 'WellDone' : 'TryAgain'}.wav`);
    if (sound !== this.sound) return;
    this.keep(AudioUrl);
    this.showBest();
    this.showFlowers(score);
    this.tell(!isGood ? TRY_AGAIN : soundsRight(score) ? PRAISE : FORGIVEN);
    if (!isGood) return;
    this.step = 'glad';
    wallClock.after(JOY, () => this.goOn(sound, score), this.ui.readSp);
  }

  /** The first flower only says that somebody spoke up. */
  private goOn(sound: S, score: number) {
    this.step = 'idle';
    if (sound === this.sound && score < FLOWERS_AT[1]) say('sound/aside/langdu/flower.wav', this.ui.readSp);
  }

  private rest() {
    this.step = 'idle';
    this.showJudging(false);
    this.ui.startTxt.text = '开始录音';
    this.ui.startRecord.skin = 'img/newSpell/点击录音-未选择.png';
  }

  private tell({ text, color }: { text: string; color: string }) {
    assign(this.ui.resultTxt, { text, color, visible: true });
  }

  private showBest() {
    this.ui.scoreTxt.text = `${Math.round(this.sound ? bestOf(this.sound) : 0)}`;
  }

  private showFlowers(score: number) {
    for (const [i, flower] of FLOWERS.entries()) this.ui[flower].visible = score >= FLOWERS_AT[i];
  }

  /** Without a recording the ear has nothing to hear. */
  private keep(recording?: string) {
    this.recording = recording;
    this.ui.playSoundBtn.gray = recording === undefined;
  }

  private replay() {
    const { step, recording } = this;
    if (recording === undefined || step === 'listening' || step === 'judging') return;
    this.hush();
    this.reading?.replay(recording);
  }

  private hush() {
    SoundUtil.stopMusic();
    sounds.stopAll();
    this.screen.film.pause();
  }
}
