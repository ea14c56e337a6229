import type { CourseGame } from '../../../core/courseRecords';
import { assign } from '../../../engine/assign';
import type { KeyEvent } from '../../../engine/keys';
import { randomInt } from '../../../engine/random';
import { sounds } from '../../../engine/sound/sounds';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { tapHere } from '../../../figures/tapHere';
import { COLOR } from '../../../kit/style';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import { callsOf, effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { playersFigure } from '../frame/playersFigure';
import { itemSound } from '../record/media';
import { type Bait, baitsOf, landedWord, partsOf } from './baits';
import type { Fish } from './Fish';
import { FishingGameUI } from './FishingGameUI';
import { Line } from './Line';
import { Rod } from './Rod';
import { Shoal } from './Shoal';

const FOLDER = 'img/smallgmae/fishinggame';
const CATCHES = 5;
/** How hard a fish pulls in each stage. */
const WEIGHTS = [2.6, 3, 3.4];
/** So far before the hook, and behind it, a fish notices the bait: a player who casts a little late still gets it. */
const SMELLS = { before: 100, behind: 200 };
/** A fish at this distance will be there when a line that is cast now has sunk. */
const COMES = 230;
/** How long the player looks at the catch, before the line can be cast again. */
const LOOKS = 2000;
/** So many steps, five seconds, somebody waits for a fish that likes the bait. */
const PATIENCE = 300;
/** The hand helps with so many fish. */
const HELPED = 2;
const JUNK = 3;
/** Where junk is on the way up, and when everybody may see it, from the end of the line. */
const HANGS = { x: 24, y: 150, rotation: 0 };
const HELD_UP = { x: 170, y: 30, rotation: -16 };
const STROKE = 4;
const SEA = { from: 260, to: 640 };
const [LEFT, RIGHT] = [37, 39];

const effect = effectsOf('fishing');
const call = callsOf('fishing');

/** Each bait of letters has its fish. The right one bites, and then it has to be pulled up. */
export class FishingGame extends miniGame(FishingGameUI) {
  private readonly hands = [this.putBtn, this.pullBtn].map(tapHere);
  private readonly rod = this.rodBox.addChild(assign(new Rod(), { fillColor: '#b36a2e' }));
  private readonly angler = this.roleBox.addChild(playersFigure('angler', 'idle', 0.4));
  private readonly shoal = new Shoal(this.fishBox);
  private line = new Line();
  private baits: Bait[] = [];
  private bait!: Bait;
  private hooked?: Fish;
  private caught: string[] = [];
  private helped = 0;
  private isForgiven = false;
  private steps = 0;
  private waited = 0;

  constructor(lesson: CourseGame) {
    super('FishingGame', lesson);
    clock.fast(this);
    this.whaleBox.addChild(new SkeletonBox('spine/smallgame/jumpgrid/jingyu.sk', 'carries', 0.5));
    this.putBtn.on('click', this.cast, this);
    this.pullBtn.on('click', this.pull, this);
    this.bg.mouseEnabled = true;
    this.bg.on('click', ({ x }) => this.sail(this.fromStage(x, 0).x - this.hookBox.x), this);
    stage.on('keydown', this.steer, this);
    this.baitListSp.onCellTap = (index) => this.choose(this.baits[index]);
    clock.everyFrames(1, this.step, this);
    this.game.start();
  }

  protected begin({ Details }: Stage) {
    const { level } = this.game;
    if (level === 1) {
      this.helped = HELPED;
      this.isForgiven = true;
    }
    this.baits = baitsOf(Details);
    this.line = new Line(WEIGHTS[level - 1]);
    this.caught = [];
    this.showCaught();
    this.goOn();
    this.choose(this.baits[0]);
    this.shoal.begin(this.baits, level, this.whale.x + 500);
  }

  protected get isWon() {
    return this.caught.length === CATCHES;
  }

  private showCaught() {
    this.caughtList.show([...Array(CATCHES).keys()], ({ fishImg }, i) => {
      fishImg.skin = this.caught[i] ?? `${FOLDER}/place.png`;
    });
  }

  /** The line is free again. */
  private goOn() {
    this.line.rest();
    this.angler.changeAni('idle');
    this.wordBox.visible = this.junkImg.visible = false;
  }

  private choose(bait: Bait) {
    if (this.line.state === 'fights') return;
    this.bait = bait;
    this.baitTxt.text = bait.letters;
    this.baitListSp.show(this.baits, ({ baitBtn, lettersTxt }, each) => {
      lettersTxt.text = each.letters;
      baitBtn.skin = `${FOLDER}/bait${each === bait ? '_s' : ''}.png`;
    });
    effect('changeHook');
    this.sayBait();
  }

  /** A player who chooses and casts at once hears the bait once. */
  private sayBait() {
    const letters = itemSound(this.bait.letters, 'Sound');
    if (!sounds.isPlaying(letters)) say(letters, this);
  }

  private cast() {
    effect('putline');
    this.sayBait();
    this.line.cast();
  }

  private pull() {
    effect('pullline');
    this.line.pull();
  }

  private steer({ keyCode }: KeyEvent) {
    if (keyCode === LEFT) this.sail(this.whale.x - STROKE, 0);
    if (keyCode === RIGHT) this.sail(this.whale.x + STROKE, 0);
  }

  /** The whale swims only while the line rests. */
  private sail(x: number, ms = 700) {
    if (this.line.state !== 'rests') return;
    tween(this.whale, { x: Math.min(Math.max(x, SEA.from), SEA.to) }, ms, { ease: 'sineInOut' });
  }

  private step() {
    // The line waits while the player reads the help.
    if (screens.cover(this)) return;
    this.shoal.step();
    const news = this.line.step();
    this.moveSea();
    this.moveLine();
    if (this.hooked) this.hooked.hangAt(this.hook);
    else if (this.line.state === 'sinks') this.lookForBite();
    this.showWhatToDo();
    if (news === 'turns') this.hookJunk();
    if (news === 'empty') this.comeBackEmpty();
    if (news === 'landed') this.land();
  }

  private moveSea() {
    const swing = Math.sin(this.steps++ / 50);
    this.whale.y = 345 + 5 * swing;
    this.wavaFront.x = 650 + 24 * swing;
    this.waveBack.x = 690 - 24 * swing;
  }

  private moveLine() {
    const { rod, line, rodBox } = this;
    rod.bendTo(line.state === 'fights' ? 0.8 + 0.2 * Math.sin(this.steps / 5) : 0.1);
    const [x, y] = [rodBox.x + rod.tip.x, rodBox.y + rod.tip.y];
    assign(this.rodLine, { x: x - 1.5, y, height: line.length + 4 });
    assign(this.hookBox, { x, y: y + line.length });
  }

  private get hook() {
    return this.hookBox.pointIn(this, 24, 112);
  }

  private readonly likesBait = ({ word }: Fish) => this.bait.fish.includes(word);

  private showWhatToDo() {
    const { state } = this.line;
    const isFighting = state === 'fights';
    this.pullBtn.visible = isFighting;
    this.putBtn.visible = !isFighting;
    this.putBtn.disabled = state !== 'rests';
    const { x } = this.hook;
    const isNear = state === 'rests' && !!this.shoal.find(x, x + COMES, this.likesBait);
    for (const hand of this.hands) hand.visible = this.helped > 0 && (isFighting || isNear);
    this.waited = state === 'rests' && !isNear ? this.waited + 1 : 0;
    if (this.waited > PATIENCE) this.offerBait();
  }

  /** There is time to change the bait before this fish is there. */
  private offerBait() {
    const { x } = this.hook;
    const fish = this.shoal.find(x + COMES, x + 2 * COMES, (each) => !this.likesBait(each));
    if (!fish) return;
    this.waited = 0;
    this.showLiked(fish);
  }

  /** The bait that the fish likes swells. */
  private showLiked({ word }: Fish) {
    const liked = this.baitListSp.cellAt(this.baits.findIndex(({ fish }) => fish.includes(word)));
    if (!liked) return;
    const { baitBtn } = liked;
    const shrink = () => tween(baitBtn, { scaleX: 1, scaleY: 1 }, 500, { ease: 'backIn' });
    tween(baitBtn, { scaleX: 1.3, scaleY: 1.3 }, 400, { ease: 'backOut', done: shrink });
  }

  private near(isMeant: (fish: Fish) => boolean) {
    const { x } = this.hook;
    return this.shoal.find(x - SMELLS.behind, x + SMELLS.before, isMeant);
  }

  private lookForBite() {
    const { y } = this.hook;
    const fish = this.near((fish) => fish.y < y + 60 && this.likesBait(fish));
    if (!fish) return;
    this.hooked = fish;
    fish.toTop();
    fish.bite();
    this.line.bite();
    this.angler.changeAni('pull');
    effect('fishstruggle');
    this.showWord(landedWord(fish.word, this.bait));
  }

  /** The letters of the bait stand out in the word. */
  private showWord(word: string) {
    const [before, letters, after] = partsOf(word, this.bait);
    this.wordTxt.runs = [{ text: before }, { text: letters, color: COLOR.right }, { text: after }];
    this.wordBg.width = this.wordTxt.textWidth / 2 + 112;
    assign(this.wordBox, { visible: true, scale: 0.4 });
    tween(this.wordBox, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
  }

  private land() {
    const fish = this.hooked;
    this.hooked = undefined;
    if (!fish) return;
    this.helped--;
    this.jump();
    burst(this, fish.fishImg, 130);
    const place = this.caughtList.cellAt(this.caught.length);
    this.caught.push(fish.fishImg.skin);
    if (place) fish.leapTo(place.pointIn(this, 25, 25), () => this.showCaught());
    sounds.stopAll();
    const cheer = () => call(randomInt(0, 1) ? 'yes' : 'goodjob');
    say(itemSound(landedWord(fish.word, this.bait), 'Sound'), this, cheer);
    clock.after(LOOKS, this.isWon ? this.win : this.goOn, this);
  }

  private jump() {
    const { anglerBox } = this;
    const land = () => tween(anglerBox, { y: 0 }, 160, { ease: 'quadIn' });
    tween(anglerBox, { y: -34 }, 160, { ease: 'quadOut', done: land });
  }

  private win() {
    this.wordBox.visible = false;
    this.game.flyStar({ x: 650, y: 480 });
  }

  /** Junk has bitten. The fish that was near shakes its head, and shows what it likes. */
  private hookJunk() {
    const skin = `${FOLDER}/junk${randomInt(1, JUNK)}.png`;
    assign(this.junkImg, { visible: true, skin, ...HANGS, scale: 1 });
    const fish = this.near(() => true);
    if (!fish) return;
    fish.refuse();
    this.showLiked(fish);
  }

  /** The first time in a game an empty line is only funny. */
  private comeBackEmpty() {
    this.helped = Math.max(this.helped, 1);
    call('hit');
    this.angler.changeAni('pull');
    const { junkImg } = this;
    const fall = () => tween(junkImg, { rotation: 160, y: 420 }, 600, { ease: 'quadIn', delay: 900 });
    tween(junkImg, { ...HELD_UP, scaleX: 1.7, scaleY: 1.7 }, 350, { ease: 'backOut', done: fall });
    if (this.isForgiven) this.isForgiven = false;
    else {
      SoundUtil.playLocalSound('sound/wrong.wav');
      if (!this.game.miss(LOOKS)) return;
    }
    clock.after(LOOKS, this.goOn, this);
  }
}
