/*
 * Paints a card in layers: a darker foot that shows below, the coloured front with its white edge,
 * a bright window that holds the things, and the text beneath it.
 */
import { type Drawing, define, drawing, fade, glow, tag } from './drawing';
import { rect } from './frames';
import { letters } from './lettering';
import { TONES, type Tone } from './look';

/**
 * The light and the ground in the window are centred on 175, half of this width written out, so
 * they have to change with it.
 */
const CARD = { width: 350, height: 440 };

/** A large card for one way of learning: its things in the light, its name below. */
export function wayCard(text: string, tone: Tone, ...things: string[]): Drawing {
  const { width, height } = CARD;
  const [light, full, foot] = TONES[tone];
  // The window is cut out by this shape with its corners of 30, so the background inside can stay
  // square and things that stick out are trimmed.
  const frame = define((id) => tag('clipPath', { id }, rect([16, 16, width - 32, 314], 30, '#fff')));
  return drawing(
    width,
    height,
    rect([0, 14, width, height - 14], 44, foot),
    rect([4, 4, width - 8, height - 22], 42, fade([light, full]), '#fff', 7),
    tag(
      'g',
      { 'clip-path': `url(#${frame})` },
      rect([16, 16, width - 32, 314], 0, fade(['#f2fbff', '#fff6dc'])),
      tag('circle', { cx: 175, cy: 160, r: 170, fill: glow(['#fff', '#fff/0.8', '#fff/0']) }),
      tag('ellipse', { cx: 175, cy: 330, rx: 230, ry: 74, fill: light, opacity: 0.55 }),
      ...things,
    ),
    letters(text, width / 2, 394, 46, { edge: foot, line: 10 }),
  );
}
