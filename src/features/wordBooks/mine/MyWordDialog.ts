/*
 * Shows the player's word books, loads the units of the chosen one and starts training on a tapped
 * unit. Control runs from updateList through showBooks and select to showUnits, and the callback
 * given to playModes leads back to updateList. The chosen book is kept in selectBookData and found
 * again by its id after a reload, while next decides where the hand points.
 */
import { keepCovered, keepFit } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { coverOf } from '../../../core/rules/bookNames';
import { WordMode } from '../../../core/rules/wordMode';
import { FADE } from '../../../engine/screen';
import { ImgUtil } from '../../../figures/ImgUtil';
import { MovingHand } from '../../../figures/MovingHand';
import { setTone } from '../../../kit/buttons';
import { fitText } from '../../../kit/runTime/fitText';
import { GRANTED } from '../../../net/answers';
import { MessageManager } from '../../../net/MessageManager';
import type { BookUnitRecord, WordBookRecord } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { playModes } from '../../../widgets/playing/playModes';
import { showMoney } from '../../../widgets/showMoney';
import { lastUnit } from '../lastUnit';
import { openUnitMode } from '../modeLauncher';
import { firstInSight, nextNewWords } from '../newWords';
import { onItsWay } from '../onItsWay';
import { unitOpener } from '../unitOpener';
import { BAR, MyWordDialogUI } from './MyWordDialogUI';
import { MywordModeSelect } from './MywordModeSelect';

/**
 * Names start at x 128 in the book card, so 340 ends them at 468, 20 short of the badge at 488.
 */
const NAME_ROOM = 340;
/**
 * From x 100 the title may reach 320; the first star, 40 wide around 346, begins at 326.
 */
const UNIT_ROOM = 220;

/** In this dialog, guided study is recalling. */
const open: typeof openUnitMode = (mode, unitData, book) => {
  // Study goes straight to its own view, so this branch notes the unit itself; select reads that
  // note to find the place in the list again.
  if (mode !== WordMode.Study) return openUnitMode(mode, unitData, book);
  lastUnit.note(unitData);
  return openScreen('WordLearnView', { ...unitData, score: book?.score });
};

/** The player's own word books, and the units of the chosen one to be trained. */
export class MyWordDialog extends MyWordDialogUI {
  private selectBookData?: WordBookRecord;
  private modeSelect?: MywordModeSelect;
  /** The unit with the words that come next; -1 when the book is learnt. */
  private next?: number;
  /** To the next new words, and back from a book that is learnt. */
  private readonly hand = new MovingHand(() => {
    const { next, unitList, closeBtn, modeSelect } = this;
    // No target while next is undefined, as it is until units are loaded, nor while the mode
    // dialog is open, which has a hand of its own.
    const isAsked = modeSelect && !modeSelect.isClose;
    if (next === undefined || isAsked) return;
    return next < 0 ? closeBtn : unitList.cellAt(next);
  });
  private readonly openUnit = unitOpener(this, open);

  constructor() {
    super();
    this.name = 'MyWordDialog';
    this.popupEffect = this.closeEffect = FADE;
    this.addEvents();
    keepFit(this);
    keepCovered(this.bg);
    showMoney(this);
    onItsWay.begin(this.comingTxt);
    this.updateList();
  }

  private addEvents() {
    this.closeBtn.on('click', this.close, this);
    this.explainBtn.on('click', showHelp, this, '教材单词');
    this.classify.on('click', () => openScreen('WordsTypeDialog'), this);
    this.addBtn.on('click', () => openScreen('AddBookDialog'), this);
    this.unitList.on('scroll', this.hand.callOn, this);
    MessageManager.addMessage('Classification_BookAdd', this, ({ Msg }) => this.changed(Msg));
  }

  // ---- books

  /** Asks for the books, also when something was won in one of them. */
  private async updateList() {
    // Without an answer the books on show stay as they are; an answer without Data counts as
    // having no books.
    const answer = await PbServiceManager.mywordService.bookStatus(this);
    if (answer) this.showBooks(answer.Data ?? []);
    else onItsWay.end(this.comingTxt);
  }

  private changed(message?: string) {
    if (message) Tool.tip(message);
    this.updateList();
  }

