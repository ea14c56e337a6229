import { GameData } from '../../../core/GameData';
import { storage } from '../../../core/storage';
import type { WordDetail } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import { buildNode } from '../../../engine/layout/build';
import { HBox } from '../../../engine/list/boxes';
import { GameNode } from '../../../engine/node';
import { Label } from '../../../engine/text/label';
import { tween } from '../../../engine/time/tween';
import { button } from '../../../kit/buttons';
import { writeMessage } from '../../../kit/message';
import type { ButtonRunTime } from '../../../kit/runTime/ButtonRunTime';
import { hop, lightUp } from '../../../kit/runTime/lightUp';
import { FONT } from '../../../kit/style';
import type { DictionaryEntry } from '../../../net/protocol/dictionary';
import { LINE_WIDTH, type WordDetailViewUI } from '../WordDetailViewUI';
import { ColorWordBox } from './ColorWordBox';
import type { ColorWordView } from './ColorWordView';
import { PhonicSplitBox } from './PhonicSplitBox';
import { readPhonetics } from './readPhonetics';
import { SymbolSplitView } from './SymbolSplitView';
import {
  coloredRuns,
  type LetterSound,
  letterSounds,
  PLAIN,
  type SpellingPart,
  spellingParts,
} from './spelling';
import { symbolLine } from './symbolLine';

/** How the word is shown. */
export const Tab = { whole: 0, split: 1, phonics: 2 } as const;

const KEY = 'spellTabIdx';

const MIDDLE = LINE_WIDTH / 2;
/** A whole word stands below its picture. In pieces it has the sounds of its letters below, and the picture between. */
const ROWS = {
  whole: { wordBox: 204, symbolBox: 300, cnLabel: 360, figure: { x: MIDDLE, y: 204, scale: 1 } },
  pieces: { wordBox: 42, symbolBox: 148, cnLabel: 206, figure: { x: 132, y: 274, scale: 0.84 } },
};
/** How a word sounds and what it means, across the page or beside the picture. */
const ACROSS = { x: MIDDLE, width: LINE_WIDTH };
const BESIDE = { x: 410, width: 270 };

const MEANING = 40;

/** The page covers the end of a tab: its text stands in the middle of what is seen. */
const SELECTED = { skin: 'img/wordDetail/tag1.png', color: '#9a6c3e', x: 14, textX: 24 };
const OTHER = { skin: 'img/wordDetail/tag2.png', color: '#522f0a', x: 34, textX: 14 };

/** A whole word that has the page to itself, without its picture, is so much larger, and stands in the middle. */
const ALONE = { scale: 2, y: -20 };
const BELOW_TIP = 86;
const TILE_HEIGHT = 84;

/** Two tones, so that neighbouring parts stand apart. */
const PART_TONES = [6, 8];
const WHOLE_TONE = 6;
/** So many parts stand in one row; more of them share two. */
const IN_A_ROW = 9;
/** Two rows end above the buttons of guided study. */
const ROWS_HEIGHT = 146;
/** Between the symbols and the button that says them. */
const GAP = 14;

/** Every page opens on the tab that was chosen last. */
function storedTab() {
  const stored = Number(storage.getItem(KEY));
  return Object.values<number>(Tab).includes(stored) ? stored : Tab.whole;
}

/** The word, whole or in its parts, with its transcription, its meaning and its sounds. */
export class SpellingArea {
  tab: number = storedTab();
  parts: SpellingPart[] = [];
  sounds: LetterSound[] = [];
  entry?: DictionaryEntry;
  /** The boxes of the word's parts, or the single one of the whole word. */
  partBoxes: ColorWordBox[] = [];
  soundIcon?: ButtonRunTime;

  private word?: WordDetail;
  private hasPicture = false;
  private letters = new Map<number, ColorWordView>();
  private symbols: SymbolSplitView[] = [];

  constructor(
    private readonly ui: WordDetailViewUI,
    private readonly onSound: () => void,
    /** A part of the word says itself now. */
    private readonly onPart: () => void,
  ) {
    this.placeTabs();
  }

  get tabs() {
    const { spellTab1, spellTab2, spellTab3 } = this.ui;
    return [spellTab1, spellTab2, spellTab3];
  }

  get otherTabs() {
    return this.tabs.filter((_, index) => index !== this.tab);
  }

  /** Chooses a tab. True when another one was open. */
  choose(tab: number) {
    if (tab === this.tab) return false;
    this.tab = tab;
    storage.setItem(KEY, String(tab));
    this.placeTabs();
    return true;
  }

  show(word: WordDetail, entry?: DictionaryEntry) {
    this.word = word;
    this.entry = entry;
    this.parts = spellingParts(word);
    this.sounds = letterSounds(word.Word, readPhonetics(entry?.phonetics));
    this.fillCards();
    this.changeSpellType();
  }

  changeSpellType() {
    const { ui, tab, word } = this;
    if (!word) return;
    ui.phonicSplitBox.visible = tab === Tab.phonics;
    ui.symbolSplitBox.visible = tab === Tab.split;
    ui.helpBtn.visible = tab !== Tab.whole;
    this.createWordSplitLabel(word.Word);
    this.createSymbol(word);
    this.place();
  }

