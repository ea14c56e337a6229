/*
 * Runs a spelling fight against the clock, with words and progress that come from the server.
 * start() fills the round, ask() puts one word up, and the answer comes back from LetterCells
 * through written() or entered(), or from tick() when the time is out. answer() tells the server,
 * and goOn() waits for that reply and for the animation before it asks again or shows the result.
 * An end that the server reports by itself goes through levelEnded(); isOver and ending keep the
 * two ways from both showing a result. Replacing the Round object makes replies to the former one
 * void.
 */
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import type { Written } from '../../../core/rules/spelling/SpelledWord';
import { WordMode } from '../../../core/rules/wordMode';
import { sourceOf, startOf, type WordSource } from '../../../core/rules/wordPlay/sources';
import { studyWords } from '../../../core/rules/wordPlay/wordSet';
import { assign } from '../../../engine/assign';
import { screens } from '../../../engine/stack';
import { clock, wallClock } from '../../../engine/time/clock';
import type { SetProgress } from '../../../net/protocol/adventure';
import { hearLevelEnd } from '../../../service/endingLevel';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { AudioMgr } from '../../../sound/AudioMgr';
import { SoundUtil } from '../../../sound/SoundUtil';
import { TimeFormat } from '../../../text/TimeFormat';
import { Round } from '../../../widgets/playing/Round';
import { NOT_SAVED } from '../../../widgets/playing/settling';
import { WordPicture } from '../../../widgets/playing/WordPicture';
import { showWonCard } from '../../../widgets/results/NewCard';
import { followResult, showUnitResult } from '../../../widgets/results/unitResult';
import { LetterCells } from '../letterCells/LetterCells';
import { reportSpelling } from '../letterCells/reportSpelling';
import { battle } from '../stage/battle';
import { Fighters } from '../stage/Fighters';
import { tellAnswer } from '../stage/tellAnswer';
import { writeOnCard } from '../stage/writeOnCard';
import { FallingCard } from './FallingCard';
import { Victory } from './Victory';
import { HEALTH, PLACES, WordBossGameViewUI } from './WordBossGameViewUI';

const SECONDS = 20;
/**
 * So long goOn() waits for levelEnded() when the words have run out and no reply has ended the
 * level. After that lose() speaks up.
 */
const LONGEST_WAIT = 8000;
/** So long the right word is seen after a miss. */
const LESSON = 1600;
/** The guardian is gone, and the player has seen it. */
const VICTORY = 1650;

/** The guardian of an island: its words are heard, and spelled against the clock. */
export class WordBossGameView extends battle(WordBossGameViewUI) {
  /**
   * Set in the constructor's body, so it is still undefined while the fields below are built.
   */
  private readonly source: WordSource;
  private readonly card = new FallingCard(this.contentBox);
  private readonly picture = new WordPicture(this.contentImg);
  private readonly fighters = new Fighters(this, { kind: 'guardian', hearsHits: false });
  /**
   * Must stand after card and fighters: the constructor of LetterCells calls arrange() at once,
   * and arrange() uses both.
   */
  private readonly cells = new LetterCells(this, 'boss', this);
  private readonly victory = new Victory(this);

  private round = new Round();
  private secondsLeft = SECONDS;
  private shownAt = 0;
  /** The answer with which the level has ended. */
  private ending?: SetProgress;
  /**
   * A result is on its way or already shown. goOn(), levelEnded() and lose() stop at it, and
   * restart() clears it.
   */
  private isOver = false;
  /** Keys mean nothing from an answer until the next word. */
  isHeld = true;

  constructor(
    _mode: number,
    bigId: number | string,
    smallId: number | string,
    monsterId: number | string,
    private readonly microId?: number,
  ) {
    // Ids may come as text: '3' becomes 3 and picks bg3.jpg.
    const island = Number(bigId);
    super({ name: 'WordBossGameView', island, ground: `img/wordBossGame/bg${island}.jpg` });
    this.source = sourceOf(island, Number(smallId), {}, microId);
    this.soundBtn.visible = false;
    assign(this.hpBox, HEALTH);
    this.fighters.monster.show(Number(monsterId), 1);
    this.fighters.enter();
    hearLevelEnd(() => this.levelEnded(), this);
    this.start();
  }

