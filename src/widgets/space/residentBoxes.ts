import type { Merge } from '../../engine/layout/description';
import { box } from '../../kit/panels';

type Spot = readonly [x: number, y: number];

/** Where the residents of a space stand. Over the pet lies the area that is tapped. */
export const residentBoxes = ({ role, pet, magicPet }: Record<'role' | 'pet' | 'magicPet', Spot>) =>
  [
    box(
      { var: 'roleBox', x: role[0], y: role[1] },
      box({ var: 'wingsBox', y: -66 }),
      box({ var: 'roleAniBox' }),
    ),
    box({ var: 'moChongBox', x: magicPet[0], y: magicPet[1], visible: false }),
    box(
      { var: 'petBox', x: pet[0], y: pet[1], width: 130, height: 140, anchorX: 0.5, anchorY: 1 },
      box({ var: 'petSprite', x: 65, y: 140 }),
    ),
  ] as const;

export type ResidentBoxes = Merge<ReturnType<typeof residentBoxes>>;
