/*
 * Shows one set of words in a chosen order and lets the player practise, export or remove them.
 * What differs between the sets, such as titles, fetching and headings, comes from the page that
 * listPage gives; WordTable draws the rows and keeps the picked words. Changes come back by
 * loading again: a tab, a message or a removed mistake leads to load, which fetches groups and
 * hands them to showWords. The current tab is shared state that both the request and the headings
 * read.
 */
import { keepFit } from '../../../app/fit';
import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import { WordList } from '../../../core/rules/wordList';
import { WordMode } from '../../../core/rules/wordMode';
import type { LightWord } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import type { Label } from '../../../engine/text/label';
import { tapHere } from '../../../figures/tapHere';
import { fitText } from '../../../kit/runTime/fitText';
import { markTab } from '../../../kit/tabs';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { askToForget, collect } from '../../../widgets/collection';
import { exportPicked } from '../../../widgets/exportWords';
import { openWordDetail } from '../../../widgets/openWordDetail';
import { openWords } from '../../../widgets/playing/openWords';
import { backToLearning } from '../backToLearning';
import { CollectBookUI, LEARN_AT, WORDS_AT } from './CollectBookUI';
import { type Groups, type ListPage, listPage, type Order, type Shown } from './listPages';
import { WordTable } from './WordTable';

const TITLE_ROOM = 500;
/** A word is taken out of the error book as by a right answer in the meaning mode. */
const KNOWN = { Flag: 1, GameMode: WordMode.Meaning } as const;

/**
 * Has to match the order of the tabs: 0 and 1 sort by the page's own order, 2 and 3 by letter, and
 * the odd ones run backwards. Tab 3 gives byLetter and backwards both true.
 */
const orderOf = (tab: number): Order => ({ byLetter: tab > 1, backwards: tab % 2 === 1 });

/** The error book, the collection, or the words of an island or a textbook: to look up, to practise, to take along. */
export class CollectBook extends CollectBookUI {
  private readonly list: WordList;
  private readonly page: ListPage;
  private tab = 0;
  /**
   * Stands before the table, whose picked callback switches it.
   */
  private readonly pickHand = tapHere(this.orderSelect);
  /**
   * Field values are set before the constructor's body, when list and page are still empty. That
   * works because the callbacks read them only once words are shown.
   */
  private readonly table = new WordTable(this, {
    heading: ({ title, count }) => this.page.heading(title.toUpperCase(), count, orderOf(this.tab)),
    picked: (count) => {
      this.selectCountTxt.text = `已选${count}词`;
      // With nothing picked the hand points at picking in order and the button is grey; one picked
      // word ends both.
      this.pickHand.visible = this.meanBtn.gray = !count;
    },
    draw: (cell) => {
      cell.delIcon.visible = this.list === WordList.Mistakes;
      cell.collectIcon.visible = this.list === WordList.Collection;
      cell.learnTxt.x = LEARN_AT[this.isOwn ? 'besideIcon' : 'alone'];
    },
    tapped: {
      // The keys are names of parts in a row. WordTable looks here first, so a tap on one of them
      // doesn't pick the word.
      learnTxt: ({ Word }) => openWordDetail(Word),
      collectIcon: ({ Word }) => collect(Word),
      delIcon: (word) => this.removeMistake(word),
    },
  });

  constructor(...shown: Shown) {
    super();
    this.name = 'CollectBook';
    this.list = shown[0];
    this.page = listPage(...shown);
    // Needs list, which decides on the messages to listen to; showTexts and load need page.
    this.addEvents();
    keepFit(this);
    this.showTexts();
    this.load();
  }

  /** The player can take words out. */
  private get isOwn() {
    return this.list === WordList.Mistakes || this.list === WordList.Collection;
  }

  private get tabs() {
    return [this.zxTab, this.dxTab, this.zmZxTab, this.zmDxTab];
  }

  private addEvents() {
    this.closeBtn.on('click', this.close, this);
    for (const [i, tab] of this.tabs.entries()) tab.on('click', this.choose, this, i);
    this.learnBtn.on('click', () => backToLearning(this), this);
    this.exportBtn.on('click', this.export, this);
    this.meanBtn.on('click', this.practise, this, WordMode.Meaning);
    this.spellBtn.on('click', this.practise, this, WordMode.Dictation);
    // The list is loaded again after each exercise with its words.
    MessageManager.addMessage('Memo_Nums', this, this.load);
    // A tap on the star only calls collect and doesn't load, so the collection follows its changes
    // through this message.
    if (this.list === WordList.Collection) MessageManager.addMessage('NewWord_List', this, this.load);
  }

  private showTexts() {
    const { title, note, orderName } = this.page;
    this.titleImg.text = title;
    fitText(this.titleImg, TITLE_ROOM);
    // A note that only repeats the title is left out.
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
    const { tab, page } = this;
    for (const [i, each] of this.tabs.entries()) markTab(each, i === tab);
    const groups = await patiently(this, page.fetch, orderOf(tab));
    // An answer for a tab that is no longer chosen is dropped: after taps on 1 and 2, a late
    // answer for 1 changes nothing.
    if (groups && tab === this.tab) this.showWords(groups);
  }

  private showWords(groups: Groups) {
    const { table, page, indexList } = this;
    // Read before the table takes the new words. The praise is for a book that has just become
    // empty; one that was empty from the start keeps the usual text.
    const hadMistakes = this.list === WordList.Mistakes && table.length > 0;
    table.show(groups);
    if (hadMistakes && !table.length) this.noWordsTxt.text = '错词都学会啦！';
    const isEmpty = !table.length;
    this.noWordsBox.visible = isEmpty;
    this.wordsBox.visible = this.tabBox.visible = !isEmpty;
    this.needReviewTxt.text = `${page.countName}${table.length}`;
    // Sorted by letter, the group titles serve as the index; in the other orders it is hidden and
    // the words take its room.
    const letters = orderOf(this.tab).byLetter ? groups.map(({ title }) => title) : [];
    assign(this.itemViewList, letters.length ? WORDS_AT.belowLetters : WORDS_AT.alone);
    indexList.visible = letters.length > 0;
    // Goes by the title as it was fetched, since goTo compares it exactly; capitals are only for
    // the eye.
    indexList.onCellTap = (index) => table.goTo(letters[index]);
    indexList.show(letters, (cell, letter) => {
      cell.letterTxt.text = letter.toUpperCase();
    });
  }

  private removeMistake({ Word }: LightWord) {
    askToForget(Word, '错词本', async () => {
      const { gameService } = PbServiceManager;
      // Without an answer the word stays and nothing is announced. After a success the list is
      // fetched anew, and the table drops the word from the picked ones.
      const answer = await gameService.gameErrorWordsSubmit(this, { Word, ...KNOWN });
      if (!answer) return;
      Tool.tip('已移除错词本');
      this.load();
    });
  }

  // ---- what to do with them

  private practise(mode: WordMode.Meaning | WordMode.Dictation) {
    const { picked } = this.table;
    // The check is needed although meanBtn turns grey, because spellBtn doesn't.
    if (picked.length) openWords(mode, picked, this.list, this.page.title);
    else Tool.tip('请先选择单词');
  }

  private export() {
    const { list, page, table, isOwn } = this;
    exportPicked(table.picked, page.title, {
      CardName: list,
      ...(isOwn ? {} : { CardCustom: page.title }),
    });
  }
}
