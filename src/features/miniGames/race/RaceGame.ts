import { keepCovered } from '../../../app/fit';
import type { CourseGame } from '../../../core/courseRecords';
import { assign } from '../../../engine/assign';
import { sounds } from '../../../engine/sound/sounds';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { fitText } from '../../../kit/runTime/fitText';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { PassingWorld } from '../frame/PassingWorld';
import { sayTask } from '../frame/sayTask';
import { keepSkies, showSky } from '../frame/skies';
import { wordSound } from '../record/media';
import { celebrate } from './celebrate';
import { showRun } from './dashboard';
import { Hints } from './Hints';
import { FOLDER } from './pictures';
import { NOSE, PLACE, RaceCar, ROAD, raceSound } from './RaceCar';
import { LAYERS, RaceGameUI } from './RaceGameUI';
import { Run } from './Run';
import { Traffic } from './Traffic';
import { Words } from './words';

const STAGES = 3;
/** How dark the desert is in each stage. */
const DUSK = [0, 0.12, 0.4];
const WORD_Y = 374;
const FUEL_Y = 190;
const STAR_Y = 300;
/** Beyond the left edge of wide phones. */
const GONE = -260;
const WORD_WIDTH = 164;
const TITLE_WIDTH = 390;
/** The task is heard to its end, with the word that it names, before the first word comes. */
const READY = 4400;
/** The car stands without fuel for so long before the result comes. */
const STANDS = 1800;

/** Through the desert as far as the fuel lasts: the car takes the right words, and its boost smashes the others. */
export class RaceGame extends miniGame(RaceGameUI) {
  private readonly world: PassingWorld;
  private readonly carSp = this.carBox.addChild(new RaceCar());
  private readonly hints = new Hints(this);
  private run = new Run();
  private words?: Words;
  private word = '';
  private readonly traffic = new Traffic();
  private isStop = true;
  /** No words come while the star of a stage is out, and until the next task was said. */
  private isBreak = false;
  /** All stars are won. */
  private isForFun = false;

