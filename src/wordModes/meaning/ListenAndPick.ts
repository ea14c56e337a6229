/*
 * Runs a round of words: each is shown and spoken with meanings to choose from, and a tap or the
 * clock settles it. The constructor sets the stage, start() turns given or fetched data into
 * words, queue and tally, and then ask(), judge() and goOn() follow one another until the queue
 * has nothing left. The flag isOpen lets a single answer through per question. The queue is told
 * of missed words, while the tally keeps the first answers for the counts and for the ending.
 */
import { GameData } from '../../core/GameData';
import type { LevelWords } from '../../core/gameRecords';
import { GuideStep } from '../../core/guideStep';
import { WordMode } from '../../core/rules/wordMode';
import { sourceOf, startOf, type WordSource } from '../../core/rules/wordPlay/sources';
import { type Asked, WordQueue } from '../../core/rules/wordPlay/WordQueue';
import { type MeaningWords, type StudyWord, studyWords } from '../../core/rules/wordPlay/wordSet';
import type { LightWord, MeaningOption } from '../../core/wordRecords';
import { randomInt } from '../../engine/random';
import { clock, wallClock } from '../../engine/time/clock';
import { DebugManager } from '../../net/DebugManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SetOutcome } from '../../service/SetOutcome';
import { reportAnswer } from '../../service/wordAnswers';
import { AudioMgr } from '../../sound/AudioMgr';
import { SoundUtil } from '../../sound/SoundUtil';
import { wordMode } from '../frame/wordMode';
import { Praise } from '../parts/Praise';
import { refreshLists } from '../parts/refreshLists';
import { releaseStones } from '../parts/releaseStones';
import { Tally } from '../parts/Tally';
import { hearKeys } from '../typing/hearKeys';
import { AnswerRows } from './AnswerRows';
import { Combo } from './Combo';
import { Ending } from './Ending';
import { ExampleBubble } from './ExampleBubble';
import { GuideFinger } from './GuideFinger';
import { ListenAndPickUI } from './ListenAndPickUI';
import { candidatesOf, meaningOptions } from './meaningOptions';
import { WordClock } from './WordClock';

/**
 * The time between a judgement and goOn(), in which the marked row and the example can be seen.
 */
const JUDGED_FOR = 1500;

/** Shows and speaks English words, one after the other, and asks for their meanings. */
export class ListenAndPick extends wordMode(ListenAndPickUI) {
  private readonly source: WordSource;
  private readonly outcome: SetOutcome;
  private readonly rows = new AnswerRows(this.answerList, (option, row) => this.pick(option, row));
  private readonly combo = new Combo(this.hitImg);
  private readonly praise = new Praise(this.aniBox);
  private readonly example = new ExampleBubble(this.sentenceBox, this.sentenceTxt);
  /**
   * Running out of time goes past pick(), so no row is marked and no example shown. '_timeout_'
   * lands in the list of answers.
   */
  private readonly wordClock = new WordClock(this._baseView, () => this.judge(false, '_timeout_', 'timeout'));
  /** The newbie guide leads by the hand: no clock, no wrong answers. */
  private readonly finger =
    GameData.guideStep <= GuideStep.Pet ? new GuideFinger(this.guideFinger) : undefined;

  private words: StudyWord[] = [];
  private candidates = candidatesOf([]);
  private queue = new WordQueue(0);
  private tally = new Tally();
  private asked: Asked = { index: 0, isRepeated: false };
  private right: MeaningOption = { En: '', Cn: '' };
  /**
   * True from the end of ask() until judge(); taps at other times are dropped.
   */
  private isOpen = false;
  private stars = 0;
  private shownAt = 0;

