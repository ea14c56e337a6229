import type { Description, Own } from '../engine/layout/description';
import type { GameNode } from '../engine/node';
import type { Label } from '../engine/text/label';
import { button } from './buttons';
import { box } from './panels';
import type { ButtonRunTime } from './runTime/ButtonRunTime';
import { title } from './text';

/** The way back and the title of a full-screen dialog; `fitScreen` pins them to the stage's corner. */
export const wayBack = <const V extends string | undefined = undefined>(
  text: string,
  titleVar?: V,
  width = 900,
): Description<Own<V, Label> & Own<'closeBtn', ButtonRunTime> & Own<'top_left', GameNode>> =>
  box(
    { var: 'top_left' },
    button('img/common/返回.png', { var: 'closeBtn', x: 52, y: 42 }),
    title({ var: titleVar, text, x: 104, y: 40, width, size: 36, anchorX: 0, overflow: 'hidden' }),
  ) as unknown as Description<Own<V, Label> & Own<'closeBtn', ButtonRunTime> & Own<'top_left', GameNode>>;
