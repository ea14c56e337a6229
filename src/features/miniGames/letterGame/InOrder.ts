import type { CourseGame } from '../../../core/courseRecords';
import { letterRun } from '../../../core/rules/courseQuestions/lists';
import { assign } from '../../../engine/assign';
import type { Remove } from '../../../engine/events';
import { screens } from '../../../engine/stack';
import { clock } from '../../../engine/time/clock';
import { type Sequence, sequence } from '../../../engine/time/sequence';
import { tween } from '../../../engine/time/tween';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { LessonGame, type Stage } from '../frame/LessonGame';
import type { Hands } from './Blocks';
import { HOLES, isOverHole } from './board';
import type { LetterGameView } from './LetterGameView';
import { BAR, STAR } from './LetterGameViewUI';

/** A player who needs more seconds than this doesn't win the star of the stage; there is time enough in the first. */
const LIMITS = [undefined, 240, 140];
/** A lesson of few letters. */
const SHORT = { id: 4, limits: [undefined, 110, 80] };
/** The bar of sand gets shorter every so many milliseconds. */
const TICK = 100;

/** A lesson asks for its letters one by one. */
export class InOrder implements Hands {
  private readonly game: LessonGame;
  private letters: string[] = [];
  private playIndex = 0;
  private blink?: Sequence;
  private isLate = false;
  private endLimit?: Remove;

  constructor(
    private readonly view: LetterGameView,
    lesson: CourseGame,
  ) {
    this.game = new LessonGame(view, lesson, {
      begin: (stage) => this.begin(stage),
      isWon: () => this.isWon,
    });
    view.startBtn.on('click', () => this.run(), view);
  }

  start() {
    this.game.start();
  }

  /** The first time the player says when; after that the letters fall at once. */
  private begin({ Details: [{ Answer }] }: Stage) {
    this.letters = letterRun(Answer);
    this.playIndex = 0;
    this.isLate = this.view.timeBox.visible = false;
    this.showTarget();
    if (this.view.startBtn.visible) say('sound/aside/letters/go.wav', this.view);
    else this.run();
  }

  private run() {
    this.view.run(this.letters, () => {
      this.limitTime();
      this.callTarget();
    });
  }

  private limitTime() {
    const { level, gameData } = this.game;
    const { timeBox, timeMask, timeStar } = this.view;
    const seconds = (gameData.Id === SHORT.id ? SHORT.limits : LIMITS)[level - 1];
    if (!seconds) return;
    timeBox.visible = true;
    assign(timeStar, STAR);
    timeMask.width = BAR;
    const sand = ((BAR - 1) * TICK) / (seconds * 1000);
    this.endLimit = clock.every(TICK, () => this.runDown(sand), this.view);
  }

  /** The sand waits while the player reads the help. */
  private runDown(sand: number) {
    const { timeMask } = this.view;
    if (screens.cover(this.view)) return;
    timeMask.width = Math.max(timeMask.width - sand, 1);
    if (timeMask.width > 1) return;
    this.endLimit?.();
    this.loseStar();
  }

  private loseStar() {
    this.isLate = true;
    SoundUtil.playLocalSound('sound/smallgame/egggame/incorrect.wav');
    tween(this.view.timeStar, { y: 180, rotation: 200, alpha: 0 }, 900, { ease: 'backIn' });
  }

  private get target() {
    return this.letters[this.playIndex];
  }

  private get isWon() {
    return !this.target && !this.isLate;
  }

  private showTarget() {
    const { holes } = this.view;
    this.blink?.destroy();
    for (const hole of holes.values()) hole.alpha = 1;
    const hole = holes.get(this.target);
    if (!hole) return;
    const fade = (alpha: number) => ({ target: hole, to: { alpha }, ms: 300 });
    this.blink = sequence([fade(0.3), fade(1)], { times: 0, owner: this.view });
  }

  /** In the first stage a letter is named, and shows itself. Later the player has to know what comes next. */
  private callTarget() {
    if (this.game.level > 1) return;
    this.view.speak(this.target, 'Letter');
    this.view.blocks.hop(this.target);
  }

  taken(letter: string) {
    this.view.speak(letter, this.game.level === 3 ? 'Sound' : 'Letter');
  }

  dropped(letter: string) {
    const { view } = this;
    const box = view.blocks.find(letter);
    if (letter !== this.target) {
      // The block was tried in a hole: then the right one asks to be taken.
      if (Object.keys(HOLES).some((hole) => isOverHole(hole, box))) view.blocks.hop(this.target);
      return;
    }
    if (!isOverHole(letter, box)) return;
    view.put(letter);
    this.playIndex++;
    this.showTarget();
    if (!this.target) return this.endStage();
    SoundUtil.playLocalSound('sound/smallgame/lettergame/starSound.wav');
    this.callTarget();
  }

  private endStage() {
    this.endLimit?.();
    if (this.isWon) this.game.flyStar({ x: 650, y: 500 });
    else this.game.end();
  }
}
