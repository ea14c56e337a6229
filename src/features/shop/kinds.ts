import { GameData } from '../../core/GameData';
import { PropTypeEnum } from '../../core/PbConst';
import type { PropDataModule } from '../../core/records/prop';

/** Kinds of clothes, in the order of the shop, with the picture of each kind. */
export const KINDS = [
  { icon: 'hair', type: 'Hair' },
  { icon: 'hat', type: 'Hat' },
  { icon: 'dress', type: 'Clothes' },
  { icon: 'pants', type: 'Trousers' },
  { icon: 'shoe', type: 'Shoes' },
  { icon: 'glove', type: 'Gloves' },
  { icon: 'emoji', type: 'Face' },
  { icon: 'jewelry', type: 'Ornament' },
  { icon: 'wing', type: 'Wings' },
] as const;

export type Kind = (typeof KINDS)[number]['type'];

/** Ornaments have six places: Ornament1 to Ornament6. */
export function isOfKind({ propId, moduleId }: Pick<PropDataModule, 'propId' | 'moduleId'>, kind: Kind) {
  if (kind === 'Wings') return moduleId === PropTypeEnum.Wings;
  const worn = GameData.DressConfig?.[propId]?.DressUpType;
  return kind === 'Ornament' ? !!worn?.includes(kind) : worn === kind;
}
