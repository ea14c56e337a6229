/*
 * Builds the frames, pills, ribbons and speech bubbles as drawings, all from outlines that are
 * worked out from a width and a height. Things with depth are made in the same way: a dark foot
 * goes in first, and a lighter face that sits higher is laid over it, so the order of the
 * arguments is the order of stacking. A page is only a panel without a foot, and both speech
 * bubbles hand their outline to one shared function that paints it twice.
 */
import { type Drawing, define, drawing, fade, tag } from './drawing';
import { PANEL, TONES, type Tone } from './look';

/**
 * Without an edge, the stroke and its width both stay undefined, so line has no effect alone. Half
 * of a stroke lies outside its outline, which is why panel, pill and framed move the box in by
 * half the line.
 */
export const rect = (
  [x, y, width, height]: [x: number, y: number, width: number, height: number],
  rx: number,
  fill: string,
  edge?: string,
  line = 2,
  opacity?: number,
) => tag('rect', { x, y, width, height, rx, fill, stroke: edge, 'stroke-width': edge && line, opacity });

/** Any shape with round corners and ends. */
export const path = (d: string, fill: string, edge?: string, line = 3, dashes?: string) =>
  tag('path', {
    d,
    fill,
    stroke: edge,
    'stroke-width': edge && line,
    'stroke-dasharray': dashes,
    'stroke-linejoin': 'round',
    'stroke-linecap': 'round',
  });

/** A pill with a light top and a dark foot; stretched as a nine-slice of 30, 36, 36, 36. */
export function pill(tone: Tone, width = 110, height = 66): Drawing {
  const [light, full, foot] = TONES[tone];
  // Seven units are left for the foot: at a height of 66, face and foot are both 59 high, and the
  // foot starts at 7. Radii taken from h keep the ends half circles at any height.
  const h = height - 7;
  return drawing(
    width,
    height,
    rect([0, 7, width, h], h / 2, foot),
    rect([1, 1, width - 2, h - 2], h / 2 - 1, fade([light, full]), foot),
    rect([h * 0.24, 6, width - h * 0.48, h * 0.34], h * 0.17, '#fff', undefined, 0, 0.32),
  );
}

interface Panel {
  fill?: string;
  edge?: string;
  foot?: string;
  radius?: number;
  line?: number;
  /** How far the dark foot shows below. */
  depth?: number;
}

/** A cream panel with a foot, to be stretched as a nine-slice. */
export function panel(width = 120, height = 132, look: Panel = {}): Drawing {
  const { fill = PANEL.fill, edge = PANEL.edge, foot = PANEL.foot, radius = 36, line = 6, depth = 12 } = look;
  const half = line / 2;
  const inner = height - depth;
  // A depth of 0 is falsy and leaves the foot out. The face takes radius - half because its stroke
  // adds that half again: 33 and 3 make the 36 of the foot.
  return drawing(
    width,
    height,
    depth ? rect([0, depth, width, inner], radius, foot) : '',
    rect([half, half, width - line, inner - line], radius - half, fill, edge, line),
  );
}

/** A flat page inside a panel. */
export const page = (width = 80, height = 80, fill = PANEL.page, edge = PANEL.line, radius = 24) =>
  panel(width, height, { fill, edge, radius, line: 3, depth: 0 });

/** The ribbon that carries a title. */
export function ribbon(tone: Tone, width = 344, height = 72): Drawing {
  const [light, full, foot] = TONES[tone];
  // The corners keep their size at any width, and each side leans in by 16 units, at a width of
  // 344 from 340 to 324 on the right.
  const shape = (top: number, bottom: number) =>
    `M8 ${top} H${width - 8} Q${width - 1} ${top} ${width - 4} ${top + 7} L${width - 20} ${bottom - 6} Q${width - 22} ${bottom} ${width - 30} ${bottom} H30 Q22 ${bottom} 20 ${bottom - 6} L4 ${top + 7} Q1 ${top} 8 ${top} Z`;
  return drawing(
    width,
    height,
    tag('path', { d: shape(8, height), fill: foot }),
    tag('path', {
      d: shape(2, height - 7),
      fill: fade([light, full]),
      stroke: foot,
      'stroke-width': 3.5,
      'stroke-linejoin': 'round',
    }),
    tag('path', { d: `M14 8 H${width - 14} L${width - 18} 24 H18 Z`, fill: '#fff', opacity: 0.25 }),
  );
}

