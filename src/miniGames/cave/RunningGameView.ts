/*
 * Runs a three-lane course in which the cave moves past the player, one question to a stage. Level
 * 1 prepares everything and shows the instructions, then ask shows the question and waits for the
 * play button, and run lays the course. From then on step advances the track by a frame, redraws
 * the cave and hands whatever was met to meet. The star leads on to the next stage, and a crash
 * stops the clock and ends the game. The flags isSteered, isActive and isPassing together decide
 * whether a change of lanes is allowed.
 */
import { keepCovered } from '../../app/fit';
import type { CourseGame, Question } from '../../core/courseRecords';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import type { KeyEvent } from '../../engine/keys';
import { sounds } from '../../engine/sound/sounds';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { stopTweens, tween } from '../../engine/time/tween';
import { EffectUtil } from '../../figures/EffectUtil';
import { tapHere } from '../../figures/tapHere';
import { SoundUtil } from '../../sound/SoundUtil';
import { burst } from '../../widgets/playing/burst';
import { gameScreen } from '../../widgets/playing/gameScreen';
import { LessonGame, type Stage } from '../frame/LessonGame';
import { playersRunner } from '../frame/playersRunner';
import { itemSound, wordSound } from '../record/media';
import { CourseView } from './CourseView';
import { courseOf, isHeard, LENGTH, type Thing } from './course';
import { PROGRESS, RunningGameViewUI } from './RunningGameViewUI';
import { RunningHowToPlay } from './RunningHowToPlay';
import { Scenery } from './Scenery';
import { LANES, laneAt, Track } from './Track';

/** Of the cave, in units a step, in each stage. */
const SPEEDS = [4, 6, 7];
/** Where the player runs while a question is read, and during the course. */
const WAITS = 650;
const RUNS = 325;
const FALLS_BACK = 5000;
/** A door that has come so far can be read. */
const SEEN = 1300;
const CHANGES = 200;
const FEET = 200;
/** The player falls, and hears the right answer. */
const FALLS = 1900;

const UP = 38;
const DOWN = 40;

const FOLDER = 'sound/smallgame/riskgame';
const TITLE_MUSIC = `${FOLDER}/title_jingle.mp3`;
const effect = (name: string) => SoundUtil.playLocalSound(`${FOLDER}/${name}.wav`);
const call = (girl: string, others: string) =>
  effect(GameData.accountInfoModule.roleId === 102 ? `DD_${girl}` : `AM_${others}`);

/** Through the mountain in three lanes: the right door opens, all others are hard. */
export class RunningGameView extends gameScreen(RunningGameViewUI) {
  private readonly game: LessonGame;
  private readonly role = this.roleBox.addChild(playersRunner('run'));
  private readonly scenery = new Scenery(this);
  private readonly course = new CourseView(this.backBox, this.frontBox);
  private track = new Track();
  private question!: Question;
  private things: Thing[] = [];
  private coins = 0;
  /**
   * The lane the player is heading for, from 0 at the top to 2. It changes at the start of a move,
   * before the figure gets there.
   */
  private lane = 1;
  /** The door that was announced last. */
  private announced?: Thing;
  /**
   * True from the end of the fall back in run until the exit or a crash.
   */
  private isSteered = false;
  /** A change of lanes, or the way through a door, isn't over yet. */
  private isActive = false;
  private isPassing = false;

  constructor(lesson: CourseGame) {
    super();
    this.name = 'RunningGameView';
    this.role.y = FEET;
    this.role.x = 50;
    this.effectAni.source = 'smallgame/runninggame/blockEffect.ani';
    this.effectAni.on('end', () => (this.effectAni.visible = false), this);
    this.game = new LessonGame(this, lesson, { begin: (stage) => this.begin(stage) });
    keepCovered(this.bg);
    this.keepNear();
    stage.on('resize', this.keepNear, this);
    clock.fast(this);
    // A tap moves one lane towards the tapped one, however far away it is. In lane 0, a tap on the
    // bottom lane gives sign(2 - 0) = 1, and a tap on the own lane gives 0, which change ignores.
    for (const [lane, area] of [this.floorBox_t, this.floorBox_m, this.floorBox_b].entries())
      area.on('down', () => this.change(Math.sign(lane - this.lane)), this);
    stage.on('keydown', this.press, this);
    this.playBtn.on('click', this.run, this);
    tapHere(this.playBtn);
    SoundUtil.playLocalMusic(TITLE_MUSIC);
    this.game.start();
  }

