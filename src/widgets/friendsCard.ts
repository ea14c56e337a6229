import { node } from '../engine/layout/description';
import { box, picture } from '../kit/panels';

const CARD = { width: 332, height: 284 };

/** A piece of the sea where a role (`roleBox`) and its pet (`petBox`) stand on their islet. */
export const friendsCard = (x: number, y: number) =>
  box(
    { x, y, ...CARD },
    node('Rect', { ...CARD, radius: 24, fillColor: '#9fe3fb' }),
    picture('img/role/islet.png', { x: CARD.width / 2, y: 168, width: 310, height: 124, anchorX: 0.5 }),
    box({ var: 'roleBox', x: 116, y: 212 }),
    box({ var: 'petBox', x: 218, y: 222 }),
  );
