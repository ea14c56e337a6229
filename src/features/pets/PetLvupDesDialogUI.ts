import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../kit/panels';
import { label, title } from '../../kit/text';

/** One thing that evolution asks for, and where it comes from. */
export class PetLvupDesDialogUI extends layout(
  dialogPanel(
    { title: '进化条件', width: 680, height: 440 },
    picture('img/common/itemBg1.png', { x: 64, y: 110, width: 150, height: 150 }),
    picture('', { var: 'propIcon', x: 139, y: 178, width: 104, height: 104, ...MIDDLE }),
    title({ var: 'numTxt', x: 139, y: 244, size: 30 }),
    label({ text: '需要条件：', x: 244, y: 98, size: 24 }),
    box({ var: 'propBox', x: 244, y: 138 }),
    label({ var: 'sourceTxt', x: 244, y: 190, width: 380, size: 25, leading: 8, wordWrap: true }),
    pillButton({ var: 'getBtn', text: '前往获得', tone: 'blue', x: 340, y: 376, width: 230 }),
  ),
) {}
