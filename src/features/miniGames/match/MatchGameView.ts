/*
 * Runs a game of pairs over a house of windows. begin() hides the items of a question, tap() opens
 * windows two at a time, and judge() takes a try away and either locks the pair or shuts it. Three
 * pairs win the stage; running out of tries ends it after a look at two friends. canClick is false
 * from the second window until the judgement has played out. A visible monster marks a window as
 * open, a visible lock marks it as found.
 */
import type { CourseGame } from '../../../core/courseRecords';
import { assign } from '../../../engine/assign';
import { randomInt } from '../../../engine/random';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { ImgUtil } from '../../../figures/ImgUtil';
import type { SkeletonBox } from '../../../figures/SkeletonBox';
import { tapHere } from '../../../figures/tapHere';
import { fitText } from '../../../kit/runTime/fitText';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { sayTask } from '../frame/sayTask';
import { Voice } from '../frame/Voice';
import { MatchGameViewUI, type Window } from './MatchGameViewUI';
import { areFriends, type Hidden, hide, readsAloud, voiceOf } from './windows';

const PAIRS = 3;
/** How many tries there are in each stage. */
const TRIES = [9, 8, 7];
const FIRST_MONSTER = 101;
const LAST_MONSTER = 290;
/** Where a monster stands in its window, and where nobody sees it. */
const UP = 88;
const DOWN = 134;
const MOVES = 500;
/** How wide a word may be on its plate. */
const WIDEST = 122;
/** An open shutter is seen from its other side, and narrow. */
const OPEN = -0.3;

/** How long the player looks at the friends that weren't found. */
const LOOKS = 3200;
const HELLO = 'sound/smallgame/zoo/IntroScreenHiMonsterMatch.wav';

const effect = effectsOf('matchgame');

/** Monsters hide in a house, each with a letter or a word: the player opens two windows at a time and finds friends. */
export class MatchGameView extends miniGame(MatchGameViewUI) {
  private readonly voice = new Voice(this);
  private hidden: Hidden[] = [];
  private readsAloud = false;
  private triesLeft = 0;
  private found = 0;
  /** The window that waits for its friend. */
  private opened?: Window;
  private canClick = false;
  /** Shows that shutters can be opened, until the player opens one. */
  private hand?: SkeletonBox;

  constructor(lesson: CourseGame) {
    super('MatchGameView', lesson);
    this.winList.onCellTap = (index) => this.tap(this.winList.cellAt(index));
    // Started here because the field initialisers run when super() returns and would overwrite
    // what begin() sets. The hand below needs the cells that begin() has shown.
    this.game.start();
    const [first] = this.winList.shownCells;
    if (first) this.hand = tapHere(first);
    say(HELLO, this, () => this.sayTask());
  }

  protected begin({ Details: [question] }: Stage) {
    const firstMonster = randomInt(FIRST_MONSTER, LAST_MONSTER);
    this.hidden = hide(question);
    this.readsAloud = readsAloud(question);
    this.targetTxt.text = question.Title;
    this.triesLeft = TRIES[this.game.level - 1];
    this.showTries();
    this.found = 0;
    this.opened = undefined;
    this.winList.show(this.hidden, (window, { item, isHeard }, index) => {
      window.lockImg.visible = false;
      close(window);
      ImgUtil.getMonsterImg(window.monsterImg, firstMonster + index);
      window.wordTxt.text = isHeard ? '' : item;
      fitText(window.wordTxt, WIDEST);
      window.soundBtn.visible = isHeard;
    });
    this.canClick = true;
    this.sayTask();
  }

  protected get isWon() {
    return this.found === PAIRS;
  }

  private sayTask() {
    sayTask(this.targetTxt.text, this);
  }

  private showTries() {
    this.remianTxt.text = `剩余次数：${this.triesLeft}`;
  }

  private tap(window?: Window) {
    if (!window) return;
    // Open and found windows both stop here, so a window can't be opened as its own friend. A tap
    // on one with a sound button says its item again.
    if (window.monsterImg.visible) {
      if (window.soundBtn.visible) this.speak(window);
      return;
    }
    if (!this.canClick) return;
    if (this.hand) this.hand.visible = false;
    const { opened } = this;
    // The first tap stores the window and leaves taps allowed; the second empties the field and
    // bars taps until allowTaps() or the next stage.
    this.opened = opened ? undefined : window;
    this.canClick = !opened;
    this.openUp(window, () => opened && this.voice.after(() => this.judge([opened, window])));
    // Has to come before the new sound, which it would cut off.
    sounds.stopAll();
    if (window.soundBtn.visible || this.readsAloud) this.speak(window);
    else effect('ShutterOpenMonsterMatch');
  }

