/*
 * Runs a memory game in which the player lifts lids two at a time to find items that belong
 * together. `begin` fills the grid from the first entry of `Details`, `tap` lifts a lid, and
 * `compare` runs once it is up and leads to `bringBack`, `cover` or `win`. Between the two taps
 * `opened` holds the first cage, and `canClick` bars new lids while a pair is being settled.
 */
import type { CourseGame } from '../../core/courseRecords';
import { assign } from '../../engine/assign';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { burst } from '../../widgets/playing/burst';
import { effectsOf } from '../frame/effectsOf';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { playersRunner } from '../frame/playersFigure';
import { commaList } from '../record/lists';
import { itemSound } from '../record/media';
import { arePair, type Hidden, hide } from './cages';
import { type Cage, FOLDER, ZooGameUI } from './ZooGameUI';

/** For the whole game. */
const TRIES = 50;
/**
 * The centre of a 150 by 146 cell, where a lid rests. `tap` takes a lid with another y for lifted,
 * so `begin` and `cover` must put it back to this very value.
 */
const LID = { x: 75, y: 73 };
const LIFTED = -40;
const MEADOW = 410;

const effect = effectsOf('zoo');

/** Under heaps of hay lie words and their sounds. Each pair brings an animal back, and the last heap hides the star. */
export class ZooGame extends miniGame(ZooGameUI) {
  private readonly role = this.roleBox.addChild(playersRunner('idle', 0.42));
  private alike = '';
  private hidden: Hidden[] = [];
  private pairs = 0;
  private found = 0;
  private triesLeft = TRIES;
  private opened?: Cage;
  private canClick = false;

  constructor(lesson: CourseGame) {
    super('ZooGame', lesson);
    this.oldmanBox.addChild(new SkeletonBox('spine/smallgame/zoo/cleaner.sk', 'Idle', 0.7));
    this.gridList.onCellTap = (index) => this.tap(this.gridList.cellAt(index));
    this.game.start();
    effect('IntroScreenHiMonsterMatch');
  }

  /**
   * Tries are refilled on level 1 only: whoever ends it with 38 left starts level 2 with 38.
   */
  protected begin({ Details: [{ Answer, Option }] }: Stage) {
    if (this.game.level === 1) this.triesLeft = TRIES;
    this.showTries();
    this.alike = Option;
    this.hidden = hide(Answer);
    this.pairs = commaList(Answer).length;
    this.found = 0;
    this.opened = undefined;
    this.gridList.show(this.hidden, (cage, { item, kind }) => {
      assign(cage.wordTxt, { text: item, visible: kind === 'word' });
      cage.soundBtn.visible = kind === 'sound';
      cage.starImg.visible = kind === 'star';
      cage.animalImg.visible = false;
      assign(cage.lid, { ...LID, alpha: 1, visible: true });
    });
    // In the middle of the meadow, however many there are.
    this.gridList.y = MEADOW - this.gridList.height / 2;
    this.canClick = true;
  }

  private showTries() {
    this.remianTxt.text = `剩余次数：${this.triesLeft}`;
  }

  private speak({ index }: Cage) {
    sounds.play(itemSound(this.hidden[index].item, 'Sound'));
  }

  private tap(cage?: Cage) {
    if (!cage) return;
    const isSound = this.hidden[cage.index].kind === 'sound';
    // A lid that has moved or gone isn't lifted again, so its cage can't become its own partner. A
    // tap there only repeats the sound, even while `canClick` is false.
    if (cage.lid.y !== LID.y || !cage.lid.visible) return void (isSound && this.speak(cage));
    if (!this.canClick) return;
    const { opened } = this;
    // The first tap keeps this cage and leaves clicks on. The second clears `opened` and turns
    // clicks off at once, while `compare` still gets the first cage through the local constant.
    this.opened = opened ? undefined : cage;
    this.canClick = !opened;
    effect('ShutterOpenMonsterMatch');
    if (isSound) this.speak(cage);
    tween(cage.lid, { y: LIFTED, alpha: 0.25 }, 220, {
      ease: 'quadOut',
      done: () => this.compare(cage, opened),
    });
  }

  private compare(cage: Cage, opened?: Cage) {
    // The star waits until all animals are back.
    if (this.found === this.pairs && this.hidden[cage.index].kind === 'star') return this.win(cage);
    // The first lid of a pair ends here, so a try is spent per pair, not per lid.
    if (!opened) return;
    const [one, other] = [opened, cage].map(({ index }) => this.hidden[index]);
    const isPair = arePair(one, other, this.alike);
    if (isPair) this.bringBack([opened, cage]);
    else this.cover([opened, cage]);
    this.triesLeft--;
    this.showTries();
    // At zero clicks stay off. Otherwise they return 900 ms after a miss, when the lids, which
    // wait 600 and fall for 220, are down since 820.
    if (!this.triesLeft) this.game.end();
    else clock.after(isPair ? 400 : 900, () => (this.canClick = true), this);
  }

  private bringBack(pair: Cage[]) {
    // Counted before the loop, because the number picks the picture: the first pair shows
    // `animal1.png` in both cages.
    this.found++;
    effect('CorrectAnswer1');
    for (const cage of pair) {
      const { animalImg, lid, wordTxt, soundBtn } = cage;
      lid.visible = wordTxt.visible = soundBtn.visible = false;
      assign(animalImg, { skin: `${FOLDER}/animal${this.found}.png`, visible: true, scale: 0.2 });
      tween(animalImg, { scaleX: 1, scaleY: 1 }, 450, { ease: 'backOut' });
      burst(this, animalImg, 80);
    }
    this.role.changeAni('jump', false, () => this.role.changeAni('idle'));
  }

  private cover(pair: Cage[]) {
    effect('IncorrectAnswer1');
    for (const { lid } of pair) tween(lid, { y: LID.y, alpha: 1 }, 220, { delay: 600, ease: 'quadIn' });
    clock.after(600, effect, this, 'ShutterCloseMonsterMatch');
  }

  private win(cage: Cage) {
    this.canClick = false;
    cage.starImg.visible = false;
    this.game.flyStar(cage.pointIn(this, LID.x, LID.y));
  }
}
