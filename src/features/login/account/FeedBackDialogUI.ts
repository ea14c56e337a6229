/*
 * Lays out a writing sheet with a button to send it, for FeedBackDialog to fill with behaviour.
 */
import { layout } from '../../../engine/layout/layout';
import { closeButton, pillButton } from '../../../kit/buttons';
import { dialogPanel } from '../../../kit/panels';
import { post, writingSheet } from './feedbackParts';

/**
 * The panel's own closing is switched off with closes: false; returnBtn takes its place at the top
 * right corner, and FeedBackDialog has to connect it.
 */
export class FeedBackDialogUI extends layout(
  dialogPanel(
    { title: '意见反馈', titleVar: 'titleTxt', width: 740, height: 505, closes: false },
    writingSheet('nameTxt', '写下您宝贵的意见', { x: 44, y: 80, width: 652, height: 290 }),
    post({ x: 370, y: 446, apart: 540, scale: 0.8 }),
    pillButton({ var: 'okBtn', text: '完成', x: 370, y: 442 }),
    closeButton({ var: 'returnBtn', x: 732, y: 4 }),
  ),
) {}
