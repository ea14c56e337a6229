import type { Image } from '../engine/image';
import { type Description, type Merge, node, type Own, type Props } from '../engine/layout/description';
import type { GameNode } from '../engine/node';
import type { Label } from '../engine/text/label';
import { closeButton } from './buttons';
import type { ButtonRunTime } from './runTime/ButtonRunTime';
import { title } from './text';

export function picture<const V extends string | undefined = undefined>(
  skin: string,
  props: Props<Image, V> = {},
): Description<Own<V, Image>> {
  return node('Image', { skin, ...props } as Props<Image, V>) as Description<Own<V, Image>>;
}

export function box<
  const V extends string | undefined = undefined,
  const C extends readonly Description[] = [],
>(props: Props<GameNode, V>, ...child: C): Description<Own<V, GameNode> & Merge<C>> {
  return node('Box', props, ...child) as Description<Own<V, GameNode> & Merge<C>>;
}

/** What every popup and full-screen view stands on: it turns and scales about the centre of the design. */
export const SCREEN = { x: 650, y: 350, width: 1300, height: 700, pivotX: 650, pivotY: 350 };

/** For what is placed by its middle. */
export const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };

/** A backdrop before it is stretched. */
export const BACKDROP = { x: 650, y: 350, width: 1300, height: 700, ...MIDDLE };

/** The picture behind a screen (`bg`); `fitScreen` stretches it over the whole stage. */
export const backdrop = (skin: string) => picture(skin, { var: 'bg', ...BACKDROP });

/** The same in one colour, to see through or not. */
export const shade = (fillColor = '#0a2540', alpha = 1) =>
  node('Rect', { var: 'bg', ...BACKDROP, fillColor, alpha });

/** The cream panel that most things stand on. Children lie in its own units. */
export function creamPanel<
  const V extends string | undefined = undefined,
  const C extends readonly Description[] = [],
>(props: Props<Image, V>, ...child: C): Description<Own<V, Image> & Merge<C>> {
  const look = { skin: 'img/dialog/popup_bg.png', sizeGrid: '44,44,56,44' };
  return node('Image', { ...look, ...props } as Props<Image, V>, ...child);
}

interface PanelOptions<T extends string | undefined, I extends string | undefined> {
  title: string;
  /** Names the title when code changes it. */
  titleVar?: T;
  /** Names its ribbon when code changes it. */
  titleImgVar?: I;
  width: number;
  height: number;
  /** Room below the inner page. The usual one fits a row of buttons, 63 above the lower edge. */
  foot?: number;
  /** Dialogs that are left by a button of their own have none. */
  closes?: boolean;
}

/** For lists and panels that may hold more than there is room for. */
export const SCROLLS = { vScrollBarSkin: 'img/common/vscroll.png' };

/** The room below the top bar of a whole screen. */
export const BELOW_BAR = { y: 92, height: 590 };

/** One of several panels beside each other in that room. */
export const column = (at: { x: number; width: number }) => creamPanel({ ...BELOW_BAR, ...at });

/**
 * A cream panel in the middle of the design, with its ribbon, inner page and close button (`closeBtn`).
 * Children lie in the panel's own units.
 */
export function titledPanel<
  const T extends string | undefined = undefined,
  const I extends string | undefined = undefined,
  const C extends readonly Description[] = [],
>(
  { title: text, titleVar, titleImgVar, width, height, foot = 108, closes = true }: PanelOptions<T, I>,
  ...child: C
) {
  const page = { x: 24, y: 60, width: width - 48, height: height - 60 - foot };
  return creamPanel(
    { x: 650 - width / 2, y: 362 - height / 2, width, height, mouseEnabled: true },
    picture('img/dialog/innerbg.png', { sizeGrid: '30,30,30,30', ...page }),
    picture('img/dialog/title_orange.png', { var: titleImgVar, anchorX: 0.5, x: width / 2, y: -38 }),
    title({ var: titleVar, text, size: 36, x: width / 2, y: -6 }),
    ...(closes ? [closeButton({ x: width - 8, y: 4 })] : []),
    ...child,
  ) as unknown as Description<Own<T, Label> & Own<I, Image> & Own<'closeBtn', ButtonRunTime> & Merge<C>>;
}

/** Such a panel as a dialog of its own. */
export const dialogPanel: typeof titledPanel = (options, ...child) =>
  ({ type: 'Dialog', props: SCREEN, child: [titledPanel(options, ...child)] }) as never;
