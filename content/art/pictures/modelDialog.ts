/*
 * Draws the pictures of a level dialog: six upright cards for word modes, two small icons and a
 * framed landscape with a stone stand. The exported table maps file names to functions, so nothing
 * is drawn until an entry is called. `card` takes a mode and a tone and returns such a function,
 * while `stand` takes no settings and is listed directly. `stand` builds its stone from `step`,
 * which in turn gets its outline from `disc`.
 */
import { WordMode } from '../../../src/core/rules/wordMode';
import { drawing, fade, type Pictures, tag } from '../drawing';
import { framed, panel, rect } from '../frames';
import { TONES, type Tone } from '../look';
import { modeIcon } from '../modeIcons';
import { block, bush, cloud, shade } from '../scenery';
import { icon } from '../signs';

const CARD = { width: 116, height: 396 };

/** The upright card of a word mode: its sign above, room for its name below. */
const card = (mode: WordMode, tone: Tone) => () => {
  const [light, full, foot] = TONES[tone];
  const { width, height } = CARD;
  const { body } = panel(width, height, {
    fill: fade([light, full]),
    edge: '#ffffff',
    foot,
    radius: 28,
    line: 5,
    depth: 8,
  });
  return drawing(
    width,
    height,
    body,
    rect([14, 10, width - 28, 14], 7, '#fff', undefined, 0, 0.3),
    tag('circle', { cx: width / 2, cy: 72, r: 44, fill: '#fff8e4' }),
    modeIcon(mode, width / 2, 72, 60),
  );
};

/**
 * Returns path data for a flat ellipse centred on the origin, so `step` can place it by a
 * translation alone. It takes two half arcs, because one arc cannot end where it starts. Width 220
 * gives radii of 110 and about 31.4, running from -110 to 110 and back.
 */
const disc = (width: number) => {
  const [x, y] = [width / 2, width / 7];
  return `M${-x} 0 a${x} ${y} 0 1 1 ${width} 0 a${x} ${y} 0 1 1 ${-width} 0 Z`;
};

/** A step of the stone on which a monster stands. */
const step = (y: number, width: number, height: number) =>
  tag(
    'g',
    { transform: `translate(160 ${y})` },
    block(disc(width), height, ['#c2b8a6', '#8d8272']),
    tag('path', { d: disc(width), fill: fade(['#f7f0e0', '#d9cdb6']) }),
  );

/**
 * Later shapes cover earlier ones, so the wide step at 344 must come before the narrower one at
 * 326.
 */
const stand = () =>
  framed(
    320,
    404,
    tag('rect', { width: 320, height: 404, fill: fade(['#58c3fa', '#b6ebff', '#f2fdff']) }),
    cloud(70, 130, 110, 0.85),
    cloud(262, 176, 90, 0.7),
    tag('path', { d: 'M0 282 Q90 232 190 268 T320 252 V404 H0 Z', fill: '#a5e58a' }),
    tag('path', { d: 'M0 320 Q110 282 210 306 T320 300 V404 H0 Z', fill: fade(['#83d667', '#4fae45']) }),
    bush(44, 318, 74),
    bush(286, 312, 62),
    shade(160, 366, 260),
    step(344, 220, 22),
    step(326, 176, 18),
  );

/** How to play a level of the older maps. */
export const modelDialog: Pictures = {
  'monsterbg.png': stand,
  'food5.png': () => icon('meat-on-bone', 56),
  'wenhao.png': () => icon('red-question-mark', 56),
  'study.png': card(WordMode.Study, 'green'),
  'meaning.png': card(WordMode.Meaning, 'blue'),
  'copy.png': card(WordMode.Copy, 'orange'),
  'compose.png': card(WordMode.Compose, 'green'),
  'reading.png': card(WordMode.Reading, 'blue'),
  'dictation.png': card(WordMode.Dictation, 'orange'),
};
