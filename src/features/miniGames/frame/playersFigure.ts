import { GameData } from '../../../core/GameData';
import { clothesSlots, roleSkeleton, slotsToEmpty } from '../../../core/rules/outfit';
import { SUITS } from '../../../core/tables/dressData';
import { playerFigures } from '../../../core/tables/playerFigures';
import { SkeletonBox } from '../../../figures/SkeletonBox';

/** The player as one of the figures that belong to a game, in their own hair where the figure can wear it. */
export function playersFigure(game: keyof typeof playerFigures, ani: string, scale: number) {
  const figures: Record<number, string> = playerFigures[game];
  const { roleId } = GameData.accountInfoModule;
  const figure = new SkeletonBox(`${figures[roleId] ?? figures[103]}.sk`, ani, scale);
  const wearHair = () => {
    for (const slot of otherHair(roleId)) figure.skeleton.getSlotByName(slot)?.replaceSkin('');
  };
  figure.on('parseComplete', wearHair, figure);
  return figure;
}

/** Until the wardrobe is known, everybody has the hair that they began with. */
function otherHair(roleId: number) {
  const { DressUp = {}, DressConfig } = GameData;
  const role = roleSkeleton(roleId);
  const slots = DressConfig
    ? slotsToEmpty(role, DressUp, DressConfig)
    : clothesSlots(role).filter((slot) => !slot.startsWith(SUITS[0]));
  return slots.filter((slot) => slot.includes('_toufa_'));
}

/** On their own feet, 130 high: "idle", "run", "jump", "ctrl" (ducks) and "fall". */
export const playersRunner = (ani = 'idle', scale = 0.3) => playersFigure('runner', ani, scale);