  private showBooks(books: readonly WordBookRecord[]) {
    const { bookList, vitralBox, unitsTxt, addBtn, addTxt } = this;
    setTone(addBtn, addTxt, books.length ? 'blue' : 'orange');
    vitralBox.visible = !books.length;
    unitsTxt.visible = !!books.length;
    // Tied to the same array as the cells, so that an index from a tap fits what is drawn.
    bookList.onCellTap = (index, part) => {
      if (part === 'deleteBtn') this.delete(books[index]);
      else this.select(books[index]);
    };
    bookList.show(books, (cell, book) => {
      const { BookName, Grade, Score, TotalScore, StudyWordNum, TotalWordNum } = book;
      cell.bg.skin = `img/myword/infoBg${book.id === this.selectBookData?.id ? '_s' : ''}.png`;
      cell.bookImg.skin = coverOf(BookName, Grade);
      cell.nameTxt.text = `${BookName}${Grade}`;
      fitText(cell.nameTxt, NAME_ROOM);
      cell.learningBox.visible = book.is_current === 1;
      cell.starTxt.text = `已收集${Score}/${TotalScore}`;
      cell.wordTxt.text = `已学单词${StudyWordNum}/${TotalWordNum}`;
      // With 30 of 120 words the bar is 286 * 30 / 120 = 71.5 wide. A total of 0 is divided as 1,
      // and a width of 0 becomes 1.
      cell.processBar.width = (BAR * StudyWordNum) / (TotalWordNum || 1) || 1;
    });
    // A reload brings new records, so the chosen book is matched by id. If it was deleted the
    // first one takes its place, and with no books undefined clears the units.
    this.select(books.find(({ id }) => id === this.selectBookData?.id) ?? books[0]);
  }

  private delete(book: WordBookRecord) {
    const remove = async () => {
      const { mywordService } = PbServiceManager;
      const answer = await mywordService.bookDel(this, book);
      // A refusal shows its own message, and the list is loaded again in either case.
      if (answer) this.changed(answer.Code === GRANTED ? '删除成功' : answer.Msg);
    };
    Tool.confirmLoss(['deleteBook', `是否删除"${book.BookName}${book.Grade}"?`], ['删除', remove], ['留着']);
  }

  // ---- units

  /** However fast the player chooses, the units of the last book are shown in the end. */
  private async select(book?: WordBookRecord) {
    // Only another book empties the list. On a reload of the same one the old units stay until the
    // new ones arrive, and no waiting line appears.
    if (book?.id !== this.selectBookData?.id) this.showUnits([]);
    this.selectBookData = book;
    this.bookList.refresh();
    if (!book) return onItsWay.end(this.comingTxt);
    if (!this.unitList.length) onItsWay.begin(this.comingTxt);
    const answer = await PbServiceManager.mywordService.unitListStatus(this, book);
    // Compares the record itself: if another choice or a reload replaced it during the wait, this
    // answer is dropped and the later call draws the units.
    if (book !== this.selectBookData) return;
    onItsWay.end(this.comingTxt);
    if (!answer) return;
    const units = answer.Data ?? [];
    // A book without a note gives an empty string; if no unit matches, -1 becomes 0 below and the
    // list starts at its first unit.
    const played = units.findIndex(({ unit }) => unit === lastUnit.of(book));
    const last = Math.max(played, 0);
    const next = nextNewWords(units, last);
    this.showUnits(units, next);
    this.unitList.scrollToIndex(firstInSight(last, next));
  }

  private showUnits(units: readonly BookUnitRecord[], next?: number) {
    // Set before callOn runs at the end, as the hand reads it then. Left out, as when select
    // clears the list, it leaves the hand without a target.
    this.next = next;
    this.unitList.onCellTap = (index) => this.train(units[index]);
    this.unitList.show(units, (cell, record) => {
      const { unit, Picture = '', GameModes, score = 0, studywordnum = 0, totalwordnum = 0 } = record;
      cell.titleTxt.text = unit;
      fitText(cell.titleTxt, UNIT_ROOM);
      cell.wordImg.skin = Picture && ImgUtil.getWordDrawingUrl(Picture);
      cell.wordTxt.text = Picture;
      // A record without GameModes shows its studied words, such as 5/20; with the field, even an
      // empty one, it shows 20/20.
      cell.processTxt.text = `${GameModes === undefined ? studywordnum : totalwordnum}/${totalwordnum}`;
      [cell.star1, cell.star2, cell.star3].forEach((star, i) => {
        star.skin = `img/myword/star${i < score ? '' : '_g'}.png`;
      });
    });
    this.hand.callOn();
  }

  // ---- training

  /** A new unit is studied first. */
  private train(unit: BookUnitRecord) {
    if (!unit.score) return void this.start(unit, WordMode.Study);
    this.modeSelect?.close();
    this.modeSelect = new MywordModeSelect(unit, (mode) => this.start(unit, mode));
    // The hand gave way to the mode dialog and must look for its target again when that closes.
    this.modeSelect.closeHandler = this.hand.callOn;
    this.modeSelect.popup();
    this.hand.callOn();
  }

  private async start(unit: BookUnitRecord, first: WordMode) {
    const screen = await playModes(
      first,
      (mode) => this.openUnit(unit, mode),
      () => this.updateList(),
    );
    // Without a screen the mode dialog stays open, so that the player can choose again.
    if (screen) this.modeSelect?.close();
  }

  override close() {
    // A repeated call neither asks for the current book again nor closes twice.
    if (this.isClose) return;
    // Every screen with the current book shows what was learnt in it.
    const { mywordService } = PbServiceManager;
    mywordService.GetCurrentLearn(mywordService);
    super.close();
  }
}
