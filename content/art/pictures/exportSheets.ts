import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { icon, redDot, sign } from '../signs';

const point = (colors: [string, string], edge: string) =>
  drawing(
    30,
    30,
    tag('circle', { cx: 15, cy: 15, r: 12, fill: fade(colors), stroke: edge, 'stroke-width': 3.5 }),
  );

/** An isle in its sea, simple enough for the corner of a printed page. */
const logo = () =>
  drawing(
    110,
    110,
    tag('circle', { cx: 55, cy: 55, r: 53, fill: fade(['#d9f4ff', '#7fd2f5']) }),
    emoji('desert-island', 55, 52, 88),
  );

/** A printer, and the lists of words that come out of it. */
const printing = () =>
  drawing(
    330,
    210,
    tag('ellipse', { cx: 165, cy: 192, rx: 150, ry: 15, fill: '#e9cfa0', opacity: 0.6 }),
    emoji('memo', 60, 130, 96, { turn: -12 }),
    emoji('printer', 172, 112, 170),
    emoji('bookmark-tabs', 282, 136, 88, { turn: 10 }),
    emoji('sparkles', 250, 34, 46),
  );

/** Pictures that word lists on paper need, and the way there. */
export const exportSheets: Pictures = {
  'logo.png': logo,
  'pointBg.png': () => point(['#ffffff', '#dfe9f2'], '#8fb4cf'),
  'greenPoint.png': () => point(['#a6e86a', '#55b833'], '#ffffff'),
  'printing.png': printing,
  // The sheet fades away below the button.
  'mist.png': () =>
    drawing(
      20,
      170,
      tag('rect', { width: 20, height: 170, fill: fade(['#ffffff/0', '#ffffff/.96', '#ffffff/1']) }),
    ),
  'hourglass.png': () => icon('hourglass-not-done', 110),
  'new.png': () => redDot(30),
  'tickBox.png': () =>
    drawing(
      30,
      30,
      tag('rect', {
        x: 2,
        y: 2,
        width: 26,
        height: 26,
        rx: 8,
        fill: '#fff',
        stroke: '#b5600a',
        'stroke-width': 2.5,
      }),
    ),
  'tick.png': () => drawing(30, 30, sign('tick', 15, 15, 26, '#3f9c24', 17)),
};
