/*
 * Runs an exercise in which words are copied from sight, from loading them to the result. The
 * words come with the constructor or from the server; start hands them to the conductor, and
 * showWord sets up the row, the keyboards and a new CopiedWord. Letters from all inputs meet in
 * type, which lets CopiedWord judge them and calls finishWord once the word is done. That reports
 * the word and goes on after a pause; at the end of the round it also has the ending ask for the
 * prize, which end then shows.
 */
import { patiently } from '../../../app/patiently';
import { GameData } from '../../../core/GameData';
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { CopiedWord } from '../../../core/rules/wordPlay/CopiedWord';
import { sourceOf, startOf, type WordSource } from '../../../core/rules/wordPlay/sources';
import {
  type StudyWord,
  spokenSymbol,
  studyWords,
  type WritingWords,
} from '../../../core/rules/wordPlay/wordSet';
import type { WordLists } from '../../../core/rules/wordSets';
import { sounds } from '../../../engine/sound/sounds';
import { clock, wallClock } from '../../../engine/time/clock';
import { ImgUtil } from '../../../figures/ImgUtil';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { burst } from '../../../widgets/playing/burst';
import { Praise } from '../../../widgets/playing/Praise';
import { hearKeys } from '../../../widgets/typing/hearKeys';
import { exercise } from '../play/exercise';
import { Keyboards } from '../typing/Keyboards';
import { WordRow } from '../typing/WordRow';
import { arrange, writeMeaning } from '../typing/writeMeaning';
import { CopyEnding } from './CopyEnding';
import { CopyModeViewUI } from './CopyModeViewUI';

/** Shows one word after the other in grey; the player types it letter by letter. Wrong letters don't count. */
export class CopyModeView extends exercise(CopyModeViewUI) {
  protected readonly ending: CopyEnding;
  private readonly keyboards = new Keyboards(this, {
    typed: (letter) => this.type(letter),
    take: (letter) => this.type(letter),
    arrange: () => arrange(this),
  });
  private readonly row = new WordRow(this);
  private readonly praise = new Praise(this.aniBox);

  protected copied = new CopiedWord('');
  private startTime = 0;
  /** The first key counts as the start: until then the player has looked for the keyboard. */
  private isKeyTouched = false;

  /** `unit` is that of an island; there is none for a textbook's, and for a whole level, which has no words yet. */
  constructor(
    code: number,
    level: number,
    monsterId?: number | string | null,
    wordsData?: WritingWords | null,
    unit?: number,
  ) {
    super({
      name: 'CopyModeView',
      mode: WordMode.Copy,
      music: 'silent',
      source: sourceOf(Number(code), Number(level), wordsData, unit),
      monsterId,
    });
    this._baseView.initData(this.source.code);
    this.ending = this.endingOf(this.source, wordsData?.score ?? 0);
    this.addEvents();
    // Stays hidden until start has words to show.
    this.mainUI.visible = false;
    if (wordsData) this.start(wordsData.wordData);
    else this.fetchWords();
  }

  /**
   * Called while this constructor runs, so an override can't rely on fields of its own class yet.
   */
  protected endingOf(source: WordSource, stars: number) {
    return new CopyEnding(this, source, stars);
  }

  private addEvents() {
    hearKeys(this, { typed: (letter) => this.onKey(letter), control: () => this.speak() });
  }

  // ---- start

  private async fetchWords() {
    const { code: BigId, level: SmallId } = this.source;
    const game = { GameMode: String(WordMode.Copy), BigId, SmallId };
    const answer = await patiently(this, PbServiceManager.gameService.startRequest, game);
    if (answer) this.start(answer.Data);
    else this.close();
  }

