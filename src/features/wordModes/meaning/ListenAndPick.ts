import { patiently } from '../../../app/patiently';
import { GameData } from '../../../core/GameData';
import type { LevelWords } from '../../../core/gameRecords';
import { GuideStep } from '../../../core/guideStep';
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { sourceOf, startOf } from '../../../core/rules/wordPlay/sources';
import {
  type MeaningWords,
  type StudyWord,
  spokenSymbol,
  studyWords,
} from '../../../core/rules/wordPlay/wordSet';
import type { LightWord, MeaningOption } from '../../../core/wordRecords';
import { randomInt } from '../../../engine/random';
import { clock } from '../../../engine/time/clock';
import { fitText } from '../../../kit/runTime/fitText';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { Praise } from '../../../widgets/playing/Praise';
import { hearKeys } from '../../../widgets/typing/hearKeys';
import { teach } from '../parts/teach';
import { exercise } from '../play/exercise';
import { AnswerRows } from './AnswerRows';
import { Combo } from './Combo';
import { Ending } from './Ending';
import { ExampleBubble } from './ExampleBubble';
import { GuideFinger } from './GuideFinger';
import { ListenAndPickUI } from './ListenAndPickUI';
import { candidatesOf, meaningOptions } from './meaningOptions';
import { WordClock } from './WordClock';

/** Shows and speaks English words, one after the other, and asks for their meanings. */
export class ListenAndPick extends exercise(ListenAndPickUI) {
  private readonly rows = new AnswerRows(this.answerList, (option, row) => this.pick(option, row));
  private readonly combo = new Combo(this.hitImg);
  private readonly praise = new Praise(this.aniBox);
  private readonly example = new ExampleBubble(this.sentenceBox, this.sentenceTxt);
  private readonly wordClock = new WordClock(this._baseView, this.seconds, () =>
    this.judge(false, '_timeout_', 'timeout'),
  );
  /** The newbie guide leads by the hand: no clock, no wrong answers. */
  private readonly isLed = this.isGuided;
  private readonly finger = new GuideFinger(this.guideFinger);

  private candidates = candidatesOf([]);
  private right: MeaningOption = { En: '', Cn: '' };

  /** `code` is an island or another source of words; -1 is no level and no unit. */
  constructor(
    code: number,
    level = -1,
    data?: MeaningWords | LightWord[] | null,
    monsterId?: number | string | null,
    unit?: number,
  ) {
    super({
      name: 'ListenAndPick',
      mode: WordMode.Meaning,
      source: sourceOf(Number(code), Number(level), data, unit),
      monsterId,
    });
    const { source, _baseView: frame } = this;
    GameData.dropList = {};
    frame.hideImg();
    frame.initData(source.code, source.level);
    // Without a monster the pet is there to cheer.
    frame.showPet();
    this.conductor.showFighters();
    frame.hpBox.visible = false;
    hearKeys(this, { control: () => this.speak() });
    this.mainSp.visible = false;
    this._baseView.showAni(this.mainSp, () => (data ? this.start(data) : this.fetchWords()));
  }

  protected override get content() {
    return this.mainSp;
  }

  /** The seconds for one word. */
  protected get seconds() {
    return 20;
  }

  protected get isGuided() {
    return GameData.guideStep <= GuideStep.Pet;
  }

  // ---- start

  private async fetchWords() {
    const { code: BigId, level: SmallId } = this.source;
    const answer = await patiently(this, PbServiceManager.gameService.getWords, { BigId, SmallId });
    if (answer) this.start(answer.Data);
    else this.close();
  }

  private start(data?: MeaningWords | LevelWords | LightWord[] | null) {
    if (this.isClose) return;
    const words = data ? studyWords(data) : [];
    if (!words.length) return this.leaveEmpty();
    const { source } = this;
    const { options, score = 0 }: Partial<MeaningWords> = data && 'Words' in data ? data : {};
    this.candidates = candidatesOf(words, options);
    this.stars = score;
    const start = source.kind === 'textbook' ? startOf(source.unitData, words.length) : undefined;
    const dropsMissed = source.kind === 'classified' || source.kind === 'collection';
    this._baseView.hpBox.visible = source.kind !== 'level';
    this.conductor.begin(words, start, !dropsMissed);
    this.conductor.open();
  }

