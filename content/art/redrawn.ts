/*
 * Builds small pictures as strings of SVG, in the 32 units of the emoji set, and keeps them in a
 * table by emoji name. Each drawing joins the strings of a few helpers for filled paths, ovals and
 * strokes. What comes later in the string is painted over what came before, so the order of the
 * terms runs from back to front and can't be changed freely.
 */
import { fade, line, tag } from './drawing';

/**
 * One colour gives a flat fill, two or more go to fade. That is why callers spread a pair, as in
 * ...cream, for a blend and pass cream[0] for a plain patch.
 */
const part = (d: string, ...colors: string[]) =>
  tag('path', { d, fill: colors.length > 1 ? fade(colors) : colors[0] });
const oval = (cx: number, cy: number, rx: number, ry: number, ...colors: string[]) =>
  tag('ellipse', { cx, cy, rx, ry, fill: colors.length > 1 ? fade(colors) : colors[0] });

const INK = '#3a2030';
/**
 * The white glint sits up and to the left of the middle and stays inside the dark oval: an eye at
 * 8.6, 7.4 has it at 8.3, 6.9.
 */
const eye = (x: number, y: number) =>
  oval(x, y, 0.95, 1.35, INK) + oval(x - 0.3, y - 0.5, 0.36, 0.42, '#fff');

/** A leg that stands on the ground, from its left edge. */
const leg = (x: number, top: number, width: number, ...colors: string[]) =>
  part(
    `M${x} ${top} H${x + width} V28.4 Q${x + width} 29.8 ${x + width - 1.4} 29.8 H${x + 1.2} Q${x - 0.4} 29.8 ${x - 0.2} 28.2 Z`,
    ...colors,
  );

const dog = () => {
  // The second pair is darker and colours the two legs on the far side, which sets them back from
  // the near ones.
  const [fur, far, cream] = [
    ['#ffc98a', '#f0984f'],
    ['#cf7f3f', '#b8662e'],
    ['#fff6e6', '#ffe2bd'],
  ];
  // The tail and the far legs come first so that the body hides where they join. The near hind leg
  // is no call of its own but the lower right end of the body's path. The cream paws repeat the
  // bottom edges of that leg and of the front one at 9.6, so whoever moves a leg must move its paw
  // too. The head covers the top of the collar, and the ear lies over the head.
  return (
    line('M25.6 16 C29.4 14.6 30 10.4 27.4 7.8', 3, '#f2a35c') +
    line('M28.5 10.2 Q28.4 8.8 27.4 7.8', 3, cream[0]) +
    leg(14, 19, 3.6, ...far) +
    leg(20, 19, 3.6, ...far) +
    leg(9.6, 18, 4.2, ...fur) +
    part(
      'M9.4 17 C10 12.8 15 12.6 19 12.8 C24.6 12.8 27.8 14.6 27.8 19 C27.8 22 27.4 25 27.4 28.4 Q27.4 29.8 26 29.8 H24.2 Q22.6 29.8 22.8 28.2 C23 25.8 22.6 24.4 21.4 23.4 C17.6 24.4 13.6 24.2 11 23.2 C9.6 21.6 9 19.6 9.4 17 Z',
      ...fur,
    ) +
    part('M9.3 18 C9.2 21 10 23.4 12.4 23.6 C14.4 22 13.8 17.6 12 15.6 Z', ...cream) +
    part(
      'M9.5 27.4 H13.8 V28.4 Q13.8 29.8 12.4 29.8 H10.8 Q9.2 29.8 9.4 28.2 Z M22.8 27.4 H27.4 V28.4 Q27.4 29.8 26 29.8 H24.2 Q22.6 29.8 22.8 28.2 Z',
      cream[0],
    ) +
    line('M8.6 15.2 Q12.4 17.8 16 14.6', 1.9, '#e5483b') +
    oval(11.4, 17.9, 1.3, 1.3, '#ffe27a', '#f5a623') +
    part(
      'M5.6 8 C6.4 3.6 10 2.4 12.6 2.8 C16.6 3.2 18 6.6 17.6 10 C17.2 14 13.8 15.8 10.4 15.6 C6.8 15.4 5 12 5.6 8 Z',
      ...fur,
    ) +
    part('M4.2 13.2 Q6 16.8 7.6 13.8 Z', '#f2607f') +
    part('M2 10.4 Q2.2 8.4 5 8.6 Q9 8.6 9.2 11.4 Q9 14.4 5.6 14.2 Q2 14 2 10.4 Z', ...cream) +
    oval(3.2, 9.5, 1.6, 1.25, INK) +
    line('M3.4 12 Q5 13.4 6.8 12.4', 0.6, '#8a4a2a') +
    eye(8.6, 7.4) +
    part(
      'M12.6 3.2 C15 2.2 18.4 3.6 19.2 7.4 C20 11 18.8 13.8 16.8 13.8 C14.4 13.6 12.6 9.4 12 6 Q11.8 3.8 12.6 3.2 Z',
      '#b9703a',
      '#8f4f24',
    )
  );
};