  protected start(lists?: WordLists | null) {
    // The screen may have been closed while the words were on their way.
    if (this.isClose) return;
    const words = lists ? studyWords(lists) : [];
    if (!words.length) return this.leaveEmpty();
    const { source, mainUI } = this;
    this.conductor.showFighters();
    // A textbook's unit goes on where startOf says; every other source begins at its first word.
    this.begin(words, source.kind === 'textbook' ? startOf(source.unitData, words.length).index : 0);
    mainUI.visible = true;
    this._baseView.showAni(mainUI, () => this.conductor.open());
    if (GameData.IS_AUTO_ANSWER) clock.every(100, () => this.type(this.copied.expected), this);
  }

  private begin(words: readonly StudyWord[], index = 0) {
    this.startTime = wallClock.now();
    this.isKeyTouched = false;
    this.conductor.begin(words, { index, wrong: 0 });
  }

  // ---- one word

  showWord(asked: StudyWord, following?: StudyWord) {
    const { word } = asked;
    this.note(`开始答题：${word}`);
    this._baseView.showImg(word, following?.word);
    writeMeaning(this, asked.meaning, spokenSymbol(asked, GameData.useUS));
    // Units come with their own words; for whole levels the content server shows how each is put together.
    if (this.source.kind === 'level') this.wordSplit.skin = ImgUtil.getWordSplitUrl(word);
    this.row.begin(word);
    this.row.show(word);
    this.copied = new CopiedWord(word);
    this.keyboards.begin();
    this.offerKeys();
  }

  protected offerKeys() {
    const { part, isDone, expected } = this.copied;
    this.keyboards.offer(part, isDone ? '' : expected);
  }

  // ---- typing

  private onKey(letter: string) {
    // The first letter from hearKeys sets the start anew, once for each begin. Letters that come
    // through the callbacks of keyboards go straight to type and leave the start as begin set it.
    if (!this.isKeyTouched) this.startTime = wallClock.now();
    this.isKeyTouched = true;
    this.keyboards.press(letter);
    this.type(letter);
  }

  /**
   * False is returned just for a letter that copied refuses. While the word isn't open, letters
   * are dropped but the result is still true, so they don't pass for wrong ones.
   */
  private type(letter: string) {
    const { copied } = this;
    // Read before copied takes the letter, since the length may have moved on by the time the row
    // greets it.
    const place = copied.length;
    if (!this.isOpen) return true;
    if (!copied.type(letter)) {
      this.refuse();
      return false;
    }
    SoundUtil.playLocalSound('sound/keyclick.wav');
    this.row.show(copied.text, copied.written);
    this.row.greet(place);
    this.offerKeys();
    if (copied.isDone) this.finishWord();
    return true;
  }

  /** Wrong letters don't count. */
  protected refuse() {}

  /** Copying can't fail, since wrong letters don't count. */
  protected count() {
    this.conductor.judge(true);
  }

  private finishWord() {
    const { conductor, source } = this;
    // Closed first, so that letters typed during the praise are dropped and can't finish the word
    // a second time.
    this.isOpen = false;
    this.speak();
    if (source.kind === 'textbook') conductor.submit(true);
    conductor.report(true, conductor.word.word);
    this.count();
    // Who leaves during the praise has done it all.
    if (conductor.round.isDone) this.ending.report(this.time);
    this.row.cheer();
    burst(this, this.wordScrollView);
    this.praise.give();
    clock.after(wordModes[WordMode.Copy].pause, this.goOn, this);
  }

  private goOn() {
    // Cuts off what still sounds, such as the word spoken in finishWord, before the next one
    // comes.
    sounds.stopAll();
    this.conductor.goOn();
  }

  /**
   * finishWord reads this before the last pause, so the praise of the last word isn't part of the
   * time reported, while the pauses after earlier words are.
   */
  protected get time() {
    return wallClock.now() - this.startTime;
  }

  override end() {
    this.ending.fought();
  }

  // ---- what the result leads to

  override restart() {
    // No index is given, so even a textbook's unit that was taken up midway begins at index 0 of
    // the round's words, with a new start time.
    this.begin(this.conductor.round.words);
    this.conductor.reopen();
  }
}