  // ---- one word

  /** The word appears only when it can be answered: the clock is running. */
  showWord() {
    this.mainSp.visible = false;
  }

  override openWord() {
    if (this.isClose) return;
    const { word } = this.conductor;
    this.note(`开始答题：${word.word}`);
    this.write(word);
    if (!this.isLed) this.wordClock.start();
    this.example.prepare(word);
    super.openWord();
  }

  private write(word: StudyWord) {
    const { wordTxt, symbolTxt } = this;
    this.mainSp.visible = true;
    wordTxt.text = word.word;
    fitText(wordTxt, 480);
    symbolTxt.text = spokenSymbol(word, GameData.useUS);
    const { right, options } = meaningOptions(word, this.candidates(this.conductor.round.index));
    this.right = right;
    this.rows.show(options);
    this.help();
    if (GameData.IS_AUTO_ANSWER) clock.after(500, this.pick, this, right, options.indexOf(right));
  }

  /** No word can hold a player for ever. */
  private help() {
    const { help } = this.conductor;
    if (this.isLed || help === 'led') this.finger.pointAt(() => this.rightRow);
    else if (help === 'easier') this.rows.ease(this.right);
  }

  get rightRow() {
    return this.rows.rowOf(this.right);
  }

  // ---- the answer

  private pick(option: MeaningOption, row: number) {
    const isRight = option === this.right;
    if (!this.isOpen) return;
    if (this.isLed && !isRight) return this.lead(row);
    this.rows.judge(row, isRight);
    this.note(isRight ? '答题正确' : '答题错误');
    this.judge(isRight, isRight ? this.conductor.word.word : option.Cn, option.En);
    if (!isRight) this.example.show(this.rows.steppedBack);
  }

  /** A wrong answer doesn't count yet: the word is heard again, and the right answer calls. */
  private lead(row: number) {
    this.rows.refuse(row);
    this.finger.insist();
    teach(this.conductor.word.word, this.rightRow);
  }

  /** `answer` is kept for the list of answers, `given` goes to the statistics. */
  protected judge(isRight: boolean, answer: string, given: string) {
    this.isOpen = false;
    this.wordClock.stop();
    this.finger.hide();
    this.tell(isRight, given);
    this.conductor.judge(isRight, answer);
    this.respond(isRight);
  }

  protected respond(isRight: boolean) {
    if (isRight) this.cheer();
    else this.comfort();
    clock.after(wordModes[WordMode.Meaning].pause, this.goOn, this);
  }

  private cheer() {
    this.combo.hit();
    this.speak();
    this.praise.give();
  }

  /** The word is heard once more before the comfort. */
  protected comfort() {
    const { conductor } = this;
    const { index } = conductor.round;
    this.combo.end();
    this.rows.leave(this.right);
    teach(conductor.word.word, this.rightRow, () => {
      if (!this.isClose && conductor.round.index === index)
        SoundUtil.playLocalSound(`sound/aside/ciyi/wrong_${randomInt(0, 8)}.wav`);
    });
  }

  /** Only the review tools hear of repeated words. */
  private tell(right: boolean, given: string) {
    const { source, conductor } = this;
    const isReview = source.kind === 'review' || source.kind === 'errorBook';
    const isFirst = !conductor.round.isRepeated;
    if (isFirst || isReview) conductor.submit(right);
    if (!isFirst || (isReview && !right)) return;
    conductor.report(right, source.kind === 'textbook' && !right ? 'wrong' : given);
  }

  private goOn() {
    this.conductor.goOn();
  }

  // ---- end

  override end() {
    if (this.isClose) return;
    const { source, stars, conductor } = this;
    new Ending(this, source, conductor.outcome, stars, conductor.round).show();
  }

  /** The newbie guide can't be left half done. */
  protected override get isHeld() {
    return this.isLed;
  }

  override close() {
    this.wordClock.stop();
    super.close();
  }
}
