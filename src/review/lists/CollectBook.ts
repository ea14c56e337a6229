/*
 * Shows one of four word books in a table that can be sorted and picked from, and hands the picked
 * words to exercises or to the export. The mode chooses an entry of wordBooks, which supplies
 * titles, headings and the fetch, so the screen itself differs little between books. Changes of
 * order, exercises and removals all end in load, which asks for the words again instead of
 * patching the table. The number of the chosen tab is the shared state: it gives the order of the
 * request, the headings and the letter index.
 */
import { fitScreen } from '../../app/fit';
import { patiently } from '../../app/patiently';
import { Tool } from '../../app/Tool';
import type { LightWord } from '../../core/wordRecords';
import { assign } from '../../engine/assign';
import { stage } from '../../engine/stage';
import type { Label } from '../../engine/text/label';
import { fitText } from '../../kit/runTime/fitText';
import { MessageManager } from '../../net/MessageManager';
import type { Book } from '../../net/protocol/bookRecords';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { collect } from '../../widgets/collection';
import { exportPicked } from '../../widgets/exportWords';
import { openWordDetail } from '../../widgets/openWordDetail';
import { practise } from '../../widgets/practice';
import { CollectBookUI } from './CollectBookUI';
import { WordTable } from './WordTable';
import { type Groups, type Order, type WordBook, wordBooks } from './wordBooks';

const TITLE_ROOM = 500;
const [ERROR_BOOK, COLLECTION] = [2, 3];
/** Taken out of the error book as by a right answer in the meaning mode. */
const KNOWN = { Flag: 1, GameMode: 7 } as const;

/**
 * Tabs 0 and 1 sort by the book's own order, 2 and 3 by letter, and the odd ones run backwards:
 * tab 3 gives byLetter true and backwards true.
 */
const orderOf = (tab: number): Order => ({ byLetter: tab > 1, backwards: tab % 2 === 1 });

/**
 * The one thing this screen needs of an exercise: a place to write which book the words came from.
 */
interface Practice {
  setSourceTxt(text: string): void;
}

/**
 * Ties each mode to its data, so that a caller can't open an island or a textbook without saying
 * which; modes 2 and 3 need nothing more.
 */
type Shown =
  | [mode: 2 | 3]
  | [mode: 4, island: { title: string; bigId: number }]
  | [mode: 5, book: Book & { title: string }];

/** The error book, the collection, or the words of an island or a textbook: to look up, to practise, to take along. */
export class CollectBook extends CollectBookUI {
  private readonly mode: number;
  private readonly book: WordBook;
  private tab = 0;
  /**
   * Built before the constructor has set mode and book. The callbacks therefore read them through
   * `this` when they run, and must not be turned into values taken here.
   */
  private readonly table = new WordTable(this, {
    heading: ({ title, count }) => this.book.heading(title.toUpperCase(), count, orderOf(this.tab)),
    picked: (count) => {
      this.selectCountTxt.text = `已选${count}词`;
    },
    draw: (cell) => {
      cell.delIcon.visible = this.mode === ERROR_BOOK;
      cell.collectIcon.visible = this.mode === COLLECTION;
    },
    tapped: {
      learnTxt: ({ Word }) => openWordDetail(Word),
      collectIcon: ({ Word }) => collect(Word),
      delIcon: (word) => this.removeMistake(word),
    },
  });

  constructor(...[mode, data]: Shown) {
    super();
    this.name = 'CollectBook';
    this.mode = mode;
    // Once mode and data are taken apart, the compiler no longer knows that they belong together,
    // hence the cast. The type Shown has checked the pair at the caller.
    this.book = wordBooks[mode](data as never);
    this.addEvents();
    this.onResize();
    this.showTexts();
    this.load();
  }

  /**
   * The position in this array is the tab number that orderOf reads and that picks the label in
   * showTexts, so the three must keep the same order.
   */
  private get tabs() {
    return [this.zxTab, this.dxTab, this.zmZxTab, this.zmDxTab];
  }

