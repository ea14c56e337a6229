/*
 * Runs an endless road on which words, fuel and a star come towards a car that stays in place.
 * drive is the heartbeat: on each frame it advances the run, the world and the traffic, whose
 * callbacks decide what happens at the car. A word leads to take, smash or miss; a taken word
 * brings fuel, and the others are followed by the next word. isStop holds back driving and
 * buttons, and haveStar holds back new words while a star is on its way.
 */
import { keepCovered } from '../../app/fit';
import type { CourseGame } from '../../core/courseRecords';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { sounds } from '../../engine/sound/sounds';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { tapHere } from '../../figures/tapHere';
import { fitText } from '../../kit/runTime/fitText';
import { burst } from '../../widgets/playing/burst';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { PassingWorld } from '../frame/PassingWorld';
import { keepSkies, showSky } from '../frame/skies';
import { itemSound, wordSound } from '../record/media';
import { namedIn } from '../record/titles';
import { showRun } from './dashboard';
import { FOLDER } from './pictures';
import { NOSE, PLACE, RaceCar, ROAD, raceSound } from './RaceCar';
import { LAYERS, RaceGameUI } from './RaceGameUI';
import { Run } from './Run';
import { Traffic } from './Traffic';
import { Words } from './words';

/**
 * Once the star of this level is won, goOn turns to driving for fun.
 */
const STAGES = 3;
/** How dark the desert is in each of them. */
const DUSK = [0, 0.12, 0.4];
/**
 * Heights at which word, fuel and star travel along the road.
 */
const WORD_Y = 374;
const FUEL_Y = 190;
const STAR_Y = 300;
const WORD_WIDTH = 164;
const TITLE_WIDTH = 390;
/** The task is heard before the first word comes. */
const READY = 1500;
/** Steps before something is there: high time to press a button. */
const SOON = 50;

/** Through the desert as far as the fuel lasts: the car takes the right words, and its boost smashes the others. */
export class RaceGame extends miniGame(RaceGameUI) {
  private readonly world: PassingWorld;
  private readonly carSp = this.carBox.addChild(new RaceCar());
  /** From the left: at the right the stage may end. */
  private readonly boostHand = assign(tapHere(this.speedBtn), { x: 36, rotation: 90 });
  private readonly jumpHand = tapHere(this.jumpBtn);
  /**
   * Replaced by startMove, so it must be read afresh and not kept by others.
   */
  private run = new Run();
  private words?: Words;
  private word = '';
  private readonly traffic = new Traffic(this);
  private isStop = true;
  /** The star of this stage is out. */
  private haveStar = false;
  /** All stars are won. */
  private isForFun = false;
  /**
   * These two outlast a stage: once a button has been used with success, its hand stays away for
   * the rest of the game.
   */
  private hasSmashed = false;
  private hasCaught = false;

  constructor(lesson: CourseGame) {
    super('RaceGame', lesson);
    clock.fast(this);
    keepSkies(this);
    keepCovered(this.dusk);
    this.world = new PassingWorld(this.floorSp, LAYERS);
    this.jumpBtn.on('down', () => this.isStop || this.carSp.jump(), this);
    this.speedBtn.on('down', () => this.isStop || this.carSp.boost(), this);
    // Listens on the whole stage, so that letting go is noticed even when the finger has slid off
    // the button.
    stage.on('up', () => this.isStop || this.carSp.letGo(), this);
    this.reSoundBtn.on('click', this.sayTask, this);
    this.game.start();
  }

  /**
   * Only the first level calls startMove. Later ones follow while the car is still driving, so
   * run, fuel and distance carry on, and just the words, the sky and the task change.
   */
  protected begin({ Details: [question] }: Stage) {
    const { level } = this.game;
    this.words = new Words(question);
    this.targetTxt.text = question.Title;
    fitText(this.targetTxt, TITLE_WIDTH);
    this.titleSp.y = 250;
    tween(this.titleSp, { y: 88 }, 500, { delay: 500, ease: 'backOut' });
    showSky(this, level);
    tween(this.dusk, { alpha: DUSK[level - 1] }, 2000);
    this.carSp.light.visible = level === 3;
    // Must be cleared before the first word is due, as createWord refuses while haveStar is set.
    this.haveStar = this.isForFun = false;
    clock.after(600, this.sayTask, this);
    if (level > 1) clock.after(READY, this.createWord, this);
    else this.startMove();
  }

