import type { CourseGame, Question } from '../../../core/courseRecords';
import { assign } from '../../../engine/assign';
import type { KeyEvent } from '../../../engine/keys';
import { sounds } from '../../../engine/sound/sounds';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { tapHere } from '../../../figures/tapHere';
import { fitText } from '../../../kit/runTime/fitText';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import { callsOf, effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { passBy } from '../frame/passBy';
import { sayTask } from '../frame/sayTask';
import { keepSkies, showSky } from '../frame/skies';
import { CourseView } from './CourseView';
import { courseOf, LENGTH, type Thing } from './course';
import { DoorVoice } from './DoorVoice';
import { Runner } from './Runner';
import { PROGRESS, QUESTION, RunningGameViewUI } from './RunningGameViewUI';
import { RunningHowToPlay } from './RunningHowToPlay';
import { Scenery } from './Scenery';
import { LANES, laneAt, Track } from './Track';

/** The speed of the cave in each stage, in units a step. */
const SPEEDS = [4, 6, 7];
/** Where the player runs while a question is read, and during the course. */
const WAITS = 650;
const RUNS = 325;
const FALLS_BACK = 5000;
const TITLE_WIDTH = 600;
/** A door that has come so far says its word: well before it is seen. */
const HEARD = 1800;
/** The player falls, and hears the right answer. */
const FALLS = 1900;

const UP = 38;
const DOWN = 40;

const FOLDER = 'sound/smallgame/riskgame';
const TITLE_MUSIC = SoundUtil.MusicEnum.Pk;
const effect = effectsOf('riskgame');
const call = callsOf('riskgame');

/** Through the mountain in three lanes: the right door opens, all others are hard. */
export class RunningGameView extends miniGame(RunningGameViewUI) {
  private readonly runner = new Runner(this.roleBox);
  private readonly scenery: Scenery;
  private readonly course = new CourseView(this.backBox, this.frontBox);
  private track = new Track();
  private question!: Question;
  private things: Thing[] = [];
  private coins = 0;
  private voice?: DoorVoice;
  private knowsHow = false;
  /** Behind the hall only the star is left on the way. */
  protected isWon = false;

  constructor(lesson: CourseGame) {
    super('RunningGameView', lesson);
    this.effectAni.source = 'smallgame/runninggame/blockEffect.ani';
    this.effectAni.on('end', () => (this.effectAni.visible = false), this);
    keepSkies(this);
    this.scenery = new Scenery(this);
    clock.fast(this);
    for (const [lane, area] of [this.floorBox_t, this.floorBox_m, this.floorBox_b].entries())
      area.on('down', () => this.change(Math.sign(lane - this.runner.lane)), this);
    stage.on('keydown', this.press, this);
    this.playBtn.on('click', this.run, this);
    this.reSoundBtn.on('click', this.sayTask, this);
    tapHere(this.playBtn);
    tapHere(this.handBox);
    passBy(this, this.batImg, 130, 9000);
    SoundUtil.playLocalMusic(TITLE_MUSIC);
    this.game.start();
  }

  protected begin({ Details: [question] }: Stage) {
    this.question = question;
    this.isWon = false;
    this.voice = new DoorVoice(question);
    showSky(this, this.game.level);
    if (this.game.level === 1) this.prepare();
    else this.ask();
  }

  /** At the mouth of the cave, in the sun. */
  private prepare() {
    clock.cancelAll(this);
    this.track = new Track();
    this.scenery.reset();
    this.course.clear();
    this.targetBox.visible = false;
    this.coins = 0;
    this.titleTxt.text = '';
    this.coinTxt.text = 'x0';
    this.runner.start(this.fromStage(0, 0).x - 80);
    this.showCave();
    clock.after(100, this.explain, this);
  }

  private explain() {
    if (this.knowsHow) return this.enter();
    this.knowsHow = true;
    const dialog = new RunningHowToPlay();
    dialog.closeHandler = () => this.enter();
    dialog.popup();
    say('sound/aside/games/cave.wav', dialog);
  }

  private enter() {
    if (this.isClose) return;
    SoundUtil.destroyMusic(TITLE_MUSIC);
    const start = () => {
      clock.everyFrames(1, this.step, this);
      clock.after(1000, this.ask, this);
    };
    this.runner.goTo(WAITS, 3000, start);
  }

  private ask() {
    const { question, track, game } = this;
    track.speed = SPEEDS[game.level - 1];
    this.runner.speed = track.speed;
    this.things = courseOf(question);
    this.course.build(this.things);
    track.start = Number.POSITIVE_INFINITY;
    this.targetTxt.text = this.titleTxt.text = question.Title;
    fitText(this.targetTxt, TITLE_WIDTH);
    fitText(this.titleTxt, QUESTION);
    assign(this.targetBox, { visible: true, scale: 0.6 });
    tween(this.targetBox, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
    this.sayTask();
  }

  private sayTask() {
    sayTask(this.question.Title, this);
  }

  /** The rock ends, the lanes open, and the cave catches up with the player. */
  private run() {
    if (!this.targetBox.visible) return;
    this.targetBox.visible = false;
    const { track } = this;
    const edge = this.fromStage(stage.width, 0).x;
    track.lay(this.things, edge, (FALLS_BACK * 60) / 1000);
    this.scenery.openHall(track.way + edge, track.start + LENGTH - 50);
    this.runner.goTo(RUNS, FALLS_BACK);
  }

  private step() {
    // The cave waits while the player reads the help, and goes on behind the result.
    if (screens.cover(this) && !this.game.isOver) return;
    const met = this.track.step(this.roleBox);
    this.showCave();
    this.runner.isSteered = this.scenery.isOpenAt(this.roleBox.x);
    if (met) this.meet(met);
    else this.announce();
    this.guide();
  }

  /** On the way to the very first door a hand shows into which lane to go. */
  private guide() {
    const { runner, handBox, track, things } = this;
    const [first] = things;
    const isFirst = this.game.level === 1 && runner.isSteered && track.ahead[0] === first;
    handBox.visible = isFirst && runner.lane !== first.lane;
    if (handBox.visible) handBox.y = LANES[runner.lane + Math.sign(first.lane - runner.lane)].top + 60;
  }

  private showCave() {
    const { track, flag, progressMask, game } = this;
    this.scenery.show(track.way);
    this.course.show(track.start - track.way, track.way);
    const done = Math.min(Math.max((track.way - track.start) / LENGTH, 0), 1);
    progressMask.scaleX = (game.level - 1 + done) / SPEEDS.length;
    flag.x = progressMask.x + PROGRESS * progressMask.scaleX;
  }

  private announce() {
    const { track, voice } = this;
    const door = track.ahead.find(({ kind }) => kind === 'door');
    if (door && track.xOf(door) <= HEARD) voice?.announce(door);
  }

  private meet(thing: Thing) {
    const isOpen = thing.lane === laneAt(this.roleBox.y);
    if (thing.kind === 'coin') this.collect(thing);
    else if (thing.kind === 'star') this.catchStar(thing);
    else if (thing.kind === 'block' || !isOpen) this.crash(thing);
    else if (thing.kind === 'door') this.pass(thing);
    else this.exit();
  }

  private collect(coin: Thing) {
    effect('coin');
    this.course.collect(coin);
    this.coins++;
    this.coinTxt.text = `x${this.coins}`;
  }

  private pass(door: Thing) {
    const opening = this.course.opening(door);
    this.runner.hold(600);
    opening?.open();
    if (opening) burst(this, opening);
    this.voice?.pass(door);
  }

  /** The player is out of the hall, and runs towards the star. */
  private exit() {
    this.isWon = true;
    this.runner.goTo(WAITS, 3000);
  }

  private catchStar(star: Thing) {
    this.course.take(star)?.destroy();
    call('yes');
    const { x, y } = this.roleBox;
    this.game.flyStar({ x, y: y + 60, sound: `${FOLDER}/jewel.wav` }, () => {
      if (this.game.level === SPEEDS.length) {
        sounds.stopAll();
        call('goodjob');
      }
      this.game.goOn();
    });
  }

  /** The player may laugh at the fall. The right door opens by itself, and says its word. */
  private crash(thing: Thing) {
    clock.cancelAll(this);
    this.runner.fall(laneAt(this.roleBox.y));
    sounds.stopAll();
    call('hit');
    const { x, y } = this.roleBox;
    assign(this.effectAni, { x: x + 60, y: y + 130, visible: true });
    this.effectAni.play(this.course.effectOf(thing) ?? 'ani3', false);
    const closed = this.course.opening(thing, laneAt(y));
    if (closed) {
      EffectUtil.shake(closed);
      this.course.opening(thing)?.open(false);
      clock.after(700, () => this.voice?.say(thing), this);
    }
    clock.after(FALLS, () => this.game.end(), this);
  }

  private press({ keyCode, repeat }: KeyEvent) {
    if (repeat) return;
    if (keyCode === UP) this.change(-1);
    else if (keyCode === DOWN) this.change(1);
  }

  private change(by: number) {
    if (this.runner.change(by)) effect('jump');
  }
}