  private speak({ index }: Window) {
    const { level, gameData } = this.game;
    const { item } = this.hidden[index];
    this.voice.say(item, voiceOf(item, level, gameData));
  }

  private openUp(window: Window, done: () => void) {
    const { monsterImg, leftWin, rightWin } = window;
    for (const half of [leftWin, rightWin]) tween(half, { scaleX: OPEN }, 180, { ease: 'quadOut' });
    // The rotation goes back to 0, since a monster that has danced is left at 360 and wouldn't
    // turn again.
    assign(monsterImg, { visible: true, alpha: 0, y: DOWN, rotation: 0 });
    tween(monsterImg, { y: UP, alpha: 1 }, MOVES, { ease: 'backOut', done });
  }

  private judge(pair: [Window, Window]) {
    // A found pair costs a try as well: with three pairs to find, 9 tries leave room for 6 misses,
    // and 7 tries for 4.
    this.triesLeft--;
    this.showTries();
    const [one, other] = pair.map(({ index }) => this.hidden[index]);
    const areFound = areFriends(one, other);
    if (areFound) this.rejoice(pair);
    else this.shut(pair);
    // Winning is asked first, so a third pair on the last try still wins.
    if (this.isWon) clock.after(1000, this.win, this);
    else if (!this.triesLeft) this.showFriends(pair);
    else this.allowTaps(areFound ? 1000 : 500);
  }

  private allowTaps(delay: number) {
    clock.after(delay, () => (this.canClick = true), this);
  }

  /** The two friends dance, and flowers grow at their windows. */
  private rejoice(pair: Window[]) {
    this.found++;
    effect(`CorrectAnswer${randomInt(1, 4)}`);
    dance(pair);
    for (const { monsterImg, lockImg } of pair) {
      burst(this, monsterImg);
      // The lock is visible at once though its scale is 0, so showFriends() leaves this pair out
      // even before the lock has grown.
      assign(lockImg, { visible: true, scale: 0 });
      tween(lockImg, { scaleX: 1, scaleY: 1 }, MOVES, { ease: 'backOut', delay: MOVES });
    }
    clock.after(MOVES, effect, this, 'WindowShutShutterFallingMonsterMatch');
  }

  private shut(pair: Window[]) {
    effect(`IncorrectAnswer${randomInt(1, 4)}`);
    for (const window of pair)
      tween(window.monsterImg, { y: DOWN }, MOVES, { ease: 'backIn', done: () => close(window) });
    clock.after(MOVES, effect, this, 'ShutterCloseMonsterMatch');
  }

  /** After the last try two friends who weren't found look out, if possible one that was tapped. */
  private showFriends(tapped: Window[]) {
    // This is reached only while pairs are still missing, so a first one is left. After a miss it
    // is the first window of that try; after a hit both tapped ones are locked and drop out.
    const [first, ...others] = [...tapped, ...this.winList.shownCells].filter(
      ({ lockImg }) => !lockImg.visible,
    );
    const friend = others.find(({ index }) => areFriends(this.hidden[first.index], this.hidden[index]));
    const friends = friend ? [first, friend] : [first];
    const lookOut = () => {
      for (const window of friends) this.openUp(window, () => dance([window]));
    };
    // The wait lets a missed pair sink for 500 and close for 120. The friends open at 1000 and are
    // seen until 3200, as LOOKS also counts from the judgement.
    clock.after(2 * MOVES, lookOut, this);
    clock.after(LOOKS, () => this.game.end(), this);
  }

  private win() {
    effect('LevelCompleteMonsterMatch');
    this.game.flyStar({ x: 650, y: 397 });
  }
}

function dance(friends: Window[]) {
  for (const { monsterImg } of friends) tween(monsterImg, { rotation: 360 }, MOVES, { ease: 'backOut' });
}

function close({ monsterImg, leftWin, rightWin }: Window) {
  // Hidden at once, before the shutters have swung back, so that tap() takes the window as closed.
  monsterImg.visible = false;
  for (const half of [leftWin, rightWin]) tween(half, { scaleX: 1 }, 120);
}
