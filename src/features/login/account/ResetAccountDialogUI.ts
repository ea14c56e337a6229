import { layout } from '../../../engine/layout/layout';
import { button, pillButton } from '../../../kit/buttons';
import { dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { COLOR, TONE } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { friendsCard } from '../../../widgets/friendsCard';

/** Where the texts stand, beside the friends. */
const TEXT = { x: 580, anchorX: 0.5 };

/** To stay is the large and bright answer; to give the friends away takes a second look. */
export class ResetAccountDialogUI extends layout(
  dialogPanel(
    { title: '重要提醒', titleVar: 'titleTxt', width: 800, height: 520, foot: 156 },
    friendsCard(42, 70),
    label({
      text: '1小时内可以重新选择',
      color: COLOR.soft,
      ...TEXT,
      y: 308,
      size: 22,
    }),
    label({
      var: 'msgTxt',
      text: '喜欢他们吗？\n和他们继续冒险，还是重新选择角色和精灵？',
      ...TEXT,
      y: 92,
      width: 350,
      height: 200,
      size: 26,
      leading: 14,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
    pillButton({
      var: 'resetBtn',
      text: '重新选择',
      tone: 'blue',
      x: 150,
      y: 422,
      width: 190,
      height: 60,
      size: 26,
    }),
    button(
      TONE.green.skin,
      { var: 'okBtn', sizeGrid: '30,36,36,36', x: 500, y: 418, width: 400, height: 96 },
      picture('img/common/heart.png', { x: 52, y: 43, width: 60, height: 60, ...MIDDLE }),
      title({ text: '继续冒险', edge: TONE.green.edge, x: 224, y: 43, size: 42 }),
    ),
    label({ text: '(稍后可在设置中重选)', x: 500, y: 474, anchorX: 0.5, size: 22, color: COLOR.soft }),
  ),
) {}
