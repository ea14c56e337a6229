import { fade, line, tag } from './drawing';

const LINE = { 'stroke-linecap': 'round', 'stroke-linejoin': 'round' } as const;

const arrow = (shaft: string, head: string) =>
  [
    ['#fff', 26],
    ['#f2701d', 13],
  ]
    .map(([stroke, width]) =>
      tag('path', { d: `${shaft} ${head}`, fill: 'none', stroke, 'stroke-width': width, ...LINE }),
    )
    .join('');

/** Signs that point, mark, or wait for a text: each in a box of 100 around its middle. */
export const marks: Record<string, () => string> = {
  /** To the right. */
  arrow: () => arrow('M-36 0 H34', 'M10 -24 L35 0 L10 24'),
  /** Over something, to the right. */
  'bent-arrow': () => arrow('M-36 22 Q-24 -30 8 -22 Q28 -16 32 18', 'M10 4 L33 21 L38 -8'),
  /** A ring around one part of something larger. */
  circle: () =>
    ['#fff/13', '#e5483b/7']
      .map((line) => line.split('/'))
      .map(([stroke, width]) => tag('circle', { r: 43, fill: 'none', stroke, 'stroke-width': width }))
      .join(''),
  /** As a red pencil draws it. */
  'red-line': () => line('M-48 0 H48', 5, '#e5483b'),
  /** A leaf of a calendar: `calendar-page, "3月" 0 4 18`. */
  'calendar-page': () =>
    [
      tag('rect', { x: -42, y: -38, width: 84, height: 84, rx: 13, fill: '#b9c4d8' }),
      tag('rect', { x: -42, y: -42, width: 84, height: 84, rx: 13, fill: fade(['#ffffff', '#eef3fb']) }),
      tag('path', {
        d: 'M-42 -18 V-29 a13 13 0 0 1 13 -13 H29 a13 13 0 0 1 13 13 V-18 Z',
        fill: fade(['#ff8a80', '#e5483b']),
      }),
      ...[-22, 22].map((x) =>
        tag('path', { d: `M${x} -49 V-33`, stroke: '#7b6a8c', 'stroke-width': 8, ...LINE }),
      ),
    ].join(''),
};
