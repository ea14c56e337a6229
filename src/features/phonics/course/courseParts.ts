import { box, MIDDLE, picture } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

/** The three stars of a lesson, the first one about x, y; `showStars` lights them. */
export const starRow = (x: number, y: number, size: number) => {
  const star = <const V extends string>(name: V, at: number) =>
    picture('img/common/star_g.png', {
      var: name,
      x: x + at * size * 1.08,
      y,
      width: size,
      height: size,
      ...MIDDLE,
    });
  return [star('star1', 0), star('star2', 1), star('star3', 2)] as const;
};

/** How many stars of a game are won; `showStarBar` fills it. */
export const starBar = ({ x, y, width }: { x: number; y: number; width: number }) =>
  box(
    { x, y },
    picture('img/common/star.png', { width: 44, height: 44, ...MIDDLE }),
    progressBar({ maskVar: 'starMask', x: 30, y: -10, width, height: 20, fill: '#ffb02e' }),
    label({ var: 'starTxt', x: 42 + width, anchorY: 0.5, size: 26, font: FONT.title }),
  );
