/*
 * Lets the player use the choir freely, without a lesson. Pressing a letter starts its jumps and a
 * refrain; letting go or leaving it ends both. Three switches change the places, the case and the
 * voice, each by flipping a flag. isMoving and isChanging hold the first two back until their
 * animation has run out.
 */
import { randomInt } from '../../../engine/random';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { effectsOf } from '../frame/effectsOf';
import { frameGame } from '../frame/frameGame';
import type { LetterSoundView } from './LetterSoundView';
import { PLACES } from './places';
import { Refrain } from './Refrain';
import type { Singer } from './Singer';

/** Each letter sets out within so long. */
const LATEST = 500;
/**
 * Longer than the slowest letter needs: up to 500 of delay and 1000 of flight make 1500.
 */
const MOVING = 2000;
/**
 * A turn takes up to 500 of delay, 250 to shrink and 250 to grow, so 1000 at most.
 */
const CHANGING = 1500;

const speak = effectsOf('lettersound');

/** Letters sing for as long as they are held. They also stand as on a keyboard, and come as small letters. */
export class Playground {
  private readonly refrain: Refrain;
  private onKeyboard = false;
  private areSmall = false;
  private areSounds = false;
  private isMoving = false;
  private isChanging = false;

  constructor(private readonly view: LetterSoundView) {
    frameGame(view, '字母发音');
    this.refrain = new Refrain(view, () => {});
    view.starBar.visible = view.targetSp.visible = view.parrotImg.visible = false;
    view.controlSp.visible = true;
    for (const singer of view.singers) {
      singer.on('down', () => this.sing(singer), view);
      for (const end of ['up', 'out'] as const) singer.on(end, () => this.hush(singer), view);
    }
    view.layoutSwitch.on('click', () => this.changeOrder(), view);
    view.caseSwitch.on('click', () => this.changeCase(), view);
    view.audioSwitch.on('click', () => this.changeVoice(), view);
  }

  private sing(singer: Singer) {
    // A turn animates the same scale as act(), and its rest() would end the song of a held letter.
    if (this.isChanging) return;
    singer.toTop();
    singer.sings = true;
    singer.act();
    const folder = this.areSounds ? 'Sounds' : 'Names';
    this.refrain.start(`sound/smallgame/lettersound/${folder}/${singer.letter}.wav`);
  }

  /**
   * Isn't held back while the letters change, so one that was pressed just before the switch can
   * still be silenced.
   */
  private hush(singer: Singer) {
    singer.rest();
    this.refrain.stop();
  }

  private changeOrder() {
    if (this.isMoving) return;
    this.isMoving = true;
    clock.after(MOVING, () => (this.isMoving = false), this.view);
    this.onKeyboard = !this.onKeyboard;
    this.view.layoutTxt.text = this.onKeyboard ? '键盘顺序' : '字母顺序';
    speak(this.onKeyboard ? 'Keyboard_Layout' : 'ABC_Layout');
    speak('Letters_Moving');
    const places = PLACES[this.onKeyboard ? 'keyboard' : 'alphabet'];
    for (const singer of this.view.singers)
      tween(singer, { ...places[singer.letter] }, 1000, { ease: 'backInOut', delay: randomInt(0, LATEST) });
  }

  private changeCase() {
    if (this.isChanging) return;
    this.isChanging = true;
    clock.after(CHANGING, () => (this.isChanging = false), this.view);
    this.areSmall = !this.areSmall;
    this.view.caseTxt.text = this.areSmall ? '小写字母' : '大写字母';
    speak(this.areSmall ? 'lowercase-letters' : 'uppercase-letters');
    for (const singer of this.view.singers) singer.turn(this.areSmall, randomInt(0, LATEST));
  }

  private changeVoice() {
    // Needs no lock: a refrain that is running keeps the path it was started with, and the next
    // press reads the flag.
    this.areSounds = !this.areSounds;
    this.view.audioTxt.text = this.areSounds ? '字母声音' : '字母名字';
    speak(this.areSounds ? 'Letter_Sounds' : 'Letter_Names');
  }
}
