/*
 * Composes four pictures from scenery, figures, emoji and lettering, and lists them by name as
 * functions that draw on demand. What is passed later lies over what came before, so sky comes
 * first, then ground, then the things on it. In the group of friends the shades are laid before
 * the figures, and the middle one, standing lowest at 410, comes last to overlap the two at 396.
 * In the card the scenery in front keeps to the left, since the writing panel covers everything
 * from x 236 on.
 */
import { drawing, fade, glow, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { framed, rect } from '../frames';
import { KIDS, kid } from '../kids';
import { letters } from '../lettering';
import { bush, cloud, island, shade, skyAndSea, sun, tree } from '../scenery';

/** The card that is shared: at its left stands the player, at its right there is room to write. */
const card = () =>
  drawing(
    500,
    461,
    skyAndSea(500, 461, 236),
    sun(438, 44, 18),
    cloud(60, 116, 96, 0.9),
    cloud(250, 92, 80, 0.8),
    island(430, 246, 84, 'sand'),
    emoji('sailboat', 270, 240, 30),
    island(118, 394, 300),
    tree(24, 372, 92),
    bush(212, 378, 40),
    emoji('tulip', 196, 396, 24),
    emoji('sunflower', 40, 402, 26),
    rect([236, 116, 248, 330], 22, '#fffaf0', '#ffcf6a', 4, 0.97),
    tag('path', { d: 'M254 288 H466', stroke: '#f0cf94', 'stroke-width': 3, 'stroke-dasharray': '8 7' }),
  );

/** Friends on their island, with what they give each other. */
const friends = () =>
  drawing(
    480,
    530,
    tag('circle', { cx: 240, cy: 230, r: 226, fill: glow(['#fffbe0/0.9', '#fff2b0/0.35', '#fff2b0/0']) }),
    island(240, 400, 440, 'grass', false),
    tree(64, 382, 150),
    bush(424, 386, 70),
    shade(150, 396, 90),
    shade(244, 410, 90),
    shade(338, 396, 90),
    kid(KIDS[101], 150, 396, 220),
    kid(KIDS[103], 338, 396, 220),
    kid(KIDS[102], 244, 410, 220),
    emoji('wrapped-gift', 92, 408, 62),
    emoji('wrapped-gift', 398, 412, 54),
    emoji('red-heart', 196, 128, 34),
    emoji('red-heart', 296, 120, 28),
    emoji('party-popper', 420, 150, 60),
    emoji('balloon', 56, 120, 70),
  );

/**
 * The 230 is half the width, as the lettering is placed by its middle. Nine full-width characters
 * at size 38 take about 342 of the 460, which leaves some 59 on either side for the edge; a longer
 * text needs a wider picture or a smaller size.
 */
const slogan = () =>
  drawing(460, 62, letters('和我一起学单词吧！', 230, 44, 38, { fill: '#fff6c0', edge: '#175bb0', line: 9 }));

/** Night over the clouds, for the suit of the stars. */
const stars = () =>
  framed(
    330,
    400,
    rect([0, 0, 330, 400], 0, fade(['#2b2f80', '#5a5fd0', '#b9a8ff'])),
    tag('circle', { cx: 165, cy: 210, r: 160, fill: glow(['#fff8d0/0.7', '#fff2b0/0.2', '#fff2b0/0']) }),
    emoji('crescent-moon', 272, 58, 54),
    emoji('ringed-planet', 54, 64, 52),
    ...[
      [130, 40, 18],
      [210, 74, 14],
      [36, 176, 20],
      [298, 180, 22],
      [296, 280, 14],
      [30, 290, 16],
    ].map(([x, y, size]) => emoji('glowing-star', x, y, size)),
    cloud(70, 384, 160, 0.95),
    cloud(264, 388, 170, 0.95),
    cloud(165, 396, 200),
  );

/** Invitations. */
export const shareGift: Pictures = {
  'sharebg.png': card,
  'friends.png': friends,
  'slogon.png': slogan,
  'stars.png': stars,
};
