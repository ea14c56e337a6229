import { GameData } from '../../../core/GameData';
import { GuideStep } from '../../../core/guideStep';
import { InsertTypeEnum, type Written } from '../../../core/rules/spelling/SpelledWord';
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { sourceOf, type WordSource } from '../../../core/rules/wordPlay/sources';
import type { StudyWord } from '../../../core/rules/wordPlay/wordSet';
import type { LightWord } from '../../../core/wordRecords';
import { sounds } from '../../../engine/sound/sounds';
import { passed } from '../../../engine/time/awaited';
import { clock, wallClock } from '../../../engine/time/clock';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { AudioMgr } from '../../../sound/AudioMgr';
import { SoundUtil } from '../../../sound/SoundUtil';
import { TimeFormat } from '../../../text/TimeFormat';
import { showGuide } from '../../../widgets/guide/showGuide';
import { Round } from '../../../widgets/playing/Round';
import { WordPicture } from '../../../widgets/playing/WordPicture';
import { refreshLists } from '../../../widgets/results/refreshLists';
import { LetterCells } from '../letterCells/LetterCells';
import { makeRoom } from '../letterCells/makeRoom';
import { showGains } from '../letterCells/showGains';
import { battle } from '../stage/battle';
import { Fighters } from '../stage/Fighters';
import { writeOnCard } from '../stage/writeOnCard';
import { Gauge } from './Gauge';
import { LevelPlay } from './LevelPlay';
import { type Play, ReviewPlay } from './ReviewPlay';
import { SpellTimes } from './SpellTimes';
import { WordGameViewUI } from './WordGameViewUI';

/** The word stands there whole, and the blow lands, before the next one comes. */
const BLOW = 700;
/** The monster reels once more before all is over. */
const LAST_BLOW = 300;
const HINT_AFTER = 5000;

/** The player's pet fights a monster: each word that is spelled right at the first attempt is a blow. */
export class WordGameView extends battle(WordGameViewUI) {
  private readonly source: WordSource;
  private readonly game: Play;
  private readonly times: SpellTimes;
  private readonly fighters = new Fighters(this);
  private readonly cells = new LetterCells(this, 'battle', this);
  private readonly gauge = new Gauge(this);
  private readonly picture = new WordPicture(this.contentImg);

  protected round = new Round();
  /** Whether the answer was taken. The next word waits for that. */
  private taken: Promise<boolean> = Promise.resolve(true);
  private startedAt = wallClock.now();
  private hasLooked = false;
  /** Spelled from picture and meaning alone. */
  private isSilent = false;
  /** How the level ended, until that is shown. */
  private ending?: () => void;
  private isOver = false;
  /** Keys mean nothing between two words, and when all is over. */
  isHeld = true;

  constructor(
    _mode: number,
    bigId: number | string,
    smallId: number | string,
    private readonly monsterId: number | string,
    list?: readonly LightWord[],
  ) {
    super({ name: 'WordGameView', island: Number(bigId), help: wordModes[WordMode.Dictation].name });
    const source = sourceOf(Number(bigId), Number(smallId), list);
    this.source = source;
    this.times = new SpellTimes(source.code);
    this.game = this.playOf(source, list);
    this.modeFlag.y = this[`modeImg${WordMode.Dictation}`].y;
    this.fighters.enter();
    showGains(this, () => (this.keyBox.visible ? 300 : 450));
    this.soundBtn.on('click', this.speak, this);
    clock.every(1000, this.tick, this);
    this.start().then(() => clock.after(HINT_AFTER, this.hint, this));
  }

  protected playOf(source: WordSource, list?: readonly LightWord[]): Play {
    return list ? new ReviewPlay(this, source, list) : new LevelPlay(this, source);
  }

  // ---- the game

  private async start() {
    this.fighters.monster.show(Number(this.monsterId), 1);
    const words = await this.game.words();
    if (!words) return this.close();
    if (words.length) this.begin(words);
    else this.leaveEmpty();
  }

  private begin(words: readonly StudyWord[]) {
    // A new word that follows a missed one doesn't bring the repetition nearer.
    this.round = new Round(words, undefined, { countsAfterMiss: false });
    this.startedAt = wallClock.now();
    this.showCounts();
    this.showHealth();
    this.next();
    if (GameData.guideStep < GuideStep.Spelling)
      showGuide(this.contentBox, GuideStep.Spelling, { selfClose: true, mask: 2 });
  }

  private next() {
    clock.cancel(this.hint, this);
    if (this.round.next()) this.showWord();
    else this.end();
  }

  private showWord() {
    const { word, following } = this.round;
    this.isHeld = false;
    writeOnCard(this, word.meaning, this.picture.show(word.word, following?.word));
    this.cells.ask(word.word);
    this.gauge.fill(0);
    this.times.start();
    sounds.stopAll();
    this.speak();
  }