  place(hasPicture = this.hasPicture) {
    this.hasPicture = hasPicture;
    const { spellBox, figureBox, wordBox, symbolBox, cnLabel } = this.ui;
    const isWhole = this.tab === Tab.whole;
    const rows = isWhole ? ROWS.whole : ROWS.pieces;
    const isAlone = isWhole && !hasPicture;
    spellBox.y = isAlone ? ALONE.y : BELOW_TIP;
    assign(figureBox, { ...rows.figure, visible: hasPicture });
    fitLine(wordBox, LINE_WIDTH, isAlone ? ALONE.scale : 1);
    // It grows upwards: the lines below it stay.
    wordBox.y = rows.wordBox + TILE_HEIGHT * (1 - wordBox.scaleY);
    const { x, width } = isWhole || !hasPicture ? ACROSS : BESIDE;
    assign(symbolBox, { x, y: rows.symbolBox });
    fitLine(symbolBox, width);
    assign(cnLabel, { x, y: rows.cnLabel, width: 2 * width });
    writeMessage(cnLabel, this.word?.Cn ?? '', MEANING);
  }

  get spelled() {
    return this.word?.Word ?? '';
  }

  get tiles() {
    return this.partBoxes.flatMap(({ tiles }) => tiles);
  }

  /** The figures around the word hear it, and hop. */
  figuresHop() {
    for (const figure of [this.ui.figureBox, this.ui.petBox]) hop(figure);
  }

  /** The tiles of the letters at these places. */
  lettersAt(places: readonly number[]) {
    return places.map((place) => this.letters.get(place));
  }

  /** Only the symbol that was tapped last offers its film; a tap on the word takes it away. */
  private tapped(symbol?: SymbolSplitView) {
    this.onPart();
    for (const each of this.symbols) each.offerFilm(each === symbol);
  }

  private lightLetters({ position }: LetterSound) {
    this.onPart();
    for (const tile of this.lettersAt(position)) if (tile) lightUp(tile);
  }

  private placeTabs() {
    this.tabs.forEach((tab, index) => {
      const { skin, color, x, textX } = index === this.tab ? SELECTED : OTHER;
      (tab.child('tag') as Image).skin = skin;
      assign(tab.child('spellLabel') as Label, { color, x: textX });
      tween(tab, { x }, 160, { ease: 'backOut' });
    });
  }

  private createWordSplitLabel(word: string) {
    const { ui, parts } = this;
    ui.wordBox.destroyChildren();
    this.letters.clear();
    this.partBoxes = this.runs(word).map((runs, i) => {
      const part = this.tab === Tab.whole ? undefined : parts[i];
      const isLast = !part || i === parts.length - 1;
      return ui.wordBox.addChild(new ColorWordBox(runs, { word, part, isLast }, () => this.tapped()));
    });
    for (const view of this.partBoxes.flatMap(({ colorViews }) => colorViews))
      if (view.charIdx !== undefined) this.letters.set(view.charIdx, view);
  }

  private runs(word: string) {
    const plain = (text: string, colorType: number) => [{ word: text, symbol: text, colorType }];
    if (this.tab === Tab.whole) return [plain(word, WHOLE_TONE)];
    if (this.tab === Tab.phonics) return coloredRuns(this.parts, this.sounds);
    return this.parts.map((part, i) => plain(part.word, PART_TONES[i % 2]));
  }

  private createSymbol(word: WordDetail) {
    const { ui, tab, entry, sounds } = this;
    const { symbolBox } = ui;
    const look = { whole: tab === Tab.whole, colored: tab === Tab.phonics, useUS: GameData.useUS };
    symbolBox.destroyChildren();
    for (const { text, bold = false, color = PLAIN } of symbolLine({ word, entry, sounds, ...look }))
      symbolBox.addChild(
        assign(new Label(), { text, bold, color, font: FONT.word, fontSize: 70, scale: 0.5 }),
      );
    symbolBox.addChild(assign(new GameNode(), { width: GAP }));
    this.soundIcon = symbolBox.addChild(
      buildNode(button('img/wordDetail/soundIcon.png', { width: 54, height: 54 })) as ButtonRunTime,
    );
    this.soundIcon.on('click', this.onSound, this);
  }

  private fillCards() {
    const { phonicSplitBox, symbolSplitBox } = this.ui;
    const cards = this.sounds.map(
      (sound, i) => new PhonicSplitBox(sound, this.sounds[i + 1], () => this.lightLetters(sound)),
    );
    fillRows(phonicSplitBox, cards);
    const symbols = this.entry?.symbol_split ?? [];
    const end = symbols.indexOf('/|/');
    this.symbols = symbols.slice(0, end < 0 ? undefined : end).map((symbol, i) => {
      const view = new SymbolSplitView(symbol, symbols[i + 1], () => this.tapped(view));
      return view;
    });
    fillRows(symbolSplitBox, this.symbols);
  }
}

function fillRows(rows: GameNode, cards: readonly GameNode[]) {
  rows.destroyChildren();
  const half = cards.length > IN_A_ROW ? Math.ceil(cards.length / 2) : cards.length;
  for (const part of [cards.slice(0, half), cards.slice(half)]) {
    const row = rows.addChild(assign(new HBox(), { space: 7 }));
    for (const card of part) row.addChild(card);
  }
  rows.scale = Math.min(1, LINE_WIDTH / rows.width, ROWS_HEIGHT / rows.height);
}

/** Makes a line no wider than its place. */
function fitLine(line: GameNode, width: number, largest = 1) {
  line.scale = Math.min(largest, width / line.width);
}