  private sayTask() {
    const said = namedIn(this.targetTxt.text);
    if (said) sounds.play(itemSound(said, 'Sound'));
  }

  /** Nothing of the run before is left. */
  private startMove() {
    // A word still waiting on the clock would otherwise come on top of the one that go plans.
    clock.cancel(this.createWord, this);
    for (const thing of [this.wordBubble, this.fuelImg, this.roadStar]) this.traffic.takeAway(thing);
    this.run = new Run();
    showRun(this, this.run);
    this.showHands();
    const { carSp } = this;
    const go = () => {
      carSp.reset();
      this.isStop = false;
      clock.everyFrames(1, this.drive, this);
      clock.after(READY, this.createWord, this);
    };
    // A car already on the road starts at once. Otherwise it drives in for two seconds, rolling at
    // each step, while isStop still keeps the buttons dead.
    if (carSp.x > 0) go();
    else tween(carSp, { x: PLACE }, 2000, { ease: 'quadOut', step: () => this.roll(), done: go });
  }

  /**
   * The run advances only in drive, so fuel and distance stand still as well.
   */
  private stopMove() {
    this.isStop = true;
    clock.cancel(this.drive, this);
    this.boostHand.visible = this.jumpHand.visible = false;
  }

  private drive() {
    const { run } = this;
    // The run steps first, so that world, wheels and traffic all move by the same new speed.
    run.step();
    this.world.move(run.speed);
    this.roll();
    this.traffic.move(run.speed);
    // Moving the traffic may have brought a word to the car and cost the last life, and then the
    // run is over already.
    if (this.isStop) return;
    showRun(this, this.run);
    this.showHands();
    // While the star is out, neither a second star nor an empty tank is looked at.
    if (this.haveStar) return;
    if (!this.isForFun && run.hasReached(this.game.level)) this.sendStar();
    else if (run.fuel === 0) {
      this.stopMove();
      this.game.end();
    }
  }

  private roll() {
    const { carSp, carShadow, run } = this;
    carSp.roll(run.speed);
    // The shadow shrinks as the car rises: on the road the scale is 1, and at nine tenths of the
    // road's y it is 0.9.
    assign(carShadow, { x: carSp.x + 170, scale: carSp.y / ROAD });
  }

  /** Until the player knows both buttons, a hand shows when to press them. */
  private showHands() {
    // The distance grows with the speed to leave the same time to react: at 8 units a step a thing
    // counts as soon from 400 units before the nose.
    const isSoon = (thing: GameNode) =>
      this.traffic.has(thing) && thing.x > NOSE && thing.x < NOSE + SOON * this.run.speed;
    // The boost is only shown for words to smash, as a boost would lose a right one.
    this.boostHand.visible = !this.hasSmashed && isSoon(this.wordBubble) && !this.words?.isRight(this.word);
    this.jumpHand.visible = !this.hasCaught && isSoon(this.fuelImg);
  }

  private createWord() {
    // Timers and several endings of a word or fuel lead here, so a second call while a word is on
    // the road must do nothing.
    if (this.haveStar || !this.words || this.traffic.has(this.wordBubble)) return;
    this.word = this.wordTxt.text = this.words.next();
    fitText(this.wordTxt, WORD_WIDTH);
    this.bubbleImg.skin = `${FOLDER}/bubble.png`;
    this.speak();
    // The callback looks at the bubble as it travels. Once it has reached the nose it is halted
    // before meet, so that one word is judged only once.
    this.traffic.send(this.wordBubble, WORD_Y, () => {
      if (this.wordBubble.x > NOSE) return;
      this.traffic.halt(this.wordBubble);
      this.meet();
    });
  }

  private speak() {
    sounds.play(wordSound(this.word));
  }

  private meet() {
    const isRight = !!this.words?.isRight(this.word);
    const { isSpeeding } = this.carSp;
    // A right word wants no boost and a wrong one needs it, so equal values are the two mistakes:
    // right with boost, or wrong without.
    if (isRight === isSpeeding) this.miss(isRight);
    else if (isRight) this.take();
    else this.smash();
  }

