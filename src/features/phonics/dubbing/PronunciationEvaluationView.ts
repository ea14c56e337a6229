/*
 * Leads through a film sentence by sentence: the clip repeats until it is stopped, the player
 * records the sentence, and the score is kept and shown. The index picks the sentence, and
 * showSentence redraws the screen from it and from the stored scores, so both have to be up to
 * date before it is called. While a reading is under way, turning and the clip are blocked, except
 * while permission for the microphone is being asked. Once all sentences are said well, the end of
 * the film is reported.
 */
import { keepCovered, keepFit } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { isSpokenWell } from '../../../core/rules/spokenWell';
import { assign } from '../../../engine/assign';
import { tappedOnce } from '../../../engine/pointer';
import { sounds } from '../../../engine/sound/sounds';
import { screens } from '../../../engine/stack';
import { Label } from '../../../engine/text/label';
import { MovingHand } from '../../../figures/MovingHand';
import { fitText } from '../../../kit/runTime/fitText';
import { FONT } from '../../../kit/style';
import type { FilmSentence, SentenceScore } from '../../../net/protocol/dubbing';
import { operations } from '../../../phone/operations';
import { ChishengManager } from '../../../phone/recording/ChishengManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { ears } from '../../../widgets/speaking/ears';
import { Reading } from '../../../widgets/speaking/Reading';
import { askLouder, sayWayOn, speakHere } from '../../../widgets/speaking/speakHere';
import { ALLOW, REASONS, UNDERSTOOD } from '../../../widgets/speaking/task';
import { VoiceWaves } from '../../../widgets/speaking/VoiceWaves';
import { hearKeys } from '../../../widgets/typing/hearKeys';
import { FilmClip } from './FilmClip';
import { keyOf } from './keyOf';
import { colorOf, markedWords } from './markedWords';
import { PronounceTipsView } from './PronounceTipsView';
import { PronunciationEvaluationViewUI, WIDEST } from './PronunciationEvaluationViewUI';
import { ReviewResultDialog } from './ReviewResultDialog';

/** Long enough for a child who still reads word by word. */
const SECONDS = 10;
const WITHOUT_MICROPHONE = '麦克风没有打开，先看一看、听一听吧！';
const WORD = { font: FONT.word, fontSize: 40, bold: true };

/** Dubs a film: the player hears each of its sentences, and says it. */
export class PronunciationEvaluationView extends PronunciationEvaluationViewUI {
  private index = 0;
  private isClipPlaying = false;
  /**
   * Set from the start of a recording until endReading. Its presence decides whether the record
   * button starts or stops.
   */
  private reading?: Reading<{ Data?: SentenceScore }>;
  private readonly scores: SentenceScore[];
  /**
   * Fields are filled right after super(), so videoSp exists here and the film is ready when the
   * constructor calls showSentence.
   */
  private readonly film = this.videoSp.addChild(new FilmClip(this.videoSp.width, this.videoSp.height));
  private readonly waves = this.wavesBox.addChild(new VoiceWaves());
  /** From a sentence that was said well a hand leads to those that are left, and after the last one back to the films. */
  private readonly hand = new MovingHand(() => {
    // One flag per sentence, telling whether it still needs work. Where speech can't be heard, no
    // good score can be expected, so the sentences after the current one count as left.
    const { subList, index } = this;
    // Who can't be heard looks at each.
    const isLeft = subList.map((each, i) => (ears.areDeaf ? i > index : !this.isSaidWell(each)));
    // No hand is shown during speaking or while the current sentence itself still needs work.
    if (this.isSpeaking || isLeft[index]) return;
    // The search starts at the current sentence and so looks forward first. With three sentences,
    // index 1 and only the first one left, it finds nothing here and the hand goes to the previous
    // button.
    if (isLeft.includes(true, index)) return this.nextBtn;
    return isLeft.includes(true) ? this.previousBtn : this.closeBtn;
  });

  constructor(
    private readonly sbId: number,
    private readonly subList: FilmSentence[],
    statusData: { SubStatus?: SentenceScore[] },
    allSoundFile: string,
  ) {
    super();
    this.name = 'PronunciationEvaluationView';
    this.popupEffect = null;
    this.closeEffect = null;
    // The list is created in the object that was passed in, and scores refers to that same array.
    // Scores added later are therefore also seen by whoever holds statusData.
    statusData.SubStatus ??= [];
    this.scores = statusData.SubStatus;
    keepFit(this);
    keepCovered(this.bg, this.loadingBg);
    SoundUtil.stopMusic();

    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => new PronounceTipsView().popup(), this);
    this.playSound.on('click', this.playOrStop, this);
    this.startRecord.on('click', this.recordOrEnd, this);
    this.playImg.on('click', this.playMine, this);
    this.previousBtn.on('click', this.turn, this, -1);
    this.nextBtn.on('click', this.turn, this, 1);
    hearKeys(this, { control: () => this.playOrStop(), typed: (key) => key === ' ' && this.recordOrEnd() });

