/*
 * Describes the subscription panel: a code card above two centred lines of text. The card gets no
 * picture here; ReportCodeDialog sets the skin of `reportCode` from base64 text.
 */
import { layout } from '../../../engine/layout/layout';
import { codeCard } from '../../../kit/codeCard';
import { dialogPanel } from '../../../kit/panels';
import { label } from '../../../kit/text';

export class ReportCodeDialogUI extends layout(
  dialogPanel(
    { title: '订阅学习周报', titleVar: 'titleTxt', width: 560, height: 530, foot: 32 },
    codeCard({ name: 'reportCode' }, { x: 134, y: 84, size: 260 }),
    label({ text: '微信扫码订阅学习报告', x: 280, y: 396, anchorX: 0.5, size: 28, bold: true }),
    label({ text: '每周一早上9点推送报告', x: 280, y: 440, anchorX: 0.5, size: 22, color: '#a8743c' }),
  ),
) {}
