import { node } from '../../../engine/layout/description';
import { pillButton } from '../../../kit/buttons';
import { box, SCROLLS } from '../../../kit/panels';

const HEIGHT = 588;
/** The scroll bar stands beside the cards. */
const BAR = 12;

/**
 * Questions to scroll through. The button that hands them in comes after the last one, so that no question is
 * overlooked.
 */
export const questionPanel = (x: number, width: number) =>
  node(
    'Panel',
    {
      var: 'titlePanel',
      x,
      y: 92,
      width: width + BAR,
      height: HEIGHT,
      ...SCROLLS,
    },
    node(
      'VBox',
      { y: 4, space: 18 },
      node('VBox', { var: 'titleSp', space: 16 }),
      box(
        { width, height: 92 },
        pillButton({
          var: 'submitBtn',
          textVar: 'submitTxt',
          text: '提交',
          x: width / 2,
          y: 42,
          width: 240,
        }),
      ),
    ),
  );