  /** `code` is an island or another source of words; -1 is no level and no unit. */
  constructor(
    code: number,
    level = -1,
    data?: MeaningWords | LightWord[] | null,
    private readonly monsterId?: number | string | null,
    unit?: number,
  ) {
    super({
      name: 'ListenAndPick',
      title: '词译模式',
      mode: WordMode.Meaning,
      leaving: '中途退出词意模式',
    });
    this.source = sourceOf(Number(code), Number(level), data, unit);
    this.outcome = new SetOutcome(this.source, this);
    GameData.dropList = {};
    this.setUpStage();
    hearKeys(this, { control: () => this.speak() });
    this.soundBtn.on('click', this.speak, this);
    this.mainSp.visible = false;
    // Data from the caller starts the game without a request; otherwise the words are fetched
    // here.
    this._baseView.showAni(this.mainSp, () => (data ? this.start(data) : this.fetchWords()));
  }

  private setUpStage() {
    const { _baseView: frame, source, monsterId } = this;
    frame.hideImg();
    frame.initData(source.code, source.level);
    if (!monsterId) return;
    frame.showPet();
    frame.showMonster(monsterId);
    frame.hpBox.visible = false;
  }

  // ---- start

  private async fetchWords() {
    const { code: BigId, level: SmallId } = this.source;
    const answer = await PbServiceManager.gameService.getWords(this, { BigId, SmallId });
    if (answer) this.start(answer.Data);
    else this.close();
  }

  private start(data?: MeaningWords | LevelWords | LightWord[] | null) {
    // The reply can come after the player has left.
    if (this.isClose) return;
    this.words = data ? studyWords(data) : [];
    if (!this.words.length) return this.leaveEmpty();
    const { source, words } = this;
    // Only data with a Words field can bring options and a score; a bare list of words starts with
    // 0 stars.
    const { options, score = 0 }: Partial<MeaningWords> = data && 'Words' in data ? data : {};
    this.candidates = candidatesOf(words, options);
    this.stars = score;
    const start = source.kind === 'textbook' ? startOf(source.unitData, words.length) : undefined;
    const dropsMissed = source.kind === 'classified' || source.kind === 'collection';
    // A textbook unit can go on in the middle. With a start at index 5 and no number of right
    // answers, the tally takes 5 as right, so a set of 20 words begins with 15 hit points.
    this.tally = new Tally(start);
    this.queue = new WordQueue(words.length, start?.index, !dropsMissed);
    this._baseView.hpBox.visible = source.kind !== 'level';
    this.showHp();
    this.showCounts();
    this.ask();
  }

  private showHp() {
    // Right answers to repeated words count too, so a missed word costs its point once it is
    // answered right. Of 20 words, 7 right ones leave 13 points.
    this._baseView.updateHp(this.words.length - this.tally.right, this.words.length);
  }

  private showCounts() {
    this._baseView.setProcessTxt(this.tally.answered, this.words.length);
    this._baseView.setWrongTxt(this.tally.wrong);
  }

  // ---- one word

  private get word() {
    return this.words[this.asked.index];
  }

  private ask() {
    if (this.isClose) return;
    const asked = this.queue.next();
    if (!asked) return this.end();
    this.asked = asked;
    this.shownAt = wallClock.now();
    DebugManager.addAction(`词意模式开始答题:${this.word.word}`);
    this.showWord();
    if (!this.finger) this.wordClock.start();
    this.speak();
    this.example.prepare(this.word);
    // Comes last, so that no tap counts before the rows and the right option belong to this word.
    this.isOpen = true;
  }

  private showWord() {
    const { wordTxt, symbolTxt, word } = this;
    this.mainSp.visible = true;
    wordTxt.text = word.word;
    // Drawn at half scale, but at most 480 wide: a text of 1200 would take 600, so the factor is
    // 480 / 600 = 0.8 and the scale 0.4. Up to a width of 960 the scale stays 0.5.
    wordTxt.scale = 0.5 * Math.min(1, 480 / (wordTxt.width / 2));
    symbolTxt.text = word.symbol;
    const { right, options } = meaningOptions(word, this.candidates(this.asked.index));
    // Has to be the same object as in the rows, since pick() compares by identity and not by text.
    this.right = right;
    this.rows.show(options);
    this.finger?.pointAt(() => this.rows.rowOf(right));
    // Takes the same way as a tap, so the answer is judged, counted and submitted like one of the
    // player's.
    if (GameData.IS_AUTO_ANSWER) clock.after(500, this.pick, this, right, options.indexOf(right));
  }

