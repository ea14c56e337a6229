/*
 * Describes a hidden cover with a shade, a hint and a close button. Each `var` names a member
 * through which the quiz code sizes, shows or moves that part.
 */
import { type MembersOf, node } from '../../engine/layout/description';
import type { GameNode } from '../../engine/node';
import { closeButton } from '../../kit/buttons';
import { box, MIDDLE } from '../../kit/panels';
import { label } from '../../kit/text';

/** Covers the screen while the words of a diamond bubble are answered. */
export const quizCover = box(
  { var: 'operateMask', x: 650, y: 350, anchorX: 0.5, anchorY: 0.5, visible: false, mouseEnabled: true },
  node('Rect', { var: 'operateShade', fillColor: '#0a2540', alpha: 0.6 }),
  label({
    var: 'operateTip',
    text: '答完单词才可以领取奖励哦~',
    size: 26,
    bold: true,
    visible: false,
    ...MIDDLE,
  }),
  closeButton({ var: 'closeOperateBtn' }),
);

/**
 * Derived from the description, so a renamed `var` shows up as a type error where it is used.
 */
export type QuizScreen = GameNode & MembersOf<typeof quizCover>;
