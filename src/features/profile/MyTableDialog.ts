import { fitDialog } from '../../app/fit';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { MyTableDialogUI, STEP } from './MyTableDialogUI';

/** The table of the stages counts 36 for each of them. */
const SCALE = STEP / 36;
/** Where a bar stands alone, and where the player's stands beside it. */
const [ALONE, BESIDE] = [39, 18];

/** How many words the player knows, beside what each stage of school asks for. */
export class MyTableDialog extends MyTableDialogUI {
  constructor(studyNum = 0) {
    super();
    this.name = 'MyTableDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    const stages = GameData.wordQuantityDataModule;
    this.numList.show([...stages].reverse(), ({ numTxt }, { num }) => {
      numTxt.text = `${num}`;
    });
    this.vocabularyList.show(stages, ({ vocabularyNum }, { num }) => {
      vocabularyNum.text = `${num}`;
    });
    const next = stages.find(({ num }) => num > studyNum) ?? stages[stages.length - 1];
    this.gradeList.show(stages, (cell, stage) => {
      const { grade, num, width } = stage;
      const height = width * SCALE;
      const own = stage === next ? Math.min(studyNum / num, 1) * height : 0;
      cell.nameTxt.text = grade;
      assign(cell.quantityTxt, { x: stage === next ? BESIDE : ALONE, height });
      cell.currentTxt.height = own;
      assign(cell.numTxt, { text: stage === next ? `${studyNum}` : '', y: cell.currentTxt.y - own - 20 });
    });
  }
}
