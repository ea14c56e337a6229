import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { dialogPanel, picture } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label } from '../../kit/text';

const line = { x: 330, anchorX: 0.5, anchorY: 0.5 };

export class MicrophoneDialogUI extends layout(
  dialogPanel(
    { title: '打开麦克风', width: 660, height: 412 },
    label({ ...line, text: '用户拒绝麦克风权限。', size: 22, color: COLOR.soft, y: 86 }),
    picture('img/pronounce/allow.png', { ...line, y: 180, scaleX: 0.85, scaleY: 0.85 }),
    label({ ...line, text: '点开网址旁边的小图标，打开麦克风，就能朗读啦！', size: 24, bold: true, y: 280 }),
    pillButton({ var: 'okBtn', text: '确定', x: 330, y: 349 }),
  ),
) {}
