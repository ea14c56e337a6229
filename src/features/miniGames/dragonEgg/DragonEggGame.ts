import type { CourseGame } from '../../../core/courseRecords';
import { assign } from '../../../engine/assign';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { tapHere } from '../../../figures/tapHere';
import { burst } from '../../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { PartRound } from '../frame/PartRound';
import { playersRunner } from '../frame/playersFigure';
import { COLUMNS, DragonEggGameUI, FOOT } from './DragonEggGameUI';
import { IslandView } from './IslandView';

/** The distance from ledge to ledge. */
const STEP = 260;
const JUMP = 420;
/** After a miss the right egg shows itself, and waits to be seen and heard. */
const MISS = { shows: 900, lasts: 2400 };

/**
 * The babies stand in rows of six, each a little beside the one behind: all babies of a lesson find room before their
 * mother.
 */
const placeOf = (baby: number) => {
  const row = Math.floor(baby / 6);
  return { x: 46 * (baby % 6) + 23 * (row % 2), y: 28 * row };
};

const effect = effectsOf('egggame');

/** Up a cliff, from egg to egg: the right one hatches and lifts the player, the others only wobble. */
export class DragonEggGame extends miniGame(DragonEggGameUI) {
  private readonly role = this.roleBox.addChild(playersRunner('idle', 0.34));
  private readonly hand = tapHere(this.climbBtn);
  private readonly round = new PartRound(this);
  private eggs: IslandView[] = [];
  /** The column under which the player stands. */
  private selected = 1;
  private ledge = 0;
  private babies = 0;
  private isClimbing = false;

  constructor(lesson: CourseGame) {
    super('DragonEggGame', lesson);
    this.dragonBox.addChild(new SkeletonBox('spine/smallgame/dragonEgg/guaiA10e.sk', 'std', 0.62));
    this.climbBtn.on('click', this.climb, this);
    this.reSoundBtn.on('click', () => this.round.speak(), this);
    this.game.start();
  }

  protected begin(stage: Stage) {
    if (this.game.level === 1) this.goDown();
    this.round.begin(stage);
    this.ask();
  }

  /** The player starts once more from the foot of the cliff. */
  private goDown() {
    this.islandBox.destroyChildren();
    this.sunbox.destroyChildren();
    this.babies = this.ledge = 0;
    this.selected = 1;
    this.moveBox.y = 0;
    assign(this.roleBox, { x: COLUMNS[1], y: FOOT });
  }

  private ask() {
    // The lower ledges are out of sight by now.
    for (const island of this.islandBox.children.slice(0, -COLUMNS.length)) island.destroy();
    this.eggs = this.round.ask().map((word, i) => {
      const egg = this.islandBox.addChild(new IslandView(word, this.round.asked.areHeard));
      assign(egg, { x: COLUMNS[i], y: FOOT - STEP * (this.ledge + 1) + 14 });
      egg.on('click', this.select, this, i);
      return egg;
    });
    this.allowChoice();
    this.round.pose();
  }

  /** The way up opens with the choice of an egg. */
  private allowChoice(isAllowed = true) {
    this.isClimbing = !isAllowed;
    this.climbBtn.disabled = true;
    this.hand.visible = false;
  }

  private select(column: number) {
    if (this.isClimbing) return;
    const egg = this.eggs[column];
    this.selected = column;
    if (this.round.tap(egg.word)) return this.climb();
    egg.wobble();
    this.climbBtn.disabled = false;
    this.hand.visible = true;
    tween(this.roleBox, { x: COLUMNS[column] }, 180, { ease: 'quadOut' });
  }

  private climb() {
    if (this.isClimbing) return;
    this.allowChoice(false);
    const egg = this.eggs[this.selected];
    if (this.round.asked.isRight(egg.word)) this.hatch(egg);
    else this.slip(egg);
  }

  protected get isWon() {
    return this.round.isOver;
  }

  private hatch(egg: IslandView) {
    egg.hatch();
    burst(this.moveBox, egg.eggImg, 110);
    this.round.pass(() => effect('correct'));
    this.welcome(egg);
    clock.after(700, this.rise, this);
  }

  /** The baby runs to its mother, and stays with her. */
  private welcome(egg: IslandView) {
    const baby = this.sunbox.addChild(new SkeletonBox('spine/smallgame/dragonEgg/guaiD2a.sk', 'walk', 0.36));
    assign(baby, egg.pointIn(this.sunbox, 0, 20));
    tween(baby, placeOf(this.babies++), 1300, { ease: 'sineInOut', done: () => effect('born') });
  }

  /** The player jumps onto the ledge, and the cliff moves on. */
  private rise() {
    this.ledge++;
    for (const egg of this.eggs) egg.clear();
    this.role.changeAni('jump', false, () => this.role.changeAni('idle'));
    const y = FOOT - STEP * this.ledge;
    tween(this.roleBox, { y: y - 60 }, JUMP, {
      ease: 'quadOut',
      done: () => tween(this.roleBox, { y }, 160, { ease: 'quadIn' }),
    });
    tween(this.moveBox, { y: STEP * this.ledge }, 900, {
      ease: 'sineInOut',
      delay: 200,
      done: () => this.goOn(),
    });
  }

  private goOn() {
    if (!this.isWon) this.ask();
    else this.game.flyStar({ x: COLUMNS[this.selected], y: FOOT - 120 });
  }

  private showRight() {
    const egg = this.round.tellRight(this.eggs);
    if (!egg) return;
    burst(this.moveBox, egg.eggImg, 110);
    egg.wave();
  }

  private slip(egg: IslandView) {
    sounds.stopAll();
    effect('incorrect');
    this.role.changeAni('fall', false, () => this.role.changeAni('idle'));
    EffectUtil.shake(egg, true);
    clock.after(MISS.shows, this.showRight, this);
    if (this.game.miss(MISS.lasts)) clock.after(MISS.lasts, this.allowChoice, this);
  }
}
