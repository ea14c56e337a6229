/*
 * Dresses the garden for one role, with a background picture and animals on the lawn. The sky is
 * filled once in the constructor and stays through later changes of role, while `show` empties the
 * lawn and settles it anew.
 */
import { type Animal, cloud, gull, settle, type Traveller, travel } from '../../../widgets/space/life';
import type { MyHouseViewUI } from './MyHouseViewUI';

const IN_THE_AIR: Traveller[] = [
  { ...cloud, width: 210, from: [-420, 150], to: [1720, 150], seconds: 110, part: 0.3 },
  { ...cloud, width: 160, from: [-420, 112], to: [1720, 112], seconds: 150, part: 0.62 },
  { ...gull, width: 44, from: [1700, 190], to: [-400, 60], seconds: 30, part: 0.5 },
];

/** Animals that hop about, by the role that lives there. */
const ANIMALS: Record<number, Animal[]> = {
  101: [
    ['ewe', 1226, 662, 84],
    ['rabbit', 230, 585, 58],
  ],
  102: [
    ['rabbit', 1226, 662, 62],
    ['chick', 240, 580, 46],
  ],
  103: [
    ['turtle', 1226, 664, 70],
    ['chick', 240, 580, 46],
  ],
};

/** The garden around the house. Each role has its own, with other animals. */
export class Garden {
  private role?: number;

  constructor(private readonly ui: MyHouseViewUI) {
    for (const traveller of IN_THE_AIR) travel(ui.skyLife, traveller);
  }

  show(roleId: number) {
    // A role without animals of its own gets garden 101, so the lookup below finds a list: 205
    // becomes 101, 102 stays 102.
    const role = roleId in ANIMALS ? roleId : 101;
    if (role === this.role) return;
    this.role = role;
    this.ui.bg.skin = `img/houseView/garden${role}.jpg`;
    // Without this the animals of the former role would stay among the new ones.
    this.ui.lawnLife.destroyChildren();
    for (const [i, animal] of ANIMALS[role].entries()) settle(this.ui.lawnLife, animal, i);
  }
}
