/*
 * Runs a word game in which a rocket picks one of three planets. Each stage starts in begin, and
 * ask brings in the planets; choose selects one and confirm judges it, which leads to pass or to
 * bump. After a pass, arrive asks again or, once the round is over, starts the coin flight, and
 * slowDown then hands back to the game. Two fields steer it all: isSpeeding blocks answers while
 * something moves, and coinRun exists just during the coin flight. PartRound keeps the questions,
 * and this class shows them.
 */
import type { CourseGame } from '../../../core/courseRecords';
import { assign } from '../../../engine/assign';
import type { PointerEvent } from '../../../engine/pointer';
import { sounds } from '../../../engine/sound/sounds';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { tapHere } from '../../../figures/tapHere';
import { SoundUtil } from '../../../sound/SoundUtil';
import { burst } from '../../../widgets/playing/burst';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { PartRound } from '../frame/PartRound';
import { PassingWorld } from '../frame/PassingWorld';
import { playersFigure } from '../frame/playersFigure';
import { keepSkies, showSky } from '../frame/skies';
import { AirshipGameUI, LAYERS, STREAKS } from './AirshipGameUI';
import { CoinRun } from './CoinRun';
import { PlanetView } from './PlanetView';

/** The heights at which planets wait, and at which the ship flies. */
const LANES = [220, 395, 565];
const MIDDLE_LANE = 1;
/**
 * Both are x positions: where the ship rests, and where the planets stop in front of it.
 */
const SHIP = 566;
const PLANETS = 992;
/** How long the ship rolls back from a wrong planet. */
const ROLLS = 800;
/** How long the right planet is seen and heard before the game ends. */
const SHOWN = 1800;
/**
 * How far the background moves in one frame.
 */
const SLOW = 6;
const FAST = 60;

const effect = (name: string) => SoundUtil.playLocalSound(`sound/smallgame/${name}.wav`);

/** A rocket chooses among three planets, flies through the right one, and collects coins between the stages. */
export class AirshipGame extends miniGame(AirshipGameUI) {
  private readonly space: PassingWorld;
  private readonly meteors: PassingWorld;
  private readonly ship = this.roleBox.addChild(playersFigure('rocket', 'Idle', 0.3));
  /**
   * A planet's idx is its lane, and serves as the index into LANES and into the choices of a
   * question.
   */
  private readonly planetList = LANES.map((y, lane) =>
    assign(this.planetBox.addChild(new PlanetView(lane)), { y }),
  );
  /**
   * The order of these fields counts: the hand needs the selected planet, which needs the list.
   */
  private selectPlanet = this.planetList[MIDDLE_LANE];
  private readonly hand = tapHere(this.selectPlanet.sureBtn);
  private readonly round = new PartRound(this);
  private speed = SLOW;
  /** An answer is shown, or the ship is on its way. */
  private isSpeeding = true;
  private coinRun?: CoinRun;
  /**
   * Carried from stage to stage; only level 1 sets it back to 0.
   */
  private coinCount = 0;
  /** Where the finger wants the ship to be. */
  private steerTo = LANES[MIDDLE_LANE];
  private isHeld = false;

  constructor(lesson: CourseGame) {
    super('AirshipGame', lesson);
    clock.fast(this);
    keepSkies(this);
    this.space = new PassingWorld(this.spaceBox, LAYERS);
    this.meteors = new PassingWorld(this.meteorBox, STREAKS);
    for (const planet of this.planetList) {
      planet.on('click', this.choose, this, planet);
      planet.sureBtn.on('click', this.confirm, this, planet);
    }
    // While an answer is shown or the ship is on its way, the button does nothing.
    this.reSoundBtn.on('click', () => this.isSpeeding || this.speak(), this);
    // Heard on the stage and not on the game's own nodes, so that a finger can steer from
    // anywhere.
    stage.on('down', (event) => this.steer(event, true), this);
    stage.on('move', (event) => this.steer(event), this);
    stage.on('up', () => (this.isHeld = false), this);
    clock.everyFrames(1, this.onMove, this);
    // Comes last, when the worlds, the planets and the listeners are all in place.
    this.game.start();
  }