  /** What is close to the eye lies at the real edge. */
  private keepNear() {
    this.nearBox.y = this.fromStage(0, stage.height).y;
  }

  private begin({ Details: [question] }: Stage) {
    this.question = question;
    // Later stages go on with the same track, lane and coins.
    if (this.game.level === 1) this.prepare();
    else this.ask();
  }

  /** At the mouth of the cave, in the sun. */
  private prepare() {
    // Ends the steps and delays of an earlier run, before enter plans new ones.
    clock.cancelAll(this);
    this.track = new Track();
    this.scenery.reset();
    this.course.clear();
    this.targetBox.visible = false;
    this.coins = 0;
    this.lane = 1;
    this.titleTxt.text = '';
    this.coinTxt.text = 'x0';
    // Waits out of sight, 80 units left of the visible edge, for enter to bring the player in.
    assign(this.roleBox, { x: this.fromStage(0, 0).x - 80, y: LANES[1].top });
    this.role.changeAni('run');
    this.showCave();
    clock.after(100, this.explain, this);
  }

  private explain() {
    const dialog = new RunningHowToPlay();
    dialog.closeHandler = () => this.enter();
    dialog.popup();
  }

  private enter() {
    // The screen may have been closed while the dialog was open.
    if (this.isClose) return;
    SoundUtil.destroyMusic(TITLE_MUSIC);
    // Until the player has run in, nothing steps the track, so the cave stands still. The question
    // follows a second later.
    const start = () => {
      clock.everyFrames(1, this.step, this);
      clock.after(1000, this.ask, this);
    };
    tween(this.roleBox, { x: WAITS }, 3000, { done: start });
  }

