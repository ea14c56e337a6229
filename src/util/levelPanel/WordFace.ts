/*
 * Drives the word list of a unit inside the level panel. A tap on a word asks the server, and the
 * reply comes back as a message that opens the word's page; the export button hands the whole list
 * to a preview. Two flags keep either from being started twice, and `dispose` takes back the
 * button listener and the message.
 */
import type { WordDetail } from '../../core/wordRecords';
import type { Cell } from '../../engine/list/list';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { LevelDetailPanelUI } from '../../ui/common/LevelDetailPanelUI';
import { openScreen } from '../openScreen';
import { Tool } from '../Tool';
import type { ListedWord } from './unit';

const ANSWER = 'Classification_Word';

/** The words of the unit. Each leads to its page, and all of them onto paper. */
export class WordFace {
  words: readonly ListedWord[] = [];
  private isSearching = false;
  private isExporting = false;

  constructor(
    private readonly panel: LevelDetailPanelUI,
    /** Word modes ask for words too; then the panel is hidden, and keeps silent. */
    private readonly isHidden: () => boolean,
    private readonly sheet: () => { title: string; source: object },
  ) {
    // The index is looked up in `words`, so the list on the panel has to keep the same order;
    // `show` sets both from one array.
    panel.wordList.onCellTap = (index, _record, hit) => {
      if (hit === 'learnBox') this.lookUp(this.words[index].Word);
    };
    panel.wordList.renderHandler = showWord;
    panel.exportBtn.on('click', this.export, this);
    MessageManager.addMessage(ANSWER, 'LevelDetailPanel', this.showPage, this);
  }

  show(words: readonly ListedWord[]) {
    this.words = words;
    this.panel.wordList.array = words;
    this.panel.wordNumTxt.text = `导出词表(${words.length}词)`;
  }

  private lookUp(word: string) {
    if (this.isSearching) return;
    this.isSearching = true;
    // This callback just allows the next search. The page itself is opened by `showPage`, which
    // hears the message.
    PbServiceManager.mywordService.gameWord(word, () => {
      this.isSearching = false;
    });
  }

  private showPage(word: WordDetail | null) {
    // Before the checks, so that a reply which isn't shown still ends the search.
    this.isSearching = false;
    if (this.isHidden() || this.isExporting) return;
    if (word?.Word) openScreen('WordDetailsDialog', word);
    else Tool.tip('未查找到结果');
  }

  private async export() {
    if (!this.words.length) return Tool.tip('没有可导出的单词');
    if (this.isExporting) return;
    this.isExporting = true;
    const { title, source } = this.sheet();
    const preview = await openScreen('ExportPreviewDialog', ...([this.words, title, source] as never[]));
    // The export counts as running until the preview is closed, and until then replies open no
    // word page.
    if (preview) preview.closeHandler = () => this.exported();
    else this.exported();
  }

  private exported() {
    this.isExporting = false;
  }

  dispose() {
    this.panel.exportBtn.off('click', this.export, this);
    // Message and name have to match those of `addMessage` in the constructor.
    MessageManager.removeMessage(ANSWER, 'LevelDetailPanel');
  }
}

const showWord = (cell: Cell) => {
  const name = cell.child('wordTxt');
  if (name) Object.assign(name, { text: cell.record.Word });
};
