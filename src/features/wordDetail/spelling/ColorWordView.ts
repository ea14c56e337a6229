import { GameDataController } from '../../../core/controller/GameDataController';
import { assign } from '../../../engine/assign';
import { stage } from '../../../engine/stage';
import { Label } from '../../../engine/text/label';
import { lightUp } from '../../../kit/runTime/lightUp';
import { COLOR, FONT } from '../../../kit/style';
import { AudioMgr } from '../../../sound/AudioMgr';
import type { WordRun } from './spelling';
import { ColorWordViewUI } from './tiles';

const MARGIN = { part: 24, whole: 40 };
const NARROWEST = 56;
const GAP = 35;
/** Longer texts are written in pieces: a picture of a whole one would not fit a phone's memory. */
const PIECE = /.{1,60}/gs;

/** One tile of letters. A word that stands whole is a single one and says itself when it is tapped. */
export class ColorWordView extends ColorWordViewUI {
  readonly charIdx?: number;
  private readonly margin: number;

  /** `whole` is the word that is said when the tile is tapped. */
  constructor(run: WordRun, whole?: { word: string; tapped(): void }) {
    super();
    this.charIdx = run.charIdx;
    this.margin = whole ? MARGIN.whole : MARGIN.part;
    if (run.word === ' ') {
      this.width = GAP;
      return;
    }
    const { word, letter = word, symbol, colorType } = run;
    const look = GameDataController.getPhonicsColorData(letter, symbol, colorType);
    this.write(word, whole || !look ? COLOR.dark : look.color);
    this.bg.skin = `img/wordDetail/wordbg${look?.colorType || 6}.png`;
    if (whole) this.on('click', this.say, this, whole);
  }

  private write(word: string, color: string) {
    const { letters } = this;
    const look = { font: FONT.word, fontSize: 124, bold: true, scale: 0.5, color };
    for (const text of word.match(PIECE) ?? []) letters.addChild(assign(new Label(), { text, ...look }));
    this.fit();
    stage.on('fonts', this.fit, this);
  }

  private fit() {
    const { letters, bg } = this;
    const { width } = letters;
    this.width = bg.width = Math.max(width + this.margin, NARROWEST);
    letters.x = (this.width - width) / 2;
  }

  private say({ word, tapped }: { word: string; tapped(): void }) {
    lightUp(this);
    tapped();
    AudioMgr.playRemoteWord(word);
  }
}
