import { type Description, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { backButton, button } from '../../../kit/buttons';
import { box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { title } from '../../../kit/text';

export const plate = (width: number, height = 60) =>
  node('Rect', { width, height, radius: 30, fillColor: '#0a2540', alpha: 0.4 });

const star = <const V extends string>(place: V, x: number) =>
  picture('img/common/star_g.png', { var: place, x, y: 30, width: 52, height: 52, ...MIDDLE });

const heart = <const V extends string>(place: V, x: number, y = 30) =>
  picture('img/common/heart.png', { var: place, x, y, width: 44, height: 44, ...MIDDLE });

/** Three lives, at the right of the bar. */
export const hearts = () =>
  box({ x: -300, y: 12 }, plate(186), heart('heart1', 40), heart('heart2', 93), heart('heart3', 146));

/** The hearts below the help, for games that need the sky to the right. */
export const heartsBelow = () =>
  box(
    { x: -82, y: 88 },
    plate(60, 186),
    heart('heart1', 30, 40),
    heart('heart2', 30, 93),
    heart('heart3', 30, 146),
  );

/** How often the player may still try, where tries are counted in place of lives. */
export const tries = () =>
  box({ x: -300, y: 12 }, plate(186), title({ var: 'remianTxt', x: 93, y: 32, size: 24 }));

/**
 * The upper edge of a mini game: the way back, the stars of the three stages, the help, and `more` at the right, which
 * lies left of the corner. The star of a stage flies over everything.
 */
export const gameBar = <const C extends Description>(more: C) =>
  box(
    { var: 'topsp' },
    box(
      { var: 'top_left' },
      backButton(),
      box(
        { var: 'starBar', x: 100, y: 12 },
        plate(262),
        star('star1', 40),
        star('star2', 96),
        star('star3', 152),
        title({ var: 'levelTxt', text: '1/3', x: 214, y: 32, size: 26 }),
      ),
    ),
    box({ var: 'top_right' }, more, button('img/common/问题.png', { var: 'explainBtn', x: -52, y: 42 })),
  );

/** The star that waits to fly up when a stage is won. */
export const winStar = () =>
  picture('img/common/star.png', { var: 'winStar', width: 150, height: 150, ...MIDDLE, visible: false });

/** The screen of a mini game. `more` stands at the right of its upper edge. */
export const gameLayout = <const More extends Description, const C extends readonly Description[]>(
  more: More,
  ...shown: C
) => layout({ ...box(SCREEN, ...shown, gameBar(more), winStar()), type: 'Dialog' });

/** The sign that says what to do. */
export const taskSign = (folder: string, at: { x: number; y: number }, size: number, text = '') =>
  box(
    { var: 'targetSp', ...at },
    picture(`${folder}/sign.png`, MIDDLE),
    title({ var: 'targetTxt', text, size, edge: '#7a4a1d' }),
  );
