/*
 * Runs a memory game: each try opens two heaps, and two that arePair accepts turn into an animal.
 * begin lays the heaps from the hidden list; a tap goes through lift and the voice to compare,
 * which leads to bringBack, cover or win. opened holds the first heap of a try, canClick locks the
 * heaps while a try is settled, and goOn unlocks them unless no tries are left. found counts the
 * pairs of one stage, while triesLeft runs on through the stages.
 */
import type { CourseGame } from '../../../core/courseRecords';
import { commaList } from '../../../core/rules/courseQuestions/lists';
import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { tapHere } from '../../../figures/tapHere';
import { fitText } from '../../../kit/runTime/fitText';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { playersRunner } from '../frame/playersFigure';
import { Voice } from '../frame/Voice';
import { arePair, type Hidden, hide } from './cages';
import { type Cage, FOLDER, LID, layCages, ZooGameUI } from './ZooGameUI';

/** For the whole game. */
const TRIES = 50;
const WIDEST = 104;
const LIFTED = -20;
/** How long two heaps stay open that don't belong together: less from stage to stage. */
const SEEN = [1000, 800, 600];
/** How long the player looks at the things under all heaps. */
const LOOKS = 3000;

const effect = effectsOf('zoo');

/** Under heaps of hay lie words and their sounds. Each pair brings an animal back, and the last heap hides the star. */
export class ZooGame extends miniGame(ZooGameUI) {
  private readonly role = this.roleBox.addChild(playersRunner('idle', 0.54));
  private readonly voice = new Voice(this);
  private alike = '';
  private hidden: Hidden[] = [];
  private pairs = 0;
  private found = 0;
  private triesLeft = TRIES;
  private opened?: Cage;
  private canClick = false;
  /** Shows that heaps can be opened, until the player opens one. */
  private hand?: SkeletonBox;

  constructor(lesson: CourseGame) {
    super('ZooGame', lesson);
    this.oldmanBox.addChild(new SkeletonBox('spine/smallgame/zoo/cleaner.sk', 'Idle', 0.88));
    this.gridList.onCellTap = (index) => this.tap(this.gridList.cellAt(index));
    this.game.start();
    const last = this.gridList.shownCells.at(-1);
    if (last) this.hand = tapHere(last);
  }

  protected begin({ Details: [{ Answer, Option }] }: Stage) {
    // Later stages go on with what is left: after 12 tries in the first, the second starts with
    // 38.
    if (this.game.level === 1) this.triesLeft = TRIES;
    this.showTries();
    this.alike = Option;
    this.hidden = hide(Answer);
    this.pairs = commaList(Answer).length;
    this.found = 0;
    this.opened = undefined;
    this.herdBox.destroyChildren();
    layCages(this.gridList, this.hidden, (cage, { item, kind }) => {
      assign(cage.wordTxt, { text: item, visible: kind === 'word' });
      fitText(cage.wordTxt, WIDEST);
      cage.soundBtn.visible = kind === 'sound';
      cage.starImg.visible = kind === 'star';
      cage.animalImg.visible = false;
      cage.card.visible = false;
      assign(cage.lid, { ...LID, alpha: 1, visible: true });
    });
    this.canClick = true;
    say('sound/aside/games/zoo.wav', this);
  }

  /** When all animals are back, only the star is left to be opened. */
  protected get isWon() {
    // The second heap of a pair empties opened, so once all pairs are found it is filled only by
    // the next tap, on the last heap.
    return this.found === this.pairs && !!this.opened;
  }

  private showTries() {
    this.remianTxt.text = `剩余次数：${this.triesLeft}`;
  }

