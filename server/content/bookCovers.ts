import { drawing, fade, tag } from '../../content/art/drawing';
import { emoji } from '../../content/art/emoji';
import { rect } from '../../content/art/frames';
import { letters } from '../../content/art/lettering';
import { TONES, type Tone } from '../../content/art/look';

const COVERS: [Tone, string][] = [
  ['blue', 'owl'],
  ['green', 'panda'],
  ['orange', 'lion'],
  ['purple', 'rocket'],
  ['red', 'hot-air-balloon'],
];
const LINE = 6;
const LONGEST = 24;

const linesOf = (text: string) => text.match(new RegExp(`.{1,${LINE}}`, 'gu')) ?? [];

/** The cover of a textbook: its edition, an animal, and the grade. Books of one edition look alike. */
export function bookCover(edition: string, grade: string) {
  if (edition.length > LONGEST || grade.length > LONGEST) return;
  const sum = [...edition].reduce((all, sign) => all + sign.charCodeAt(0), 0);
  const [tone, animal] = COVERS[sum % COVERS.length];
  const [light, full, foot] = TONES[tone];
  return () =>
    drawing(
      210,
      280,
      rect([0, 6, 210, 274], 16, foot),
      rect([0, 0, 210, 272], 16, fade([light, full])),
      rect([0, 0, 18, 272], 8, '#00000026'),
      ...linesOf(edition).map((line, at) => letters(line, 114, 46 + at * 34, 30, { edge: foot })),
      tag('circle', { cx: 114, cy: 162, r: 56, fill: '#fff', opacity: 0.35 }),
      emoji(animal, 114, 162, 92),
      rect([30, 228, 168, 32], 16, '#fffaf0'),
      letters(grade.slice(0, 8), 114, 252, 21, { fill: '#6b3d12' }),
    );
}
