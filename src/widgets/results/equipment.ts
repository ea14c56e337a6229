import { GameData } from '../../core/GameData';
import type { WordGameResultModule } from '../../core/records/wordGame';
import { isEquipped } from '../../core/rules/equipment';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { ImgUtil } from '../../figures/ImgUtil';
import { Pet } from '../../figures/Pet';
import { hop } from '../../kit/runTime/lightUp';
import { SoundUtil } from '../../sound/SoundUtil';
import { frameOf, type RewardItem } from '../rewards/rewardCells';
import type { NewResultDialogUI } from './NewResultDialogUI';

const SIZE = 70;
const GROWING = 1200;
const FLIGHT = 600;
/** The middle of the pet, above its feet. */
const MIDDLE = -90;
/** In its equipment it can't dance, but it hops for joy, as high as its bubble allows. */
const JOY = { every: 1100, height: 14 };

const iconOf = (piece: string) => ImgUtil.getEquipImgUrl_F(GameData.getPetModule().petModelId, piece);

/** The piece that a fight has brought, to stand last among its prizes. */
export const wonPiece = ({ equipment }: WordGameResultModule): RewardItem[] =>
  equipment ? [{ icon: iconOf(equipment), text: 'x1', frame: frameOf() }] : [];

/** The pet wears all that it has won so far. A new piece flies to it from the prizes. */
export function showEquipment(view: NewResultDialogUI, piece?: string) {
  const { winPetBox } = view;
  const worn = GameData.getPetModule();
  if (!isEquipped(worn)) return;
  winPetBox.destroyChildren();
  const pet = winPetBox.addChild(new Pet(worn.petModelId, worn.petLevel));
  clock.every(JOY.every, hop, pet, winPetBox, JOY.height);
  if (piece) wearNewPiece(view, pet, piece);
}

function wearNewPiece(view: NewResultDialogUI, pet: Pet, piece: string) {
  const { winPetBox, propList } = view;
  pet.hideEquip(piece);

  const won = propList.shownCells.find((cell) => cell.icon.skin === iconOf(piece)) ?? propList;
  const icon = view.addChild(new Image());
  const look = { width: SIZE, height: SIZE, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false };
  assign(icon, { ...look, ...won.pointIn(view, won.width / 2, won.height / 2) });
  icon.skin = iconOf(piece);

  const fly = () => {
    SoundUtil.playLocalSound('sound/fly.wav');
    tween(icon, winPetBox.pointIn(view, 0, MIDDLE), FLIGHT, { ease: 'quadIn', done: arrive });
  };
  const arrive = () => {
    icon.destroy();
    pet.showNewEquip(piece);
  };
  tween(icon, { scaleX: 1.5, scaleY: 1.5 }, GROWING, { ease: 'backOut', done: fly });
}
