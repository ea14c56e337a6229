import { type Drawing, drawing, fade, glow, group, tag } from '../art/drawing';
import { EYE } from '../skeletons/faces';
import { HAIR, line, SKIN } from './faceFront';

/** How wide and high the head is drawn. */
export const HEAD = 440;

/** Skin of one colour, so that nobody sees where the jaw moves in it. */
export const SKIN_SIDE = '#ffdcc3';
export const PALATE = '#ffb39c';

/** The head of `faceFront`, looking to the left, without its mouth and jaw. */
export const headSide = (): Drawing =>
  drawing(
    HEAD,
    HEAD,
    group(
      { x: HEAD / 2, y: HEAD / 2 },
      // The neck lies in the shade of the chin.
      tag('path', { d: 'M14 60 Q24 150 10 220 L60 220 L60 60 Z', fill: '#f9c3a0' }),
      tag('path', {
        d: 'M20 -196 C-70 -196 -116 -150 -116 -96 C-116 -76 -108 -66 -111 -52 C-117 -40 -133 -36 -138 -24 C-142 -11 -133 -2 -121 0 L-90 20 L60 60 L60 220 L146 220 Q128 150 140 40 L150 -60 Z',
        fill: SKIN_SIDE,
      }),
      tag('ellipse', { cx: -26, cy: -44, rx: 36, ry: 24, fill: glow(['#ff7f8c/.6', '#ff7f8c/0']) }),
      tag('path', {
        d: 'M-118 -122 C-116 -168 -56 -200 36 -200 C136 -200 194 -136 190 -60 C188 6 172 42 142 48 Q132 49 129 40 C124 24 114 10 100 -4 C96 -30 92 -56 74 -80 C30 -84 -22 -100 -54 -132 C-70 -118 -92 -110 -113 -112 Q-119 -113 -118 -122 Z',
        fill: fade(HAIR),
      }),
      tag('circle', { cx: 126, cy: -122, r: 36, fill: '#ff6f8e' }),
      tag('circle', { cx: 143, cy: -140, r: 46, fill: fade(HAIR) }),
      tag('ellipse', { cx: 112, cy: -22, rx: 21, ry: 28, fill: SKIN[1] }),
      tag('path', { d: 'M106 -34 Q122 -38 121 -22 Q120 -12 110 -8', ...line(5, '#e79d80') }),
      group({ x: -79, y: -66, scale: 31, scaleX: 22 }, EYE.open('#8a5a30', -1)),
      tag('path', { d: 'M-102 -104 Q-84 -114 -64 -104', ...line(6, HAIR[1]) }),
      // The way of the air through the nose, and the palate below it.
      tag('path', {
        d: 'M-129 -10 C-100 -32 -30 -35 40 -29 Q92 -18 92 44 L70 40 L0 0 Q-70 -10 -112 -5 Z',
        fill: '#d47c90',
      }),
      tag('path', { d: 'M-103 30 Q-108 5 -84 -2 C-40 -13 20 -14 56 -4 L60 20 Z', fill: PALATE }),
    ),
  );
