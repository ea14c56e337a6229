import { redDot } from '../../../kit/badges';
import { pillButton } from '../../../kit/buttons';
import { entry } from '../../../kit/entry';
import { box, picture } from '../../../kit/panels';
import { label } from '../../../kit/text';

/** One goal of the week, with the way to it. */
export const taskStrip = box(
  { var: 'taskSp', x: 358, y: -104 },
  picture('img/dialog/msgbg.png', {
    sizeGrid: '30,30,30,30',
    x: 98,
    y: 8,
    width: 342,
    height: 78,
    mouseEnabled: true,
  }),
  entry('weekBtn', 'task', '任务', { x: 44, y: 38 }, redDot(78, 12, 'taskRedPoint')),
  label({ var: 'taskTitleTxt', x: 118, y: 16, width: 190, size: 26, bold: true, overflow: 'hidden' }),
  label({ var: 'taskMsgTxt', x: 118, y: 50, width: 190, size: 24, color: '#a8743c', overflow: 'hidden' }),
  pillButton({
    var: 'doTaskBtn',
    text: '前往',
    tone: 'blue',
    x: 378,
    y: 48,
    width: 104,
    height: 62,
    size: 26,
  }),
);