/** A scene with round corners, in its frame. */
export const framed = (width: number, height: number, ...body: string[]) => {
  const whole: [number, number, number, number] = [0, 0, width, height];
  const clip = define((id) => tag('clipPath', { id }, rect(whole, 28, '#fff')));
  // The frame stays outside the clipped group and comes last, so that it covers the cut edge of
  // the scene.
  return drawing(
    width,
    height,
    tag('g', { 'clip-path': `url(#${clip})` }, ...body),
    rect([3, 3, width - 6, height - 6], 26, 'none', PANEL.edge, 6),
  );
};

/** The red round button that closes. */
export function closing(size = 60): Drawing {
  // The 3 leaves room for the foot, which is 2 lower and 1 larger: 30 + 2 + 28 is just the size of
  // 60.
  const r = size / 2 - 3;
  const c = size / 2;
  const d = r * 0.38;
  return drawing(
    size,
    size,
    tag('circle', { cx: c, cy: c + 2, r: r + 1, fill: '#b3261e' }),
    tag('circle', {
      cx: c,
      cy: c - 1,
      r: r - 1,
      fill: fade(['#ff8a7a', '#f4503f']),
      stroke: '#fff',
      'stroke-width': 4,
    }),
    tag('path', {
      d: `M${c - d} ${c - 1 - d} l${2 * d} ${2 * d} m0 ${-2 * d} l${-2 * d} ${2 * d}`,
      stroke: '#fff',
      'stroke-width': size / 9,
      'stroke-linecap': 'round',
    }),
  );
}

/** What somebody says: the tail stays at the lower left when it is stretched as a nine-slice of 40, 44, 76, 66. */
export function speech(width = 150, height = 134): Drawing {
  const [left, right, top, r] = [28, width - 4, 4, 34];
  const shape = (down: number) => {
    const bottom = height - 12 + down;
    // The tail takes up the left side from bottom - r to 28 above that, at a height of 134 from 88
    // to 60. Below a height of 112 it would run into the upper corner.
    return `M${left + r} ${top + down} H${right - r} a${r} ${r} 0 0 1 ${r} ${r} V${bottom - r} a${r} ${r} 0 0 1 ${-r} ${r} H${left + r} a${r} ${r} 0 0 1 ${-r} ${-r} L4 ${bottom - r - 2} L${left} ${bottom - r - 28} V${top + r + down} a${r} ${r} 0 0 1 ${r} ${-r} Z`;
  };
  return bubble(width, height, shape);
}

/** A bubble for somebody below, a little to the right of its left end. */
export function speechAbove(width = 180, height = 144): Drawing {
  const [left, right, top, r] = [4, width - 4, 4, 34];
  const shape = (down: number) => {
    // The 40 holds the tail of 28, the 7 by which the foot is lowered, and half the stroke.
    const bottom = height - 40 + down;
    // The tail stays between 56 and 92 at any width, so a width below 130 would make the bottom
    // line double back.
    return `M${left + r} ${top + down} H${right - r} a${r} ${r} 0 0 1 ${r} ${r} V${bottom - r} a${r} ${r} 0 0 1 ${-r} ${r} H92 L108 ${bottom + 28} L56 ${bottom} H${left + r} a${r} ${r} 0 0 1 ${-r} ${-r} V${top + r + down} a${r} ${r} 0 0 1 ${r} ${-r} Z`;
  };
  return bubble(width, height, shape);
}

/**
 * The foot gets a stroke of its own colour so that it is as wide as the face with its edge.
 */
function bubble(width: number, height: number, shape: (down: number) => string) {
  const line = { 'stroke-width': 5, 'stroke-linejoin': 'round' };
  return drawing(
    width,
    height,
    tag('path', { d: shape(7), fill: PANEL.foot, stroke: PANEL.foot, ...line }),
    tag('path', { d: shape(0), fill: PANEL.page, stroke: PANEL.edge, ...line }),
  );
}
