/*
 * Takes the player through a list of words, and onNext and onPre move between the views. Each word
 * starts as 'split', passes through 'leaving' while the train drives off, and stays on 'detail'
 * until the next word or the end of the list. Listening decides which piece may be heard, Train
 * and WordPages show the result, and StudyGuide points at the next tap. Nothing can be shown
 * before fetchWords has filled the list, so the views wait for it. While the guide holds a node,
 * closing, help, the way back and other carriages do not answer.
 */
import { coverStage, fitScreen } from '../../../app/fit';
import { patiently } from '../../../app/patiently';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import type { LevelWords } from '../../../core/gameRecords';
import { GuideStep } from '../../../core/guideStep';
import { needTable } from '../../../core/packedTables';
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { FADE } from '../../../engine/screen';
import { sounds } from '../../../engine/sound/sounds';
import { stage } from '../../../engine/stage';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { quietMusic } from '../../../sound/soundSettings';
import { isNewcomer, showGuide } from '../../../widgets/guide/showGuide';
import { gameScreen } from '../../../widgets/playing/gameScreen';
import { Praise } from '../../../widgets/playing/Praise';
import { showMoney } from '../../../widgets/showMoney';
import { hearKeys } from '../../../widgets/typing/hearKeys';
import { StudyEnding } from '../study/StudyEnding';
import { Listening } from './Listening';
import { hear, type WordInPieces, wordsInPieces } from './pieces';
import { StudyGuide } from './StudyGuide';
import { Train } from './Train';
import { WordPages } from './WordPages';
import { WordStudyDemoUI } from './WordStudyDemoUI';

/**
 * The first mode of a classic level. A train brings the pieces of each word, which the player listens to from the
 * front; it drives away with them, and a page tells how the word is used.
 */
export class NewWordStudyDialog extends gameScreen(WordStudyDemoUI) {
  private words: WordInPieces[] = [];
  protected currentIndex = 0;
  /** The split view, the page about the word, or the end of the list. */
  protected step: 'split' | 'leaving' | 'detail' | 'end' = 'split';
  /**
   * An empty list counts as done at once; bringTrain puts a fresh one here for each word.
   */
  private listening = new Listening([]);
  private readonly train = new Train(this, (index) => this.onItemOver(index));
  private readonly pages = new WordPages(this);
  private readonly praise = new Praise(this.aniBox);
  private readonly ending: StudyEnding;
  protected readonly guide = new StudyGuide();
  protected isNewcomer = isNewcomer();

  constructor(
    private readonly bigId: number,
    private readonly smallId: number,
    microId?: number,
    words?: LevelWords,
  ) {
    // The field initialisers above run right after this call and already need the nodes of the
    // layout, such as the box for the praise.
    super();
    this.name = 'NewWordStudyDialog';
    this.closeEffect = FADE;
    this.ending = new StudyEnding({ bigId, smallId, microId }, this);
    quietMusic(this);
    showMoney(this);
    this.initEvent();
    stage.on('resize', this.onResize, this);
    // The event only tells of later changes, so the first fit is made by hand.
    this.onResize();
    this.fetchWords(words);
  }

  private initEvent() {
    this.closeBtn.on('click', () => this.guide.held || this.close(), this);
    this.helpBtn.on('click', () => this.guide.held || showHelp(wordModes[WordMode.Study].name), this);
    this.nextBtn.on('click', this.onNext, this);
    this.preBtn.on('click', this.onPre, this);
    this.ssoundBtn.on('click', this.onPlaySentence, this);
    for (const button of [this.wordSoundBtn, this.soundBtn]) {
      button.playSound = false;
      button.on('click', this.onPlaySound, this);
    }
    hearKeys(this, { control: () => this.onPlaySound() });
  }

  private onResize() {
    fitScreen(this);
    coverStage(this.bg);
    // The left edge of the stage is converted into the dialog's own coordinates, so this has to
    // follow the fit.
    this.modeProgressSp.x = this.fromStage(0, 0).x;
  }