  private ask() {
    const { question, track, game } = this;
    track.speed = SPEEDS[game.level - 1];
    // Keeps the legs in time with the ground: speed 4 plays at 0.8, speed 7 at 1.4.
    this.role.setPlayRate(track.speed / 5);
    this.things = courseOf(question);
    this.course.build(this.things);
    // The track goes on moving while the question is read. With the start endlessly far away, the
    // progress of this stage stays at 0 until run lays the course.
    track.start = Number.POSITIVE_INFINITY;
    this.targetTxt.text = this.titleTxt.text = question.Title;
    assign(this.targetBox, { visible: true, scale: 0.6 });
    tween(this.targetBox, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
  }

  /** The rock ends, the lanes open, and the cave catches up with the player. */
  private run() {
    // The visible box is the sign that a question waits. Hiding it keeps a second tap from laying
    // the course again.
    if (!this.targetBox.visible) return;
    this.targetBox.visible = false;
    const { track } = this;
    const edge = this.fromStage(stage.width, 0).x;
    // The last value is the length of the fall back in steps: 5000 ms at 60 steps a second are
    // 300.
    track.lay(this.things, edge, (FALLS_BACK * 60) / 1000);
    this.scenery.openHall(track.way + edge, track.start + LENGTH);
    tween(this.roleBox, { x: RUNS }, FALLS_BACK, { done: () => (this.isSteered = true) });
  }

  private step() {
    const met = this.track.step(this.roleBox);
    this.showCave();
    if (met) this.meet(met);
    else this.announce();
  }

  private showCave() {
    const { track, flag, progressMask, game } = this;
    this.scenery.show(track.way);
    this.course.show(track.start - track.way, track.way);
    const done = Math.min(Math.max((track.way - track.start) / LENGTH, 0), 1);
    // Each stage fills a third of the bar. Halfway through level 2 it is (1 + 0.5) / 3 = 0.5.
    progressMask.scaleX = (game.level - 1 + done) / SPEEDS.length;
    flag.x = progressMask.x + PROGRESS * progressMask.scaleX;
  }

  /** What a door asks for is heard from the moment it is seen, until the player is through. */
  private announce() {
    const { track, announced } = this;
    const door = track.ahead.find(({ kind }) => kind === 'door');
    if (!door || door === announced || track.xOf(door) > SEEN) return;
    // Remembered even if the question isn't heard; otherwise a heard word would start again at
    // every step while the door is in view.
    this.announced = door;
    if (isHeard(this.question)) sounds.play(wordSound(rightOf(door).toLowerCase()), { loops: 0 });
  }

  private meet(thing: Thing) {
    // Taken from where the figure really is, not from lane, which is already ahead during a
    // change. It counts for doors and the exit; coins, stars and blocks are settled without it.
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
    // For 600 ms the player can't change lanes, and so can't leave through the side of the door.
    this.isPassing = true;
    clock.after(600, () => (this.isPassing = false), this);
    opening?.open();
    if (opening) burst(this, opening);
    // A heard word has been playing since announce and has to stop; otherwise the answer is spoken
    // now.
    if (isHeard(this.question)) sounds.stopAll();
    else this.say(door);
  }

  private say(door: Thing) {
    sounds.play(itemSound(rightOf(door).toLowerCase(), 'Letter'));
  }

  /** The player is out of the hall, and runs towards the star. */
  private exit() {
    this.isSteered = false;
    tween(this.roleBox, { x: WAITS }, 3000);
  }

  private catchStar(star: Thing) {
    const node = this.course.take(star);
    if (node) node.visible = false;
    call('yeah', 'yes');
    const { x, y } = this.roleBox;
    this.game.flyStar({ x, y: y + 60, sound: `${FOLDER}/jewel.wav` }, () => {
      // The stage with the last of the speeds is the final one, and gets extra praise.
      if (this.game.level === SPEEDS.length) {
        sounds.stopAll();
        call('goodjob', 'goodjob');
      }
      this.game.goOn();
    });
  }

  /** One may laugh at the fall. The right door opens by itself, and says its word. */
  private crash(thing: Thing) {
    this.isSteered = false;
    // Stops the stepping, so the cave halts. It has to come before the delays planned below, which
    // it would cancel too.
    clock.cancelAll(this);
    // Otherwise a change of lanes still under way would carry the fallen player on.
    stopTweens(this.roleBox);
    sounds.stopAll();
    call('hit', 'hit');
    const { x, y } = this.roleBox;
    assign(this.effectAni, { x: x + 60, y: y + 130, visible: true });
    this.effectAni.play(this.course.effectOf(thing) ?? 'ani3', false);
    // What stands in the player's own lane, while the call without a lane below asks for the right
    // one. If there is nothing to shake, no answer is shown.
    const closed = this.course.opening(thing, laneAt(y));
    if (closed) {
      EffectUtil.shake(closed);
      this.course.opening(thing)?.open();
      clock.after(700, this.say, this, thing);
    }
    this.role.setPlayRate(1);
    this.role.changeAni('fall', false);
    clock.after(FALLS, () => this.game.end(), this);
  }

  private press({ keyCode, repeat }: KeyEvent) {
    // A key held down counts once.
    if (repeat) return;
    if (keyCode === UP) this.change(-1);
    else if (keyCode === DOWN) this.change(1);
  }

  /** To the lane above with a jump, or down to the one below. */
  private change(by: number) {
    // Beyond the outer lanes there is no entry: from lane 0 upwards this is LANES[-1], undefined,
    // and the move is dropped.
    const next = LANES[this.lane + by];
    if (!by || !next || !this.isSteered || this.isActive || this.isPassing) return;
    this.lane += by;
    this.isActive = true;
    effect('jump');
    const { role } = this;
    // The jump plays at double rate; this is the running rate of the stage, to return to
    // afterwards.
    const rate = this.track.speed / 5;
    role.setPlayRate(2);
    role.changeAni(by < 0 ? 'jump' : 'ctrl', false, () => {
      role.setPlayRate(rate);
      role.changeAni('run');
    });
    const done = () => (this.isActive = false);
    tween(this.roleBox, { y: next.top }, CHANGES, { ease: by < 0 ? 'quadOut' : 'quadIn', done });
    if (by < 0) this.hop();
  }

  /** Higher than the ground above, and down on it. */
  private hop() {
    // Moves the figure inside its box, so the height of the hop doesn't affect the lane that meet
    // reads from the box. Rising takes 200 ms, as long as the change itself, and landing another
    // 160.
    const { role } = this;
    const land = () => tween(role, { y: FEET }, 160, { ease: 'quadIn' });
    tween(role, { y: FEET - 36 }, CHANGES, { ease: 'quadOut', done: land });
  }
}

/**
 * Labels are in the order of the lanes, and a door's own lane is the right one: with labels a, b,
 * c and lane 2 this gives c. Without labels it gives undefined, which the callers' toLowerCase
 * can't take.
 */
const rightOf = ({ labels = [], lane }: Thing) => labels[lane];