  private speak() {
    // The button and the key are connected before the words have arrived, so there may be no word
    // yet.
    if (this.word) AudioMgr.playRemoteWord(this.word.word);
  }

  // ---- the answer

  private pick(option: MeaningOption, row: number) {
    const isRight = option === this.right;
    if (!this.isOpen) return;
    // Nothing is counted and isOpen stays true, so the player can try again until the right row is
    // tapped.
    if (this.finger && !isRight) return this.finger.insist();
    this.finger?.hide();
    this.rows.judge(row, isRight);
    DebugManager.addAction(isRight ? '词意模式答题正确' : '词意模式答题错误');
    if (!isRight) this.example.show();
    this.judge(isRight, isRight ? this.word.word : option.Cn, option.En);
  }

  /** `answer` is kept for the list of answers, `given` goes to the statistics. */
  private judge(isRight: boolean, answer: string, given: string) {
    // Closed and stopped before anything else, so that neither a second tap nor the clock can
    // judge the same question again.
    this.isOpen = false;
    this.wordClock.stop();
    this.tally.add(this.asked, isRight, answer);
    this.showCounts();
    // comfort() tells the queue of the miss now, before goOn() asks the queue whether it is done.
    if (isRight) this.cheer();
    else this.comfort();
    this.commit(isRight, given);
    clock.after(JUDGED_FOR, this.goOn, this);
  }

  private cheer() {
    this._baseView.addRightPower();
    this.combo.hit();
    this.speak();
    this.praise.give();
  }

  /** The word is heard once more before what comforts. */
  private comfort() {
    const { asked } = this;
    this.queue.miss(asked.index);
    this._baseView.addWrongPower();
    this.combo.end();
    AudioMgr.playRemoteWord(this.word.word, () => {
      // When the word has been spoken, the screen may be closed or another word asked; the comfort
      // would then belong to nothing on the screen.
      if (!this.isClose && this.asked === asked)
        SoundUtil.playLocalSound(`sound/aside/ciyi/wrong_${randomInt(0, 8)}.wav`);
    });
  }

  /** Only the review tools hear of repeated words. */
  private commit(right: boolean, given: string) {
    const { source, word, shownAt } = this;
    const isReview = source.kind === 'review' || source.kind === 'errorBook';
    const isFirst = !this.asked.isRepeated;
    const answer = { word, right, costTime: wallClock.now() - shownAt, mode: WordMode.Meaning };
    if (isFirst || isReview) this.outcome.submit(answer);
    // Most sources submit and report a first answer and nothing after it. Review and error book
    // submit repeated answers as well, but report only a first one that is right.
    if (!isFirst || (isReview && !right)) return;
    // A wrong answer in a textbook is reported as 'wrong', whatever was picked; elsewhere the
    // English word of the picked option goes out, or 'timeout'.
    reportAnswer(source, answer, source.kind === 'textbook' && !right ? 'wrong' : given);
  }

  private goOn() {
    const { mainSp, monsterId, queue } = this;
    releaseStones(this._baseView, {
      content: mainSp,
      fights: !!monsterId,
      isLast: queue.isDone,
      strike: () => this.showHp(),
      change: () => {
        mainSp.visible = false;
      },
      // Also runs after the last word: the queue then gives nothing, and ask() turns to end().
      next: () => this.ask(),
    });
  }

  // ---- end

  private end() {
    if (this.isClose) return;
    const { source, outcome, stars, tally } = this;
    new Ending(this, source, outcome, stars).show(tally.answers);
  }

  /** The newbie guide can't be left half done. */
  protected override get isHeld() {
    return !!this.finger;
  }

  override close() {
    if (this.isClose) return;
    // Otherwise the time could run out on a closed screen and judge a word there.
    this.wordClock.stop();
    refreshLists(this, this.source.kind);
    super.close();
  }
}
