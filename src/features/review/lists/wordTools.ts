import { pillButton } from '../../../kit/buttons';

const TOOL = { height: 60, size: 25 };

/** Picks many words at once, and hides what they mean. */
export const wordTools = (x: number, y: number) => [
  pillButton({ var: 'allSelect', text: '全选', tone: 'green', x: x + 62, y, width: 124, ...TOOL }),
  pillButton({ var: 'orderSelect', text: '顺选10个', tone: 'green', x: x + 216, y, width: 168, ...TOOL }),
  pillButton({ var: 'randomSelect', text: '随机10个', tone: 'green', x: x + 392, y, width: 168, ...TOOL }),
  pillButton({
    ...{ var: 'cnSwitch', text: '关闭释义', textVar: 'cnWitchTxt', tone: 'blue' },
    ...{ x: x + 590, y, width: 190, ...TOOL },
  }),
];
