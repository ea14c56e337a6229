/*
 * Leads the player through a unit one word at a time. showWord starts a countdown; its end or a
 * tap opens the options, and choose judges the answer and brings up the card. From there
 * finishWord moves on, while miss shows the same word again. The place in the unit and the count
 * of words known at once are kept in index and rightCount, and each judged answer goes to the
 * outcome, which endUnit receives after the last word.
 */
import { GameData } from '../../../core/GameData';
import { WordMode } from '../../../core/rules/wordMode';
import { SOURCE_CODE, sourceOf, startOf } from '../../../core/rules/wordPlay/sources';
import { slashed } from '../../../core/rules/wordPlay/wordSet';
import type { UnitWordRecord } from '../../../core/wordRecords';
import { restAtFirst } from '../../../engine/pointer';
import { sounds } from '../../../engine/sound/sounds';
import { clock, wallClock } from '../../../engine/time/clock';
import { playersPet } from '../../../figures/playersPet';
import { writeMessage } from '../../../kit/message';
import { fitText } from '../../../kit/runTime/fitText';
import type { UnitStatusRecord } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SetOutcome } from '../../../service/SetOutcome';
import { reportAnswer } from '../../../service/wordAnswers';
import { SoundUtil } from '../../../sound/SoundUtil';
import { quietMusic } from '../../../sound/soundSettings';
import { wordVoice } from '../../../sound/voicePaths';
import { TimeFormat } from '../../../text/TimeFormat';
import { Countdown } from '../../../widgets/countdownRing';
import { gameScreen } from '../../../widgets/playing/gameScreen';
import { endUnit } from '../../../widgets/results/unitResult';
import { WordCard } from '../../wordDetail/panel/WordCard';
import { wordsOf } from '../modeLauncher';
import { isRight, recallOptions } from './recallOptions';
import { RecallRing, WordLearnViewUI } from './WordLearnViewUI';

/** So long should a child stay with a unit, in seconds. */
const FOCUS = 600;
/**
 * In milliseconds: the coloured row can be seen this long before the card replaces the question.
 */
const JUDGED_FOR = 500;
/**
 * Written for an option that is undefined, thus without a meaning of its own.
 */
const NONE = '以上都不对';
/** Longer words need the place of the picture. */
const WIDEST = 1200;

/**
 * The label "on" belongs to continueBtn and "back" to getWrongBtn. After a right choice "back"
 * turns it into a miss; after a wrong one "on" accepts the miss, and "back" asks again without
 * submitting anything.
 */
const JUDGED = {
  right: { bg: 'img/myword/Background.png', on: '完成学习继续', back: '猜对，算答错' },
  wrong: { bg: 'img/myword/background_wrong.png', on: '学习完成，再回想一遍', back: '手滑，重新答' },
};

const minutes = (seconds: number) => TimeFormat.format(TimeFormat.TimeEnum.mmss, seconds);

/** Studies a unit: each word is recalled, chosen by its meaning and looked at, until it was known. */
export class WordLearnView extends gameScreen(WordLearnViewUI) {
  readonly card = new WordCard(this);
  private readonly words: UnitWordRecord[];
  private readonly source;
  private readonly outcome: SetOutcome;
  /**
   * Moves only in finishWord, so a missed word keeps its place.
   */
  private index: number;
  private word: UnitWordRecord;
  /**
   * Finished words that were never missed; index minus this gives the missed ones.
   */
  private rightCount: number;
  /** The word was not missed yet. */
  private firstRight = true;
  /** Whether the player's last choice was right. */
  private isKnown = false;
  /**
   * False from a choice until its card appears, so that a second tap can't change the judgement.
   */
  private canClick = true;
  /**
   * Needs ringPlace, which exists because fields are set up after the constructor of the layout
   * has run.
   */
  private readonly countdown = new Countdown(this.ringPlace.addChild(new RecallRing()), () =>
    this.openOptions(),
  );
  private focus = 0;
  private startTime = wallClock.now();

  constructor(private readonly unit: UnitStatusRecord) {
    super();
    this.name = 'WordLearnView';
    this.words = wordsOf(unit);
    this.source = sourceOf(SOURCE_CODE.textbook, -1, { unitData: unit });
    this.outcome = new SetOutcome(this.source, this);
    // A unit may be taken up midway: with index 8 and wrong 3, rightCount starts at 5.
    const { index, wrong } = startOf(unit, this.words.length);
    this.index = index;
    this.rightCount = index - wrong;
    this.word = this.words[index];
    quietMusic(this);
    this.petBox.addChild(playersPet()).scale = 0.8;
    this.addEvents();
    this.timeTxt.text = `${minutes(0)}/${minutes(0)}`;
    // In an empty unit this.word is undefined, so neither the first word nor the focus clock may
    // be started.
    if (this.words.length) this.begin();
    else this.leaveEmpty();
  }

  private begin() {
    this.showProgress();
    this.showWord();
    clock.every(1000, this.countFocus, this);
  }

  private addEvents() {
    this.closeBtn.on('click', this.goBack, this);
    for (const node of [this.areaBg, this.answerBtn]) node.on('click', this.openOptions, this);
    this.ukSound.on('click', this.say, this, false);
    this.usSound.on('click', this.say, this, true);
    this.usLearnSound.on('click', this.say, this, true);
    this.continueBtn.on('click', () => (this.isKnown ? this.finishWord() : this.miss()), this);
    this.getWrongBtn.on('click', () => (this.isKnown ? this.miss() : this.showWord()), this);
    this.meansBtn.on('click', () => this.card.sheet.show(2), this);
    this.moreBtn.on('click', () => this.card.sheet.show(1), this);
  }