  /**
   * Words handed to the constructor spare the request, but the tables are awaited in both cases.
   * An empty list closes the dialog with a message, a missing answer closes it without one from
   * here.
   */
  private async fetchWords(given?: LevelWords) {
    this.nextBtn.disabled = true;
    await Promise.all([needTable('wsData'), needTable('SplitsData')]);
    const { getWords } = PbServiceManager.gameService;
    const level = { BigId: this.bigId, SmallId: this.smallId };
    const set = given ?? (await patiently(this, getWords, level))?.Data;
    // The player may have closed the dialog during the waiting; nothing may be built on it then.
    if (this.isClose) return;
    this.words = set ? this.inPieces(set) : [];
    if (this.words.length) return this.showCurrentWord();
    if (set) Tool.tip('没有可以练习的单词');
    this.close();
  }

  protected inPieces(set: LevelWords) {
    return wordsInPieces(set, this.bigId);
  }

  // ---- one word

  protected get word() {
    // Undefined until the words have come, which is why onPlaySound checks it.
    return this.words[this.currentIndex];
  }

  private showCurrentWord() {
    const { word, words, currentIndex } = this;
    this.step = 'split';
    // The callback of the old voice would otherwise still light the lamps, now on the train of
    // another word.
    this.listening.stop();
    this.scheduleTxt.text = `${currentIndex + 1}/${words.length}`;
    this.pages.show(word, words[currentIndex + 1]);
    this.preBtn.disabled = !currentIndex;
    this.nextLabel.text = '发车';
    this.bringTrain();
  }

  /**
   * The next button stays locked until all pieces were heard, except for a word in one piece,
   * which may be passed at once. On a newcomer's first word neither voice nor hand starts here:
   * that follows when the bubble from popup is closed.
   */
  protected bringTrain() {
    const { word, train, currentIndex } = this;
    this.listening = new Listening(word.pieces);
    train.bring(word.pieces);
    train.light(0);
    this.nextBtn.disabled = !word.isWhole;
    // A newcomer is told first that the word can be heard.
    if (this.isNewcomer && !currentIndex) return;
    this.onPlaySound();
    this.guideOn();
  }

  /**
   * With three pieces of which one was heard, only index 1 answers; after the third, all do. A tap
   * during a running voice is ignored.
   */
  private onItemOver(index: number) {
    const { listening, guide, train } = this;
    if (guide.held && guide.held !== train.carriage(index)) return;
    if (this.step !== 'split' || !listening.mayPlay(index)) return;
    // On the first word hide takes away the hand but keeps the node held, so a newcomer can't
    // wander off while the piece sounds. Later words let go of it.
    if (this.currentIndex) guide.release();
    else guide.hide();
    // Has to come before listening.play, or it would silence the piece itself.
    sounds.stopAll();
    train.sound(index);
    this.pages.light(index);
    // Praise needs a voice heard to its end: for a word in pieces once, with the last new piece,
    // for a whole word at each hearing. A voice that ran out of time still counts as heard, so the
    // next button opens without praise.
    listening.play(index, ({ isNew, toTheEnd }) => {
      train.light(listening.count);
      if (listening.isDone && toTheEnd && (isNew || this.word.isWhole)) this.praise.give();
      if (listening.isDone && isNew) this.allHeard();
      this.guideOn();
    });
  }

  private allHeard() {
    this.nextBtn.disabled = false;
    this.train.cheer();
    this.pages.cheer();
    // The pieces are joined by saying the full word. A word in one piece has just been heard.
    if (!this.word.isWhole) this.onPlaySound();
  }

  protected onPlaySound() {
    if (!this.word) return;
    hear(this.word.voice);
    // The newcomer has done what popup asked for, so the guide moves on to the first carriage.
    if (this.guide.held === this.wordSoundBtn) this.guideOn();
  }

  private onPlaySentence() {
    SoundUtil.playSound(`/assets/sounds/glossary/sentence/${this.word.word}.wav`);
  }