const pig = () => {
  const [skin, far, deep] = [['#ffc2d2', '#ff8fb0'], ['#e8708f', '#d0567a'], '#f2709c'];
  // Follows the foot of a leg that is 3.8 wide, from y 28 down: at 10 it ends at 13.8, just as the
  // leg does. On the far legs, which are 3.6 wide, it would stick out.
  const hoof = (x: number) =>
    part(
      `M${x} 28 H${x + 3.8} V28.4 Q${x + 3.8} 29.8 ${x + 2.4} 29.8 H${x + 1.2} Q${x - 0.4} 29.8 ${x} 28 Z`,
      '#a8486c',
    );
  // The body's oval covers the tops of all four legs. One ear is painted before the head and the
  // other after it, so that one stands behind and one in front.
  return (
    line('M27 16.6 C30 16.4 31 11.4 28.6 11.2 C26.6 11.2 26.8 14.2 29 14 Q30 13.8 30.4 12.8', 1.1, deep) +
    leg(14.4, 20, 3.6, ...far) +
    leg(20, 20, 3.6, ...far) +
    leg(10, 19, 3.8, ...skin) +
    leg(23.6, 19, 3.8, ...skin) +
    hoof(10) +
    hoof(23.6) +
    oval(18.6, 17.4, 10, 8, ...skin) +
    line('M18.6 11.6 Q22.4 11.4 24.6 13.4', 1.3, '#ffe0e8') +
    part('M5.4 10.6 Q3.4 6 5 4.6 Q8.4 4.8 10 8.4 Z', ...far) +
    oval(9.8, 14, 7, 6.8, ...skin) +
    part('M10.4 9.4 Q10.8 4.4 14.6 3.6 Q17 6.8 15.4 11.2 Q12.6 11.8 10.4 9.4 Z', '#ff9dbb', deep) +
    oval(9.8, 17, 1.7, 1.1, '#ff86a8') +
    line('M5.8 18.6 Q7.4 19.9 9 18.9', 0.6, '#a8486c') +
    oval(4.2, 14.8, 2.4, 2.9, '#ff9dbb', '#f0668f') +
    oval(3.4, 14.8, 0.46, 0.85, '#a8325c') +
    oval(5, 14.8, 0.46, 0.85, '#a8325c') +
    eye(8.6, 12)
  );
};

const crocodile = () => {
  const [skin, far, belly] = [
    ['#6fdc8c', '#2fa866'],
    ['#2a8f5a', '#1f7a4c'],
    ['#f4f7a0', '#cfe07a'],
  ];
  // Four triangles in one path, each 1.8 wide with a gap of 0.5 to the next. The first hangs from
  // 3.6 and 5.4 at y 16.4 to its tip at 4.5, 18.6.
  const teeth = [3.6, 5.9, 8.2, 10.5].map((x) => `M${x} 16.4 h1.8 l-.9 2.2 Z`).join('');
  // Painted before the body, whose back covers their lower edges, so only the points show.
  const scutes =
    'M16.8 12.6 L18.4 9.6 L20.2 12.8 Z M20.2 13.2 L22.2 10.4 L23.6 14.2 Z M23.6 14.8 L26 12.8 L26.4 16.6 Z';
  // The mouth is built in layers: the dark inside, the lower jaw, the teeth, then the upper jaw,
  // which hides the roots of the teeth. With the teeth last they would seem stuck on the snout.
  return (
    leg(13.6, 21, 3.6, ...far) +
    leg(19.6, 21, 3.6, ...far) +
    part(scutes, '#ffd24d', '#f5a623') +
    part(
      'M12 12.6 C18 10.6 24 13 26 16.8 C27.6 14.6 28 11 27.4 7 Q30.8 8.8 30.6 14 C30.4 21.6 26 25.6 20 25.6 H13.4 C9.6 25.6 8.6 22 9.2 18 Z',
      ...skin,
    ) +
    part('M9.2 20 C11 23 17 23.4 22.4 22.4 Q21.4 25.6 18 25.6 H13.4 C10.4 25.6 9 23 9.2 20 Z', ...belly) +
    leg(9.8, 21.6, 3.9, '#41b870', '#27995a') +
    leg(22.6, 20, 3.9, '#41b870', '#27995a') +
    part('M3.4 15.6 H13 V20.4 H4 Z', '#b83250') +
    part(
      'M2.2 19.6 Q2.2 18.8 3.2 18.9 L11 19.4 Q14.4 18.6 14.4 20.4 Q13.6 23 10 22.8 L4.6 22.2 Q2.2 21.8 2.2 19.6 Z',
      ...belly,
    ) +
    part(teeth, '#ffffff') +
    part(
      'M1.8 14 Q1.8 11.4 4.4 11.6 L8 11.8 C8.4 7.4 14 6.4 16 10 C17.8 13.4 16.4 17.6 13.2 17.4 L3.8 16.8 Q1.8 16.6 1.8 14 Z',
      ...skin,
    ) +
    oval(3.8, 12.9, 0.5, 0.4, '#1f7a4c') +
    oval(11.4, 10.4, 1.55, 1.55, '#ffffff') +
    oval(11, 10.5, 0.85, 1.05, INK)
  );
};

