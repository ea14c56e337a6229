/** A picture in design units. It is rendered at twice its size unless it says otherwise. */
export interface Drawing {
  width: number;
  height: number;
  body: string;
  /** Soft backgrounds look the same at the design size and weigh a quarter. */
  scale?: number;
  /** Kept out of the atlas of its folder: one of many that are never shown together. */
  alone?: boolean;
  /** The drawing fills a picture of this size, whatever room it had. */
  fills?: number;
  /** WebP quality of a picture that is a file of its own. */
  quality?: number;
}

/** The pictures of a folder by file name. Each is drawn when it is asked for, so that one mistake costs one picture. */
export type Pictures = Record<string, () => Drawing>;

let defs = new Map<string, string>();
let uses = 0;

/** A prefix for ids that no other part of the same picture has. */
export const ownIds = () => `u${uses++}_`;

/** Registers an element to be referred to, once for each picture, and gives its id. */
export function define(make: (id: string) => string) {
  const content = make('?');
  const known = defs.get(content);
  if (known) return known;
  const id = `d${defs.size}`;
  defs.set(content, id);
  return id;
}

/** The whole SVG text of a picture. */
export function svgOf(picture: () => Drawing) {
  defs = new Map();
  uses = 0;
  const drawing = picture();
  const { width, height, body, scale = 2 } = drawing;
  const shared = [...defs].map(([content, id]) => content.replaceAll('"?"', `"${id}"`)).join('');
  const head = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"`;
  const svg = `${head} width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${shared}</defs>${body}</svg>`;
  return { ...drawing, scale, svg };
}

export const drawing = (width: number, height: number, ...body: string[]): Drawing => ({
  width: Math.ceil(width),
  height: Math.ceil(height),
  body: body.join(''),
});

type Value = string | number | undefined;

/** One SVG element. Names are written as in SVG; `undefined` leaves an attribute out. */
export function tag(name: string, attributes: Record<string, Value>, ...inside: string[]) {
  const text = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${typeof value === 'number' ? round(value) : value}"`)
    .join('');
  return inside.length ? `<${name}${text}>${inside.join('')}</${name}>` : `<${name}${text}/>`;
}

const round = (value: number) => Math.round(value * 100) / 100;

export const ROUND = { 'stroke-linecap': 'round', 'stroke-linejoin': 'round' } as const;

/** A stroke with round ends. */
export const line = (d: string, width: number, stroke: string) =>
  tag('path', { d, fill: 'none', stroke, 'stroke-width': width, ...ROUND });

/** A fill that runs from the first colour at the top (or left) to the last. */
export function fade(colors: string[], way: 'down' | 'right' = 'down') {
  const stops = colors.map((color, i) => {
    const [paint, opacity] = color.split('/');
    return tag('stop', { offset: i / (colors.length - 1), 'stop-color': paint, 'stop-opacity': opacity });
  });
  const ends = way === 'down' ? { x2: 0, y2: 1 } : {};
  return `url(#${define((id) => tag('linearGradient', { id, ...ends }, ...stops))})`;
}

/** A fill that runs from the first colour in the middle to the last at the rim. */
export function glow(colors: string[]) {
  const stops = colors.map((color, i) => {
    const [paint, opacity] = color.split('/');
    return tag('stop', { offset: i / (colors.length - 1), 'stop-color': paint, 'stop-opacity': opacity });
  });
  return `url(#${define((id) => tag('radialGradient', { id }, ...stops))})`;
}

interface Place {
  x?: number;
  y?: number;
  scale?: number;
  scaleX?: number;
  turn?: number;
  opacity?: number;
  filter?: string;
}

export function group(
  { x = 0, y = 0, scale = 1, scaleX = scale, turn = 0, opacity, filter }: Place,
  ...inside: string[]
) {
  const turned = turn ? ` rotate(${turn})` : '';
  const scaled = scale !== 1 || scaleX !== 1 ? ` scale(${round(scaleX)} ${round(scale)})` : '';
  return tag(
    'g',
    { transform: `translate(${round(x)} ${round(y)})${turned}${scaled}`, opacity, filter },
    ...inside,
  );
}

/** What is on the left as well as on the right. */
export const both = (draw: (side: -1 | 1) => string) => draw(-1) + draw(1);
