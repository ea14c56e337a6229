/*
 * Builds the result dialog from parts shared through resultParts and boxes written here, joined
 * into one tree whose vars become members of the view. Nothing here chooses between victory and
 * defeat: functions such as showOutcome, showRewards and showFight take the view and fill in
 * texts, widths and visibility.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { box, SCREEN } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { heading, label } from '../../kit/text';
import {
  experienceBar,
  fightNotes,
  ground,
  lostGame,
  playedWords,
  resultTip,
  rewardRow,
  wonGame,
} from './resultParts';

/**
 * Each ending is split over two boxes: winBox and loseBox carry the pet and its surroundings, win
 * and lose the contents laid over them. showOutcome switches only winBox and loseBox, so win and
 * lose must be switched separately. The three buttons have no x or caption here because lineUp
 * sets both.
 */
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
      playedWords(),
      resultTip(),
      label({
        var: 'settlingTxt',
        x: 650,
        y: 390,
        width: 400,
        anchorX: 0.5,
        anchorY: 0.5,
        visible: false,
        size: 30,
        leading: 8,
        align: 'center',
        wordWrap: true,
      }),
      box(
        { var: 'fingerBox', x: 650, y: 392, visible: false },
        label({ text: '本次用时：', x: -10, anchorX: 1, size: 30 }),
        heading({ var: 'fingerCurrentTxt', x: 0, y: 18, size: 42, anchorX: 0 }),
        label({ var: 'fingerBestTxt', y: 64, anchorX: 0.5, size: 26, color: COLOR.soft }),
      ),
      fightNotes(),
    ),
    box(
      { var: 'lose', visible: false },
      node('Rect', {
        x: 518,
        y: 456,
        width: 492,
        height: 96,
        radius: 30,
        fillColor: COLOR.page,
        alpha: 0.85,
      }),
      label({ text: '先练一练，\n再来挑战', x: 560, y: 504, anchorY: 0.5, size: 28, leading: 4 }),
      button('img/newResult/mode3.png', { var: 'goCopyBtn', x: 800, y: 504 }),
      button('img/newResult/mode1.png', { var: 'goGroupBtn', x: 920, y: 504 }),
    ),
    pillButton({ var: 'leftBtn', textVar: 'leftLabel', text: '', size: 34, y: 615, visible: false }),
    pillButton({ var: 'middleBtn', textVar: 'middleLabel', text: '', size: 34, y: 615, visible: false }),
    pillButton({ var: 'rightBtn', textVar: 'rightLabel', text: '', size: 34, y: 615, visible: false }),
  ),
) {}
