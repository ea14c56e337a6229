/*
 * Lets the player cut a word into syllables by tapping letter blocks. `lay` must come first: it
 * sets the word, forgets earlier cuts and sizes the row. Each tap goes to `cut`, which either
 * shakes the letter or records the place in `found`, colours vowels and has `part` slide the
 * blocks apart, after which `cutOn` is called. `found` and the word's `cuts` together decide what
 * is missing, what stays lit and where `next` points.
 */
import { assign } from '../../engine/assign';
import { list, node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { stopTweens, tween } from '../../engine/time/tween';
import { EffectUtil } from '../../figures/EffectUtil';
import { box } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { SoundUtil } from '../../sound/SoundUtil';
import type { WordInPieces } from '../wordModes/guidedStudy/pieces';
import { RAILS } from '../wordModes/guidedStudy/trainUI';

const BLOCK = { width: 76, height: 96 };
/** Between two syllables. */
const GAP = 26;
const BAR = { free: '#ffd300', cut: '#ff0000' };
const VOWEL = '#ff0000';
/**
 * The widest the row may get, counted with all its gaps open.
 */
const LONGEST = 1000;

const block = () =>
  box(
    { ...BLOCK, mouseEnabled: true },
    node('Rect', {
      x: 2,
      width: BLOCK.width - 4,
      height: BLOCK.height,
      radius: 14,
      fillColor: COLOR.page,
      lineColor: COLOR.edge,
      lineWidth: 4,
    }),
    label({
      var: 'letterTxt',
      font: FONT.word,
      bold: true,
      size: 60,
      x: BLOCK.width / 2,
      y: BLOCK.height / 2,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    node('Rect', {
      var: 'light',
      visible: false,
      fillColor: BAR.free,
      radius: 4,
      x: BLOCK.width - 4,
      y: -10,
      width: 8,
      height: BLOCK.height + 20,
    }),
  );

/** The letters of a word on the rails. A tap on the last one of a syllable cuts the word there. */
export class LetterBlocks extends viewLayout(
  box(
    { x: 650, y: RAILS - BLOCK.height },
    title({ text: '点每个音节的最后一个字母，把单词切开', size: 30, y: -44 }),
    list({ var: 'wordList', repeatY: 1 }, block()),
    box({ var: 'pointer', width: BLOCK.width, height: BLOCK.height }),
  ),
) {
  private word?: WordInPieces;
  /**
   * Indexes of the letters after which the word was cut rightly; wrong taps aren't kept.
   */
  private found = new Set<number>();

  /** `cutOn` hears when the blocks have moved apart after a cut. */
  constructor(private readonly cutOn: () => void) {
    super();
    this.wordList.onCellTap = (place) => this.cut(place);
  }

  lay(word: WordInPieces) {
    const { wordList } = this;
    this.word = word;
    this.found = new Set();
    this.visible = true;
    wordList.show([...word.word], (cell, letter) => {
      // A block may still be sliding from the word before, and that tween would pull it out of its
      // new place.
      stopTweens(cell);
      assign(cell.letterTxt, { text: letter, color: COLOR.dark });
      assign(cell.light, { fillColor: BAR.free, visible: false });
      cell.on('over', () => this.hover(cell.index, true), cell);
      cell.on('out', () => this.hover(cell.index, false), cell);
    });
    // Room for the gaps is counted from the start, so the row needn't shrink as cuts are made.
    // With 14 letters and 3 cuts it is 1064 + 78 = 1142, which gives a scale of about 0.88; 12
    // letters and 3 cuts make 990 and stay at full size.
    const width = BLOCK.width * word.word.length + GAP * word.cuts.length;
    wordList.scale = Math.min(1, LONGEST / width);
    // The blocks stand on the rails.
    wordList.y = BLOCK.height * (1 - wordList.scaleY);
    // Centres the closed row on the view's origin: six letters at full size start at -228.
    wordList.x = (-BLOCK.width * word.word.length * wordList.scaleX) / 2;
  }

  /** Whether something was cut already. */
  get isTouched() {
    return this.found.size > 0;
  }

  private get missing() {
    return this.word?.cuts.filter((place) => !this.found.has(place)) ?? [];
  }

  /** Lies over the block to tap next, where a hand can point at it. */
  get next() {
    // Reading this moves the one shared pointer to the first missing place, so an earlier result
    // moves along with it.
    const { pointer, wordList, missing } = this;
    const cell = wordList.cellAt(missing[0]);
    return cell && assign(pointer, cell.pointIn(this, 0, BLOCK.height / 2));
  }

  private hover(place: number, isOver: boolean) {
    const cell = this.wordList.cellAt(place);
    // Leaving a block puts its light out only if the word isn't cut there.
    if (cell) cell.light.visible = isOver || this.found.has(place);
  }

  private cut(place: number) {
    const { word, wordList, found } = this;
    const cell = wordList.cellAt(place);
    // Once every cut is found, further taps are ignored and don't count as wrong.
    if (!word || !cell || !this.missing.length) return;
    // A place that was cut already is refused like a wrong one.
    if (!word.cuts.includes(place) || found.has(place)) {
      SoundUtil.playLocalSound('sound/wrong.wav');
      return EffectUtil.shake(cell.letterTxt, true);
    }
    SoundUtil.playLocalSound('sound/right.wav');
    found.add(place);
    assign(cell.light, { fillColor: BAR.cut, visible: true });
    this.colourVowels(word, place);
    this.part();
  }

  /** Colours the vowels as far as the syllable that follows. */
  private colourVowels({ red, cuts, word }: WordInPieces, place: number) {
    // Relies on `cuts` being in ascending order. With cuts at 1 and 4 in a word of eight letters,
    // cutting at 1 colours vowels up to 4, and cutting at 4 colours them up to 7, the last letter.
    // Vowels further left are coloured too, whether or not their syllables are cut.
    const end = cuts.find((cut) => cut > place) ?? word.length - 1;
    for (const vowel of red) {
      const cell = this.wordList.cellAt(vowel);
      if (cell && vowel <= end) cell.letterTxt.color = VOWEL;
    }
  }

  /** Moves the blocks on both sides of a cut apart. */
  private part() {
    const cuts = [...this.found];
    for (const cell of this.wordList.shownCells) {
      // The tapped block ends its syllable and stays on the left side, hence the strict
      // comparison.
      const before = cuts.filter((cut) => cut < cell.index).length;
      // Half of the gaps is taken off, so the row spreads evenly from its middle. After one cut
      // the blocks move by -13 and +13; after two, the three parts move by -26, 0 and +26.
      const x = BLOCK.width * cell.index + GAP * (before - cuts.length / 2);
      // All blocks take the same 350, so the first one alone reports, and `cutOn` isn't called
      // once per letter.
      const done = cell.index === 0 ? this.cutOn : undefined;
      stopTweens(cell);
      tween(cell, { x }, 350, { ease: 'backOut', done });
    }
  }
}
