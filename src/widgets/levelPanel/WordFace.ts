import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { Tool } from '../../app/Tool';
import { writeMessage } from '../../kit/message';
import { PbServiceManager } from '../../service/PbServiceManager';
import { exportUnit } from '../exportWords';
import { showWordImage } from '../wordRows/wordImage';
import { type LevelDetailPanelUI, WORD_ROOM } from './LevelDetailPanelUI';
import type { ListedWord, StudyUnit } from './unit';

/** The words of the unit. Each leads to its card and to its page, and all of them onto paper. */
export class WordFace {
  private words: readonly ListedWord[] = [];
  /** The word that is being looked up: of several that are tapped, the last counts. */
  private lookup?: { Word: string };
  private isExporting = false;

  constructor(
    private readonly panel: LevelDetailPanelUI,
    private readonly unit: () => StudyUnit | undefined,
  ) {
    panel.wordList.onCellTap = (index, hit) => {
      this.lookUp(this.words[index].Word, hit === 'learnBox' ? 'WordDetailsDialog' : 'WordSearchView');
    };
    panel.exportBtn.on('click', this.export, this);
  }

  show(words: readonly ListedWord[]) {
    this.words = words;
    this.panel.wordList.show(words, (cell, { Word }) => {
      cell.wordTxt.width = 2 * (showWordImage(cell, Word) ? WORD_ROOM.besidePicture : WORD_ROOM.alone);
      writeMessage(cell.wordTxt, Word);
    });
    this.panel.wordNumTxt.text = `导出词表(${words.length}词)`;
  }

  /** The word page that is on its way won't open any more. */
  forgetLookup() {
    this.lookup = undefined;
  }

  private async lookUp(Word: string, screen: 'WordDetailsDialog' | 'WordSearchView') {
    if (this.lookup?.Word === Word) return;
    const lookup = { Word };
    this.lookup = lookup;
    const answer = await patiently(lookup, PbServiceManager.mywordService.gameWord, lookup);
    if (this.lookup !== lookup) return;
    this.lookup = undefined;
    if (this.isExporting || !answer) return;
    if (answer.Data?.Word) openScreen(screen, answer.Data);
    else Tool.tip('未查找到结果');
  }

  private async export() {
    const unit = this.unit();
    if (!unit || this.isExporting) return;
    this.isExporting = true;
    const preview = await exportUnit(unit, this.words);
    if (preview) preview.closeHandler = () => this.exported();
    else this.exported();
  }

  private exported() {
    this.isExporting = false;
  }

  dispose() {
    this.forgetLookup();
    this.panel.exportBtn.off('click', this.export, this);
  }
}