  private say(american: boolean) {
    SoundUtil.playSound(wordVoice(this.word.Word, american));
  }

  private countFocus() {
    // Goes on beyond FOCUS, which is only shown as the goal and ends nothing.
    this.focus++;
    this.timeTxt.text = `${minutes(this.focus)}/${minutes(FOCUS)}`;
  }

  /** The words that were known at once, those missed before, and all. */
  private showProgress() {
    // With 5 known, index 8 and 20 words the line reads 5/3/20.
    const { rightCount, index, words } = this;
    this.newLearnTxt.text = `${rightCount}/${index - rightCount}/${words.length}`;
  }

  // ---- recalling

  private showWord() {
    const { readWordTxt } = this;
    const word = this.words[this.index];
    this.word = word;
    // Otherwise the voice of the last card could run into the new word.
    sounds.stopAll();
    // A visible tickBox is also what lets openOptions run again.
    this.readBox.visible = this.tickBox.visible = true;
    this.learnBox.visible = this.answerList.visible = false;
    this.bg.skin = JUDGED.right.bg;
    readWordTxt.text = word.Word;
    fitText(readWordTxt, 1100);
    this.ukReadTxt.text = `英${slashed(word.Symbol)}`;
    this.usReadTxt.text = this.usSymbolTxt.text = `美${slashed(word.SymbolUs)}`;
    this.prepareCard(word);
    this.countdown.start();
    this.say(GameData.useUS);
  }

  /**
   * Fills the card while the word is still being recalled. showWord doesn't wait for it, so the
   * countdown starts regardless of the answer.
   */
  private async prepareCard(word: UnitWordRecord) {
    const { card, learnWordTxt } = this;
    const { spellOn, yinjieOn } = GameData;
    // Phonic spelling goes before syllables; the plain word stands in when both are off or the
    // chosen form is empty.
    learnWordTxt.text = (spellOn ? word.Phonic : yinjieOn ? word.Syllable : '') || word.Word;
    card.showMeaning(word.Cn);
    card.showPicture(word.Word, this.words[this.index + 1]?.Word);
    // Measured after the text is set, as the width depends on it.
    card.placePicture(learnWordTxt.width < WIDEST);
    card.showRecord();
    const answer = await PbServiceManager.mywordService.gameWord(this, { Word: word.Word });
    // An answer that arrives after the player has moved on belongs to another word and is dropped.
    if (answer?.Data && word === this.word) card.showRecord(answer.Data);
  }

  private openOptions() {
    // The countdown, the area and the button all lead here; the first one hides tickBox, and later
    // calls end at this line.
    if (!this.tickBox.visible) return;
    this.countdown.stop();
    this.tickBox.visible = false;
    this.answerList.visible = true;
    const { word, answerList } = this;
    const options = recallOptions(this.words, word);
    answerList.show(options, (cell, option) => {
      cell.bg.skin = 'img/myword/itembg_n.png';
      writeMessage(cell.optionTxt, option?.Cn ?? NONE, 36);
    });
    for (const cell of answerList.shownCells) restAtFirst(cell);
    answerList.onCellTap = (row) => this.choose(row, isRight(options[row], options, word));
  }

  private choose(row: number, right: boolean) {
    const cell = this.answerList.cellAt(row);
    if (!this.canClick || !cell) return;
    this.canClick = false;
    this.isKnown = right;
    cell.bg.skin = `img/myword/itembg_${right ? 'r' : 'w'}.png`;
    clock.after(JUDGED_FOR, this.showCard, this);
  }

  // ---- looking at it

  private showCard() {
    const { bg, on, back } = this.isKnown ? JUDGED.right : JUDGED.wrong;
    this.canClick = true;
    this.readBox.visible = false;
    this.learnBox.visible = true;
    this.bg.skin = bg;
    this.continueLabel.text = on;
    this.greenBtnLabel.text = back;
    this.say(GameData.useUS);
  }

  private submit(right: boolean) {
    const { Word, Cn } = this.word;
    // Counts from the word's first showing, as only finishWord sets startTime anew; time spent on
    // misses is included.
    const costTime = wallClock.now() - this.startTime;
    const answer = { word: { word: Word, meaning: Cn, symbol: '' }, right, costTime, mode: WordMode.Study };
    this.outcome.submit(answer);
    // Each miss goes to the outcome too, but only the final right answer is reported.
    if (right) reportAnswer(this.source, answer, Word);
  }

  /** The word comes back at once, and counts as missed. */
  private miss() {
    this.firstRight = false;
    this.submit(false);
    this.showWord();
  }

  private finishWord() {
    // For a word missed before, rightCount stays at 5 while index goes from 8 to 9, so the missed
    // ones rise from 3 to 4.
    if (this.firstRight) this.rightCount++;
    this.submit(true);
    this.index++;
    this.firstRight = true;
    this.showProgress();
    // Past the last word there is nothing for showWord to read. The progress is drawn before this,
    // so it includes the final word.
    if (this.index >= this.words.length) return this.end();
    this.startTime = wallClock.now();
    this.showWord();
  }

  private end() {
    // Another tap would submit the last word again.
    this.continueBtn.disabled = this.getWrongBtn.disabled = true;
    // Takes the same function and owner with which begin started the clock.
    clock.cancel(this.countFocus, this);
    endUnit(this, this.outcome, { mode: WordMode.Study, stars: this.unit.score ?? 0 });
  }
}
