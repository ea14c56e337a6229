import type { LightWord } from '../../../core/wordRecords';
import type { Cell, List } from '../../../engine/list/list';
import type { GameNode } from '../../../engine/node';
import { tappedOnce } from '../../../engine/pointer';
import { shuffle } from '../../../engine/random';
import type { Label } from '../../../engine/text/label';
import { COLOR } from '../../../kit/style';
import { drawWord, sayWord } from '../../../widgets/wordRows/drawWord';
import type { WordRow } from '../../../widgets/wordRows/wordRow';

const A_SET = 10;

export interface Group<Word> {
  title: string;
  words: readonly Word[];
}

interface Heading {
  title: string;
  count: number;
}

interface Screen<Parts> {
  itemViewList: List<WordRow & Parts>;
  allSelect: GameNode;
  orderSelect: GameNode;
  randomSelect: GameNode;
  cnSwitch: GameNode;
  cnWitchTxt: Label;
}

interface Look<Word, Parts> {
  heading(heading: Heading): string;
  /** Hears how many words are picked; also when the last one isn't any more. */
  picked(count: number): void;
  /** Draws the parts that a list offers beside the word. */
  draw?(cell: Cell<WordRow & Parts>, word: Word): void;
  /** A tap on such a part; everywhere else a tap picks the word. */
  tapped?: { [Part in keyof Parts]?: (word: Word) => void };
}

/** A long list of words under headings, from which the player picks some to do something with them. */
export class WordTable<Word extends LightWord, Parts = Record<never, never>> {
  /** In the order in which they were picked. */
  picked: readonly Word[] = [];
  private rows: readonly (Heading | Word)[] = [];
  private words: readonly Word[] = [];
  private showsMeanings = true;

  constructor(
    private readonly screen: Screen<Parts>,
    private readonly look: Look<Word, Parts>,
  ) {
    screen.allSelect.on('click', () => this.pick(this.words), this);
    screen.orderSelect.on('click', this.pickInOrder, this);
    screen.randomSelect.on('click', () => this.pick(shuffle(this.words).slice(0, A_SET)), this);
    screen.cnSwitch.on('click', this.switchMeanings, this);
  }

  /** A new list shows its first words, and only words that are still there stay picked. */
  show(groups: readonly Group<Word>[]) {
    const before = `${this.words.map(({ Word }) => Word)}`;
    this.rows = groups.flatMap(({ title, words }) => [{ title, count: words.length }, ...words]);
    this.words = groups.flatMap(({ words }) => words);
    const { itemViewList } = this.screen;
    itemViewList.onCellTap = (index, part) => this.tap(this.rows[index], part);
    itemViewList.show(this.rows, (cell, row) => this.draw(cell, row));
    if (`${this.words.map(({ Word }) => Word)}` !== before) itemViewList.scrollToIndex(0);
    const there = new Map(this.words.map((word) => [word.Word, word]));
    this.pick(this.picked.flatMap(({ Word }) => there.get(Word) ?? []));
  }

  get length() {
    return this.words.length;
  }

  /** Brings a heading to the top. */
  goTo(title: string) {
    const place = this.rows.findIndex((row) => isHeading(row) && row.title === title);
    if (place >= 0) this.screen.itemViewList.scrollToIndex(place);
  }

  /** Picks a set from the first word that can be seen on; from further up, where too few follow. */
  pickInOrder() {
    const { words, rows, screen } = this;
    const first = rows.slice(screen.itemViewList.firstShown).find((row) => !isHeading(row));
    const start = Math.min(words.indexOf(first as Word), words.length - A_SET);
    this.pick(words.slice(Math.max(start, 0)).slice(0, A_SET));
  }

  private pick(words: readonly Word[]) {
    this.picked = words;
    this.screen.itemViewList.refresh();
    this.look.picked(words.length);
  }

  private isPicked = ({ Word }: Word) => this.picked.some((picked) => picked.Word === Word);

  private tap(row: Heading | Word, part: string) {
    if (isHeading(row)) return;
    const own = this.look.tapped?.[part as keyof Parts];
    if (own) own(row);
    else if (part === 'soundBtn') sayWord(row.Word);
    else this.toggle(row);
  }

  private toggle(word: Word) {
    tappedOnce();
    if (this.isPicked(word)) this.pick(this.picked.filter(({ Word }) => Word !== word.Word));
    else this.pick([...this.picked, word]);
  }

  private draw(cell: Cell<WordRow & Parts>, row: Heading | Word) {
    const heading = isHeading(row);
    cell.itemBox.visible = !heading;
    cell.itemTitleTxt.visible = heading;
    if (heading) cell.itemTitleTxt.text = this.look.heading(row);
    else this.drawWord(cell, row);
  }

  private drawWord(cell: Cell<WordRow & Parts>, word: Word) {
    const isPicked = this.isPicked(word);
    cell.bg.skin = `img/common/comlistBg${isPicked ? '_s' : ''}.png`;
    cell.tagIcon.skin = `img/review/stateicon_${isPicked ? 's' : 'n'}.png`;
    drawWord(cell, word);
    cell.cnTxt.visible = this.showsMeanings;
    cell.maskImg.visible = !this.showsMeanings;
    if (!this.showsMeanings) cell.imgBox.visible = false;
    // The sounds of a long word lie on the cover.
    cell.usSymbolTxt.color = this.showsMeanings ? COLOR.soft : COLOR.dark;
    this.look.draw?.(cell, word);
  }

  private switchMeanings() {
    this.showsMeanings = !this.showsMeanings;
    this.screen.cnWitchTxt.text = this.showsMeanings ? '关闭释义' : '打开释义';
    this.screen.itemViewList.refresh();
  }
}

const isHeading = (row: Heading | LightWord): row is Heading => 'count' in row;
