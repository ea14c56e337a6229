import { rows } from '../../content/tables/rows';
import type { Account, Resident } from '../Accounts';
import { DAY_MS, dayOf, MINUTE_MS } from '../rules/day';
import { newHome } from '../rules/home';
import { firstClothes, firstPet, passUnits } from './newcomers';
import { newPlayer } from './Player';

interface Islander {
  Id: number;
  Name: string;
  Role: number;
  Suit: string;
  Wings: number;
  Frame: number;
  Face?: string;
  Level: number;
  /** The stage of the pet. */
  Pet: number;
  House: number;
  MagicPet: number;
  Medals?: string;
}

/** Islanders have numbers below those of players. */
const LAST_ID = 9999;

/** The islanders live here, are always at home, and make friends with everybody who asks. */
const ISLANDERS = rows<Islander>(`
#Id  | Name     | #Role | Suit       | #Wings | #Frame | Face? | #Level | #Pet | #House | #MagicPet | Medals?
9001 | 米朵     | 102   | 魔法师套装 | 4009   | 807    |       | 26     | 3    | 4      | 3050      | 10103,10503,11101
9002 | 阿布船长 | 103   | 骑士套装   | 4005   | 804    |       | 34     | 4    | 5      | 3152      | 10204,10603,10003,10703
9003 | 风铃     | 102   | 天神套装   | 4002   | 803    | 102-2 | 18     | 2    | 3      | 3055      | 10502,10101
9004 | 星仔     | 101   | 魔法师套装 | 4003   | 808    |       | 30     | 4    | 4      | 3054      | 10303,10702,10602,10203,10104
9005 | 小海螺   | 101   | 冒险套装   | 1005   | 800    | 101-1 | 9      | 1    | 2      | 3002      | 10501
9006 | 大橘     | 103   | 天神套装   | 4000   | 801    | 103-3 | 22     | 3    | 3      | 3053      | 10202,10002
9007 | 糖糖     | 102   | 冒险套装   | 1004   | 802    |       | 7      | 1    | 1      | 3000      |
9008 | 豆豆     | 101   | 骑士套装   | 4011   | 805    |       | 15     | 2    | 2      | 3051      | 10301,10601
`);

export const islanderIds = ISLANDERS.map(({ Id }) => Id);

export const isIslander = ({ id }: Pick<Account, 'id'>) => id <= LAST_ID;

/** Nobody can log in as an islander: they have no password. */
export const islanders = (now: number): Resident[] =>
  ISLANDERS.map(({ Id, Name, Role, Suit, Wings, Frame, Face = '', Level, Pet, House, MagicPet, Medals }) => ({
    id: Id,
    name: `岛民${Id}`,
    player: {
      ...newPlayer(Name, now),
      roleId: Role,
      level: Level,
      // With these passes there is somebody to catch up with in each ranking.
      passes: passUnits({}, Level),
      studied: { [dayOf(now - 7 * DAY_MS)]: Level * 10 * MINUTE_MS },
      cardWar: { score: Level * 45 },
      headPortrait: Face,
      avatarBox: Frame,
      medalSet: Medals,
      wingId: Wings,
      dressUp: { ...firstClothes(Role), ...firstClothes(Role, Suit) },
      pets: [{ ...firstPet(Role, now), PetLevel: Pet }],
      roleLevel: House,
      houseLevel: House,
      home: homeOf(House, MagicPet, now),
    },
  }));

function homeOf(level: number, magicPet: number, now: number) {
  const home = newHome();
  home.mine.level = home.tree.level = level;
  // A week of diamonds waits for friends.
  home.tree.lastDay = dayOf(now - 7 * DAY_MS);
  return { ...home, magicPet };
}
