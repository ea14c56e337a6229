import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { levelTitle } from '../../core/rules/levelTitle';
import { type StudyWord, studyWords } from '../../core/rules/wordPlay/wordSet';
import { page } from '../../engine/page';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import type { SpeechScore } from '../../net/protocol/speech';
import { ChishengManager } from '../../phone/recording/ChishengManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import { AudioMgr } from '../../sound/AudioMgr';
import { SoundUtil } from '../../sound/SoundUtil';
import { TimeFormat } from '../../text/TimeFormat';
import { isReadWell, pointsOf, type Task } from '../../widgets/speaking/task';
import { hearKeys } from '../../widgets/typing/hearKeys';
import { followResult } from '../../wordModes/parts/unitResult';
import { battle } from '../stage/battle';
import { Fighters } from '../stage/Fighters';
import { LevelEnd } from '../stage/LevelEnd';
import { MistakeReport } from './MistakeReport';
import { Potion } from './Potion';
import { showPlayer } from './playerCard';
import { ReadingBattleUI } from './ReadingBattleUI';
import { ReadingBoard } from './ReadingBoard';

/** A new word is looked at before it is said. */
const LOOK = 1000;
/** The verdict, the score and the blow are seen before the next word. */
const SCORE_SEEN = 2500;
/** By this number the server starts reading aloud. */
const READING = '4';

/** The player's pet fights a monster: each word that is read aloud well is a blow. */
export class WordPronunceGameView extends battle(ReadingBattleUI) {
  readonly board = new ReadingBoard(this);
  private readonly fighters = new Fighters(this, { hearsThrows: false });
  private readonly potion = new Potion(this, this);
  private readonly source;

  private words: readonly StudyWord[] = [];
  /** Words that were read well, and so the place of the next one. */
  private correct = 0;
  missed = 0;
  /** A new word is heard before it is read. */
  private step: 'new' | 'ready' | 'reading' | 'passed' | 'over' = 'over';
  /** The voice that runs: one that was cut off says nothing any more. */
  private voice?: object;
  private readonly levelEnd = new LevelEnd(this, () => this.resultCame());

  constructor(
    _mode: number,
    bigId: number | string,
    smallId: number | string,
    private readonly monsterId: number | string,
  ) {
    super({ name: 'WordPronunceGameView', island: Number(bigId), help: '朗读模式' });
    this.source = { BigId: Number(bigId), SmallId: Number(smallId) };
    const level = [this.source.BigId, this.source.SmallId] as const;
    this.setSourceTxt(levelTitle(...level));
    this.modeFlag.y = this.modeImg4.y;
    showPlayer(this);
    // On the first island players get to know the keys, where there are some.
    this.tipsTxt.visible = this.source.BigId <= 1 && !page.isTouched;
    new MistakeReport(this, levelTitle(...level, '朗读模式'), () => this.words[this.correct]);
    ChishengManager.clear();
    this.addEvents();
    this.start();
  }

  private addEvents() {
    this.startRecord.on('click', this.goOn, this);
    this.retryBtn.on('click', this.goOn, this);
    this.playSoundBtn.on('click', this.speak, this);
    hearKeys(this, { control: () => this.speak(), typed: (key) => key === ' ' && this.goOn() });
  }

  // ---- the game

  private async start() {
    const game = { ...this.source, GameMode: READING, Difficulty: 0 };
    this.fighters.monster.show(Number(this.monsterId), 1);
    const started = await patiently(this, PbServiceManager.gameService.startRequest, game);
    this.words = started?.Data ? studyWords(started.Data) : [];
    if (!this.words.length) {
      if (started) Tool.tip('没有可以练习的单词');
      return this.close();
    }
    this.levelEnd.isKnown = false;
    this.potion.refill();
    this.correct = GameData.wordGameModule?.answerIndex ?? 0;
    this.missed = GameData.wordGameModule?.errorCount ?? 0;
    this.showCounts();
    this.next();
  }

  private next() {
    const { words, correct, board } = this;
    const word = words[correct];
    if (!word) return this.end();
    this.step = 'new';
    board.show(word, words[correct + 1]);
    board.announce();
    clock.after(LOOK, this.speak, this);
  }

  private showCounts() {
    const { words, correct, missed } = this;
    this.smallLevelTxt.text = `${correct}/${words.length}`;
    this.missNumTxt.text = `错误：${String(missed).padStart(2, '0')}`;
    this.fighters.monster.updateHp(words.length - correct, words.length);
  }

  // ---- one word

  private speak() {
    if (this.step !== 'new' && this.step !== 'ready') return;
    const voice = {};
    this.voice = voice;
    clock.cancel(this.speak, this);
    sounds.stopAll();
    AudioMgr.playRemoteWord(this.words[this.correct].word, () => {
      if (this.voice === voice && this.step === 'new') this.beep();
    });
  }

  /** From here on the player is heard, without a tap. */
  private beep() {
    this.step = 'ready';
    SoundUtil.playLocalSound('sound/di.wav', 1, () => this.step === 'ready' && this.read());
  }

  /** There is always one thing to do next, for every finger and for the space key. */
  private goOn() {
    if (this.step === 'ready') this.read();
    else if (this.step === 'reading') this.board.microphone.stop();
  }

  private async read() {
    const { board } = this;
    const { word } = this.words[this.correct];
    this.voice = undefined;
    this.step = 'reading';
    board.ask();
    const score = await board.microphone.read(this.task(word), (left) => {
      this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, left);
    });
    if (score) this.judge(score);
    else this.step = 'ready';
  }

  private task(Word: string): Task<SpeechScore> {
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
    if (!isReadWell(score)) this.missed++;
    if (isPassed) return this.strike(score.Correct ?? this.correct + 1);
    this.step = 'ready';
    this.showCounts();
  }

  forgive() {
    this.missed--;
    this.showCounts();
  }

  private strike(correct: number) {
    const { fighters } = this;
    this.step = 'passed';
    this.correct = correct;
    const fallen = () => fighters.monster.isBeaten && fighters.monster.flyAway(() => {});
    fighters.attack(() => this.showCounts(), fallen);
    clock.after(SCORE_SEEN, this.next, this);
  }

  // ---- the end

  /** The server may have told the result by itself. */
  private end() {
    this.step = 'over';
    if (this.levelEnd.isKnown) this.showResult();
    else this.levelEnd.ask();
  }

  /** The last blow is seen before it. */
  private resultCame() {
    if (this.step !== 'passed') this.showResult();
  }

  private async showResult() {
    const { BigId: bigId, SmallId: smallId } = this.source;
    this.step = 'over';
    this.board.microphone.cancel();
    followResult(this, await openScreen('WordGameResultDialog', 'reading', { bigId, smallId }), () =>
      this.start(),
    );
  }

  protected override goBack() {
    PbServiceManager.gameService.endRequest(this);
    super.goBack();
  }

  override close() {
    if (this.isClose) return;
    this.board.microphone.cancel();
    this.board.end();
    PbServiceManager.gameService.gameErrorNum(this);
    super.close();
  }
}
