import { redDot } from '../../../kit/badges';
import { pillButton } from '../../../kit/buttons';
import { entry } from '../../../kit/entry';
import { box, picture } from '../../../kit/panels';
import { label } from '../../../kit/text';

/** Where the text of the goal begins, and the room that the way to it takes behind the text. */
export const GOAL = { x: 124, way: 134 };

/** One goal of the week, with the way to it. The plate is as long as the text. */
export const taskStrip = box(
  { var: 'taskSp', x: 358, y: -104 },
  // As quiet as the news at the top: the way to learn is the loud one.
  picture('img/mainview/chip.png', {
    var: 'taskPlate',
    sizeGrid: '20,21,20,21',
    x: 104,
    y: 12,
    height: 76,
    mouseEnabled: true,
  }),
  entry('weekBtn', 'task', '任务', { x: 44, y: 38 }, redDot(78, 12, 'taskRedPoint')),
  label({ var: 'taskTitleTxt', x: GOAL.x, y: 19, size: 27, bold: true, color: '#ffffff' }),
  label({ var: 'taskMsgTxt', x: GOAL.x, y: 52, size: 24, color: '#ffe9b0' }),
  pillButton({
    var: 'doTaskBtn',
    text: '前往',
    tone: 'blue',
    y: 48,
    width: 100,
    height: 58,
    size: 26,
  }),
);