  /**
   * Nobody can answer yet: isSpeeding is still true, either from its first value or from the
   * confirm that ended the stage before. The planets wait beyond the right edge until ask brings
   * them in.
   */
  protected begin(stage: Stage) {
    const { level } = this.game;
    this.round.begin(stage);
    showSky(this, level);
    if (level === 1) this.countCoins(0);
    this.selectPlanet = this.planetList[MIDDLE_LANE];
    const lane = { x: SHIP, y: LANES[MIDDLE_LANE] };
    this.planetBox.x = this.edge;
    this.askedBox.visible = false;
    this.light.visible = this.hand.visible = false;
    // A ship that is still off the left side is put at the middle height first, so that it comes
    // in level and slowly, in 2500 ms. One that is already in view just drifts back in 400.
    if (this.roleBox.x < 0) this.roleBox.y = lane.y;
    tween(this.roleBox, lane, this.roleBox.x < 0 ? 2500 : 400, { ease: 'quadOut', done: () => this.ask() });
  }

  protected get isWon() {
    return this.round.isOver;
  }

  /** The right edge of the stage: nobody sees what lies beyond it. */
  private get edge() {
    return this.fromStage(stage.width, 0).x + 150;
  }

  private onMove() {
    const { speed, roleBox, coinRun } = this;
    this.space.move(speed);
    // Outside of the coin flight only the background moves, and the height of the ship belongs to
    // the tweens.
    if (!coinRun) return;
    this.meteors.move(speed);
    // Each frame covers a fifth of the way that is left: from 100 away the ship moves 20, then 16,
    // so it follows the finger softly.
    roleBox.y += (this.steerTo - roleBox.y) * 0.2;
    // Coins come at a quarter of the background's speed, 60 / 4 = 15 a frame, which leaves time to
    // steer for them.
    const met = coinRun.move(speed / 4, roleBox);
    if (!met.length) return;
    effect('riskgame/coin');
    this.countCoins(this.coinCount + met.length);
    for (const coin of met) burst(this, coin, 70);
  }

  private get asked() {
    return this.round.asked;
  }

  private ask() {
    const choices = this.round.ask();
    const { areHeard } = this.asked;
    // If there are fewer choices than planets, those left over get an empty word.
    for (const planet of this.planetList) planet.setWord(choices[planet.idx] ?? '', areHeard);
    this.askedBox.visible = true;
    this.planetBox.x = this.edge;
    this.round.pose(() => this.speak());
    // Answers count only from here on, when the planets have arrived.
    const done = () => {
      this.isSpeeding = false;
      this.shineOn(this.selectPlanet);
    };
    tween(this.planetBox, { x: PLANETS }, 500, { ease: 'backOut', done });
  }

  private speak() {
    // If the answers are to be heard, the selected planet says its word; otherwise the round
    // speaks.
    if (this.asked.areHeard) this.round.hear(this.selectPlanet.word);
    else this.round.speak();
  }

  /** The ship flies to the planet's height, and shines on it. */
  private shineOn(planet: PlanetView) {
    // The old planet goes dark before the field changes, or nothing would remember which one was
    // lit.
    this.selectPlanet.inLighten();
    this.selectPlanet = planet;
    this.light.visible = true;
    tween(this.roleBox, { y: LANES[planet.idx] }, 220, { ease: 'backOut' });
    planet.lighten();
    // There is a single hand, which moves to the button of the selected planet.
    planet.sureBtn.addChild(this.hand);
  }

  private choose(planet: PlanetView) {
    if (this.isSpeeding) return;
    // The round decides whether this tap is already an answer. If not, the tap only selects the
    // planet, and its button can confirm it.
    if (this.round.tap(planet.word)) return this.confirm(planet);
    planet.wobble();
    this.hand.visible = true;
    if (planet !== this.selectPlanet) {
      if (!this.asked.areHeard) effect('airship/lighten');
      this.shineOn(planet);
    }
    planet.offer();
  }

