import { fade, group, tag } from './drawing';
import { rect } from './frames';
import { letters } from './lettering';
import { PANEL } from './look';

/** Meanings without the explanations in brackets. */
const sensesOf = (meaning: string) =>
  meaning
    .replace(/（[^）]*）/g, '')
    .replace(/…+/g, '…')
    .split(/[；，]/)
    .filter(Boolean);

const LINE = '#f3a48e';

/** A square of a child's writing book, with its character. */
function square(character: string, x: number, size: number) {
  const half = size / 2;
  const help = `M${-half} 0 H${half} M0 ${-half} V${half}`;
  return group(
    { x },
    tag('path', { d: help, stroke: LINE, 'stroke-width': 2.5, 'stroke-dasharray': '9 8', opacity: 0.8 }),
    rect([-half, -half, size, size], 4, 'none', LINE, 4),
    letters(character, 0, size * 0.29, size * 0.82, { fill: '#6b3d12' }),
  );
}

/** The room that the card needs. */
const [WIDE, HIGH] = [564, 286];

/** For a word that no picture says: its meaning, as children write characters in school. */
export function meaningCard(meaning: string, x: number, y: number, width: number, height: number) {
  const [first, ...others] = sensesOf(meaning);
  const characters = [...first];
  const more = others.join(' · ');
  const size = Math.min(more ? 142 : 196, (WIDE - 44) / characters.length);
  const [wide, high] = [characters.length * size + 44, size + 44];
  const small = Math.min(32, (WIDE - 44) / more.length);
  const plate = more.length * small * 0.92 + 56;
  return group(
    { x, y, scale: Math.min(width / WIDE, height / HIGH) },
    group(
      { y: more ? -35 : -5 },
      rect([-wide / 2, 10 - high / 2, wide, high], 26, PANEL.foot, undefined, 0, 0.3),
      rect([-wide / 2, -high / 2, wide, high], 26, fade(['#ffffff', PANEL.page])),
      ...characters.map((each, i) => square(each, (i - (characters.length - 1) / 2) * size, size)),
    ),
    more ? rect([-plate / 2, 84, plate, 54], 27, '#fff') : '',
    more ? letters(more, 0, 111 + small * 0.36, small, { fill: '#a8743c', font: 'text' }) : '',
  );
}
