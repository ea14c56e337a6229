import { assign } from '../engine/assign';
import { type Description, node, type Own, type Props } from '../engine/layout/description';
import type { Label } from '../engine/text/label';
import type { RichText } from '../engine/text/richText';
import { keepWhole } from '../engine/text/wrap';
import { COLOR, FONT } from './style';

keepWhole('单词大冒险', '词牌大作战', '词汇量', '学习者', '第一步', '麦克风', '加密', '确定要退出');

type LabelProps<V> = Omit<Props<Label, V>, 'fontSize' | 'scaleX' | 'scaleY'> & {
  /** As it is seen; the label itself is written at twice the size and halved. */
  size?: number;
};

/**
 * A text to read. Labels are written at twice their size and shown at half scale, so that they stay sharp; `size`,
 * `width`, `height` and `stroke` are given here as they are seen.
 */
export function label<const V extends string | undefined = undefined>({
  size = 24,
  width,
  height,
  stroke,
  leading,
  ...props
}: LabelProps<V>): Description<Own<V, Label>> {
  const doubled = { width, height, stroke, leading };
  for (const key of Object.keys(doubled) as (keyof typeof doubled)[]) {
    if (doubled[key] === undefined) delete doubled[key];
    else doubled[key] *= 2;
  }
  const look = { font: FONT.text, color: COLOR.dark, fontSize: 2 * size, scaleX: 0.5, scaleY: 0.5 };
  return node('Label', { ...look, ...doubled, ...props } as Props<Label, V>) as Description<Own<V, Label>>;
}

/** White on anything coloured, with a dark edge. */
export function title<const V extends string | undefined = undefined>(
  props: LabelProps<V> & { edge?: string },
): Description<Own<V, Label>> {
  const { edge = '#b5600a', size = 32, ...rest } = props;
  const look = { font: FONT.title, color: COLOR.white, stroke: size / 6, strokeColor: edge, size };
  return label({ ...look, anchorX: 0.5, anchorY: 0.5, ...rest } as LabelProps<V>);
}

/** A title on cream or white, where it is dark and needs no edge. */
export const heading = <const V extends string | undefined = undefined>(props: LabelProps<V>) =>
  title({ color: COLOR.dark, stroke: 0, ...props } as LabelProps<V>);

/** A title whose ground turns pale is dark there, without an edge. */
export function markTitle(words: Label, isBright: boolean) {
  const bright = { color: COLOR.white, stroke: words.fontSize / 6 };
  assign(words, isBright ? bright : { color: COLOR.dark, stroke: 0 });
}

/** A text whose parts have looks of their own. */
export function styledText<const V extends string | undefined = undefined>(
  props: Props<RichText, V>,
): Description<Own<V, RichText>> {
  const look = { font: FONT.text, color: COLOR.dark, fontSize: 24 };
  return node('HTMLDivElement', { ...look, ...props }) as Description<Own<V, RichText>>;
}
