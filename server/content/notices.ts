/*
 * Draws the welcome picture, cut to a page with round corners. What comes later covers what came
 * before, so sky and sea go first and the greeting last.
 */
import { drawing, tag } from '../../content/art/drawing';
import { emoji } from '../../content/art/emoji';
import { rect } from '../../content/art/frames';
import { letters } from '../../content/art/lettering';
import { cloud, island, skyAndSea, sun } from '../../content/art/scenery';

/** What a player does here, in three pictures. */
const WAY = [
  ['open-book', '学单词'],
  ['crossed-swords', '打怪物'],
  ['dragon-face', '养精灵'],
];

/** The first notice that every player gets. */
export const welcomeNotice = () =>
  drawing(
    900,
    560,
    tag('clipPath', { id: 'page' }, rect([0, 0, 900, 560], 30, '#fff')),
    tag(
      'g',
      { 'clip-path': 'url(#page)' },
      skyAndSea(900, 560, 300),
      sun(760, 90, 40),
      cloud(150, 90, 150),
      cloud(560, 60, 110, 0.8),
      ...WAY.map(([picture, text], i) => {
        // The middles lie at 160, 450 and 740: the second is the middle of the 900 wide page, and
        // both sides keep 160. A fourth picture would fall outside.
        const x = 160 + i * 290;
        return (
          island(x, 400, 240) + emoji(picture, x, 320, 130) + letters(text, x, 520, 44, { edge: '#0b4a7a' })
        );
      }),
      letters('小勇士，欢迎来到词屿！', 450, 190, 58, { edge: '#b5600a' }),
    ),
  );
