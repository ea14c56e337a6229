import type { Image } from '../engine/image';
import { type Description, node, type Own } from '../engine/layout/description';
import type { GameNode } from '../engine/node';
import type { Label } from '../engine/text/label';
import type { TextInput } from '../engine/text/textInput';
import { box, picture } from './panels';
import { COLOR } from './style';
import { label } from './text';

const ROW = { width: 420, height: 68 };

interface RowOptions<V extends string, I extends string | undefined> {
  var: V;
  /** The sign at the left; `iconVar` names it when code changes it. */
  icon: string;
  iconVar?: I;
  prompt: string;
  type?: 'text' | 'password' | 'number';
  x?: number;
  y?: number;
  width?: number;
  /** Room at the right end, for a button. */
  end?: number;
  /** Marks a row that can't be left empty. */
  required?: boolean;
  name?: string;
  handAt?: GameNode['handAt'];
}

/** A row to type in, with its sign at the left. */
export const inputRow = <const V extends string, const I extends string | undefined = undefined>({
  icon,
  iconVar,
  x = 0,
  y = 0,
  width = ROW.width,
  end = 24,
  required = false,
  ...input
}: RowOptions<V, I>) =>
  box(
    { x, y, width, height: ROW.height },
    picture('img/login/input.png', { sizeGrid: '29,31,29,31', width, height: ROW.height }),
    picture(icon, { var: iconVar, x: 22, y: 14 }),
    node('TextInput', {
      x: 74,
      y: 4,
      width: width - 74 - end,
      height: 60,
      fontSize: 26,
      color: COLOR.dark,
      promptColor: '#c7a06b',
      ...input,
    }),
    ...(required ? [label({ text: '*', x: width - 34, y: 20, size: 32, color: COLOR.wrong })] : []),
  ) as unknown as Description<Own<V, TextInput> & Own<I, Image>>;

interface CheckedOptions<V extends string, I extends string, T extends string, W extends string | undefined>
  extends RowOptions<V, I> {
  iconVar: I;
  tipVar: T;
  warnVar?: W;
  tip: string;
}

/** The same with a line below that says what is asked for, or what is wrong (`showFault`). */
export const checkedRow = <
  const V extends string,
  const I extends string,
  const T extends string,
  const W extends string | undefined = undefined,
>({
  tipVar,
  warnVar,
  tip,
  x = 0,
  y = 0,
  ...row
}: CheckedOptions<V, I, T, W>) =>
  box(
    { x, y },
    inputRow(row),
    picture('img/login/warning.png', { var: warnVar, x: 18, y: 72, width: 26, height: 26, visible: false }),
    label({ var: tipVar, text: tip, x: 50, y: 72, size: 22, color: COLOR.right }),
  ) as unknown as Description<Own<V, TextInput> & Own<I, Image> & Own<T, Label> & Own<W, Image>>;
