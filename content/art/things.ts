import { sailboat } from './boat';
import { fade, group, tag } from './drawing';
import { emoji, type Look } from './emoji';
import { hut } from './houses';
import { waterfall } from './rocks';
import { tree } from './scenery';
import { fountain, lighthouse, seaPalace, windmill } from './towers';

const round = (
  x: number,
  y: number,
  width: number,
  height: number,
  rx: number,
  fill: string,
  edge?: string,
) => tag('rect', { x, y, width, height, rx, fill, stroke: edge, 'stroke-width': edge && 4 });

/** What the emoji set lacks, each in a box of 100 around its middle. */
const OWN: Record<string, () => string> = {
  tree: () => tree(0, 46, 108),
  hut: () => hut(0, 0, 100),
  sailboat,
  fountain,
  'sea-palace': seaPalace,
  lighthouse,
  windmill,
  mug: () =>
    [
      tag('path', {
        d: 'M26 -14 Q50 -18 46 6 Q42 26 20 26',
        fill: 'none',
        stroke: '#d8364f',
        'stroke-width': 10,
        'stroke-linecap': 'round',
      }),
      tag('path', {
        d: 'M-40 -28 V22 Q-40 44 -18 44 H8 Q30 44 30 22 V-28 Z',
        fill: fade(['#ff8f94', '#e8455f']),
      }),
      tag('ellipse', { cx: -5, cy: -28, rx: 35, ry: 11, fill: '#ffc2c0' }),
      tag('ellipse', { cx: -5, cy: -27, rx: 29, ry: 7.5, fill: '#a82840' }),
      tag('path', { d: 'M-40 0 H30 V14 H-40 Z', fill: '#fff0e0' }),
      round(-32, -10, 7, 42, 3.5, '#ffd0cc'),
    ].join(''),
  pipe: () =>
    [
      tag('path', {
        d: 'M-26 50 V2 Q-26 -24 0 -24 H22',
        fill: 'none',
        stroke: '#a3571f',
        'stroke-width': 33,
      }),
      tag('path', {
        d: 'M-26 50 V2 Q-26 -24 0 -24 H22',
        fill: 'none',
        stroke: '#e08a45',
        'stroke-width': 28,
      }),
      tag('path', { d: 'M-33 48 V0 Q-32 -31 0 -31 H20', fill: 'none', stroke: '#ffc58f', 'stroke-width': 6 }),
      round(20, -46, 14, 44, 5, '#c9702e', '#a3571f'),
      round(-47, 36, 42, 14, 5, '#c9702e', '#a3571f'),
      tag('path', {
        d: 'M34 -40 Q56 -36 54 0 L56 40 Q46 52 34 40 Q40 0 34 -10 Z',
        fill: fade(['#4fc0f0', '#c9f4ff']),
      }),
      tag('circle', { cx: -20, cy: -42, r: 15, fill: 'none', stroke: '#e5483b', 'stroke-width': 7 }),
      tag('path', { d: 'M-20 -56 V-28 M-34 -42 H-6', stroke: '#e5483b', 'stroke-width': 5 }),
    ].join(''),
  chest: () =>
    [
      round(-44, -6, 88, 50, 8, fade(['#c98640', '#8f5424']), '#5f3514'),
      tag('path', {
        d: 'M-46 -6 q0 -38 46 -38 q46 0 46 38 Z',
        fill: fade(['#e6a557', '#a8662c']),
        stroke: '#5f3514',
        'stroke-width': 4,
      }),
      round(-30, -42, 9, 84, 3, '#ffd24d'),
      round(21, -42, 9, 84, 3, '#ffd24d'),
      round(-46, -11, 92, 10, 4, '#ffc02e', '#b8690f'),
      round(-11, -16, 22, 26, 6, '#ffe680', '#b8690f'),
      tag('circle', { cx: 0, cy: -4, r: 4, fill: '#7a4510' }),
    ].join(''),
  waterfall,
};

/** Ours fill the whole of their box. */
export const isOurs = (name: string) => Object.hasOwn(OWN, name);

/** A thing of the emoji set, or one of ours. */
export const thing = (name: string, x: number, y: number, size: number, look?: Look) =>
  isOurs(name) ? group({ x, y, scale: size / 100 }, OWN[name]()) : emoji(name, x, y, size, look);
