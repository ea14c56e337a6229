/*
 * Lays out a full screen with a cream panel that holds the word list, and a top bar with the way
 * back and the total.
 */
import { layout } from '../../../engine/layout/layout';
import { BELOW_BAR, backdrop, box, creamPanel, SCREEN } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { wordsToLearn } from '../../../widgets/wordRows/wordRow';

/**
 * BELOW_BAR brings y and height. The list is inset by 20 at each side, so it starts at 140 and is
 * 1020 wide.
 */
const PANEL = { x: 120, width: 1060, ...BELOW_BAR };

/** The words of a day. */
export class DayWordDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/newWordGame/Background.png'),
    creamPanel({ ...PANEL }),
    wordsToLearn({ x: PANEL.x + 20, y: PANEL.y + 24, width: PANEL.width - 40, height: PANEL.height - 52 }),
    box(
      { var: 'topsp' },
      wayBack('单词列表', 'titleImg', 400),
      box(
        { var: 'top_right' },
        title({ var: 'totalNumTxt', text: '共计0词', x: -40, y: 42, anchorX: 1, size: 28 }),
      ),
    ),
  ),
) {}