  constructor(lesson: CourseGame) {
    super('RaceGame', lesson);
    clock.fast(this);
    keepSkies(this);
    keepCovered(this.dusk);
    this.world = new PassingWorld(this.floorSp, LAYERS);
    this.jumpBtn.on('down', () => this.isStop || this.carSp.jump(), this);
    this.speedBtn.on('down', () => this.isStop || this.carSp.boost(), this);
    clock.every(900, this.beep, this);
    stage.on('up', () => this.isStop || this.carSp.letGo(), this);
    this.reSoundBtn.on('click', this.sayTask, this);
    this.game.start();
  }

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
    this.isBreak = true;
    this.isForFun = false;
    clock.after(300, this.sayTask, this);
    if (level === 1) this.startMove();
    clock.after(READY, this.sendWords, this);
  }

  protected get isWon() {
    return this.run.hasReached(this.game.level);
  }

  private sayTask() {
    sayTask(this.targetTxt.text, this);
  }

  /** Nothing of the run before is left. */
  private startMove() {
    clock.cancel(this.sendWords, this);
    clock.cancel(this.finish, this);
    for (const thing of [this.wordBubble, this.fuelImg, this.roadStar]) this.traffic.takeAway(thing);
    this.run = new Run();
    showRun(this, this.run);
    this.showHints();
    const { carSp } = this;
    const go = () => {
      carSp.reset();
      this.isStop = false;
      clock.everyFrames(1, this.drive, this);
    };
    if (carSp.x > 0) go();
    else tween(carSp, { x: PLACE }, 2000, { ease: 'quadOut', step: () => this.roll(), done: go });
  }

  private stopMove() {
    this.isStop = true;
    clock.cancel(this.drive, this);
    this.hints.hide();
  }

  private drive() {
    const { run } = this;
    if (this.game.isOver) return this.stopMove();
    // A player who reads the help loses no fuel.
    if (screens.cover(this)) return;
    run.step();
    this.world.move(run.speed);
    this.roll();
    this.traffic.move(run.speed);
    if (this.isStop) return;
    showRun(this, this.run);
    this.showHints();
    if (this.isBreak) return;
    if (!this.isForFun && this.isWon) this.sendStar();
    else if (run.fuel === 0) this.runDry();
  }

  private runDry() {
    this.stopMove();
    EffectUtil.shake(this.carSp);
    say('sound/aside/games/noFuel.wav', this);
    clock.after(STANDS, this.finish, this);
  }

  private finish() {
    this.game.end();
  }

  /** The car calls for more fuel, but not while a word is said. */
  private beep() {
    if (this.isStop || !this.run.isLow || sounds.isPlaying(wordSound(this.word))) return;
    SoundUtil.playLocalSound('sound/di.wav');
  }

  private roll() {
    const { carSp, carShadow, run } = this;
    carSp.roll(run.speed);
    assign(carShadow, { x: carSp.x + 170, scale: carSp.y / ROAD });
  }

  private showHints() {
    const { traffic, wordBubble, fuelImg } = this;
    const isWrong = traffic.has(wordBubble) && !this.words?.isRight(this.word);
    this.hints.show(this.run, isWrong, traffic.has(fuelImg));
  }

  private sendWords() {
    this.isBreak = false;
    this.createWord();
  }

  private createWord() {
    if (this.isStop || this.isBreak || !this.words || this.traffic.has(this.wordBubble)) return;
    this.word = this.wordTxt.text = this.words.next();
    fitText(this.wordTxt, WORD_WIDTH);
    this.bubbleImg.skin = `${FOLDER}/bubble.png`;
    this.speak();
    this.traffic.send(this.wordBubble, WORD_Y, () => {
      if (this.wordBubble.x > NOSE) return;
      this.traffic.halt(this.wordBubble);
      this.meet();
    });
  }

  private speak() {
    say(wordSound(this.word), this);
  }

  private meet() {
    const isRight = !!this.words?.isRight(this.word);
    const { isSpeeding } = this.carSp;
    if (isRight === isSpeeding) this.miss(isRight);
    else if (isRight) this.take();
    else this.smash();
  }

  private smash() {
    this.hints.hasSmashed = true;
    raceSound('hit');
    burst(this, this.wordBubble);
    this.throwAway();
  }

  private throwAway(delay = 0) {
    const end = { x: 1400, y: -200, scaleX: 0, scaleY: 0, rotation: 360 };
    tween(this.wordBubble, end, 500, { delay, done: () => this.createWord() });
  }

  /** The car drives off with the word, and is paid in fuel. */
  private take() {
    const { wordBubble, carSp } = this;
    raceSound('correct');
    clock.after(400, this.speak, this);
    const end = { x: carSp.x + 150, y: WORD_Y, scaleX: 0, scaleY: 0 };
    const sink = () => tween(wordBubble, end, 500, { ease: 'quadIn', done: () => this.sendFuel() });
    tween(wordBubble, { y: 300 }, 200, { ease: 'quadOut', done: sink });
  }

  /** The word stays for a moment, to show whether it was right. */
  private miss(isRight: boolean) {
    const { wordBubble } = this;
    this.bubbleImg.skin = `${FOLDER}/bubble_${isRight ? 'right' : 'wrong'}.png`;
    this.carSp.crash();
    if (isRight) clock.after(600, this.speak, this);
    const goesOn = this.game.miss(1300);
    if (!goesOn) this.stopMove();
    tween(wordBubble, { y: 230 }, 300, { ease: 'backOut', done: () => goesOn && this.throwAway(700) });
  }

  private sendFuel() {
    const { fuelImg, carSp } = this;
    this.traffic.send(fuelImg, FUEL_Y, () => {
      if (carSp.holds(fuelImg)) this.refuel();
      else if (fuelImg.x < GONE) {
        this.traffic.takeAway(fuelImg);
        this.createWord();
      }
    });
  }

  private refuel() {
    const { fuelImg, powerSp } = this;
    this.hints.hasCaught = true;
    this.traffic.halt(fuelImg);
    raceSound('getpower');
    burst(this, fuelImg);
    const done = () => {
      fuelImg.visible = false;
      this.run.refuel();
      this.createWord();
    };
    tween(fuelImg, { x: powerSp.x, y: powerSp.y, scaleX: 0.3, scaleY: 0.3 }, 500, { ease: 'quadIn', done });
  }

  private sendStar() {
    const { wordBubble, roadStar } = this;
    this.isBreak = true;
    // A word that was taken just now still brings its fuel.
    if (this.traffic.has(wordBubble)) this.traffic.takeAway(wordBubble);
    this.traffic.send(roadStar, STAR_Y, () => {
      if (roadStar.x > NOSE) return;
      this.traffic.takeAway(roadStar);
      burst(this, roadStar);
      const { x, y } = roadStar;
      this.game.flyStar({ x, y, sound: 'sound/smallgame/racegame/getstar.wav' }, () => this.goOn());
    });
  }

  /** After the last star the race goes on for fun, until the fuel or the lives are used up. */
  private goOn() {
    if (this.game.level < STAGES) return this.game.goOn();
    if (this.game.isOver) return;
    this.isForFun = true;
    this.carSp.jump();
    celebrate(this);
    clock.after(READY, this.sendWords, this);
  }
}
