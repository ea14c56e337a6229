/*
 * Looks up typed words and keeps the found ones in a history list. The button and the Enter key
 * both lead to `searchTyped`, while a tap on a history row searches for that word directly. A
 * successful search adds to the history, and after that, as after a removal, `showHistory` draws
 * the list again.
 */
import { keepFit } from '../../../app/fit';
import type { KeyEvent } from '../../../engine/keys';
import { stage } from '../../../engine/stage';
import { writeMessage } from '../../../kit/message';
import { collect, followCollection, isCollected } from '../../../widgets/collection';
import { openWordDetail } from '../../../widgets/openWordDetail';
import { SearchDialogUI } from './SearchDialogUI';
import { SearchHistory } from './searchHistory';

const ENTER = 13;

/** The dictionary. Words that were found stay in its history. */
export class SearchDialog extends SearchDialogUI {
  private readonly history = new SearchHistory();

  constructor() {
    super();
    this.name = 'SearchDialog';
    this.closeBtn.on('click', this.close, this);
    this.searchBtn.on('click', this.searchTyped, this);
    // Listens on the stage, so key presses made elsewhere arrive too; `onKey` therefore acts only
    // while the input field has the focus.
    stage.on('keydown', this.onKey, this);
    this.clearAllBox.on('click', this.clearAll, this);
    // Stars depend on the collection, which can change without the history changing.
    followCollection(this, () => this.historyList.refresh());
    keepFit(this);
    this.showHistory();
  }

  private onKey({ keyCode }: KeyEvent) {
    if (keyCode === ENTER && this.wordInput.focus) this.searchTyped();
  }

  private searchTyped() {
    this.wordInput.focus = false;
    this.search(this.wordInput.text);
  }

  /** The history holds the word as the server writes it. */
  private async search(word: string) {
    if (!word) return;
    const found = await openWordDetail(word);
    // The dialog may have been closed during the wait. In that case, or when nothing was found,
    // the history stays as it was.
    if (!found || this.isClose) return;
    // Uses the spelling of the answer, not the typed text, so the row later searches for that
    // form.
    this.history.add(found.Word, found.Cn);
    this.showHistory();
  }

  private showHistory() {
    const { historyList, history } = this;
    const { words } = history;
    this.emptyBox.visible = !words.length;
    this.clearAllBox.visible = words.length > 0;
    historyList.show(words, (cell, { Word, Cn }) => {
      const isStarred = isCollected(Word);
      cell.bg.skin = `img/common/comlistBg${isStarred ? '_s' : ''}.png`;
      cell.star.skin = `img/common/star${isStarred ? '' : '_g'}.png`;
      writeMessage(cell.wordTxt, Word);
      writeMessage(cell.cnTxt, Cn, 24);
    });
    // Set anew with each drawing, because it closes over the `words` just shown, to which the
    // tapped index refers.
    historyList.onCellTap = (index, part) => {
      const { Word } = words[index];
      // The names are the `var`s in the row's layout. A tap on any other part of the row searches
      // for the word again.
      if (part === 'star') collect(Word);
      else if (part === 'clearBtn') this.remove(Word);
      else this.search(Word);
    };
  }

  private remove(word: string) {
    this.history.remove(word);
    this.showHistory();
  }

  private clearAll() {
    this.history.clear();
    this.showHistory();
  }
}
