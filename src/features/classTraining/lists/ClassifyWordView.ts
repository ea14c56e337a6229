/*
 * Shows the classes of words and starts a game with the one that is tapped. A tap goes to
 * ModeChoice, which hands back the set with the chosen mode, and that mode decides which game
 * opens. The list is fetched at the start and again whenever the message arrives that the
 * constructor listens for.
 */
import { fitDialog } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { WordEntrance } from '../../../core/PbConst';
import type { TextBookWordGameDataModule } from '../../../core/records/wordBook';
import { TrainingMode } from '../../../core/rules/trainingMode';
import { SOURCE_CODE } from '../../../core/rules/wordPlay/sources';
import type { Curriculum } from '../../../core/textbookRecords';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { quietMusic } from '../../../sound/soundSettings';
import { ClassifyWordViewUI } from './ClassifyWordViewUI';
import { ModeChoice } from './ModeChoice';
import { showSets } from './showSets';

const SOURCE = '线下分类';

/** Words that belong together, whatever book they are in: to be spelled, or their meanings picked. */
export class ClassifyWordView extends ClassifyWordViewUI {
  private readonly choice = new ModeChoice(this, WordEntrance.typeword, (set, { Name }) =>
    this.startGame(set, Name.trim()),
  );

  constructor() {
    super();
    this.name = 'ClassifyWordView';
    fitDialog(this);
    quietMusic(this);
    this.closeBtn.on('click', this.close, this);
    MessageManager.addMessage('CLOSER_TYPEWORD_RESPONSE_MSG', this, this.refresh);
    this.refresh();
  }

  private async refresh() {
    // Without an answer the list stays as it was.
    const answer = await PbServiceManager.wordService.wordTypeGradeListRequest(this);
    if (answer) this.showClasses(answer.Data.List);
  }

  private showClasses(classes: readonly Curriculum[]) {
    showSets(this.typewordList, classes);
    // Set anew with each list, so that an index always points into the classes on show.
    this.typewordList.onCellTap = (index) => this.choice.offer(classes[index]);
  }

  private async startGame(set: TextBookWordGameDataModule, title: string) {
    // Picking meanings needs the words taken apart into lists; spelling takes the set as it is and
    // splits it itself.
    const game =
      set.gameMode === TrainingMode.Meaning
        ? await openScreen('ListenAndPick', SOURCE_CODE.classified, set.sgId, wordSetOf(set))
        : await openScreen('BookWordView', set, title, WordEntrance.typeword);
    game?.setSourceTxt(SOURCE);
  }
}

/**
 * Words and meanings are matched by position: "cat|dog" becomes two Words, and Symbols gets two
 * entries as well, to keep the lists equally long.
 */
function wordSetOf({ word, wordCn, wordAlso }: TextBookWordGameDataModule) {
  const Words = word.split('|');
  return { Words, WordsCn: wordCn.split('|'), WordsAlso: wordAlso, Symbols: Words.map(() => '') };
}
