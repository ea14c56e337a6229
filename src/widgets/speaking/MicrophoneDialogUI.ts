/*
 * Lays out the microphone dialog; its subclass fills in the picture and both texts by their `var`
 * names.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { dialogPanel, picture } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label } from '../../kit/text';

/**
 * Shared by the picture and the labels: 330 is half the panel's width of 660, so they are centred.
 */
const line = { x: 330, anchorX: 0.5, anchorY: 0.5 };

export class MicrophoneDialogUI extends layout(
  dialogPanel(
    { title: '打开麦克风', width: 660, height: 480 },
    picture('img/pronounce/allow.png', { ...line, var: 'helpImg', y: 170 }),
    label({ ...line, var: 'helpTxt', size: 26, bold: true, y: 290 }),
    label({ ...line, var: 'goOnTxt', size: 22, color: COLOR.soft, y: 334 }),
    pillButton({ var: 'okBtn', text: '确定', x: 330, y: 417 }),
  ),
) {}
