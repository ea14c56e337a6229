import { fitDialog } from '../../app/fit';
import { GameData } from '../../core/GameData';
import { heightOf, stageAhead } from '../../core/rules/schoolStages';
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
    const next = stageAhead(studyNum);
    const ahead = next.num - studyNum;
    this.toldTxt.text =
      ahead > 0
        ? `已经学了${studyNum}个词，离${next.grade}的目标还差${ahead}个`
        : `已经学了${studyNum}个词，达到${next.grade}的目标啦！`;
    const own = SCALE * heightOf(studyNum);
    this.gradeList.show(stages, (cell, stage) => {
      const isOwn = stage === next;
      cell.nameTxt.text = stage.grade;
      assign(cell.quantityTxt, { x: isOwn ? BESIDE : ALONE, height: SCALE * stage.width });
      cell.currentTxt.height = isOwn ? own : 0;
      assign(cell.numTxt, { text: isOwn ? `${studyNum}` : '', y: cell.currentTxt.y - own - 20 });
    });
  }
}
