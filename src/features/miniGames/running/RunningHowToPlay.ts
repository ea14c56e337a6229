/*
 * Builds the help dialog of the running game from a picture, rows of rules and one button. A click
 * on the button calls the dialog's own close.
 */
import { fitDialog } from '../../../app/fit';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { dialogPanel, picture } from '../../../kit/panels';
import { label } from '../../../kit/text';
import { FOLDER } from './RunningGameViewUI';

/**
 * One row each, 38 apart: the first at 270, the fourth at 384, which leaves room before the button
 * at 482.
 */
const LINES = [
  '点击或者触摸跑道（或使用上下方向键）控制人物上或者下。',
  '躲避障碍物并且选择正确的门通过。',
  '收集更多金币以获得高分。',
  '收集所有三颗星星，逃出地牢取得胜利。',
];

class RunningHowToPlayUI extends layout(
  dialogPanel(
    { title: '怎么玩', width: 760, height: 540, closes: false },
    picture(`${FOLDER}/desImg.png`, { x: 380, y: 82, anchorX: 0.5 }),
    ...LINES.map((text, i) => label({ text, x: 380, y: 270 + i * 38, size: 23, anchorX: 0.5 })),
    pillButton({ var: 'playBtn', text: '开始', x: 380, y: 482 }),
  ),
) {}

/** The dialog before each run. Its end is the start of the run. */
export class RunningHowToPlay extends RunningHowToPlayUI {
  constructor() {
    super();
    this.name = 'RunningHowToPlay';
    fitDialog(this);
    this.playBtn.on('click', this.close, this);
  }
}
