import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import { coverOf, nameOf, titleOf } from '../../../core/rules/bookNames';
import { clock } from '../../../engine/time/clock';
import { MessageManager } from '../../../net/MessageManager';
import type { CurrentBook } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { wordLists } from '../../../widgets/wordLists';
import type { StudyEntryDialogUI } from './StudyEntryDialogUI';
import { fillOf, learntText } from './studyProgress';

/** The server needs a moment to keep a new textbook. */
const UNTIL_KEPT = 300;

/** The textbook that the player is learning. */
export class BookPanel {
  private studyBookData?: CurrentBook;
  /** Until the server has told, nobody knows whether there is one. */
  private isKnown = false;

  /** `told` hears when the server has told which book it is, and whether there was none before. */
  constructor(
    private readonly ui: StudyEntryDialogUI,
    told: (isFirst: boolean) => void,
  ) {
    this.show();
    MessageManager.addMessage('Classification_GetCurrentLearn', ui, (current?: CurrentBook) => {
      const hadNone = this.isMissing;
      this.isKnown = true;
      this.show(current);
      told(hadNone && !this.isMissing);
    });
    const refresh = () => this.refresh();
    MessageManager.addMessage('Classification_BookDel', ui, refresh);
    MessageManager.addMessage('Classification_SetCurrentLearn', ui, () =>
      clock.after(UNTIL_KEPT, refresh, ui),
    );
  }

  /** No textbook is chosen yet. */
  get isMissing() {
    return this.isKnown && !this.studyBookData;
  }

  /** The next textbook waits. */
  get isDone() {
    return !!this.studyBookData?.IsDone;
  }

  /** Asks for the book. The answer comes as a message, as to any other screen that asks. */
  refresh() {
    PbServiceManager.mywordService.GetCurrentLearn(this.ui);
  }

  private show(current?: CurrentBook) {
    const { ui } = this;
    const book = current?.BookName ? current : undefined;
    this.studyBookData = book;
    ui.noSelectTxt.visible = ui.jcxzTip.visible = ui.emptyImg.visible = !book;
    ui.bookcoverImg.visible = ui.jcProcessBox.visible = !!book;
    ui.bookcoverImg.skin = book ? coverOf(titleOf(book.BookName), book.Grade) : '';
    ui.jcTxt.text = book ? nameOf(book) : '请选择教材';
    ui.jcProcessTxt.text = learntText(book);
    ui.jcProcessMask.width = fillOf(book);
    ui.jcBtn.skin = `img/studyEntry/${book ? 'challageBtn' : 'addBookBtn'}.png`;
  }

  async enter() {
    if (!this.isKnown) await patiently(this.ui, PbServiceManager.mywordService.GetCurrentLearn);
    const { studyBookData: book } = this;
    return book ? openScreen('BookDetailDialog', book) : openScreen('SelectBookDialog');
  }

  async openWords() {
    const { studyBookData: book } = this;
    if (!book) return Tool.tip('请先选择教材进行学习');
    await wordLists.openBook(book);
  }
}
