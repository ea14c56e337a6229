import { box, MIDDLE, picture } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { bubbleAbove } from '../../../kit/speech';
import { title } from '../../../kit/text';

/** The note, its tail included, which points to 0; its bar is the way from the first level to the one that opens. */
export const NOTE = { width: 330, height: 136, bar: 200 };

/** Says beside a closed entry how far the player still has to grow. */
export const lockNote = box(
  { var: 'lockNote', visible: false },
  box(
    { var: 'lockBody', y: -NOTE.height },
    bubbleAbove({
      var: 'lockBubble',
      x: NOTE.width / 2,
      y: 0,
      anchorX: 0.5,
      width: NOTE.width,
      height: NOTE.height,
    }),
    picture('img/mainview/lock.png', { x: 56, y: 52, width: 60, height: 60, ...MIDDLE }),
    box(
      { x: 102, y: 34 },
      progressBar({ maskVar: 'lockBar', width: NOTE.bar, height: 36, fill: '#6cc644' }),
      title({ var: 'lockLevelTxt', x: NOTE.bar / 2, y: 18, size: 27, edge: '#4a6b2c' }),
    ),
  ),
);