  // ---- words

  /** The server knows where the player has left the level. */
  private async start() {
    const { source, microId: MicroId } = this;
    const level = { BigId: source.code, SmallId: source.level, MicroId, GameMode: WordMode.Dictation };
    const answer = await patiently(this, PbServiceManager.wordGameService.MicroStatus, level);
    if (!answer) return this.close();
    // An answer without Data or Words gives an empty list and leaves through leaveEmpty(). The
    // rest, in left, is the progress that startOf() reads.
    const { Words = [], ...left } = answer.Data ?? {};
    if (!Words.length) return this.leaveEmpty();
    const words = studyWords(Words.map(({ word, ...rest }) => ({ Word: word, ...rest })));
    const { index, wrong } = startOf(left, words.length);
    // Right answers are the words gone by less the misses: index 7 with wrong 2 gives right 5, so
    // of 10 words the guardian still has 5 points.
    this.round = new Round(words, { index, wrong, right: index - wrong });
    this.ending = undefined;
    this.showCounts();
    this.showHealth();
    // ask() reads round.word, so the round has to move on to its word first.
    this.round.next();
    this.ask();
  }

  private ask() {
    const { word, following } = this.round;
    this.isHeld = false;
    this.showTime(SECONDS);
    this.shownAt = wallClock.now();
    writeOnCard(this, word.meaning, this.picture.show(word.word, following?.word));
    this.cells.ask(word.word);
    this.card.drop();
    // The timer of the word before is dropped, so the new word starts with a full second.
    clock.cancel(this.tick, this);
    clock.every(1000, this.tick, this);
    this.speak();
  }

  speak() {
    const { word } = this.round;
    if (word) AudioMgr.playRemoteWord(word.word);
  }

  // ---- answers

  written(led: Written) {
    // A full but wrong word costs nothing here. A miss is counted through entered() alone.
    if (led === 'right') this.strike();
  }

  /** The guardian strikes back, and the right word stands there for a moment. It needn't be typed. */
  entered() {
    const { cells, fighters } = this;
    // Goes first: answer() runs at once up to its await, so it locks the keys and reports what the
    // player wrote before solve() changes the word.
    const answered = this.answer(false);
    SoundUtil.playLocalSound('sound/wrong.wav');
    cells.solve();
    fighters.strikeBack();
    this.goOn(answered, new Promise((over) => clock.after(LESSON, over, this)));
  }

  private strike() {
    const { cells, fighters } = this;
    // Sent before the throw, so the reply may already be there when the blow lands, and land() can
    // tell that it was the last.
    const answered = this.answer(true);
    cells.row.cheer();
    const blow = new Promise<void>((over) => fighters.throw(() => this.land(over)));
    this.goOn(answered, blow);
  }

  /** The last blow makes the guardian roar. */
  private land(over: () => void) {
    // Every path must call over or hand it on, or goOn() would wait for ever.
    const { fighters, ending } = this;
    this.showHealth();
    if (!ending) return fighters.strike(over);
    fighters.showBurst();
    const { ani } = fighters.monster;
    if (ani) ani.changeAni('skill', false, over);
    else over();
  }

  /** Says whether the answer was taken. */
  private async answer(right: boolean) {
    const { round, source, cells, shownAt } = this;
    const answer = { word: round.word, right, costTime: wallClock.now() - shownAt };
    this.isHeld = true;
    reportSpelling(source, { ...answer, mode: WordMode.Dictation }, cells.word);
    const reply = await tellAnswer(this, answer);
    // Without a reply, or when restart() has put another round in place, nothing is counted.
    if (!reply || round !== this.round) return false;
    round.count(right);
    // Kept, not shown: goOn() opens the result once the blow has landed too.
    if (reply.PassFlag) this.ending = reply;
    this.showCounts();
    return true;
  }