  private confirm(planet: PlanetView) {
    if (this.isSpeeding) return;
    // Set before anything moves, so that a second tap cannot answer the same question twice.
    this.isSpeeding = true;
    this.light.visible = this.hand.visible = false;
    planet.inLighten();
    if (this.asked.isRight(planet.word)) this.pass(planet);
    else this.bump(planet);
  }

  private hurry(isFast: boolean) {
    this.speed = isFast ? FAST : SLOW;
    this.ship.changeAni(isFast ? 'Revive' : 'Idle');
  }

  /** The ship flies right through the planet, on to the next ones. */
  private pass(planet: PlanetView) {
    this.hurry(true);
    burst(this, planet, 200);
    this.round.pass(() => effect('airship/speed'));
    // The ship keeps its x while the planets sweep past it to the left, and this looks like flying
    // through.
    tween(this.planetBox, { x: this.fromStage(0, 0).x - 150 }, 500, { ease: 'quadIn' });
    // Waits until well after the 500 ms of the sweep, so the ship is seen speeding through empty
    // space.
    clock.after(2000, this.arrive, this);
  }

  private arrive() {
    this.hurry(false);
    if (!this.isWon) this.ask();
    else this.game.flyStar({ x: 650, y: 350 }, () => this.interimScene());
  }

  /** The ship bounces off, head over heels, and then finds the right planet. */
  private bump(planet: PlanetView) {
    const { roleBox } = this;
    sounds.stopAll();
    effect('airship/wrong');
    // Runs when the ship has hit the planet, after 160 ms at x 812. It is thrown back to 566 in
    // 800 ms, and only then is the right planet shown.
    const back = () => {
      EffectUtil.shake(planet, true);
      // The game is told to leave 800 + 1800 = 2600 ms for the roll and for the right planet, in
      // case this miss ends it.
      const goesOn = this.game.miss(ROLLS + SHOWN);
      const done = () => {
        // A full turn looks like none, but without this the next roll would start at -360 and not
        // turn at all.
        roleBox.rotation = 0;
        this.showRight();
        // If the game is over, answers stay blocked.
        if (goesOn) this.isSpeeding = false;
      };
      tween(roleBox, { x: SHIP, rotation: -360 }, ROLLS, { ease: 'quadOut', done });
    };
    tween(roleBox, { x: PLANETS - 180 }, 160, { ease: 'quadIn', done: back });
  }

  private showRight() {
    const right = this.round.tellRight(this.planetList);
    if (!right) return;
    // Shows the word in any case, even if the answers were only to be heard.
    right.setWord(right.word, false);
    this.shineOn(right);
    right.offer();
    right.wobble();
  }

  /** Five seconds in which nothing is asked, and coins fly by. */
  private interimScene() {
    this.askedBox.visible = false;
    this.hurry(true);
    effect('airship/speed');
    // Starts at the ship's own height, so that it holds its lane until a finger steers it.
    this.steerTo = this.roleBox.y;
    this.coinBox.x = this.edge;
    this.coinRun = new CoinRun(this.coinBox);
    this.meteorBox.visible = this.steerImg.visible = true;
    clock.after(5000, this.slowDown, this);
  }

  private slowDown() {
    this.hurry(false);
    // This ends the steering as well as the coins, since steer and onMove both look for a coinRun.
    this.coinRun = undefined;
    this.coinBox.destroyChildren();
    this.meteorBox.visible = this.steerImg.visible = false;
    this.game.goOn();
  }

  private steer(event: PointerEvent, isPress = false) {
    if (!this.coinRun) return;
    // A move alone does not steer: it takes a press during the coin flight, and lasts until the
    // finger is lifted.
    this.isHeld ||= isPress;
    if (!this.isHeld) return;
    this.steerImg.visible = false;
    const { y } = this.fromStage(event.x, event.y);
    // Kept between the outer lanes, so a finger at 100 sends the ship to 220, and one at 700 to
    // 565.
    this.steerTo = Math.min(Math.max(y, LANES[0]), LANES[2]);
  }

  /**
   * Takes the new total and not what was added, so the same call also resets the count.
   */
  private countCoins(coins: number) {
    this.coinCount = coins;
    this.coinTxt.text = `x${coins}`;
  }
}
