import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { box, dialogPanel, picture } from '../../kit/panels';
import { speechBubble } from '../../kit/speech';

export class CommonSuccDialogUI extends layout(
  dialogPanel(
    { title: '标题', titleVar: 'titleTxt', width: 660, height: 443 },
    picture('', { var: 'petImg', x: 158, y: 344, width: 280, height: 280, anchorX: 0.5, anchorY: 1 }),
    box({ x: 282, y: 88 }, speechBubble({ textVar: 'petTxt', width: 340, height: 190 })),
    pillButton({ var: 'sureBtn', textVar: 'btnTxt', text: '确定', x: 330, y: 380 }),
  ),
) {}