const durian = () => {
  // Gives the corners of a star with count spikes, without the M and Z that the caller adds. Even
  // corners lie at the far reach and odd ones at the near reach, hence twice as many corners as
  // spikes.
  const around = (count: number, far: number, near: number) =>
    Array.from({ length: count * 2 }, (_, i) => {
      const [turn, reach] = [(i * Math.PI) / count, i % 2 ? near : far];
      // Starts at the top and goes clockwise around 16, 18, a little flattened by 0.94. For 18
      // spikes with reaches 12.9 and 10, the first two corners are 16.00 5.87 and 17.74 8.74.
      return `${(16 + Math.sin(turn) * reach).toFixed(2)} ${(18 - Math.cos(turn) * reach * 0.94).toFixed(2)}`;
    }).join('L');
  // The largest star must come first, or it would cover the smaller, lighter ones inside it.
  return (
    line('M16 7 Q16 4 18.4 2.8', 2.2, '#8f6a2c') +
    part(`M${around(18, 12.9, 10)}Z`, '#a8bf3a', '#6f8a24') +
    part(`M${around(15, 10.4, 8)}Z`, '#c9dc5a', '#9ab234') +
    part(`M${around(12, 7.8, 6)}Z`, '#e6f08a', '#c2d455')
  );
};

/** A cloud that blows to the right. */
const wind = () =>
  line('M22.4 17.4 H27.6 Q30.4 17.2 29.8 14.6 Q28.4 13 27 14.6', 1.6, '#3f8fe0') +
  line('M23.4 20.4 H29.8', 1.6, '#3f8fe0') +
  line('M22 23.4 H25.8 Q28.6 23.8 27.8 26.2 Q26.4 27.4 25.4 25.9', 1.6, '#3f8fe0') +
  part(
    'M6.4 25 C1.6 25 .8 18.6 4.8 17.2 C3.2 11.4 8.6 7.6 12.2 10 C15.6 5.6 22.4 8.8 21 14.6 C25 16.2 24.4 24.8 19 25 Z',
    '#f4faff',
    '#8fc0f2',
  ) +
  line('M9.4 15.8 q1.2 -1.5 2.4 0 M15.6 15.8 q1.2 -1.5 2.4 0', 0.9, '#2f4f8a') +
  oval(9, 19, 1.7, 1.2, '#ffb0c8') +
  oval(20.2, 18.8, 1.5, 1.2, '#ffb0c8') +
  oval(15.6, 20, 1.4, 1.6, '#2f4f8a');

/**
 * Shared by the three people below. The pair is spread for a blend, while the shade is a single
 * colour for necks, ears and the edge of an arm.
 */
const [SKIN, SKIN_SHADE] = [['#ffd84d', '#ffb52e'], '#f09a20'];

/**
 * The water is painted after the body and the head, so the swimmer seems to lie in it. The arm is
 * stroked twice, first wider in the shade colour and then thinner and 0.2 further up, which leaves
 * a dark edge along its lower side. The hand then covers the end of both strokes.
 */
