import type { Garment } from '../../src/core/state/LoadedTables';
import { faceSlots, type RoleSkeleton, type Suit, slotsOf } from '../../src/core/tables/dressData';
import { keyedBy } from './rows';

/** The first prop id of each suit, and of the faces, by role. */
const roles: { role: number; skeleton: RoleSkeleton; faces: number; suits: Record<Suit, number> }[] = [
  {
    role: 101,
    skeleton: 'nanhai02',
    faces: 9500,
    suits: { LQF: 9180, ZS: 9210, MFS: 9240, SDQS: 9270, STZB: 9300, XHJL: 9330, HY: 9360, JY: 9390 },
  },
  {
    role: 102,
    skeleton: 'nvhai01',
    faces: 9550,
    suits: { LQF: 9190, ZS: 9220, MFS: 9250, SDQS: 9280, STZB: 9310, XHJL: 9340, HY: 9370, JY: 9400 },
  },
  {
    role: 103,
    skeleton: 'nanhai01',
    faces: 9600,
    suits: { LQF: 9200, ZS: 9230, MFS: 9260, SDQS: 9290, STZB: 9320, XHJL: 9350, HY: 9380, JY: 9410 },
  },
];

/** Every role comes in this suit. */
export const FIRST_SUIT = '冒险套装';

/** The pieces of a suit in the order of their ids, with the part of their slots' names. */
const pieces = [
  { type: 'Hair', slot: 'toufa', name: '发型' },
  { type: 'Clothes', slot: 'shangyi', name: '上衣' },
  { type: 'Trousers', slot: 'kuzi', name: '裤子' },
  { type: 'Shoes', slot: 'xiezi', name: '鞋子' },
  { type: 'Gloves', slot: 'shoutao', name: '手套' },
  { type: 'Hat', slot: 'maozi', name: '帽子' },
  { type: 'Ornament1', slot: 'shipin', name: '饰品' },
] as const;

const suits: { code: Suit; name: string }[] = [
  { code: 'LQF', name: FIRST_SUIT },
  { code: 'ZS', name: '天神套装' },
  { code: 'MFS', name: '魔法师套装' },
  { code: 'SDQS', name: '骑士套装' },
  { code: 'STZB', name: '沙滩装扮套装' },
  { code: 'XHJL', name: '星河精灵套装' },
  { code: 'HY', name: '花园套装' },
  { code: 'JY', name: '郊游套装' },
];

/** In the order of their slots. */
const faces = ['平常的表情', '搞怪的表情', '开心的表情', '冷酷的表情', '伤心的表情', '生气的表情'];

/** Everything a role can wear, by prop id. */
export function garments(): Record<string, Garment> {
  const all = roles.flatMap(({ role: RoleId, skeleton, faces: firstFace, suits: ids }): Garment[] => [
    ...faceSlots(skeleton).map((Ass, i) => ({
      PropId: String(firstFace + i),
      // A new player wears the first suit, which holds the everyday face.
      Suit: i ? '表情' : FIRST_SUIT,
      RoleId,
      DressUpType: 'Face',
      Ass,
      Remark: faces[i],
    })),
    ...suits.flatMap(({ code, name: Suit }) =>
      pieces.map(({ type, slot, name }, i) => ({
        PropId: String(ids[code] + i),
        Suit,
        RoleId,
        DressUpType: type,
        Ass: slotsOf(skeleton, code, slot).join(),
        Remark: Suit + name,
      })),
    ),
  ]);
  return keyedBy(all, (each) => each.PropId);
}
