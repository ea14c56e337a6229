import { keyedBy } from './rows';

/** How the slots of a role's skeleton are named after it. */
const roles = [
  { role: 101, skin: 'nan02', face: 'NanHai02_changtai', faceId: 9500, first: 9180, god: 9210 },
  { role: 102, skin: 'nv', face: 'NvHai_changtai', faceId: 9550, first: 9190, god: 9220 },
  { role: 103, skin: 'nan01', face: 'NanHai01_changtai', faceId: 9600, first: 9200, god: 9230 },
];

/** The pieces of a suit in the order of their ids, with the name of their slot. */
const pieces = [
  { type: 'Hair', slot: 'toufa', name: '发型' },
  { type: 'Clothes', slot: 'shangyi', name: '上衣' },
  { type: 'Trousers', slot: 'kuzi', name: '裤子' },
  { type: 'Shoes', slot: 'xiezi', name: '鞋子' },
  { type: 'Gloves', slot: 'shoutao', name: '手套' },
  { type: 'Hat', slot: 'maozi', name: '帽子' },
  { type: 'Ornament1', slot: 'shipin', name: '饰品' },
];

const suits = [
  { code: 'LQF', name: '冒险套装', from: 'first' },
  { code: 'ZS', name: '天神套装', from: 'god' },
] as const;

export interface Garment {
  PropId: string;
  Suit: string;
  RoleId: number;
  DressUpType: string;
  /** Slots of the role's skeleton that show it, joined by commas. */
  Ass: string;
  Remark: string;
}

/** Everything a role can wear, by prop id. */
export function garments(): Record<string, Garment> {
  const all = roles.flatMap((role) => [
    garment(role.faceId, '表情', role.role, 'Face', role.face, '平常的表情'),
    ...suits.flatMap((suit) =>
      pieces.map(({ type, slot, name }, index) =>
        garment(
          role[suit.from] + index,
          suit.name,
          role.role,
          type,
          `${suit.code}_${role.skin}_${slot}_0`,
          suit.name + name,
        ),
      ),
    ),
  ]);
  return keyedBy(all, (each) => each.PropId);
}

const garment = (
  id: number,
  Suit: string,
  RoleId: number,
  type: string,
  Ass: string,
  Remark: string,
): Garment => ({
  PropId: String(id),
  Suit,
  RoleId,
  DressUpType: type,
  Ass,
  Remark,
});
