import type { Description } from '../../src/engine/layout/description';
import { levelSpots } from '../art/levelRoads';

/** From a point to the middle of the level that stands there. */
const MIDDLE = { x: 25, y: 29 };

/** Where the levels of an island lie, and the marker of the one that the player has reached. */
export function levelPoints(island: number): Description {
  const points = levelSpots(island).map(([x, y], i) => ({
    type: 'Image',
    props: { name: `dot${i + 1}`, skin: '', x: x - MIDDLE.x, y: y - MIDDLE.y },
  }));
  const head = {
    type: 'Sprite',
    props: {
      name: 'headBox',
      texture: 'img/smallLevel/marker.png',
      pivotX: 38,
      pivotY: 90,
      scaleX: 0.82,
      scaleY: 0.82,
    },
    child: [
      {
        type: 'Image',
        props: {
          name: 'headIcon',
          skin: 'img/main/tx_103.png',
          x: 38,
          y: 36,
          width: 50,
          height: 50,
          anchorX: 0.5,
          anchorY: 0.5,
        },
      },
    ],
  };
  return { type: 'View', props: { width: 1300, height: 700 }, child: [...points, head] };
}
