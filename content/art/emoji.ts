import { define, group, ownIds, tag } from './drawing';
import { emojiBody } from './emojiFile';
import { isRedrawn, redrawn } from './redrawn';

const bodies = new Map<string, string>();

/** The inner shadows of the set make every pixel that a drawing touches opaque, which leaves steps at its rim. */
const HARD_EDGE = '0 0 127 0"';
const SOFT_EDGE = '0 0 1 0"';

function bodyOf(name: string) {
  let body = bodies.get(name);
  if (body === undefined) {
    body = emojiBody(name)?.replaceAll(HARD_EDGE, SOFT_EDGE);
    if (!body) throw new Error(`there is no emoji "${name}"`);
    bodies.set(name, body);
  }
  return body;
}

export interface Look {
  /** Degrees on the colour wheel. */
  hue?: number;
  /** 0 is grey, 1 as drawn. */
  colour?: number;
  /** 1 as drawn. */
  light?: number;
  /** Drawn through coloured glass: the colour, and how thick the glass is from 0 to 1. */
  glass?: [color: string, strength: number];
  /** The whole emoji in one colour. */
  shadow?: string;
  turn?: number;
  flip?: boolean;
  opacity?: number;
}

/** An emoji of the given size with its centre at x, y. */
export function emoji(name: string, x: number, y: number, size: number, look: Look = {}) {
  if (isRedrawn(name)) return placed(x, y, size / 32, look, group({ x: -16, y: -16 }, redrawn[name]()));
  const id = ownIds();
  const body = bodyOf(name)
    .replace(/id="([^"]+)"/g, `id="${id}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${id}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${id}$1"`);
  return placed(
    x,
    y,
    size / 32,
    look,
    tag('svg', { class: 'emoji', x: -16, y: -16, width: 32, height: 32 }, body),
  );
}

/** A drawing around 0, 0 that is put somewhere, and looks as told. */
export function placed(x: number, y: number, scale: number, look: Look, body: string) {
  const { turn, flip, opacity } = look;
  return group({ x, y, scale, scaleX: flip ? -scale : scale, turn, opacity, filter: tinted(look) }, body);
}

/** Anything in the look of an emoji. */
export const inLook = (look: Look, body: string) => group({ filter: tinted(look) }, body);

function tinted({ hue, colour, light, shadow, glass }: Look) {
  const steps = [
    hue ? tag('feColorMatrix', { type: 'hueRotate', values: hue }) : '',
    colour !== undefined ? tag('feColorMatrix', { type: 'saturate', values: colour }) : '',
    light !== undefined
      ? tag(
          'feComponentTransfer',
          {},
          ...['R', 'G', 'B'].map((c) => tag(`feFunc${c}`, { type: 'linear', slope: light })),
        )
      : '',
    glass ? tag('feColorMatrix', { values: glassMatrix(...glass) }) : '',
    shadow
      ? tag('feFlood', { 'flood-color': shadow }) + tag('feComposite', { in2: 'SourceAlpha', operator: 'in' })
      : '',
  ].join('');
  if (!steps) return;
  return `url(#${define((id) => tag('filter', { id, 'color-interpolation-filters': 'sRGB' }, steps))})`;
}

/** Keeps light and dark, and moves every colour towards the one of the glass. */
function glassMatrix(color: string, strength: number) {
  const keep = 1 - strength;
  const rows = [1, 3, 5].map((at, own) => {
    const paint = (Number.parseInt(color.slice(at, at + 2), 16) / 255) * 1.5 * strength;
    const grey = [0.3, 0.59, 0.11].map((part, i) => part * paint + (i === own ? keep : 0));
    return [...grey.map((value) => value.toFixed(3)), 0, 0].join(' ');
  });
  return [...rows, '0 0 0 1 0'].join(' ');
}
