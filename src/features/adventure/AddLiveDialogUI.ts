import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { dialogPanel, MIDDLE, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, styledText, title } from '../../kit/text';

export class AddLiveDialogUI extends layout(
  dialogPanel(
    { title: '体力购买', width: 600, height: 505, closes: false },
    button('img/common/问题.png', { var: 'infoBtn', x: 512, y: 102, width: 60, height: 60 }),
    node('Circle', { x: 300, y: 154, radius: 72, fillColor: '#ffe7b8' }),
    picture('img/common/alive.png', { x: 300, y: 146, width: 124, height: 124, ...MIDDLE }),
    title({ text: '30', x: 352, y: 204, size: 44 }),
    styledText({ var: 'leftTxt', x: 300, y: 262, font: 'Microsoft YaHei', fontSize: 26, ...MIDDLE }),
    label({ var: 'priceTxt', text: '消耗：10', x: 280, y: 312, size: 30, font: FONT.title, ...MIDDLE }),
    picture('img/common/金币.png', { x: 372, y: 312, width: 44, height: 44, ...MIDDLE }),
    label({ var: 'waitTxt', x: 300, y: 362, size: 24, color: COLOR.soft, ...MIDDLE }),
    pillButton({ var: 'exitBtn', text: '退出', tone: 'blue', x: 176, y: 442 }),
    pillButton({ var: 'buyBtn', text: '购买', tone: 'orange', x: 424, y: 442 }),
  ),
) {}