    ChishengManager.clear();
    ChishengManager.isSentTest = true;
    operations.getRecordAudio();
    this.showSentence();
    this.film.setUrl(keyOf(allSoundFile));
  }

  /** The task is said first, and then the first sentence. */
  override popup() {
    // The clip starts when the tips are closed, so the two voices don't speak at once.
    super.popup();
    const tips = new PronounceTipsView();
    tips.closeHandler = () => this.playClip();
    tips.popup();
  }

  private get sentence() {
    return this.subList[this.index];
  }

  /**
   * Gives undefined for a sentence that has no score yet.
   */
  private scoreOf({ Id }: FilmSentence) {
    return this.scores.find(({ SId }) => SId === Id);
  }

  private isSaidWell(sentence: FilmSentence) {
    const score = this.scoreOf(sentence);
    return !!score && isSpokenWell(score);
  }

  // ---- the sentence

  private showSentence() {
    const { sentence, index, subList, wordTxt, stenceBox } = this;
    // The clip of the sentence shown before would otherwise go on repeating.
    this.stopClip();
    ChishengManager.currentIndex = index;
    operations.nativeLog(`当前索引：${index}`);
    const score = this.scoreOf(sentence);
    // Without a score the list of marks is empty; what comes back decides below between plain text
    // and coloured words.
    const words = markedWords(sentence.Word, score?.Words ?? []);
    this.placeTxt.text = `${index + 1}/${subList.length}`;
    const { SuggestedScore = 0 } = score ?? {};
    // A score too low to count as understood shows a dash, but a sentence without marked words
    // shows its number, 0 if there is no score. Fractions are cut off: 79.9 shows as 79.
    this.star.text = words.length && SuggestedScore < UNDERSTOOD ? '—' : `${Math.floor(SuggestedScore)}`;
    // Playing back needs marked words and a source: either the engine or a stored recording.
    this.recordBox.visible = words.length > 0 && (GameData.withEngine || !!score?.AudioUrl);
    // Plain text and coloured words share one place, so the text is emptied when there are words.
    wordTxt.text = words.length ? '' : sentence.Word;
    fitText(wordTxt, WIDEST);
    // The words of the sentence shown before have to go first, or the new ones would be added
    // behind them.
    stenceBox.destroyChildren();
    for (const { Word: text, PronAccuracy } of words)
      stenceBox.addChild(assign(new Label(), { ...WORD, text, color: colorOf(PronAccuracy) }));
    // Long sentences shrink and short ones keep their size: a width of 1350 gives 1080 / 1350 =
    // 0.8. A width of 0 gives Infinity, and the scale stays 1.
    stenceBox.scale = Math.min(1, WIDEST / stenceBox.width);
    this.previousBtn.gray = index === 0;
    this.nextBtn.gray = index === subList.length - 1;
    this.playSound.gray = false;
    this.hand.callOn();
  }

  private turn(by: number) {
    // Steps before the first or past the last sentence find nothing and are ignored.
    if (this.isSpeaking || !this.subList[this.index + by]) return;
    // A reading can still exist here while permission is being asked. It is cancelled and cleared
    // before the index moves, so it doesn't hold back the next sentence.
    this.reading?.cancel();
    this.endReading();
    sounds.stopAll();
    this.index += by;
    this.showSentence();
    this.playClip();
  }

  // ---- the film

  private playOrStop() {
    // The clip must not sound into a running recording.
    if (this.isSpeaking) return;
    tappedOnce();
    sounds.stopAll();
    if (this.isClipPlaying) this.stopClip();
    else this.playClip();
  }

  private playClip() {
    // The clip goes on by itself until stopClip, so the button has to show that it can be ended.
    this.film.repeat(this.sentence);
    this.showClip(true);
  }

  private stopClip() {
    this.film.stop();
    this.showClip(false);
  }

  private showClip(isPlaying: boolean) {
    this.isClipPlaying = isPlaying;
    this.soundTxt.text = isPlaying ? '结束原音' : '播放原音';
  }

  /** The player speaks in the film. */
  private playMine() {
    const { sentence, index } = this;
    // The repeating clip has to end first, because the film runs again below without its voice.
    // The button stays at "play", as this silent run doesn't count as the clip.
    this.stopClip();
    sounds.stopAll();
    this.film.playSilently(sentence);
    const { recordList } = ChishengManager;
    operations.nativeLog(`索引：${index}-${JSON.stringify(recordList)}`);
    const file = this.scoreOf(sentence)?.AudioUrl;
    // With the engine the recording is found by the index of the sentence, otherwise by the
    // address stored with its score.
    if (GameData.withEngine) ChishengManager.playRecord(recordList[index]);
    else if (file) sounds.play(file, { volume: 1 });
  }

  // ---- speaking

  /** While somebody is asked to allow the microphone, the film goes on teaching. */
  private get isSpeaking() {
    return !!this.reading && !this.reading.isAsked;
  }

  private recordOrEnd() {
    tappedOnce();
    // One button serves both ways: a tap during a reading ends it instead of starting a second
    // one.
    if (this.reading) this.reading.stop();
    else this.record();
  }

  /** The recording belongs to the sentence that was asked, and nobody turns to another one meanwhile. */
  private async record() {
    // Kept before the wait, because the player may turn to another sentence while permission is
    // asked.
    const { sentence } = this;
    this.hush();
    const { Id: SId, Word: text } = sentence;
    const reading = new Reading<{ Data?: SentenceScore }>(
      {
        text,
        seconds: SECONDS,
        goOn: '每一句都可以看，也可以听。',
        upload: { path: '/audio/speech', fields: { SId } },
        commit: (AudioData) =>
          PbServiceManager.pronounceService.Speech_SoundCommit(this, {
            SId,
            AudioData,
            MemberToken: GameData.MEMBER_TOKEN,
          }),
      },
      {
        button: this.startRecord,
        asked: () => this.showAsked(),
        opened: () => this.hush(),
        // The callback uses the constant that is being assigned here, so it can run only after the
        // constructor has returned.
        listening: () => this.showListening(reading),
        judging: () => this.judge(),
      },
    );
    // Stored before holdStill, so the hand called on there already finds the reading.
    this.reading = reading;
    this.holdStill();
    const { score, reason } = await reading.outcome;
    // The reading is cleared before showSentence, so the hand no longer takes the player to be
    // speaking.
    this.endReading();
    // A score without words is no evaluation: it isn't kept, and the player gets a hint instead of
    // the result.
    const evaluation = score?.Data?.Words?.length ? score.Data : undefined;
    // Kept before the redraw, which looks up the score of the sentence again.
    if (evaluation) this.keep(evaluation);
    this.showSentence();
    if (evaluation) this.showResult(evaluation);
    else if (reason === 'noMicrophone') {
      // The dialog about the microphone says the same.
      if (!screens.find('MicrophoneDialog')) Tool.tip(WITHOUT_MICROPHONE);
      // The clip plays only if no new reading has begun and the same sentence is still shown; the
      // first condition that holds ends the chain before playClip.
      sayWayOn('look', this.startRecord, () => this.reading || sentence !== this.sentence || this.playClip());
    } else {
      Tool.tip(reason ? REASONS[reason] : '录音可能未完成，请重试');
      // This score comes from the engine of a phone app, which has heard no word.
      if (score?.Data) askLouder(this.startRecord);
    }
  }

  private hush() {
    this.stopClip();
    sounds.stopAll();
  }

  private holdStill() {
    // Grey is only the look; turn and playOrStop check isSpeaking themselves. showSentence sets
    // the buttons back.
    this.previousBtn.gray = this.nextBtn.gray = this.playSound.gray = true;
    this.hand.callOn();
  }

  private endReading() {
    // Also used by turn, so it has to leave the screen ready whether the reading ended or was
    // cancelled.
    this.reading = undefined;
    this.loadingBox.visible = this.recordingBtn.visible = false;
    this.startTxt.text = '开始录音';
  }

  private showAsked() {
    // Turning is allowed while permission is asked, so this gives the buttons their normal look
    // back. It comes first because it may show the playback box, which has to make way for the
    // recording box.
    this.showSentence();
    this.recordBox.visible = false;
    this.recordingBtn.visible = true;
    this.remainTxt.text = '请点“允许”';
    Tool.tip(ALLOW);
  }

  private showListening(reading: Reading<unknown>) {
    const { left, seconds } = reading;
    // The waves are attached while the count is still full, for example at 10 of 10 seconds. Later
    // calls only bring the screen up to date.
    if (left === seconds) this.waves.follow(reading);
    // After the question for permission the buttons look usable again, so they are turned grey
    // once more.
    this.holdStill();
    this.startTxt.text = '完成录音';
    this.recordBox.visible = false;
    this.recordingBtn.visible = true;
    this.remainTxt.text = `录音剩余${left}秒`;
  }

  private judge() {
    this.waves.rest();
    this.loadingBox.visible = true;
  }

  private keep(score: SentenceScore) {
    const { scores } = this;
    // There is one entry per sentence. A score found at 1 is replaced by splice(1, 1, score); if
    // none is found, the splice starts at the end, removes nothing and appends.
    const last = scores.findIndex(({ SId }) => SId === score.SId);
    scores.splice(last < 0 ? scores.length : last, 1, score);
  }

  private showResult(score: SentenceScore) {
    // The dialog also tells what the finished film brings, so the reward has to be there before.
    const result = new ReviewResultDialog(score);
    // The next step is to record once more.
    if (!isSpokenWell(score)) result.closeHandler = () => speakHere(this.startRecord);
    // The handler is exchanged before closing, so the dialog leads straight into a new recording
    // instead of pointing at the record button.
    const again = () => {
      result.closeHandler = () => this.record();
      result.close();
    };
    result.againBtn.on('click', again, this);
    result.popup();
    // The score just kept counts here too. The check runs after each result, so recording again in
    // a finished film reports its end again.
    if (this.subList.every((sentence) => this.isSaidWell(sentence)))
      PbServiceManager.pronounceService.speechEnd(this, { SbId: this.sbId });
  }

  override close() {
    if (this.isClose) return;
    // An open reading, the sounds and the film would outlast the screen, so they are ended before
    // it closes.
    this.reading?.cancel();
    sounds.stopAll();
    this.film.destroy();
    super.close();
  }
}