  /** The next step waits for the server's word as well as for the blow, whichever comes last. */
  private async goOn(answered: Promise<boolean>, blow?: Promise<void>) {
    const { round } = this;
    const [isTaken] = await Promise.all([answered, blow]);
    // While this waited, the screen may have closed, levelEnded() may have taken over, or a new
    // try may have begun.
    if (this.isClose || this.isOver || round !== this.round) return;
    this.showHealth();
    // An answer that wasn't taken brings the same word again, as round.next() is then skipped. If
    // it was taken and no word is left, the screen waits for the server to end the level.
    if (this.ending) this.showResult(this.ending);
    else if (!isTaken || round.next()) this.ask();
    else clock.after(LONGEST_WAIT, this.lose, this);
  }

  // ---- the end

  private showResult({ Data, PassFlag, CardNo, CostTime }: SetProgress) {
    // The outer fields come last and win over fields of the same name in Data.
    const result = { ...Data, PassFlag, CardNo, CostTime };
    const { source } = this;
    const show = async () => {
      await showWonCard(this, source, result);
      showUnitResult(this, { source, mode: WordMode.Dictation, stars: 3, result });
    };
    // Set before the celebration, so that a level end heard meanwhile opens no second result.
    this.isOver = true;
    if (PassFlag === 1) this.celebrate(show);
    else show();
  }

  celebrate(done: () => void) {
    const { fighters, victory } = this;
    // Nothing hangs on the end of the flight: VICTORY alone sets when the result follows.
    fighters.monster.flyAway(() => {});
    victory.show();
    const ended = () => {
      victory.end();
      done();
    };
    clock.after(VICTORY, ended, this);
  }

  /** The server can also tell by itself how the level ended. One result is enough. */
  private levelEnded() {
    // Comes before the check below, because an end from the server always makes the "not saved"
    // alert needless.
    clock.cancel(this.lose, this);
    // With ending set, goOn() is about to show the result itself.
    if (this.isOver || this.ending) return;
    const isWon = !!GameData.wordGameResultModule?.pass;
    // isHeld stops the keys and the countdown while the last attack plays.
    this.isOver = this.isHeld = true;
    if (isWon) this.fighters.attack(undefined, () => this.celebrate(() => this.showLevel()));
    else this.showLevel();
  }

  private async showLevel() {
    const dialog = await openScreen('WordGameResultDialog', 'boss', { bigId: this.source.code });
    followResult(this, dialog);
  }

  override restart() {
    this.isOver = false;
    // Answers that are still on their way belong to the try before.
    this.round = new Round();
    this.start();
  }

  private lose() {
    // The screen closes after the alert, and not if a result has come up in the meantime.
    if (!this.isOver) Tool.alert(NOT_SAVED, () => this.close());
  }

  protected override goBack() {
    const { gameService } = PbServiceManager;
    // Sent before the screen goes, and its reply isn't awaited.
    gameService.endRequest(gameService);
    super.goBack();
  }

  override close() {
    this.picture.fetchAhead();
    super.close();
  }

  // ---- what the player sees

  private showCounts() {
    const { answered, wrong, words } = this.round;
    this.smallLevelTxt.text = `闯关进度：${answered}/${words.length}`;
    this.missNumTxt.text = `错误：${wrong}`;
  }

  private showHealth() {
    const { right, words } = this.round;
    // Misses don't heal or hurt: with 10 words and 7 right, the bar stands at 3 of 10, however
    // many were wrong.
    this.fighters.monster.updateHp(words.length - right, words.length);
  }

  private tick() {
    // The countdown stands still, keeping its seconds, while an answer is under way, while the
    // player has nothing to type with, or while another screen lies on top.
    if (this.isHeld || !this.cells.hasKeys || screens.cover(this)) return;
    // Twenty ticks lead from 20 to 0, and the next one gives the word up, so 00:00 is seen for a
    // second. This direct call also passes by the pause that LetterCells sets for the enter key.
    if (!this.secondsLeft) return this.entered();
    this.showTime(this.secondsLeft - 1);
  }

  private showTime(left: number) {
    this.secondsLeft = left;
    this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, left);
  }

  /** With the keyboard on the screen, all else moves up. */
  arrange(withKeys: boolean) {
    const places = withKeys ? PLACES.withKeys : PLACES.alone;
    this.contentBox.scale = places.scale;
    this.card.hangAt(places.card);
    this.rowBox.y = places.row;
    this.fighters.makeRoom(withKeys);
  }
}
