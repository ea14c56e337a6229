/*
 * Runs each stage as a chain of callbacks. begin() hangs the fish and lines up the calls,
 * playNext() opens the game for an answer and says the current word, and choose() sends a tap to
 * cutDown() or miss(). A right tap moves playIndex on and leaves the rest to tweens of player and
 * whale, after which eaten() calls the next word or lets the star fly. Meanwhile aniPlaying shuts
 * out further taps, until playNext() clears it.
 */
import type { CourseGame, Question } from '../../../core/courseRecords';
import { soundsAlike } from '../../../core/rules/courseQuestions/lists';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { shuffle } from '../../../engine/random';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { tapHere } from '../../../figures/tapHere';
import { burst } from '../../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { passBy } from '../frame/passBy';
import { playersRunner } from '../frame/playersFigure';
import { callOf, dinner } from './calls';
import { FishGameUI } from './FishGameUI';
import { FishView } from './FishView';
import { REFUSES, Whale } from './Whale';

/** Where fish hang: the first three in the middle, then more at both sides. */
const ROPES = [
  { x: 478, y: 227 },
  { x: 594, y: 217 },
  { x: 710, y: 195 },
  { x: 362, y: 231 },
  { x: 246, y: 246 },
  { x: 826, y: 169 },
];
/**
 * The numbers 1 to 15 end up in the names of the fish pictures, so they can't start at 0.
 */
const LOOKS = Array.from({ length: 15 }, (_, i) => i + 1);
const HOME = { x: 110, y: 610 };
const RUNS = 350;
/** Each half of the jump up to the rope. */
const HALF = 250;
const JUMP = 150;
/** The whale gets hungrier from stage to stage. */
const PACES = [1, 1.25, 1.5];

const effect = effectsOf('fishgame');

/** The whale calls for a fish, the player cuts it down, and the whale leaps for it. */
export class FishGame extends miniGame(FishGameUI) {
  private readonly role = this.roleBox.addChild(playersRunner('idle', 0.36));
  private readonly whale: Whale;
  private question!: Question;
  private playList: string[] = [];
  private playIndex = 0;
  private busy = false;
  /** Shows which fish was called, the first time. */
  private hand?: GameNode;

  constructor(lesson: CourseGame) {
    super('FishGame', lesson);
    passBy(this, this.guestImg, 440, 40_000);
    assign(this.roleBox, HOME);
    this.reSoundBtn.on('click', this.onPlaySound, this);
    this.game.start();
    // Nothing can be answered until the whale has appeared, when its callback runs playNext().
    this.aniPlaying = true;
    this.whale = new Whale(this.jyAniBox, () => this.playNext());
  }

  /** While something moves nothing is answered, and nobody leaves. */
  private get aniPlaying() {
    return this.busy;
  }
  /**
   * The close button follows the flag, so set it through here and not through busy.
   */
  private set aniPlaying(busy: boolean) {
    this.busy = busy;
    this.closeBtn.mouseEnabled = !busy;
  }

  protected begin({ Details: [question] }: Stage) {
    const { words, calls } = dinner(question, this.game.level);
    this.question = question;
    this.playList = calls;
    this.playIndex = 0;
    this.fishBox.destroyChildren();
    // The ropes lie in a box of their own, so destroying the fish doesn't remove them.
    this.ropeBox.destroyChildren();
    // Shuffled without repeats, so no two fish of a stage look the same.
    const looks = shuffle(LOOKS);
    for (const [i, word] of words.entries()) {
      const fish = new FishView(looks[i], word, question.Title === '听音选图片');
      assign(this.fishBox.addChild(fish), ROPES[i]);
      assign(this.ropeBox.addChild(fish.rope), ROPES[i]);
      fish.on('click', () => this.choose(fish), this);
    }
    // If begin() runs inside game.start(), there is no whale yet, and its callback makes the first
    // call instead. In later stages the whale is there already.
    if (this.whale) this.playNext();
  }

  private get pace() {
    return PACES[this.game.level - 1];
  }

  private playNext() {
    // Has to come before onPlaySound(), which stays silent while the flag is set.
    this.aniPlaying = false;
    this.onPlaySound();
    this.hand?.destroy();
    const { right } = this;
    // The hand helps only with the first call of the first stage, and comes back if that call was
    // missed.
    this.hand = right && this.game.level === 1 && !this.playIndex ? tapHere(right) : undefined;
  }

