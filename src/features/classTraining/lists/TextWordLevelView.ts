/*
 * Shows the units of one book and starts a game for the unit and mode that were picked. A tap
 * passes the unit to ModeChoice, which comes back through startGame with the questions. The opener
 * supplies the units and may call updateView again while the dialog is open.
 */
import { fitDialog } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { WordEntrance } from '../../../core/PbConst';
import type { TextBookWordGameDataModule } from '../../../core/records/wordBook';
import { titleOf } from '../../../core/rules/bookNames';
import type { Curriculum } from '../../../core/textbookRecords';
import { fitText } from '../../../kit/runTime/fitText';
import { ModeChoice } from './ModeChoice';
import { showSets } from './showSets';
import { TextWordLevelViewUI } from './TextWordLevelViewUI';

/** The units of a textbook, each to be spelled in two ways. */
export class TextWordLevelView extends TextWordLevelViewUI {
  /**
   * Field initialisers run after super(), so the boxes that ModeChoice listens to exist by then.
   */
  private readonly choice = new ModeChoice(this, WordEntrance.bookword, (set, unit) =>
    this.startGame(set, unit),
  );

  constructor(
    units: readonly Curriculum[],
    private readonly gradeName: string,
    readonly bookId: number,
    private readonly bookName: string,
  ) {
    super();
    this.name = 'TextWordLevelView';
    fitDialog(this);
    this.titleTxt.text = `${titleOf(bookName)} ${gradeName}`;
    fitText(this.titleTxt, 290);
    this.closeBtn.on('click', this.close, this);
    this.updateView(units);
  }

  updateView(units: readonly Curriculum[]) {
    showSets(this.unitList, units);
    // The handler is replaced along with the list, so that an index refers to the units now shown.
    this.unitList.onCellTap = (index) => this.choice.offer(units[index]);
  }

  private async startGame(set: TextBookWordGameDataModule, { Name }: Curriculum) {
    const { gradeName, bookId, bookName } = this;
    const title = `${gradeName}/${titleOf(bookName)}/${Name}`;
    // The questions travel with the bookId added. If no game comes back, there is no source text
    // to set.
    const game = await openScreen('BookWordView', { ...set, bookId }, title, WordEntrance.bookword);
    game?.setSourceTxt(Name);
  }
}
