import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { GameData } from '../../../core/GameData';
import { levelTitle } from '../../../core/rules/levelTitle';
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { studyWords } from '../../../core/rules/wordPlay/wordSet';
import { page } from '../../../engine/page';
import { clock } from '../../../engine/time/clock';
import type { SpeechScore } from '../../../net/protocol/speech';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { TimeFormat } from '../../../text/TimeFormat';
import { followResult } from '../../../widgets/results/unitResult';
import { ReadingSet } from '../../../widgets/speaking/ReadingSet';
import { isReadWell, pointsOf, type Task } from '../../../widgets/speaking/task';
import { battle } from '../stage/battle';
import { Fighters } from '../stage/Fighters';
import { LevelEnd } from '../stage/LevelEnd';
import { MistakeReport } from './MistakeReport';
import { Potion } from './Potion';
import { showPlayer } from './playerCard';
import { ReadingBattleUI } from './ReadingBattleUI';
import { SpelledBoard } from './SpelledBoard';

/** A new word is looked at before it is said. */
const LOOK = 1000;
/** The verdict is heard before the friendly line. */
const VERDICT = 1000;
/** The verdict, the score and the blow are seen before the next word. */
const SCORE_SEEN = 2500;

/** The player's pet fights a monster: each word that is read aloud well is a blow. */
export class WordPronunceGameView extends battle(ReadingBattleUI) {
  readonly board = new SpelledBoard(this);
  private readonly set = new ReadingSet<SpeechScore>(this);
  private readonly fighters = new Fighters(this, { hearsThrows: false });
  private readonly potion = new Potion(this, this);
  private readonly source;

  missed = 0;
  /** The player was heard, but not understood. */
  private isMisread = false;
  private readonly levelEnd = new LevelEnd(this, () => this.resultCame());

  constructor(
    _mode: number,
    bigId: number | string,
    smallId: number | string,
    private readonly monsterId: number | string,
  ) {
    super({ name: 'WordPronunceGameView', island: Number(bigId), help: wordModes[WordMode.Reading].name });
    this.source = { BigId: Number(bigId), SmallId: Number(smallId) };
    const level = [this.source.BigId, this.source.SmallId] as const;
    this.setSourceTxt(levelTitle(...level));
    this.modeFlag.y = this[`modeImg${WordMode.Reading}`].y;
    showPlayer(this);
    // On the first island players get to know the keys, where there are some.
    this.tipsTxt.visible = this.source.BigId <= 1 && !page.isTouched;
    new MistakeReport(this, levelTitle(...level, wordModes[WordMode.Reading].name), () => this.set.word);
    this.start();
  }

  // ---- the game

  override restart() {
    this.start();
  }

  private async start() {
    const { set, source } = this;
    this.fighters.monster.show(Number(this.monsterId), 1);
    const game = { ...source, GameMode: `${WordMode.Reading}`, Difficulty: 0 };
    const started = await patiently(this, PbServiceManager.gameService.startRequest, game);
    if (!started) return this.close();
    set.words = started.Data ? studyWords(started.Data) : [];
    if (!set.words.length) return this.leaveEmpty();
    this.levelEnd.isKnown = false;
    this.potion.refill();
    set.done = GameData.wordGameModule?.answerIndex ?? 0;
    this.missed = GameData.wordGameModule?.errorCount ?? 0;
    this.isMisread = false;
    this.showCounts();
    this.next();
  }

  private next() {
    if (this.set.next()) clock.after(LOOK, this.speak, this);
    else this.end();
  }

  private showCounts() {
    const { words, done } = this.set;
    this.smallLevelTxt.text = `${done}/${words.length}`;
    this.missNumTxt.text = `错误：${String(this.missed).padStart(2, '0')}`;
    this.fighters.monster.updateHp(words.length - done, words.length);
  }

  // ---- one word

  speak() {
    clock.cancel(this.speak, this);
    clock.cancel(this.encourage, this);
    this.set.lead();
  }

  showTime(left: number) {
    this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, left);
  }

  task(Word: string): Task<SpeechScore> {
    const { gameService } = PbServiceManager;
    const { MEMBER_TOKEN: MemberToken } = GameData;
    return {
      text: Word,
      upload: { path: '/audio/game', fields: { Word } },
      commit: (AudioData) => gameService.gameSoundCommit(this, { Word, MemberToken, AudioData }),
    };
  }

  judge(score: SpeechScore) {
    const isPassed = pointsOf(score) > 0 && score.Result !== 0;
    this.board.judge(score, isPassed);
    if (!isPassed) {
      this.isMisread = true;
      return clock.after(VERDICT, this.encourage, this);
    }
    // A word counts once, at its end. Without a microphone there is nothing to count.
    if (this.isMisread && !isReadWell(score)) this.missed++;
    this.isMisread = false;
    this.set.pass(score.Correct ?? this.set.done + 1, score);
    this.strike();
  }

  /** In a battle the word itself is only said again when the player asks for it. */
  private encourage() {
    this.set.encourage();
  }

  forgive() {
    this.missed--;
    this.showCounts();
  }

  private strike() {
    const { fighters } = this;
    const fallen = () => fighters.monster.isBeaten && fighters.monster.flyAway(() => {});
    fighters.attack(() => this.showCounts(), fallen);
    clock.after(SCORE_SEEN, this.next, this);
  }

  // ---- the end

  /** The server may have told the result by itself. */
  private end() {
    if (this.levelEnd.isKnown) this.showResult();
    else this.levelEnd.ask();
  }

  /** The last blow is seen before the result. */
  private resultCame() {
    if (this.set.step !== 'passed') this.showResult();
  }

  private async showResult() {
    this.set.stop();
    const dialog = await openScreen('WordGameResultDialog', 'reading', { bigId: this.source.BigId });
    followResult(this, dialog);
  }

  protected override goBack() {
    PbServiceManager.gameService.endRequest(this);
    super.goBack();
  }

  override close() {
    if (this.isClose) return;
    this.set.stop();
    this.board.end();
    PbServiceManager.gameService.gameErrorNum(this);
    super.close();
  }
}