  private get called() {
    return this.playList[this.playIndex];
  }

  /**
   * True once playIndex has passed the last call, which is already so while the last fish is still
   * being eaten.
   */
  protected get isWon() {
    return !this.called;
  }

  /**
   * Compares by sound and not by spelling, so a fish with another word can be right too.
   */
  private isCalled(word: string) {
    return soundsAlike(this.question.Option, word, this.called);
  }

  /**
   * Eaten fish stay in the box with alpha 0, so they have to be skipped here.
   */
  private get right() {
    return (this.fishBox.children as FishView[]).find(({ word, alpha }) => alpha && this.isCalled(word));
  }

  private onPlaySound() {
    if (!this.aniPlaying) this.call();
  }

  private call() {
    sounds.stopAll();
    // Plays the first sound and, when it is done, the rest; an empty list ends the chain.
    const say = ([path, ...rest]: string[]) => {
      if (path) sounds.play(path, { done: () => say(rest) });
    };
    say(callOf(this.question.Title, this.called, this.game.level));
  }

  private choose(fish: FishView) {
    if (this.aniPlaying) return;
    if (this.isCalled(fish.word)) this.cutDown(fish);
    else this.miss(fish);
  }

  /** Player and whale set out at once, and reach the fish together. */
  private cutDown(fish: FishView) {
    const { pace } = this;
    this.aniPlaying = true;
    this.whale.pace = pace;
    // From here on called and right refer to the next word, or to none after the last.
    this.playIndex++;
    this.hand?.destroy();
    fish.mouseEnabled = false;
    sounds.stopAll();
    burst(this, fish);
    fish.wriggle();
    this.role.changeAni('run');
    tween(this.roleBox, { x: fish.x - 110, y: fish.y + 350 }, RUNS / pace, { done: () => this.jump() });
    // The whale needs as long as the player's run and upward jump together: 350 + 250 = 600 ms in
    // stage 1, and 400 ms at pace 1.5.
    this.whale.leap(fish, (RUNS + HALF) / pace, () => {
      this.showCut(fish);
      fish.fall(() => this.whale.eat(() => this.eaten()));
    });
  }

  private jump() {
    const { roleBox, role } = this;
    const ground = roleBox.y;
    const ms = HALF / this.pace;
    role.changeAni('jump', false);
    tween(roleBox, { y: ground - JUMP }, ms, {
      ease: 'quadOut',
      done: () => tween(roleBox, { y: ground }, ms, { ease: 'quadIn', done: () => this.runHome() }),
    });
  }

  private showCut({ x, y }: FishView) {
    effect('cut');
    // The same picture serves for every cut, so scale and alpha start afresh. It begins to fade at
    // 260 ms, after it has grown for 200.
    assign(this.cutImg, { x, y: y - 40, scale: 0.4, alpha: 1, visible: true });
    tween(this.cutImg, { scaleX: 1.2, scaleY: 1.2 }, 200, { ease: 'backOut' });
    tween(this.cutImg, { alpha: 0 }, 200, { delay: 260 });
  }

  private runHome() {
    const { role, roleBox } = this;
    // Home is to the left of every rope, even the leftmost, where the player lands at 246 - 110 =
    // 136, so the figure is mirrored for the way back.
    roleBox.scaleX = -1;
    role.changeAni('run');
    const rest = () => {
      roleBox.scaleX = 1;
      role.changeAni('idle');
    };
    tween(roleBox, HOME, RUNS, { done: rest });
  }

  private eaten() {
    if (this.isWon) this.game.flyStar({ x: 1122, y: 500 });
    else this.playNext();
  }

  /** The whale doesn't want that fish, and says the word again; after the last life, the right fish shows itself. */
  private miss(fish: FishView) {
    this.aniPlaying = true;
    sounds.stopAll();
    effect('error');
    fish.wriggle();
    this.whale.refuse();
    // playIndex hasn't moved, so playNext() asks for the same word again.
    if (this.game.miss(2000)) return void clock.after(REFUSES, this.playNext, this);
    this.right?.wave();
    // Uses call() directly, because the flag is still set and onPlaySound() would say nothing.
    clock.after(REFUSES, this.call, this);
  }
}
