import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { box, creamPanel, SCREEN } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { LEAVE } from '../../kit/wording';
import {
  experienceBar,
  ground,
  lostGame,
  PRACTICE,
  playedWords,
  practicePlate,
  resultTip,
  rewardRow,
  wonGame,
} from './resultParts';

export class MywordResultUI extends layout(
  box(
    SCREEN,
    ground(),
    wonGame(experienceBar()),
    lostGame(),
    box(
      { var: 'missedBox', visible: false },
      practicePlate(),
      label({ text: '再看看', x: PRACTICE.x + 24, y: PRACTICE.y + PRACTICE.height / 2, anchorY: 0.5 }),
      label({
        ...{ var: 'missedTxt', x: PRACTICE.x + 108, y: PRACTICE.y + 6 },
        ...{ width: PRACTICE.width - 124, height: PRACTICE.height - 12 },
        ...{ font: FONT.word, bold: true, color: COLOR.wrong },
        ...{ align: 'center', valign: 'middle', wordWrap: true },
      }),
    ),
    box(
      { var: 'timeBox', x: 1002, y: 282, visible: false },
      creamPanel({ width: 230, height: 216 }),
      label({ text: '本次用时', x: 115, y: 42, anchorX: 0.5, anchorY: 0.5 }),
      title({ var: 'timeTxt', x: 115, y: 86 }),
      pillButton({ var: 'rankBtn', text: '排名', tone: 'blue', x: 115, y: 150, width: 160 }),
    ),
    rewardRow(),
    playedWords(),
    resultTip(),
    box(
      { var: 'learModeBtnBox', y: 615 },
      pillButton({
        var: 'spellBtn',
        textVar: 'leftLabel',
        text: '',
        tone: 'blue',
        width: 250,
      }),
      pillButton({ var: 'meanBtn', textVar: 'modeTxt', text: '', width: 260, height: 78 }),
      pillButton({ var: 'exitBtn', textVar: 'exitTxt', text: LEAVE, tone: 'blue', width: 180 }),
    ),
    pillButton({ var: 'sureBtn', text: LEAVE, x: 650, y: 615, width: 240, height: 78 }),
  ),
) {}