  speak() {
    const { word } = this.round;
    if (word && !this.isSilent) AudioMgr.playRemoteWord(word.word);
  }

  /** A player who does nothing at the first word doesn't know yet what to do. */
  protected hint() {
    SoundUtil.playLocalSound('sound/aside/quanpin/lookanswer.wav');
  }

  private explainLook() {
    if (this.hasLooked) return;
    this.hasLooked = true;
    // The voice speaks of the letters that light up there.
    this.cells.showKeys(true);
    sounds.stopAll();
    SoundUtil.playLocalSound('sound/aside/quanpin/followkeyboard.wav');
  }

  // ---- spelling

  written(led: Written) {
    const { state, rightCount, cells } = this.cells.word;
    this.times.type();
    if (state === InsertTypeEnum.Normal) this.gauge.fill(rightCount / cells.length);
    if (led === 'repeat') this.speak();
    if (led === 'right') this.finish();
    if (led === 'repeated') this.goOn();
  }

  /** The word is right, at the first attempt or when it came back. */
  private finish() {
    const { cells, round, fighters } = this;
    this.times.report(cells.word.answer);
    cells.row.cheer();
    if (round.isRepeated) return this.goOn(round.isDone ? 0 : BLOW);
    this.answer(true);
    fighters.attack();
    this.goOn(BLOW);
  }

  /** The player gives the word up, or wants to see once more what is wrong. */
  entered() {
    const { cells, round } = this;
    const isFirst = cells.word.state === InsertTypeEnum.Normal;
    SoundUtil.playLocalSound('sound/wrong.wav');
    this.gauge.fill(0);
    if (isFirst && !round.isRepeated) this.answer(false);
    if (isFirst || round.isRepeated) round.miss();
    clock.cancel(this.hint, this);
    cells.look();
    this.explainLook();
  }

  private async answer(right: boolean) {
    const { round, times, cells } = this;
    const answer = { word: round.word, right, costTime: times.total, mode: WordMode.Dictation };
    this.taken = this.game.answer(answer, cells.word);
    if (!(await this.taken)) return;
    round.count(right);
    this.showCounts();
  }

  /** The next word waits for the blow, and for the server or list that takes the answers. */
  private async goOn(pause = 0) {
    this.isHeld = true;
    const blow = passed(pause, this);
    const [isTaken] = await Promise.all([this.taken, blow]);
    if (this.isClose) return;
    this.showHealth();
    this.showEnding();
    if (this.isOver) return;
    if (isTaken) this.next();
    else this.showWord();
  }

  // ---- the end

  private end() {
    clock.after(this.round.isRepeated ? 0 : LAST_BLOW, () => this.game.end(), this);
  }

  /** The level has ended. A player who is correcting a word finishes that first. */
  stop(ending: () => void) {
    const { state, isDone } = this.cells.word;
    this.ending = ending;
    if (state === InsertTypeEnum.Normal || isDone) this.showEnding();
  }

  private showEnding() {
    const { ending } = this;
    if (!ending) return;
    this.ending = undefined;
    this.isOver = this.isHeld = true;
    ending();
  }

  defeatMonster() {
    const { fighters } = this;
    fighters.attack(undefined, () => fighters.monster.flyAway(() => {}));
  }

  /** The same words again, without a voice if the player likes. */
  override restart({ isSilent = false } = {}) {
    this.isSilent = isSilent;
    this.isOver = false;
    this.start();
  }

  override close() {
    if (this.isClose) return;
    const { kind } = this.source;
    this.picture.fetchAhead();
    refreshLists(this, kind);
    if (kind === 'level') PbServiceManager.gameService.gameErrorNum(this);
    super.close();
  }

  // ---- what the player sees

  private showCounts() {
    const { answered, right, wrong, words } = this.round;
    this.processTxt.text = `进度：${this.game instanceof ReviewPlay ? answered : right}/${words.length}`;
    this.effortTxt.text = `努力值：${wrong}`;
    const isLevel = this.source.kind === 'level';
    this.processCoin.visible = isLevel && right < words.length;
    this.effortCoin.visible = isLevel && Number(GameData.wordGameModule?.hardNum) > 0;
  }

  private showHealth() {
    const { right, words } = this.round;
    this.fighters.monster.updateHp(words.length - right, words.length);
  }

  /** With the keyboard on the screen, all else moves up. */
  arrange(withKeys: boolean) {
    makeRoom(this, withKeys);
    this.fighters.makeRoom(withKeys);
  }

  private tick() {
    if (this.source.kind === 'errorBook' || this.isOver) return;
    // A tick may come a little early or late.
    const seconds = Math.round(this.time / 1000);
    this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, seconds);
  }

  /** Milliseconds since the words began. */
  get time() {
    return wallClock.now() - this.startedAt;
  }
}
