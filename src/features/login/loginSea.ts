/*
 * Describes the scene behind the panel, from the sea at the back to the logo in front. `enliven`
 * finds the moving things by their `var` names and sets them going. The order within two groups
 * counts there: a cloud takes its speed by its index, and an isle its period.
 */
import { node } from '../../engine/layout/description';
import { box, picture } from '../../kit/panels';

/**
 * The height follows the width at 170 to 190: an isle 170 wide is about 152 high.
 */
const isle = (name: string, x: number, y: number, width = 150) =>
  picture(`img/login/${name}.png`, { x, y, width, height: (width * 170) / 190, anchorX: 0.5, anchorY: 0.5 });

/**
 * A cloud added to the scene needs an entry of its own in CLOUD_SPEED; without one its x would
 * become NaN at the first step.
 */
const cloud = (x: number, y: number, width: number, alpha = 1) =>
  picture('img/login/cloud.png', { x, y, width, height: (width * 104) / 210, alpha });

/** Two of the pets that wait to be chosen. */
const pet = (name: string, x: number, y: number, scale: number) =>
  node('Skeleton', { url: `newspine/unlimit/pet/${name}.sk`, x, y, scaleX: scale, scaleY: scale });

/** Everything that moves behind the panel: `liveliness` lets clouds drift and isles rock, and plays the pets. */
export const loginSea = () =>
  box(
    {},
    picture('img/login/sea.jpg', { var: 'bg', x: 650, y: 350, anchorX: 0.5, anchorY: 0.5 }),
    box(
      { var: 'clouds' },
      cloud(-40, 40, 210),
      cloud(330, 200, 120, 0.8),
      cloud(760, 24, 170, 0.9),
      cloud(1120, 110, 230),
    ),
    box(
      { var: 'isles' },
      isle('isleVolcano', -90, 350, 170),
      isle('isleCastle', 560, 318, 130),
      isle('isleCamel', 1234, 332, 140),
      isle('islePenguin', 1420, 392, 170),
    ),
    picture('img/loading/boat.png', { var: 'boat', x: 1262, y: 404, width: 64, height: 64, anchorX: 0.5 }),
    picture('img/loading/meadow.png', { x: 650, y: 232, anchorX: 0.5 }),
    picture('img/login/friends.png', { var: 'roleImg', x: 345, y: 508, anchorX: 0.5, anchorY: 1 }),
    box({ var: 'pets' }, pet('huli01', 118, 548, 0.9), pet('long01', 590, 548, 0.9)),
    picture('img/loading/logo.png', { var: 'logo', x: 345, y: 100, anchorX: 0.5, anchorY: 0.5 }),
  );
