/*
 * Lays out the preview dialog: a framed place for the film with the start button below it.
 */
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, picture } from '../../../kit/panels';

/**
 * The frame adds 24 and 30 to this size and begins 12 before the film, which leaves a rim of 12,
 * and 18 at the bottom.
 */
const VIDEO = { width: 602, height: 374 };

export class PronouncePreViewUI extends layout(
  dialogPanel(
    { title: '趣味配音', titleVar: 'titleTxt', width: 720, height: 570 },
    picture('img/pronounce/框.png', {
      x: 47,
      y: 68,
      width: VIDEO.width + 24,
      height: VIDEO.height + 30,
      sizeGrid: '24,24,30,24',
    }),
    box({ var: 'videoSp', x: 59, y: 80, ...VIDEO }),
    pillButton({ var: 'startBtn', text: '开始配音', x: 360, y: 520, width: 240 }),
  ),
) {}
