/*
 * Runs the game in which a saucer carries crates to a tower in the order of the answer's parts.
 * The arrows set a direction, and step moves the Flight by it, shows the new state and looks for a
 * crate in reach. A crate then goes through lift, putDown and land, and ends in the tower, back on
 * the ground or in fail. currentAim, catchedGoods and isAiming decide which of these moves are
 * allowed, and putCount is both the height of the tower and the index of the part due next.
 */
import type { CourseGame } from '../../../core/courseRecords';
import { commaList } from '../../../core/rules/courseQuestions/lists';
import { assign } from '../../../engine/assign';
import { shuffle } from '../../../engine/random';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { tapHere } from '../../../figures/tapHere';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { playersFigure } from '../frame/playersFigure';
import { wordSound } from '../record/media';
import { Crate } from './Crate';
import { Flight, isAtTower, TOWER } from './Flight';
import { BOXES, TOWER_TOP, UfoGameUI } from './UfoGameUI';

/**
 * In units of the world, two on each side of the tower at 1300. Neighbours are 177 and 178 apart,
 * more than twice the saucer's reach of 65, so it never reaches two fresh crates at once.
 */
const PLACES = [550, 727, 1788, 1966];
const LIFTS = 1000;
/** After a wrong crate. */
const SHOWN = 1800;
/** How much more slowly the hills pass than the ground. */
const HILLS = 0.4;

const effect = effectsOf('ufogame');

/** A saucer looks for crates by their sounds, and builds a tower of them. */
export class UfoGame extends miniGame(UfoGameUI) {
  private readonly flight = new Flight();
  private readonly goodsList = PLACES.map(() => this.goodsBox.addChild(new Crate()));
  private wordData: string[] = [];
  private putCount = 0;
  private moveDir = 0;
  private readonly hand = tapHere(this.rightArrow);
  /** The crate below the saucer, which can be lifted. */
  private currentAim?: Crate;
  /** The crate that is lifted, carried or falls. */
  private catchedGoods?: Crate;
  /**
   * True only while a crate rises into the saucer; it locks the arrows and further lifts.
   */
  private isAiming = false;

  constructor(lesson: CourseGame) {
    super('UfoGame', lesson);
    clock.fast(this);
    this.roleBox.addChild(playersFigure('driver', 'Idle', 0.21)).y = 64;
    this.leftArrow.on('down', () => this.fly(-1), this);
    this.rightArrow.on('down', () => this.fly(1), this);
    stage.on('up', this.stopMove, this);
    for (const crate of this.goodsList) crate.on('click', () => this.lift(crate), this);
    this.dropArea.on('click', this.putDown, this);
    clock.everyFrames(1, this.step, this);
    this.game.start();
    this.showFlight();
  }

  /** There are four places in the tower. */
  protected begin({ Details: [{ Answer }] }: Stage) {
    const { wordTxt1, wordTxt2, wordTxt3, wordTxt4 } = this;
    // With three parts the fourth text stays empty, and the fourth crate gets undefined and hides.
    this.wordData = commaList(Answer).slice(0, PLACES.length);
    for (const [i, text] of [wordTxt1, wordTxt2, wordTxt3, wordTxt4].entries())
      text.text = this.wordData[i] ?? '';
    this.resetGoods();
  }

  protected get isWon() {
    return this.putCount === this.wordData.length;
  }

  /** The crate that is needed first stands in sight, wherever the saucer is. */
  private resetGoods() {
    const places = shuffle(PLACES);
    const seen = places.findIndex((x) => this.flight.shows(x));
    // Swaps a visible place to the front, for crate 0. With the tower at 1140 and zoom 1, place
    // 550 shows at 390, but 1788 would be at 1628, past the edge of 1300.
    [places[0], places[seen]] = [places[seen], places[0]];
    this.putCount = 0;
    this.currentAim = this.catchedGoods = undefined;
    for (const [i, crate] of this.goodsList.entries()) crate.reset(this.wordData[i], places[i]);
  }

  private fly(direction: number) {
    if (this.isAiming || this.moveDir) return;
    this.hand.visible = false;
    this.moveDir = direction;
    this.shipBox.scaleX = direction;
    tween(this.ufoBox, { rotation: 8 * direction }, 200);
  }

  private stopMove() {
    if (!this.moveDir) return;
    this.moveDir = 0;
    tween(this.ufoBox, { rotation: 0 }, 200);
  }

  private step() {
    const direction = this.moveDir || this.drift;
    if (!direction) return;
    this.flight.step(direction);
    this.showFlight();
    if (!this.catchedGoods) this.aim();
  }

