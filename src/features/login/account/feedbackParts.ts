import { node } from '../../../engine/layout/description';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';

/** A sheet to write several lines on. */
export const writingSheet = <const V extends string>(
  name: V,
  prompt: string,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
) =>
  box(
    { x, y },
    picture('img/dialog/list_bg.png', { sizeGrid: '28,28,28,28', width, height }),
    node('TextArea', {
      var: name,
      x: 20,
      y: 16,
      width: width - 40,
      height: height - 32,
      fontSize: 26,
      color: COLOR.dark,
      prompt,
      promptColor: '#c7a06b',
      maxChars: 1000,
    }),
  );

/** The post that a text goes with: the postman sends a letter on its way to the mailbox, `apart` from each other. */
export const post = ({ apart, ...place }: { x: number; y: number; apart: number; scale?: number }) =>
  box(
    place,
    picture('img/common/postman.png', { x: -apart / 2, ...MIDDLE }),
    picture('img/common/mailbox.png', { x: apart / 2, ...MIDDLE }),
  );
