/*
 * Draws a planet that carries its answer as text or, if it is to be heard, as a horn. setWord
 * fills it and puts its light out; lighten then shows halo and button and plays the word of a
 * heard answer. Taps on the planet or its button are not handled here.
 */
import { viewLayout } from '../../engine/layout/layout';
import { sounds } from '../../engine/sound/sounds';
import { tween } from '../../engine/time/tween';
import { pillButton } from '../../kit/buttons';
import { box, MIDDLE, picture } from '../../kit/panels';
import { fitText } from '../../kit/runTime/fitText';
import { FONT } from '../../kit/style';
import { label } from '../../kit/text';
import { itemSound } from '../record/media';

export const FOLDER = 'img/smallgmae/airship';
const WIDTH = 122;

class PlanetViewUI extends viewLayout(
  box(
    { width: 150, height: 150, pivotX: 75, pivotY: 75, mouseEnabled: true },
    picture(`${FOLDER}/halo.png`, { var: 'halo', x: 75, y: 75, ...MIDDLE, visible: false }),
    picture('', { var: 'planetImg' }),
    label({
      ...{ var: 'wordTxt', x: 75, y: 74, size: 50, font: FONT.word, bold: true, color: '#ffffff' },
      ...{ stroke: 7, strokeColor: '#26205a', ...MIDDLE },
    }),
    picture('img/wordGame/horn.png', { var: 'hornImg', x: 75, y: 75, ...MIDDLE }),
    pillButton({ var: 'sureBtn', text: '选它', tone: 'blue', x: 238, y: 75, width: 150, height: 76 }),
  ),
) {}

/** One of three planets: its answer is read, or heard when it lights up. */
export class PlanetView extends PlanetViewUI {
  word = '';
  private isHeard = false;

  /**
   * Counts from 0 while the pictures count from 1: idx 0 shows planet1.png.
   */
  constructor(readonly idx: number) {
    super();
    this.planetImg.skin = `${FOLDER}/planet${idx + 1}.png`;
  }

  /**
   * A heard answer must not be readable, so its text stays empty, and word keeps it for playSound.
   */
  setWord(word: string, isHeard: boolean) {
    this.word = word;
    this.isHeard = isHeard;
    this.wordTxt.text = isHeard ? '' : word;
    fitText(this.wordTxt, WIDTH);
    this.hornImg.visible = isHeard;
    this.inLighten();
  }

  lighten() {
    this.halo.visible = this.sureBtn.visible = true;
    // Starts the growth from nothing; without it, a second lighten would find the button at full
    // size and show no growth.
    this.sureBtn.scale = 0;
    tween(this.sureBtn, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
    this.playSound();
  }

  inLighten() {
    this.halo.visible = this.sureBtn.visible = false;
  }

  playSound() {
    if (this.isHeard) sounds.play(itemSound(this.word, 'Sound'));
  }
}
