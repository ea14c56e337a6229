import { box, picture } from './panels';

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
