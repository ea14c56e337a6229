/*
 * Compares a number of known words with the goals of the school stages. The goals from GameData
 * fill the table's number row, stageAhead picks the stage that the sentence speaks of, and
 * showStages puts the same number on the chart laid out in MyTableDialogUI.
 */
import { fitDialog } from '../../app/fit';
import { GameData } from '../../core/GameData';
import { stageAhead } from '../../core/rules/schoolStages';
import { playersPet } from '../../figures/playersPet';
import { showStages } from '../../widgets/schoolChart';
import { MyTableDialogUI, STEP } from './MyTableDialogUI';

/** How many words the player knows, beside what each stage of school asks for. */
export class MyTableDialog extends MyTableDialogUI {
  constructor(studyNum = 0) {
    super();
    this.name = 'MyTableDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    const stages = GameData.wordQuantityDataModule;
    this.vocabularyList.show(stages, ({ vocabularyNum }, { num }) => {
      vocabularyNum.text = `${num}`;
    });
    const next = stageAhead(studyNum);
    // Zero or less counts as reached: with a goal of 600, knowing 450 words leaves 150 to go,
    // while 600 brings the congratulation.
    const ahead = next.num - studyNum;
    this.toldTxt.text =
      ahead > 0
        ? `已经学了${studyNum}个词，离${next.grade}的目标还差${ahead}个`
        : `已经学了${studyNum}个词，达到${next.grade}的目标啦！`;
    this.petBox.addChild(playersPet(0.7));
    showStages(this, studyNum, STEP);
  }
}
