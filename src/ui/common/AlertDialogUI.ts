/*
 * Lays out a message dialog whose only button here is `okBtn`. Title, message and button caption
 * are defaults, each with a variable of its own through which other texts can be set.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../kit/buttons';
import { dialogPanel } from '../kit/panels';
import { label } from '../kit/text';

export class AlertDialogUI extends layout(
  'ui.common.AlertDialogUI',
  dialogPanel(
    { title: '说明', titleVar: 'titleTxt', width: 640, height: 373, foot: 102, closes: false },
    label({
      var: 'msgTxt',
      text: '道具使用成功',
      ...{ x: 50, y: 72, width: 540, height: 188 },
      size: 28,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
    pillButton({ var: 'okBtn', textVar: 'okTxt', text: '确定', x: 320, y: 314 }),
  ),
) {}
