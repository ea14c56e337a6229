/*
 * Runs the fishing: the player picks a bait, sails the whale, casts, and pulls up the fish that
 * bites. The state of the Line decides what input may do: sailing and casting need it at rest,
 * pulling needs a fight, and a bait can't be changed during one. Each frame step moves the line,
 * draws it, and then looks for a bite or carries the hooked fish along. What the line reports at
 * its return leads to a catch or a miss, and enough catches win the star of the stage.
 */
import type { CourseGame } from '../../core/courseRecords';
import { assign } from '../../engine/assign';
import type { KeyEvent } from '../../engine/keys';
import { randomInt } from '../../engine/random';
import { sounds } from '../../engine/sound/sounds';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { tapHere } from '../../figures/tapHere';
import { SoundUtil } from '../../sound/SoundUtil';
import { burst } from '../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { playersFigure } from '../frame/playersFigure';
import { itemSound } from '../record/media';
import { type Bait, baitsOf, landedWord, shoalOf } from './baits';
import { Fish } from './Fish';
import { FishingGameUI, TIP } from './FishingGameUI';
import { Line } from './Line';

const CATCHES = 5;
/** Between two fish, and how long half of their way takes: in each stage, and for those with a gap. */
const NEXT_FISH = 2200;
/**
 * Chosen by level - 1, in milliseconds for half of the way: in stage 1 a fish needs 14 seconds to
 * cross, in stage 3 only 8.
 */
const HALFWAY = [7000, 5200, 4000];
const HALFWAY_WITH_GAP = 6000;
const OUTSIDE = 160;
/** How near a fish has to come to the hook. */
const REACH = { x: 70, y: 50 };
const STROKE = 4;
/**
 * Limits for the x of the whale, not for that of the hook.
 */
const SEA = { from: 260, to: 900 };
const [LEFT, RIGHT] = [37, 39];

const effect = effectsOf('fishing');

/** Each bait of letters has its fish. The right one bites, and then it has to be pulled up. */
export class FishingGame extends miniGame(FishingGameUI) {
  private readonly hand = tapHere(this.putBtn);
  private line = new Line();
  private baits: Bait[] = [];
  private bait!: Bait;
  private fish: Fish[] = [];
  /**
   * Set from the bite until the landing; while it is set, step looks for no other fish.
   */
  private hooked?: Fish;
  private catches = 0;

  constructor(lesson: CourseGame) {
    super('FishingGame', lesson);
    clock.fast(this);
    this.roleBox.addChild(playersFigure('angler', 'idle', 0.42));
    this.putBtn.on('click', this.useReel, this);
    this.bg.mouseEnabled = true;
    // The click comes in stage coordinates, while the whale is placed in those of this screen.
    this.bg.on('click', ({ x }) => this.sail(this.fromStage(x, 0).x), this);
    stage.on('keydown', this.steer, this);
    this.baitListSp.onCellTap = (index) => this.choose(this.baits[index]);
    clock.everyFrames(1, this.step, this);
    clock.every(NEXT_FISH, this.sendFish, this);
    this.game.start();
    this.sendFish();
  }

  protected begin({ Details }: Stage) {
    this.baits = baitsOf(Details);
    for (const fish of this.fish) fish.goAway();
    this.hooked = undefined;
    // Has to come before choose, which would refuse the first bait if the old line were still in a
    // fight.
    this.line = new Line();
    this.catches = 0;
    this.choose(this.baits[0]);
  }

  private choose(bait: Bait) {
    // landedWord joins the fish with the present bait, so the bait must stay the one that was
    // bitten.
    if (this.line.state === 'fights') return;
    this.bait = bait;
    this.baitTxt.text = bait.letters;
    this.baitListSp.show(this.baits, ({ baitBtn, lettersTxt }, each) => {
      lettersTxt.text = each.letters;
      baitBtn.skin = `img/smallgmae/fishinggame/bait${each === bait ? '_s' : ''}.png`;
    });
    effect('changeHook');
    sounds.play(itemSound(bait.letters, 'Sound'));
  }

