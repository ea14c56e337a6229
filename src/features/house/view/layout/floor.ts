import { entry } from '../../../../kit/entry';
import { box } from '../../../../kit/panels';
import { title } from '../../../../kit/text';
import { residentBoxes } from '../../../../widgets/space/residentBoxes';

/** The garden is nearer than on the hub, so larger. */
const NEAR = 1.35;
const MAGIC_PET = [-170, -22] as const;

/** The residents of the house, in front; their y is that of the lower edge. */
export const floor = box(
  { var: 'floorBox', y: 700 },
  box(
    { x: 630, y: -34, scaleX: NEAR, scaleY: NEAR },
    ...residentBoxes({ role: [0, 0], pet: [112, 4], magicPet: MAGIC_PET }),
    box({ var: 'huntBox', x: MAGIC_PET[0] + 46, y: MAGIC_PET[1] - 40, visible: false }),
    title({
      var: 'huntTip',
      text: '寻宝中',
      x: MAGIC_PET[0],
      y: MAGIC_PET[1] - 78,
      size: 25,
      visible: false,
    }),
  ),
  box(
    { var: 'floorLeft' },
    entry('bagBtn', 'bag', '背包', { x: 64, y: -66 }),
    entry('shopBtn', 'mall', '商城', { x: 176, y: -66 }),
  ),
);
