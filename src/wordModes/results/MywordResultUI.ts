/*
 * Lays out the result screen: a won and a lost half, a time box with a ranking button, the rewards
 * and the buttons that lead on. The lost half and the time box start hidden, and the var names are
 * the handles by which code fills and switches the parts.
 */
import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { box, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';
import { experienceBar, ground, lostGame, rewardRow, wonGame } from './resultParts';

const NIGHT = '#0a2540';

/**
 * sureBtn lies at 650, 615, almost on top of meanBtn at 650, 600, so just one of them can be on
 * show.
 */
export class MywordResultUI extends layout(
  box(
    SCREEN,
    ground(),
    wonGame(experienceBar()),
    lostGame(),
    box(
      { var: 'timeBox', x: 650, y: 356, visible: false },
      title({ var: 'timeTxt', x: -80, size: 28, anchorX: 0 }),
      pillButton({ var: 'rankBtn', text: '排名', tone: 'blue', x: 120, width: 120, height: 60, size: 26 }),
    ),
    rewardRow(),
    box(
      { var: 'learModeBtnBox', y: 600 },
      pillButton({
        var: 'spellBtn',
        textVar: 'leftLabel',
        text: '朗读模式练习',
        tone: 'blue',
        x: 500,
        width: 270,
      }),
      pillButton({ var: 'meanBtn', textVar: 'modeTxt', text: '', x: 650, width: 300, height: 78 }),
      button(
        '',
        { var: 'exitBtn', x: 650, y: 72, width: 220, height: 60 },
        title({ var: 'exitTxt', text: '退出', x: 110, y: 30, size: 26, edge: NIGHT }),
      ),
    ),
    pillButton({ var: 'sureBtn', text: '确定', x: 650, y: 615, width: 240, height: 78 }),
  ),
) {}