  private addEvents() {
    stage.on('resize', this.onResize, this);
    this.closeBtn.on('click', this.close, this);
    for (const [i, tab] of this.tabs.entries()) tab.on('click', this.choose, this, i);
    this.exportBtn.on('click', this.export, this);
    this.meanBtn.on('click', this.practise, this, (words) => practise.meaning(words, this.book.source));
    this.spellBtn.on('click', this.practise, this, (words) =>
      practise.dictation(words, '拼写模式', this.mode),
    );
    // After each exercise with words of a list.
    MessageManager.listen('Memo_Nums', this.load, this);
    // The other books don't change when a word is collected, so they needn't load again.
    if (this.mode === COLLECTION) MessageManager.listen('NewWord_List', this.load, this);
  }

  private onResize() {
    fitScreen(this);
  }

  private showTexts() {
    const { title, note, orderName } = this.book;
    this.titleImg.text = title;
    fitText(this.titleImg, TITLE_ROOM);
    // A note that merely repeats the title is left out.
    this.modeDesTxt.text = note === title ? '' : note;
    const names = [`${orderName}正序`, `${orderName}倒序`, '字母正序', '字母倒序'];
    for (const [i, tab] of this.tabs.entries())
      assign(tab.child<Label>('tabTxt') as Label, { text: names[i] });
  }

  // ---- the words

  private choose(tab: number) {
    SoundUtil.playLocalSound('sound/menusound.wav');
    this.tab = tab;
    this.load();
  }

  /** However fast the player changes over, the marked order is the one that is shown in the end. */
  private async load() {
    // The tab is remembered before the wait. If the player goes from tab 0 to tab 2 and the answer
    // for 0 comes last, 0 no longer equals this.tab and that answer is dropped.
    const { tab, book } = this;
    for (const [i, each] of this.tabs.entries()) {
      const ground = each.child('focusImg');
      if (ground) ground.alpha = i === tab ? 1 : 0.45;
    }
    const groups = await patiently(this, book.fetch, orderOf(tab));
    if (groups && tab === this.tab) this.showWords(groups);
  }

  private showWords(groups: Groups) {
    const { table, book, indexList } = this;
    table.show(groups);
    this.noWordsBox.visible = !table.length;
    this.needReviewTxt.text = `${book.countName}${table.length}`;
    // In the book's own order the titles aren't letters, so the index is emptied. Otherwise it has
    // one cell per group, and the position of a cell finds its title again for goTo.
    const letters = orderOf(this.tab).byLetter ? groups.map(({ title }) => title) : [];
    indexList.onCellTap = (index) => table.goTo(letters[index]);
    indexList.show(letters, (cell, letter) => {
      cell.letterTxt.text = letter.toUpperCase();
    });
  }

  private removeMistake({ Word }: LightWord) {
    Tool.confirm(`确认将"${Word}"从错词本移出吗？`, async () => {
      const { gameService } = PbServiceManager;
      const answer = await gameService.gameErrorWordsSubmit(this, { Word, ...KNOWN });
      // Without an answer the word stays in the table, and no success is told.
      if (!answer) return;
      Tool.tip('已移除错词本');
      this.load();
    });
  }

  // ---- what to do with them

  private async practise(start: (words: readonly LightWord[]) => Promise<Practice | undefined>) {
    // The picked words are read at the tap, and with none of them no exercise is started.
    const { picked } = this.table;
    if (!picked.length) return Tool.tip('请先选择单词');
    const screen = await start(picked);
    // An exercise may not have opened; then there is nothing to label.
    screen?.setSourceTxt(this.book.title);
  }

  private export() {
    const { mode, book } = this;
    // The error book and the collection are known by their mode alone; an island or a textbook
    // also sends its title as CardCustom.
    const isOwn = mode === ERROR_BOOK || mode === COLLECTION;
    exportPicked(this.table.picked, book.title, {
      CardName: mode,
      ...(isOwn ? {} : { CardCustom: book.title }),
    });
  }
}
