import { type Description, type Merge, node, type Own, type Props } from '../engine/layout/description';
import type { Label } from '../engine/text/label';
import type { ButtonRunTime } from './runTime/ButtonRunTime';
import { FONT, TONE, type Tone } from './style';
import { label, title } from './text';

type ButtonProps<V> = Props<ButtonRunTime, V>;

/** A picture that can be pressed. Its place is its centre. */
export function button<
  const V extends string | undefined = undefined,
  const C extends readonly Description[] = [],
>(skin: string, props: ButtonProps<V> = {}, ...child: C): Description<Own<V, ButtonRunTime> & Merge<C>> {
  const common = { skin, runtime: 'runTime/ButtonRunTime', anchorX: 0.5, anchorY: 0.5 };
  return node(
    'Image',
    { ...common, ...props } as Props<ButtonRunTime, V>,
    ...child,
  ) as unknown as Description<Own<V, ButtonRunTime> & Merge<C>>;
}

/** A pill with a text, at least 60 high: fingers of children. `textVar` names the text when code changes it. */
export function pillButton<
  const V extends string | undefined = undefined,
  const W extends string | undefined = undefined,
>({
  text,
  textVar,
  tone = 'orange',
  width = 200,
  height = 66,
  size = 30,
  ...props
}: ButtonProps<V> & { text: string; textVar?: W; tone?: Tone; size?: number }): Description<
  Own<V, ButtonRunTime> & Own<W, Label>
> {
  const { skin, edge } = TONE[tone];
  const words = title({ var: textVar, text, edge, size, x: width / 2, y: height / 2 - 4 });
  const pill = { sizeGrid: '30,36,36,36', width, height, ...props } as ButtonProps<V>;
  return button(skin, pill, words) as Description<Own<V, ButtonRunTime> & Own<W, Label>>;
}

/** Its text says what is on; a tap changes that. */
export const switchButton: typeof pillButton = (props) =>
  pillButton({ tone: 'blue', switches: true, ...props });

/** Gives a pill and its text another tone. */
export function setTone(pill: ButtonRunTime, text: Label, tone: Tone) {
  pill.skin = TONE[tone].skin;
  text.strokeColor = TONE[tone].edge;
}

/** A button that leaves the eye to the one that leads on. */
export function quietButton<
  const V extends string | undefined = undefined,
  const W extends string | undefined = undefined,
>({
  text,
  textVar,
  width = 200,
  height = 60,
  size = 26,
  ...props
}: ButtonProps<V> & { text: string; textVar?: W; size?: number }): Description<
  Own<V, ButtonRunTime> & Own<W, Label>
> {
  const middle = { x: width / 2, y: height / 2, anchorX: 0.5, anchorY: 0.5 };
  const words = label({ var: textVar, text, size, font: FONT.title, ...middle });
  const plate = { sizeGrid: '24,24,24,24', width, height, ...props } as ButtonProps<V>;
  return button('img/common/kk.png', plate, words) as Description<Own<V, ButtonRunTime> & Own<W, Label>>;
}

/** In the upper corners, where the way out is, there is room only below. */
const IN_CORNER = { handFrom: 'below' } as const;

/** The red round one; only for closing. */
export const closeButton = <const V extends string | undefined = 'closeBtn'>(props: ButtonProps<V> = {}) =>
  button('img/dialog/closebtn.png', { var: 'closeBtn', ...IN_CORNER, ...props } as ButtonProps<V>);

/** Between the title and what stands below. */
const BESIDE_TITLE = { ...IN_CORNER, handAt: { rotation: -32 } };

/** The way back from a full screen. */
export const backButton = <const V extends string | undefined = 'closeBtn'>(props: ButtonProps<V> = {}) =>
  button('img/common/返回.png', {
    var: 'closeBtn',
    x: 52,
    y: 42,
    ...BESIDE_TITLE,
    ...props,
  } as ButtonProps<V>);