  private tap(cage?: Cage) {
    if (!cage) return;
    const { item, kind } = this.hidden[cage.index];
    const isOpen = cage.card.visible || !cage.lid.visible;
    // An open heap can be heard again even while canClick is false. A heap whose animal is back
    // counts as open, too.
    if (isOpen && kind === 'sound') this.voice.say(item);
    if (isOpen || !this.canClick) return;
    if (this.hand) this.hand.visible = false;
    const { opened } = this;
    // The first heap of a try is remembered and leaves the others clickable; the second empties
    // opened and locks them until goOn.
    this.opened = opened ? undefined : cage;
    this.canClick = !opened;
    sounds.stopAll();
    // The second heap is always heard, so that the player knows why they belong together or don't.
    if (kind === 'sound' || (opened && kind === 'word')) this.voice.say(item);
    else effect('ShutterOpenMonsterMatch');
    this.lift(cage, () => this.voice.after(() => this.compare(cage, opened)));
  }

  private lift({ lid, card }: Cage, done?: () => void) {
    card.visible = true;
    tween(lid, { y: LIFTED, alpha: 0 }, 220, { ease: 'quadOut', done });
  }

  private compare(cage: Cage, opened?: Cage) {
    // Checked before a try is taken off, so the last heap costs none. A first heap stops at the
    // next line and waits for its partner.
    if (this.isWon) return this.win(cage);
    if (!opened) return;
    const [one, other] = [opened, cage].map(({ index }) => this.hidden[index]);
    this.triesLeft--;
    this.showTries();
    if (arePair(one, other, this.alike)) this.bringBack([opened, cage]);
    else this.cover([opened, cage]);
    // This holds even if the last try found a pair, since goOn doesn't unlock the heaps then.
    if (!this.triesLeft) this.showAll();
  }

  private bringBack(pair: Cage[]) {
    // Raised first, since it numbers both picture and place: the first animal is animal1 at x 250,
    // the second stands at 384.
    this.found++;
    effect('CorrectAnswer1');
    const skin = `${FOLDER}/animal${this.found}.png`;
    for (const { animalImg, lid, card } of pair) {
      lid.visible = card.visible = false;
      assign(animalImg, { skin, visible: true, scale: 0.2 });
      tween(animalImg, { scaleX: 1, scaleY: 1 }, 450, { ease: 'backOut' });
      burst(this, animalImg, 80);
    }
    const place = { x: 116 + 134 * this.found, y: 250, anchorX: 0.5, anchorY: 0.5 };
    const animal = this.herdBox.addChild(assign(new Image(), { skin, ...place }));
    tween(animal, { y: 158 }, 500, { ease: 'backOut', delay: 300 });
    this.role.changeAni('jump', false, () => this.role.changeAni('idle'));
    this.goOn(400);
  }

  /** The hay drops back, and the helper ducks. */
  private cover(pair: Cage[]) {
    effect('IncorrectAnswer1');
    // Levels count from 1. In the first the hay waits 1000 and drops for 260, so clicks count
    // again at 1260; in the third at 860.
    const delay = SEEN[this.game.level - 1];
    for (const { lid, card } of pair) {
      // The card goes only when the hay is down; until then the heap counts as open.
      const done = () => (card.visible = false);
      tween(lid, { y: LID.y, alpha: 1 }, 260, { delay, ease: 'bounceOut', done });
    }
    clock.after(delay, effect, this, 'ShutterCloseMonsterMatch');
    this.role.changeAni('ctrl', false, () => this.role.changeAni('idle'));
    this.goOn(delay + 260);
  }

  private goOn(wait: number) {
    if (this.triesLeft) clock.after(wait, () => (this.canClick = true), this);
  }

  /** It was the last try. */
  private showAll() {
    const lift = () => {
      for (const cage of this.gridList.shownCells) if (!cage.animalImg.visible) this.lift(cage);
    };
    // Later than 1260, when the slowest cover is over, so that no hay is lifted while it still
    // drops. Both timers start now: the heaps open at 1300 and the game ends at 3000.
    clock.after(SEEN[0] + 300, lift, this);
    clock.after(LOOKS, () => this.game.end(), this);
  }

  private win(cage: Cage) {
    // After a single heap canClick is still true, so it is locked here before the star flies.
    this.canClick = false;
    cage.starImg.visible = false;
    this.game.flyStar(cage.pointIn(this, LID.x, LID.y));
  }
}
