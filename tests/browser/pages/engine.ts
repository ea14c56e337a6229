/*
 * Starts the engine without the game and shows a single screen on which input, scrolling, dialogs
 * and pictures can be tried. What the button, the list and the stage report goes into one array,
 * `heard`, so a test can check the order of events as well as their number. The engine has to be
 * running before the screen is built; the globals come last, so a test that waits for `screen`
 * finds it already shown.
 */
import { startEngine } from '../../../src/engine/browser/start';
import { Image } from '../../../src/engine/image';
import { list, node } from '../../../src/engine/layout/description';
import { viewLayout } from '../../../src/engine/layout/layout';
import { REG } from '../../../src/engine/layout/registry';
import { load } from '../../../src/engine/load/load';
import { areAllHere } from '../../../src/engine/load/picture';
import { Dialog } from '../../../src/engine/screen';
import { speaker } from '../../../src/engine/sound/speaker';
import { screens } from '../../../src/engine/stack';
import { stage } from '../../../src/engine/stage';
import { ButtonRunTime } from '../../../src/kit/runTime/ButtonRunTime';

// The layout below refers to this class only by the string, so both must stay the same.
REG('runTime/ButtonRunTime', ButtonRunTime);

class ScreenUI extends viewLayout(
  node(
    'Box',
    { width: 1000, height: 600 },
    node('Rect', { width: 1000, height: 600, fillColor: '#ffffff' }),
    node('TextInput', { var: 'input', x: 40, y: 40, width: 300, height: 60, fontSize: 30 }),
    node('Image', { var: 'button', runtime: 'runTime/ButtonRunTime', x: 500, y: 40, width: 100, height: 60 }),
    list(
      { var: 'list', x: 40, y: 200, width: 300, height: 300, repeatX: 1, vScrollBarSkin: 'bar' },
      node('Box', { width: 300, height: 60 }, node('Label', { var: 'word', fontSize: 30 })),
    ),
  ),
) {}

/** What the tests look at: a text field, a button and a list, and all that was heard. */
export class TestScreen extends ScreenUI {
  readonly heard: string[] = [];

  constructor() {
    super();
    this.button.on('click', () => this.heard.push('click'), this);
    this.list.onCellTap = (index) => this.heard.push(`row ${index}`);
    // 50 rows of 60 make 3000 in a list 300 high: about five are in view, and the rest must be
    // scrolled to.
    const words = Array.from({ length: 50 }, (_, i) => `word ${i}`);
    this.list.show(words, ({ word }, text) => {
      word.text = text;
    });
    stage.on('keypress', ({ char }: { char: string }) => this.heard.push(char), this);
    stage.on('up', () => this.heard.push('up'), this);
    // `resize` tells only of later changes, so the first fit is made by hand.
    this.fit();
    stage.on('resize', this.fit, this);
  }

  /**
   * The smaller ratio wins, so the whole 1000 by 600 stays in view: a stage of 500 by 600 gives
   * min(0.5, 1) = 0.5.
   */
  private fit() {
    this.scale = Math.min(stage.width / 1000, stage.height / 600);
    screens.targetScale = this.scaleX;
  }

  /** More pictures than are drawn in one go, each of its own colour. */
  async showPictures() {
    const canvas = document.createElement('canvas');
    const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    const colors = Array.from({ length: 40 }, (_, i) => {
      // Steps of 9 degrees take 40 pictures from hue 0 to 351, so none repeats and each has its
      // own data URL.
      pen.fillStyle = `hsl(${i * 9} 80% 50%)`;
      pen.fillRect(0, 0, canvas.width, canvas.height);
      return canvas.toDataURL();
    });
    await new Promise((done) => load(colors, { done }));
    for (const [i, skin] of colors.entries()) {
      // Eight to a row, 70 apart: number 39 lands at x 890, y 480 and ends at 950 by 540, still
      // within the screen.
      const place = { x: 400 + (i % 8) * 70, y: 200 + Math.floor(i / 8) * 70, width: 60, height: 60 };
      this.addChild(Object.assign(new Image(), place, { skin }));
    }
  }

  open(name: string) {
    const dialog = Object.assign(new Dialog(), { name, width: 600, height: 400 });
    dialog.popup();
    return dialog;
  }
}

await startEngine();
const screen = new TestScreen();
screen.show();
Object.assign(globalThis, { screen, speaker, stage, screens, areAllHere });
