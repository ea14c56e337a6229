/*
 * Lays out the result of a game as two alternative boxes, one for a win and one for a loss, above
 * a shared row of three pill buttons. The winning side is visible at first and the losing one
 * hidden, so whoever shows a loss has to switch the boxes itself.
 */
import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../kit/buttons';
import { box, SCREEN, shade } from '../kit/panels';
import { title } from '../kit/text';
import { experienceBar, OUTCOME, rewardRow } from './resultParts';

/**
 * Shades the screen and edges the texts; `resultParts` has its own constant of the same value, so
 * a new colour has to be set in both places.
 */
const NIGHT = '#0a2540';

/** Where the left and the middle button stand when they are alone. */
export const LOST_PAIR = [530, 780];

/**
 * The three pill buttons stand 250 apart (400, 650, 900), and `LOST_PAIR` keeps that distance for
 * two of them (530, 780).
 */
export class NewResultDialogUI extends layout(
  'ui.newWordGame.NewResultDialogUI',
  box(
    SCREEN,
    shade(NIGHT, 0.75),
    box({ var: 'winBox' }, box({ var: 'winAniBox', ...OUTCOME })),
    box(
      { var: 'win' },
      experienceBar(),
      rewardRow(),
      title({
        var: 'tipsTxt',
        x: 650,
        y: 560,
        size: 24,
        edge: NIGHT,
        visible: false,
      }),
    ),
    box(
      { var: 'lose', visible: false },
      box({ var: 'loseAniBox', x: 650, y: 230 }),
      title({ text: '先练一练，再来挑战', x: 650, y: 400, size: 28, edge: NIGHT }),
      button('img/wordGame/mode3.png', { var: 'goCopyBtn', x: 580, y: 475 }),
      button('img/wordGame/mode1.png', { var: 'goGroupBtn', x: 720, y: 475 }),
    ),
    pillButton({
      var: 'leftBtn',
      textVar: 'leftLabel',
      text: '再战一次',
      tone: 'green',
      x: 400,
      y: 615,
      width: 210,
    }),
    pillButton({
      var: 'middleBtn',
      textVar: 'middleLabel',
      text: '组合模式',
      x: 650,
      y: 615,
      width: 250,
      height: 78,
    }),
    pillButton({
      var: 'rightBtn',
      textVar: 'rightLabel',
      text: '关卡列表',
      tone: 'blue',
      x: 900,
      y: 615,
      width: 210,
    }),
  ),
) {}