  /**
   * When the player lets go of the arrow, the saucer gets back to the crate that shines, or to the tower with a load.
   */
  private get drift() {
    const place = this.catchedGoods ? TOWER : this.currentAim?.x;
    return place === undefined ? 0 : this.flight.towards(place);
  }

  private showFlight() {
    const { x, y, zoom, tower } = this.flight;
    assign(this.scaleBox, { x: tower, scale: zoom });
    assign(this.ufoBox, { x, y, scale: zoom });
    this.bgBox.x = (tower - TOWER) * HILLS;
  }

  private isFree(crate: Crate) {
    return crate.visible && !crate.isPlaced && !this.goodsList.some(({ down }) => down === crate);
  }

  private aim() {
    const { flight, currentAim } = this;
    const isBehind = currentAim && flight.isNear(currentAim.x);
    // A free crate in reach comes first. Otherwise the old one stays the aim until it is 220 away,
    // which lets drift bring the saucer back. Between crates at 550 and 727, a saucer at 610 takes
    // the one at 550.
    const found =
      this.goodsList.find((crate) => this.isFree(crate) && flight.reaches(crate.x)) ??
      (isBehind ? currentAim : undefined);
    if (found === currentAim) return;
    currentAim?.aim(false);
    this.currentAim = found;
    found?.aim(true);
    if (found) say(wordSound(found.part), this);
  }

  private lift(crate: Crate) {
    if (this.isAiming || crate !== this.currentAim) return;
    this.stopMove();
    this.isAiming = true;
    this.currentAim = undefined;
    this.catchedGoods = crate;
    effect('aim');
    crate.aim(false);
    // Whatever it stood on is free again.
    crate.down = undefined;
    crate.moveInto(this.ufoBox, 1);
    this.ufoLight.visible = true;
    const done = () => {
      this.ufoLight.visible = this.isAiming = false;
      this.dropArea.visible = true;
    };
    tween(crate, { x: 106, y: 113, rotation: 0 }, LIFTS, { ease: 'quintIn', done });
  }

  /** Puts the crate onto the thing below. */
  private putDown() {
    const { catchedGoods: crate, flight } = this;
    if (!crate) return;
    this.dropArea.visible = false;
    crate.moveInto(this.goodsBox);
    assign(crate, { x: flight.below, rotation: 0, scale: 1 });
    const below = this.goodsList.filter(
      (other) => other !== crate && other.visible && flight.reaches(other.x),
    );
    // Crates in the tower are placed and so not free, which leaves down undefined there. Their
    // number still counts: over two of them the crate falls to 462 - 2 * 71 = 320.
    crate.down = below.find((other) => this.isFree(other));
    crate.fall(below.length, () => this.land(crate));
  }

  private land(crate: Crate) {
    // Away from the tower no crate is wrong: it stays where it fell and can be lifted again. Parts
    // are compared as text, so equal parts can replace each other.
    const isWrong = isAtTower(crate.x) && crate.part !== this.wordData[this.putCount];
    if (isWrong) return this.fail(crate);
    this.catchedGoods = undefined;
    if (!isAtTower(crate.x)) return;
    effect('correct');
    // Corrects where the fall ended: the first crate moves from 462 to 205 + 246 + 5 = 456.
    crate.stack(TOWER, TOWER_TOP + BOXES[this.putCount] + 5);
    burst(this, crate);
    this.putCount++;
    if (this.isWon) this.game.flyStar({ x: 650, y: 252 });
  }

  /** The wrong crate and the right one show their content. Then all whirl away, and stand somewhere else. */
  private fail(wrong: Crate) {
    const right = this.goodsList.find(
      ({ part, isPlaced }) => !isPlaced && part === this.wordData[this.putCount],
    );
    // catchedGoods stays set until resetGoods, so step aims at nothing and no crate can be lifted
    // in the meantime.
    effect('wrong');
    wrong.reveal();
    const show = () => {
      right?.reveal();
      if (right) say(wordSound(right.part), this);
    };
    clock.after(500, show, this);
    const flyAway = () => {
      for (const crate of this.goodsList) crate.flyAway();
    };
    clock.after(SHOWN, flyAway, this);
    // The crates leave at 1800 and take 500, so they are gone before the new places are dealt at
    // 2600. The tower then starts again from nothing.
    if (this.game.miss(SHOWN + 800)) clock.after(SHOWN + 800, this.resetGoods, this);
  }
}