const swimmer = () =>
  part('M13 22 C14 15.6 22 14.6 29 19.6 V23 H13 Z', '#ff7a4a', '#e5483b') +
  oval(10.6, 16.4, 5, 5, ...SKIN) +
  part('M5.7 15.2 C5.8 9 15 8.6 16 15.4 Q11 12.6 5.7 15.2 Z', '#ff6fa0', '#e0447c') +
  line('M5.8 15.2 Q10.6 12.8 15.8 15.6', 0.8, '#2f4f8a') +
  oval(7.6, 16, 1.6, 1.4, '#8fe0ff', '#3f9fe0') +
  oval(11.4, 15.9, 1.6, 1.4, '#8fe0ff', '#3f9fe0') +
  line('M7.6 18.8 Q9.2 20 10.8 18.8', 0.7, '#a8501c') +
  line('M19 18 L22 9.4 L14.6 5.6', 3.6, SKIN_SHADE) +
  line('M18.8 17.6 L21.6 9.2 L14.4 5.4', 3, SKIN[0]) +
  part('M15.4 3.4 Q11.6 1.6 10.2 4.4 Q10.6 7.4 14 7.4 Z', ...SKIN) +
  part(
    'M1.6 21 Q5.2 18.4 8.8 21 T16 21 T23.2 21 T30.4 21 V25 Q30.4 29 26 29 H6 Q1.6 29 1.6 25 Z',
    '#6fd0ff',
    '#2f8fe0',
  ) +
  line('M6 25 q2 -1.4 4 0 M18 25.4 q2 -1.4 4 0', 0.9, '#d9f4ff');

/** A child down to the chest, whose neck and shoulders are well seen. */
const bust = () =>
  part('M3.4 30 C3.4 22.6 8 20.6 13.4 19.8 H18.6 C24 20.6 28.6 22.6 28.6 30 Z', '#5fc0ff', '#2f83e0') +
  part('M13.2 12 H18.8 V19.6 Q19.4 20 20.6 20.2 Q16 25.4 11.4 20.2 Q12.8 20 13.2 19.6 Z', ...SKIN) +
  part('M13.2 13 H18.8 V14.4 Q16 17 13.2 14.8 Z', SKIN_SHADE) +
  oval(9.8, 8.8, 1.4, 1.7, SKIN_SHADE) +
  oval(22.2, 8.8, 1.4, 1.7, SKIN_SHADE) +
  oval(16, 8.4, 6.2, 6.4, ...SKIN) +
  part('M9.6 8 C8.4 .6 23.6 .6 22.4 8 Q19.4 6.6 18.4 4.8 Q14.6 7.4 9.6 8 Z', '#8f5630', '#6b3d1e') +
  oval(13.6, 9.2, 0.75, 1.05, INK) +
  oval(18.4, 9.2, 0.75, 1.05, INK) +
  line('M14 11.8 Q16 13.4 18 11.8', 0.7, '#a8501c');

/** Speaks to the right. */
const speaker = () =>
  part('M7.6 20 H16.4 V25 Q21 26 21.6 30 H2 Q2.6 26 7.6 25 Z', '#5fc0ff', '#2f83e0') +
  part('M9 19 H16 V25.4 Q12.6 28.4 9 25.4 Z', SKIN_SHADE) +
  oval(12.4, 14, 9.4, 9.6, ...SKIN) +
  part('M3 14.6 C1.4 3.4 20.6 .4 20.6 9.6 Q14 10.4 10.4 7.8 Q8.4 12.4 3 14.6 Z', '#8f5630', '#6b3d1e') +
  oval(6, 15.6, 1.5, 1.9, SKIN_SHADE) +
  oval(12.6, 13, 0.95, 1.3, INK) +
  oval(18, 13, 0.95, 1.3, INK) +
  oval(16.8, 18.4, 2.3, 2.5, '#a8325c') +
  part('M15.2 19.8 Q16.8 18.2 18.4 19.8 Q17.6 21 16.8 20.9 Q16 21 15.2 19.8 Z', '#ff86a8') +
  line('M24 13.8 L28.4 11.4 M24.8 18.2 H30 M24 22.4 L28.4 24.8', 1.7, '#ff7a2a');

/** Drawings that the emoji set lacks, or where a child would not know the animal. All in its 32 units. */
export const redrawn: Record<string, () => string> = {
  dog,
  pig,
  crocodile,
  durian,
  bust,
  'speaking-head': speaker,
  'wind-face': wind,
  'person-swimming': swimmer,
};

/**
 * Asks for own keys only. With the in operator, a name such as constructor would count as redrawn,
 * because every plain object inherits it.
 */
export const isRedrawn = (name: string) => Object.hasOwn(redrawn, name);
