import { node } from '../../engine/layout/description';
import { box, picture } from '../kit/panels';
import { rewardCell } from '../kit/rewards';
import { title } from '../kit/text';

const NIGHT = '#0a2540';

/** How long the bar is when the next level is reached. */
export const EXP_LENGTH = 293;

/** The player's level and how far the next one is. */
export const experienceBar = () =>
  box(
    { var: 'expBox', x: 650, y: 352 },
    node('Rect', { x: -150, y: -15, width: EXP_LENGTH + 8, height: 30, radius: 15, fillColor: '#12406b' }),
    node('Rect', { var: 'expMask', x: -146, y: -11, width: 0, height: 22, radius: 11, fillColor: '#ffc531' }),
    picture('img/common/star.png', { x: -164, width: 66, height: 66, anchorX: 0.5, anchorY: 0.5 }),
    title({ var: 'levelTxt', x: -164, y: 3, size: 24 }),
    title({ var: 'addExpTxt', x: 166, size: 30, anchorX: 0, edge: NIGHT }),
  );

/** What the game brought. */
export const rewardRow = () =>
  box(
    { var: 'propBox', x: 650, y: 410 },
    picture('img/newResult/text_reward.png', { anchorX: 0.5, anchorY: 0.5 }),
    node('List', { var: 'propList', y: 28, spaceX: 24, repeatY: 1, scaleX: 0.8, scaleY: 0.8 }, rewardCell()),
  );

/** Where the figure of the outcome stands. */
export const OUTCOME = { x: 650, y: 215 };
