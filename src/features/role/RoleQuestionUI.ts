/*
 * Lays out the question in a panel with two buttons, of which the agreeing one is larger.
 * RoleQuestion listens to cancelBtn and okBtn; the boxes it fills aren't declared here but come
 * with the nested pieces.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { dialogPanel } from '../../kit/panels';
import { label } from '../../kit/text';
import { friendsCard } from '../../widgets/friendsCard';

export class RoleQuestionUI extends layout(
  dialogPanel(
    { title: '提示', width: 640, height: 544, closes: false },
    label({ text: '确定选择这个角色吗？', x: 320, y: 80, anchorX: 0.5, size: 30, bold: true }),
    friendsCard(154, 130),
    pillButton({ var: 'cancelBtn', text: '再考虑下', tone: 'blue', x: 188, y: 481, width: 180 }),
    pillButton({
      var: 'okBtn',
      text: '确定选择',
      tone: 'green',
      x: 436,
      y: 478,
      width: 240,
      height: 76,
      size: 36,
    }),
  ),
) {}
