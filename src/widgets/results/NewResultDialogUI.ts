import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { box, SCREEN } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import {
  experienceBar,
  fightNotes,
  ground,
  lostGame,
  practicePlate,
  resultTip,
  rewardRow,
  wonGame,
} from './resultParts';

export class NewResultDialogUI extends layout(
  box(
    SCREEN,
    ground(),
    wonGame(),
    lostGame(),
    box(
      { var: 'win' },
      experienceBar(),
      rewardRow(),
      resultTip(),
      label({
        ...{ var: 'settlingTxt', x: 650, y: 390, width: 400, anchorX: 0.5, anchorY: 0.5, visible: false },
        ...{ size: 30, leading: 8, align: 'center', wordWrap: true },
      }),
      box(
        { var: 'fingerBox', x: 650, y: 392, visible: false },
        label({ text: '本次用时：', x: -10, anchorX: 1, size: 30 }),
        title({ var: 'fingerCurrentTxt', x: 0, y: 18, size: 42, anchorX: 0 }),
        label({ var: 'fingerBestTxt', y: 64, anchorX: 0.5, size: 26, color: COLOR.soft }),
      ),
      fightNotes(),
    ),
    box(
      { var: 'lose', visible: false },
      practicePlate(),
      label({ text: '先练一练，\n再来挑战', x: 552, y: 498, anchorY: 0.5, size: 24, leading: 4 }),
      button('img/newResult/mode3.png', { var: 'goCopyBtn', x: 748, y: 498 }),
      button('img/newResult/mode1.png', { var: 'goGroupBtn', x: 852, y: 498 }),
    ),
    pillButton({ var: 'leftBtn', textVar: 'leftLabel', text: '', y: 615, visible: false }),
    pillButton({ var: 'middleBtn', textVar: 'middleLabel', text: '', y: 615, visible: false }),
    pillButton({ var: 'rightBtn', textVar: 'rightLabel', text: '', y: 615, visible: false }),
  ),
) {}