  /** One button: it casts the line, and pulls while a fish is on it. */
  private useReel() {
    this.hand.visible = false;
    if (this.line.state === 'fights') {
      effect('pullline');
      // Adds 2.6 to a strength that loses 0.1 a step, so one tap makes up for 26 steps.
      this.line.pull();
    } else if (this.line.state === 'rests') {
      effect('putline');
      sounds.play(itemSound(this.bait.letters, 'Sound'));
      this.line.cast();
    }
  }

  private steer({ keyCode }: KeyEvent) {
    if (keyCode === LEFT) this.sail(this.whale.x - STROKE, 0);
    if (keyCode === RIGHT) this.sail(this.whale.x + STROKE, 0);
  }

  /** The whale swims only while the line rests. */
  private sail(x: number, ms = 700) {
    if (this.line.state !== 'rests') return;
    // A tap aims the rod, not the whale: at x = 700 the whale goes to 552, and at 300 the result,
    // 152, is raised to 260. Keys pass 0 ms and give the place of the whale itself, so the rod
    // isn't subtracted for them.
    const goal = Math.min(Math.max(x - TIP.x, SEA.from), SEA.to);
    tween(this.whale, { x: ms ? goal : Math.min(Math.max(x, SEA.from), SEA.to) }, ms, { ease: 'sineInOut' });
  }

  private sendFish() {
    const words = shoalOf(this.baits);
    const word = words[randomInt(0, words.length - 1)];
    // Fish that are gone are used again, so there are never more of them than were needed at one
    // time.
    let fish = this.fish.find(({ isGone }) => isGone);
    if (!fish) {
      fish = this.fishBox.addChild(new Fish());
      this.fish.push(fish);
    }
    // From beyond the right edge to beyond the left one. Both are taken from the stage, so that
    // fish appear and vanish out of sight on wide screens too.
    const [from, to] = [this.fromStage(stage.width, 0).x + OUTSIDE, this.fromStage(0, 0).x - OUTSIDE];
    const halfway = word.includes('__') ? HALFWAY_WITH_GAP : HALFWAY[this.game.level - 1];
    fish.swim(word, from, to, halfway);
  }

  private step() {
    const { line } = this;
    // Comes first, so that the hook is drawn and compared with the fish at its new length. In the
    // step that ends a fight the state is "rests" already, but hooked is still set until land
    // clears it.
    const ending = line.step();
    this.rodLine.height = line.length;
    this.hookBox.y = TIP.y + line.length;
    const isFighting = line.state === 'fights';
    this.putTxt.text = isFighting ? '快拉！' : '放线';
    // While the line sinks or returns, a tap on the button neither casts nor pulls.
    this.putBtn.gray = line.state === 'sinks' || line.state === 'returns';
    if (this.hooked) assign(this.hooked, this.hook);
    else if (line.state !== 'rests') this.lookForBite();
    if (ending === 'empty') this.comeBackEmpty();
    if (ending === 'landed') this.land();
  }

  private get hook() {
    // The same point serves to find a fish and to hold it. It is given in the coordinates of this
    // screen, which fit those of the fish because fishBox isn't shifted.
    return this.hookBox.pointIn(this, 16, 104);
  }

  private lookForBite() {
    const { x, y } = this.hook;
    const near = this.fish.find(
      (fish) => !fish.isGone && Math.abs(fish.x - x) < REACH.x && Math.abs(fish.y - y) < REACH.y,
    );
    // A fish whose word doesn't suit the bait just swims on; it costs nothing by itself.
    if (!near || !this.bait.fish.includes(near.word)) return;
    this.hooked = near;
    near.bite();
    this.line.bite();
    effect('fishstruggle');
    this.hand.visible = true;
  }

  private land() {
    const fish = this.hooked;
    this.hooked = undefined;
    if (!fish) return;
    const word = landedWord(fish.word, this.bait);
    // Before goAway, while the fish can still be seen where it was landed.
    burst(this, fish.fishImg, 130);
    fish.goAway();
    sounds.stopAll();
    sounds.play(itemSound(word, 'Sound'));
    this.catches++;
    // Equal, not "at least", so a sixth catch in the same stage doesn't send a second star.
    if (this.catches === CATCHES) this.game.flyStar({ x: 994, y: 480 });
  }

  private comeBackEmpty() {
    SoundUtil.playLocalSound('sound/wrong.wav');
    this.game.miss();
  }
}
