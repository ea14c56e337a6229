/*
 * Loads the grades, then the films of the chosen grade, and opens the preview of the film that is
 * tapped. The selected indexes of the two lists are the shared state: they decide which row is
 * drawn as chosen, whether a late answer still counts and which film is marked as done. A
 * Speech_End message marks the selected film, redraws the list and calls on the hand again.
 */
import { fitDialog } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import type { Named } from '../../../core/textbookRecords';
import type { List } from '../../../engine/list/list';
import type { Label } from '../../../engine/text/label';
import { MovingHand } from '../../../figures/MovingHand';
import { MessageManager } from '../../../net/MessageManager';
import type { DubbingFilm } from '../../../net/protocol/dubbing';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { ears } from '../../../widgets/speaking/ears';
import { PronounceTestViewUI } from './PronounceTestViewUI';

const { pronounceService } = PbServiceManager;
/** A list of so many rows shows how far it is scrolled. */
const MANY = 7;
const COLOR = { chosen: '#852e00', other: '#674b32' };

/** Chooses a film to dub: first how hard it is, then which one. */
export class PronounceTestView extends PronounceTestViewUI {
  /**
   * Holds the rows in the order of the list, so a tapped index leads straight to its record.
   */
  private grades: Named[] = [];
  private books: DubbingFilm[] = [];
  private readonly openOne = oneOver(this);
  /** A hand leads to the first film that isn't dubbed yet, then to the next grade, and back after the last one. */
  private readonly hand = new MovingHand(() => {
    const { books, gradeList, bookList } = this;
    // Who can't be heard looks at each.
    const next = books.findIndex(({ Id, IsDone }) => !IsDone && !(ears.areDeaf && this.seen.has(Id)));
    if (next >= 0) return bookList.cellAt(next);
    return gradeList.cellAt(gradeList.selectedIndex + 1) ?? this.closeBtn;
  });
  /**
   * Ids of films whose sentences and status have arrived. The hand uses them only where speech
   * can't be heard, since such a film may never become done.
   */
  private readonly seen = new Set<number>();

  constructor() {
    super();
    this.name = 'PronounceTestView';
    fitDialog(this);
    SoundUtil.stopMusic();
    this.closeBtn.on('click', this.close, this);
    this.gradeList.onCellTap = (index) => this.chooseGrade(index);
    this.bookList.on('scroll', this.hand.callOn, this);
    this.bookList.onCellTap = (index) => this.openOne(() => this.openBook(index));
    MessageManager.addMessage('Speech_End', this, () => this.markDone());
    this.showGrades();
  }

  /**
   * Without an answer the grades are an empty list, and then no grade is chosen.
   */
  private async showGrades() {
    this.grades = (await pronounceService.speechGradeList(this))?.Data ?? [];
    showRows(this.gradeList, this.grades, ({ gradeImg, gradeNameTxt }, { Name }, isChosen) => {
      gradeImg.skin = `img/common/${isChosen ? 'z' : 'k'}.png`;
      write(gradeNameTxt, Name, isChosen);
    });
    // The film list starts hidden, so this first choice asks for films even if index 0 is already
    // selected.
    if (this.grades.length) this.chooseGrade(0);
  }

  private async chooseGrade(index: number) {
    const { gradeList, bookList } = this;
    // This comes before the early return, so tapping the current grade also clears the chosen
    // film.
    bookList.selectedIndex = -1;
    // Films that got lost on their way are asked for again.
    if (index === gradeList.selectedIndex && bookList.visible) return;
    // The index is set before waiting, because the check after the answer compares against it. If
    // grade 1 is tapped while grade 0 still loads, the answer for 0 finds 1 selected and is
    // dropped.
    gradeList.selectedIndex = index;
    bookList.visible = false;
    const books = (await pronounceService.speechBookList(this, { SgId: this.grades[index].Id }))?.Data;
    // Another grade was chosen meanwhile.
    if (index !== gradeList.selectedIndex) return;
    // A missing answer leaves the list hidden, which lets another tap on the same grade ask again.
    // An empty answer counts as loaded and shows an empty list.
    bookList.visible = !!books;
    this.books = books ?? [];
    this.showBooks();
  }

  private showBooks() {
    showRows(this.bookList, this.books, (cell, { Name, ImgUrl, IsDone }, isChosen) => {
      cell.bookImg.skin = `img/common/${isChosen ? 'zz' : 'kk'}.png`;
      cell.stillImg.skin = ImgUrl ? GameData.ASSETS_URL + ImgUrl : '';
      cell.doneImg.visible = !!IsDone;
      write(cell.bookNameTxt, Name, isChosen);
    });
    this.hand.callOn();
  }

  /** The film that was opened is dubbed from its first sentence to its last. */
  private markDone() {
    // With no film selected the index is -1 and finds no book, so the message changes nothing.
    const book = this.books[this.bookList.selectedIndex];
    if (!book) return;
    book.IsDone = true;
    this.showBooks();
  }

  private async openBook(index: number) {
    SoundUtil.playLocalSound('sound/click.wav');
    // markDone later finds the film through this index.
    this.bookList.selectedIndex = index;
    const { Id, Name } = this.books[index];
    // Neither request depends on the other, so both run at once and the slower one sets the wait.
    const [book, status] = await Promise.all([
      pronounceService.speechSubList(this, { SbId: Id }),
      pronounceService.speechStatus(this, { SbId: Id }),
    ]);
    // A film needs at least one sentence and a status to open. Otherwise it isn't counted as seen
    // either.
    if (!book?.Data?.List.length || !status?.Data) return;
    const { List, SoundFile } = book.Data;
    this.seen.add(Id);
    const film = await openScreen('PronouncePreView', Id, List, status.Data, SoundFile, Name);
    if (film) film.closeHandler = this.hand.callOn;
    return film;
  }
}

function showRows<Parts, Row>(
  rows: List<Parts>,
  content: Row[],
  draw: (cell: Parts, row: Row, isChosen: boolean) => void,
) {
  // Six rows get no scroll bar, seven do.
  rows.vScrollBarSkin = content.length < MANY ? '' : 'img/common/vscroll.png';
  // The comparison runs when a cell is drawn, so it follows the selection of that moment.
  rows.show(content, (cell, row, index) => draw(cell, row, index === rows.selectedIndex));
}

function write(label: Label, name: string, isChosen: boolean) {
  label.text = name;
  label.color = isChosen ? COLOR.chosen : COLOR.other;
}
