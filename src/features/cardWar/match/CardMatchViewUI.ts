/*
 * Describes the screen on which two players are brought together, while `CardMatchView` fills and
 * moves its parts. The ring, the waiting text and the versus animation share the point 650, 340,
 * so the subclass hides the first two before the animation plays there.
 */
import { viewLayout } from '../../../engine/layout/layout';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';

const CARDS = 12;
const RADIUS = 190;

/**
 * Card 0 lies at the top, at (0, -190) and unturned; card 3 of 12 lies at (190, 0), turned by 90
 * degrees.
 */
const cardBack = (_: unknown, i: number) => {
  const turn = (2 * Math.PI * i) / CARDS;
  const place = { x: RADIUS * Math.sin(turn), y: -RADIUS * Math.cos(turn), rotation: (360 * i) / CARDS };
  return picture('img/cardWar/home/cardBack.png', { ...place, width: 68, height: 95, ...MIDDLE });
};

/** Both players, and between them a ring of cards that turns until they have met. */
export class CardMatchViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/cardWar/home/matchBg.jpg'),
    box({ var: 'rotationBox', x: 650, y: 340 }, ...Array.from({ length: CARDS }, cardBack)),
    box(
      { var: 'waitBox', x: 650, y: 340 },
      title({ var: 'stateTxt', text: '匹配', y: -26, size: 34 }),
      title({ var: 'timeTxt', text: '00:00', y: 24, size: 46 }),
    ),
    box({ var: 'vsAniBox', x: 650, y: 340 }),
    box({ var: 'selfBox', x: 215, y: 340 }),
    box({ var: 'otherBox', x: 1085, y: 340 }),
    title({ var: 'tipTxt', x: 650, y: 640, size: 27, edge: '#5f35b5' }),
    box({ var: 'topsp' }, wayBack('')),
  ),
) {}