  private smash() {
    this.hasSmashed = true;
    raceSound('hit');
    burst(this, this.wordBubble);
    this.throwAway();
  }

  /**
   * Off to the upper right, spinning and shrinking; the next word is made only when the bubble is
   * gone, since it is the same node.
   */
  private throwAway(delay = 0) {
    const end = { x: 1400, y: -200, scaleX: 0, scaleY: 0, rotation: 360 };
    tween(this.wordBubble, end, 500, { delay, done: () => this.createWord() });
  }

  /** The car drives off with the word, and is paid in fuel. */
  private take() {
    const { wordBubble, carSp } = this;
    raceSound('correct');
    this.speak();
    const end = { x: carSp.x + 150, y: WORD_Y, scaleX: 0, scaleY: 0 };
    // The fuel is sent only once the word has sunk into the car, and the next word waits until the
    // fuel is caught or has passed.
    const sink = () => tween(wordBubble, end, 500, { ease: 'quadIn', done: () => this.sendFuel() });
    tween(wordBubble, { y: 300 }, 200, { ease: 'quadOut', done: sink });
  }

  /** The word stays for a moment, to show what it was. */
  private miss(isRight: boolean) {
    const { wordBubble } = this;
    this.bubbleImg.skin = `${FOLDER}/bubble_${isRight ? 'right' : 'wrong'}.png`;
    this.carSp.crash();
    if (isRight) clock.after(600, this.speak, this);
    // The answer tells whether the race continues. If it does, the bubble rises for 300 ms, waits
    // 700 and flies for 500, so the next word comes after about a second and a half. If not, it
    // stays where it rose to.
    const goesOn = this.game.miss(1300);
    if (!goesOn) this.stopMove();
    tween(wordBubble, { y: 230 }, 300, { ease: 'backOut', done: () => goesOn && this.throwAway(700) });
  }

  private sendFuel() {
    const { fuelImg, carSp } = this;
    this.traffic.send(fuelImg, FUEL_Y, () => {
      // Checked as the fuel moves along, so the car can catch it at any moment of a jump. Fuel
      // that has left the view on the left is lost, and the next word comes without it.
      if (carSp.holds(fuelImg)) this.refuel();
      else if (fuelImg.x < this.fromStage(0, 0).x - fuelImg.width) {
        this.traffic.takeAway(fuelImg);
        this.createWord();
      }
    });
  }

  private refuel() {
    const { fuelImg, powerSp } = this;
    this.hasCaught = true;
    this.traffic.halt(fuelImg);
    raceSound('getpower');
    burst(this, fuelImg);
    // The tank is filled when the picture arrives at the dial, not at the catch, so that the
    // needle moves at that moment.
    const done = () => {
      fuelImg.visible = false;
      this.run.refuel();
      this.createWord();
    };
    tween(fuelImg, { x: powerSp.x, y: powerSp.y, scaleX: 0.3, scaleY: 0.3 }, 500, { ease: 'quadIn', done });
  }

  private sendStar() {
    const { wordBubble, roadStar } = this;
    // Set first, so that no new word can come between; a word already on the road is taken off.
    this.haveStar = true;
    this.traffic.takeAway(wordBubble);
    this.traffic.send(roadStar, STAR_Y, () => {
      // Only x counts here, so the star needs no jump.
      if (roadStar.x > NOSE) return;
      this.traffic.takeAway(roadStar);
      burst(this, roadStar);
      const { x, y } = roadStar;
      this.game.flyStar({ x, y, sound: 'sound/smallgame/racegame/getstar.wav' }, () => this.goOn());
    });
  }

  /** After the last star the race goes on for fun, until the fuel or the lives are used up. */
  private goOn() {
    // On the last level the race stays in motion. haveStar has to be cleared before createWord,
    // which starts the words that sendStar had stopped, and isForFun keeps drive from sending
    // another star.
    if (this.game.level < STAGES) return this.game.goOn();
    this.isForFun = true;
    this.haveStar = false;
    this.createWord();
  }
}
