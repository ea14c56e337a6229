import type { Description, Own } from '../engine/layout/description';
import type { GameNode } from '../engine/node';
import type { Label } from '../engine/text/label';
import { purse } from './amounts';
import { backButton, button } from './buttons';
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
    backButton(),
    title({ var: titleVar, text, x: 104, y: 40, width, size: 36, anchorX: 0, overflow: 'hidden' }),
  ) as unknown as Description<Own<V, Label> & Own<'closeBtn', ButtonRunTime> & Own<'top_left', GameNode>>;

const help = <const V extends string>(helpVar: V) =>
  button('img/common/问题.png', { var: helpVar, x: -50, y: 42 });

/** The right corner of a full-screen view: help, and what the player owns. */
export const helpCorner = <const V extends string>(helpVar: V) => box({ var: 'top_right' }, help(helpVar));
export const purseCorner = box({ var: 'top_right' }, box({ x: 72 }, ...purse));
export const purseAndHelp = <const V extends string>(helpVar: V) =>
  box({ var: 'top_right' }, ...purse, help(helpVar));
