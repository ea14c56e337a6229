/*
 * Lays out a titled panel with a pet beside a speech bubble. CommonSuccDialog replaces the title
 * and the speech and fills `petBox`, but leaves the button's text as it stands here.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { box, dialogPanel } from '../../kit/panels';
import { speechBubble } from '../../kit/speech';

export class CommonSuccDialogUI extends layout(
  dialogPanel(
    { title: '标题', titleVar: 'titleTxt', width: 660, height: 443 },
    box({ var: 'petBox', x: 158, y: 336 }),
    box({ x: 282, y: 88 }, speechBubble({ textVar: 'petTxt', width: 340, height: 190 })),
    pillButton({ var: 'sureBtn', textVar: 'btnTxt', text: '确定', x: 330, y: 380 }),
  ),
) {}
