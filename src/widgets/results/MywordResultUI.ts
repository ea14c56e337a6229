/*
 * Lays out the result of a word mode as a base class whose named parts MywordResult fills. The box
 * of the time starts hidden, and the buttons for the ways on have no text yet.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { box, creamPanel, SCREEN } from '../../kit/panels';
import { heading, label } from '../../kit/text';
import { LEARN_ON } from '../../kit/wording';
import { experienceBar, ground, lostGame, playedWords, resultTip, rewardRow, wonGame } from './resultParts';

/**
 * The three buttons have no x either, as lineUp places them once their order is known. sureBtn
 * shares their height, 615, because it appears in place of their box.
 */
export class MywordResultUI extends layout(
  box(
    SCREEN,
    ground(),
    wonGame(experienceBar()),
    lostGame(),
    box(
      { var: 'timeBox', x: 1002, y: 282, visible: false },
      creamPanel({ width: 230, height: 216 }),
      label({ text: '本次用时', x: 115, y: 42, anchorX: 0.5, anchorY: 0.5 }),
      heading({ var: 'timeTxt', x: 115, y: 86 }),
      pillButton({ var: 'rankBtn', text: '排名', tone: 'blue', x: 115, y: 150, width: 160 }),
    ),
    rewardRow(),
    playedWords(),
    resultTip(),
    box(
      { var: 'learModeBtnBox', y: 615 },
      pillButton({ var: 'spellBtn', textVar: 'leftLabel', text: '', size: 34 }),
      pillButton({ var: 'meanBtn', textVar: 'modeTxt', text: '', size: 34 }),
      pillButton({ var: 'exitBtn', textVar: 'exitTxt', text: '', size: 34 }),
    ),
    pillButton({ var: 'sureBtn', text: LEARN_ON, x: 650, y: 615, width: 270, height: 88, size: 34 }),
  ),
) {}
