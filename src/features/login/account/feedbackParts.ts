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
      ...{ var: name, x: 20, y: 16, width: width - 40, height: height - 32 },
      ...{ fontSize: 26, color: COLOR.dark, prompt, promptColor: '#c7a06b', maxChars: 1000 },
    }),
  );

/** A code to scan, on a white card. `name` is the picture when code fills it. */
export const codeCard = <const V extends string | undefined = undefined>(
  { skin = '', name }: { skin?: string; name?: V },
  { x, y, size }: { x: number; y: number; size: number },
) =>
  box(
    { x, y },
    picture('img/dialog/list_bg_s.png', { sizeGrid: '28,28,28,28', width: size + 32, height: size + 32 }),
    picture(skin, { var: name, x: 16, y: 16, width: size, height: size }),
  );

/** The post that a text goes with: the postman sends a letter on its way to the mailbox, `apart` from each other. */
export const post = ({ apart, ...place }: { x: number; y: number; apart: number; scale?: number }) =>
  box(
    place,
    picture('img/common/postman.png', { x: -apart / 2, ...MIDDLE }),
    picture('img/common/mailbox.png', { x: apart / 2, ...MIDDLE }),
  );
