import { type Description, list, node } from '../../engine/layout/description';
import { backdrop, box, picture } from '../../kit/panels';
import { rewardCell } from '../../kit/rewards';
import { speechBubble } from '../../kit/speech';
import { title } from '../../kit/text';

/** How long the bar is when the next level is reached. */
export const EXP_LENGTH = 293;

/** A game ends where it was played. */
export const ground = () => backdrop('img/bg/wordGame/bg1.jpg');

/** The player's level and how far the next one is. */
export const experienceBar = () =>
  box(
    { var: 'expBox', x: 650, y: 326 },
    node('Rect', { x: -150, y: -15, width: EXP_LENGTH + 8, height: 30, radius: 15, fillColor: '#e3c48f' }),
    node('Rect', { var: 'expMask', x: -146, y: -11, width: 0, height: 22, radius: 11, fillColor: '#ff9f1c' }),
    picture('img/common/star.png', { x: -164, width: 66, height: 66, anchorX: 0.5, anchorY: 0.5 }),
    title({ var: 'levelTxt', x: -164, y: 3, size: 24 }),
    title({ var: 'addExpTxt', x: 166, size: 30, anchorX: 0 }),
  );

/** What the game brought. */
export const rewardRow = () =>
  box(
    { var: 'propBox', x: 650, y: 376 },
    picture('img/newResult/text_reward.png', { anchorX: 0.5, anchorY: 0.5 }),
    list({ var: 'propList', y: 28, spaceX: 24, repeatY: 1, scaleX: 0.8, scaleY: 0.8 }, rewardCell()),
  );

const PANEL = { x: 310, y: 232, width: 680, height: 316 };

/** The pet jumps for joy beside what was won. */
export const wonGame = <const C extends readonly Description[]>(...child: C) =>
  box(
    { var: 'winBox' },
    box({ var: 'winPetBox', x: 168, y: 590, scaleX: 1.4, scaleY: 1.4 }),
    picture('img/dialog/popup_bg.png', { ...PANEL, sizeGrid: '44,44,56,44' }),
    box({ var: 'winAniBox', x: 650, y: 190 }),
    ...child,
  );

/** The pet gives courage. */
export const lostGame = () =>
  box(
    { var: 'loseBox', visible: false },
    box({ var: 'loseAniBox', x: 650, y: 190 }),
    box({ var: 'losePetBox', x: 390, y: 545, scaleX: 1.4, scaleY: 1.4 }),
    box(
      { var: 'comfortBox', x: 500, y: 300 },
      speechBubble({ textVar: 'comfortTxt', width: 400, height: 140 }),
    ),
  );
