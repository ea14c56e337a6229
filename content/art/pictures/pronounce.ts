import { AGAIN } from '../../../src/kit/wording';
import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';
import { icon, signButton, wayOn } from '../signs';

const MIDDLE = 96;
/** Where a full mark lies on each of the four ways outwards. */
const REACH = 72;

const ring = (r: number, opacity: number) =>
  tag('circle', { cx: MIDDLE, cy: MIDDLE, r, fill: 'none', stroke: '#fff', 'stroke-width': 2, opacity });

/** The board on which four marks are drawn. The sign at its top says at a glance how it was. */
const radar = ([light, full, foot]: readonly string[], mark?: string) => {
  return drawing(
    192,
    192,
    tag('circle', { cx: MIDDLE, cy: MIDDLE + 4, r: 90, fill: foot }),
    tag('circle', {
      cx: MIDDLE,
      cy: MIDDLE,
      r: 88,
      fill: fade([light, full]),
      stroke: '#fff',
      'stroke-width': 5,
    }),
    ring(REACH, 0.4),
    mark ? emoji(mark, MIDDLE, 30, 56) : '',
  );
};

/** An ear that listens closely. */
const ear = () =>
  drawing(
    112,
    112,
    tag('circle', { cx: 56, cy: 60, r: 50, fill: '#175bb0' }),
    tag('circle', {
      cx: 56,
      cy: 54,
      r: 50,
      fill: fade(['#bfe9ff', '#5fb8f7']),
      stroke: '#fff',
      'stroke-width': 5,
    }),
    emoji('ear', 56, 54, 66),
  );

/** Where browsers ask whether a page may listen: the sign before its address, and the switch behind it. */
const allow = () => {
  const line = { stroke: '#ff9a1f', 'stroke-width': 5, 'stroke-linecap': 'round', fill: 'none' };
  return drawing(
    500,
    176,
    rect([4, 4, 492, 168], 24, '#cfe4f7', '#8fb4d6', 4),
    ...['#f0564a', '#ffc02e', '#5bbf3a'].map((fill, i) =>
      tag('circle', { cx: 32 + 26 * i, cy: 26, r: 9, fill }),
    ),
    rect([18, 44, 464, 48], 24, '#fff', '#8fb4d6', 3),
    tag('path', { ...line, d: 'M34 60 H48 M56 76 H42' }),
    tag('circle', { ...line, cx: 54, cy: 60, r: 5 }),
    tag('circle', { ...line, cx: 36, cy: 76, r: 5 }),
    letters('https://', 134, 77, 28, { fill: '#8b95a3', font: 'word' }),
    emoji('backhand-index-pointing-up-light', 46, 130, 70),
    rect([200, 104, 236, 62], 31, '#fff', '#8fb4d6', 3),
    emoji('studio-microphone', 244, 135, 50),
    rect([318, 113, 96, 44], 22, '#55b833'),
    tag('circle', { cx: 391, cy: 135, r: 17, fill: '#fff' }),
  );
};

/** A plug, for devices whose microphone has to be plugged in. */
const plug = () =>
  drawing(
    500,
    176,
    ...['headphone', 'mobile-phone', 'studio-microphone'].map((thing, i) =>
      emoji(thing, 90 + 160 * i, 88, 124),
    ),
  );

/** The computer on which the game runs, where the microphone works. */
const computer = () =>
  drawing(
    500,
    176,
    ...['laptop', 'backhand-index-pointing-left', 'studio-microphone'].map((thing, i) =>
      emoji(thing, 90 + 160 * i, 88, [140, 84, 124][i]),
    ),
  );

/** The verdict that the pet calls out over a word. */
const verdict = (text: string, mark: string, tone: Tone) => {
  const [light, , foot] = TONES[tone];
  return drawing(
    460,
    120,
    emoji(mark, 52, 58, 84),
    letters(text, 266, 80, 62, { fill: fade(['#fff', light]), edge: foot, line: 14 }),
  );
};

/** Pictures for reading aloud, and for its marks. */
export const pronounce: Pictures = {
  'radar.png': () => radar(['#4aa8f5', '#1f6fd0', '#123f86']),
  'radar-well.png': () => radar(TONES.green, 'glowing-star'),
  'radar-again.png': () => radar(['#ffdda6', '#f3b063', '#b5600a'], 'slightly-smiling-face'),
  'ear.png': ear,
  'allow.png': allow,
  'plug.png': plug,
  'computer.png': computer,
  'mine.png': () => wayOn('我的发音', 'play', 'blue', 250, 80),
  'again.png': () => wayOn(AGAIN, 'again', 'orange', 250, 80),
  'next.png': () => wayOn('下一词', 'on', 'orange', 250, 80),
  'read.png': () => wayOn('开始朗读', 'play', 'orange', 300, 88),
  'nextCard.png': () => signButton('on', 'orange', 72),
  'well-done.png': () => verdict('太棒了！', 'party-popper', 'orange'),
  'try-again.png': () => verdict('再来一次！', 'flexed-biceps', 'blue'),
  'Accuracy.png': () => icon('bullseye', 48),
  'Fluency.png': () => icon('water-wave', 48),
  'Stress.png': () => icon('drum', 48),
  'Completion.png': () => icon('puzzle-piece', 48),
};
