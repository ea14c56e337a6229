import { openScreen } from '../../../app/openScreen';
import type { CourseGame } from '../../../core/courseRecords';
import { name2GameClass } from '../../../core/tables/smallGameData';
import { assign } from '../../../engine/assign';
import type { MembersOf } from '../../../engine/layout/description';
import { sounds } from '../../../engine/sound/sounds';
import { clock, wallClock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { SoundUtil } from '../../../sound/SoundUtil';
import { type Framed, frameGame } from './frameGame';
import type { hearts, winStar } from './gameLayout';
import { SmallgameResult } from './SmallgameResult';

export type GameView = Framed &
  MembersOf<ReturnType<typeof winStar>> &
  Partial<MembersOf<ReturnType<typeof hearts>>>;

/** The questions of one stage. */
export type Stage = CourseGame['Stars'][number];

interface Rules {
  /** Builds a stage, also when the game begins anew. `level` of the game says which. */
  begin(stage: Stage): void;
  /** The goal of the stage is reached. From then on its star is the player's, also while the game still celebrates. */
  isWon(): boolean;
  /** The name of the help text, where it isn't that of the game. */
  help?: string;
}

interface Flight {
  x: number;
  y: number;
  sound?: string;
}

const LIVES = 3;
const GROWS = 500;
const FLIES = 1000;

/**
 * All that mini games share: a lesson's three stages, each of which wins a star, three lives, and the result. The game
 * itself only asks the questions of a stage, and says when one was missed and when the stage is won.
 */
export class LessonGame {
  /** The stage that is played, 1 to 3. */
  level = 1;
  life = LIVES;
  private result?: SmallgameResult;
  private startedAt = 0;
  private isLeft = false;

  constructor(
    private readonly view: GameView,
    readonly gameData: CourseGame,
    private readonly rules: Rules,
  ) {
    frameGame(view, rules.help ?? gameData.GameName, () => this.leave());
  }

  /** Stars that were won are kept, whenever the player leaves. */
  private leave() {
    this.isLeft = true;
    if (!this.stars) return this.view.close();
    clock.cancelAll(this.view);
    sounds.stopAll();
    this.end();
  }

  /** From the first stage, with nothing won yet. */
  start() {
    this.level = 1;
    this.life = LIVES;
    this.startedAt = wallClock.now();
    this.showLives();
    for (const star of this.slots) star.skin = 'img/common/star_g.png';
    this.begin();
  }

  /** A wrong answer costs a life. False when that was the last: then the game is over, after this time. */
  miss(wait = 0) {
    this.life--;
    this.showLives();
    if (this.life > 0) return true;
    if (wait) clock.after(wait, () => this.end(), this.view);
    else this.end();
    return false;
  }

  /** The star of this stage flies up to its place, from where the stage was won. Then comes the next one. */
  flyStar({ x, y, sound = 'sound/smallgame/fishgame/getstar.wav' }: Flight, done = () => this.goOn()) {
    const { winStar } = this.view;
    const slot = this.slots[this.level - 1];
    const end = slot.pointIn(this.view, slot.width / 2, slot.height / 2);
    assign(winStar, { x, y, scale: 0, visible: true });
    winStar.toTop();
    SoundUtil.playLocalSound(sound);
    const arrive = () => {
      winStar.visible = false;
      slot.skin = 'img/common/star.png';
      // Behind the result nothing goes on.
      if (!this.isLeft) done();
    };
    const fly = () =>
      tween(winStar, { ...end, scaleX: 0.35, scaleY: 0.35 }, FLIES, { ease: 'quadIn', done: arrive });
    tween(winStar, { scaleX: 1, scaleY: 1 }, GROWS, { ease: 'backOut', done: fly });
  }

  goOn() {
    if (this.isLeft) return;
    if (this.level === this.slots.length) return this.end();
    this.level++;
    this.begin();
  }

  /** A player who fails in a stage keeps the stars of those before. */
  end() {
    if (this.view.isClose || this.result) return;
    this.result = new SmallgameResult(this.gameData, this.stars, wallClock.now() - this.startedAt);
    this.result.on('close', this.follow, this);
    this.result.popup();
  }

  /** The result is there. */
  get isOver() {
    return !!this.result;
  }

  private follow(choice: unknown) {
    const again = choice === 'again';
    if (again && !this.isLeft) {
      this.result = undefined;
      return this.start();
    }
    this.view.close();
    // What still went on in the stage that was left would disturb the new game, and ends with its screen.
    if (again) openScreen(name2GameClass[this.gameData.GameName], this.gameData);
  }

  private begin() {
    this.view.levelTxt.text = `${this.level}/3`;
    this.rules.begin(this.gameData.Stars[this.level - 1]);
  }

  private get stars() {
    return this.level - 1 + Number(this.rules.isWon());
  }

  private get slots() {
    const { star1, star2, star3 } = this.view;
    return [star1, star2, star3];
  }

  private showLives() {
    const { heart1, heart2, heart3 } = this.view;
    for (const [i, heart] of [heart1, heart2, heart3].entries())
      if (heart) heart.skin = `img/common/heart${i < this.life ? '' : '_g'}.png`;
  }
}