  // ---- from view to view

  protected onNext() {
    if (this.step === 'end') return this.allDone();
    this.guide.hide();
    sounds.stopAll();
    if (this.step === 'split') this.depart();
    else this.goOn();
  }

  private depart() {
    // The guide ends for good when the train of the second word leaves.
    if (this.currentIndex) this.endGuide();
    // This step makes the carriages deaf, and the locked button keeps the train from leaving
    // twice.
    this.step = 'leaving';
    this.listening.stop();
    this.nextBtn.disabled = true;
    this.train.depart(() => this.showDetail());
  }

  private showDetail() {
    const isLast = this.currentIndex === this.words.length - 1;
    this.step = 'detail';
    this.pages.turn();
    // From here also the first word has something before it: its train.
    this.preBtn.disabled = this.nextBtn.disabled = false;
    this.nextLabel.text = isLast ? '完成' : '下一词';
    // A sentence that arrives later is shown, but not spoken by itself.
    if (this.pages.hasSentence) this.onPlaySentence();
    this.guideOn();
  }

  private goOn() {
    if (this.currentIndex < this.words.length - 1) {
      this.currentIndex++;
      return this.showCurrentWord();
    }
    // Needed for a list of one word, where depart never reached the end of the guide.
    this.endGuide();
    // From now on a tap on the next button leads straight to allDone.
    this.step = 'end';
    this.allDone();
  }

  protected allDone() {
    this.ending.allDone();
  }

  protected onPre() {
    if (this.guide.held) return;
    sounds.stopAll();
    this.currentIndex = this.indexBefore;
    this.showCurrentWord();
  }

  /** Where the way back leads. */
  protected get indexBefore() {
    // From index 2 back to 1. Index 0 stays 0, so the way back from the first word's page brings
    // its train again.
    return Math.max(0, this.currentIndex - 1);
  }

  /**
   * The words are kept and not fetched again, and a guide that has ended stays ended.
   */
  override restart() {
    this.currentIndex = 0;
    this.ending.forget();
    this.showCurrentWord();
  }

  // ---- the guide

  override popup() {
    super.popup();
    if (!this.isNewcomer) return;
    const bubble = showGuide(this.signBoard, GuideStep.Level, { selfClose: true, mask: 0 });
    if (!bubble) return;
    // Takes up what bringTrain left out for the newcomer: the sound button is held until the word
    // was played.
    bubble.closeHandler = () => {
      sounds.stopAll();
      this.guide.pointAt(this.wordSoundBtn);
    };
  }

  /**
   * Points at the next step. In a newcomer's second word, only the beginning and the end are shown. All others are only
   * reminded of the train: the page about the word is read in peace.
   */
  protected guideOn() {
    // In a second word of three pieces, a newcomer sees the hand at count 0 and again at 3, when
    // it points to the next button; at 1 and 2 nothing is pointed at.
    const { guide, listening, nextBtn, step } = this;
    const next = step === 'detail' || listening.isDone ? nextBtn : this.train.carriage(listening.count);
    if (this.isNewcomer) {
      if (next === nextBtn || !this.currentIndex || !listening.count) guide.pointAt(next);
    } else if (step === 'split') guide.suggest(next);
  }

  private endGuide() {
    this.guide.release();
    this.isNewcomer = false;
  }

  // ---- the end

  /** A newcomer who has seen the words may go on, whatever was left out. */
  protected leaveEarly() {
    this.goesOnWith = undefined;
    this.ending.leave();
  }

  override close() {
    if (this.isClose) return;
    // Without words there was nothing to finish, so this counts as done and leaveEarly is skipped.
    const isDone = !this.words.length || this.ending.isOver;
    if (!isDone && GameData.guideStep < GuideStep.GoOn) this.leaveEarly();
    // The timers for the longest voice and for the reminder are registered on the Listening and
    // the guide, not on this dialog, so both are stopped here by hand.
    this.listening.stop();
    this.guide.release();
    super.close();
  }
}
