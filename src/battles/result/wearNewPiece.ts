/*
 * Plays the moment in which a won piece of equipment reaches the pet. The pet is built anew
 * without the piece, an icon of it is laid over the last prize, and two tweens follow each other
 * through their `done` callbacks: growing, then flying. Landing removes the icon and dresses the
 * pet.
 */
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { tween } from '../../engine/time/tween';
import { ImgUtil } from '../../figures/ImgUtil';
import { Pet } from '../../figures/Pet';
import { SoundUtil } from '../../sound/SoundUtil';
import type { NewResultDialogUI } from '../../wordModes/results/NewResultDialogUI';

const SIZE = 70;
const GROWING = 1200;
const FLIGHT = 600;
/** The middle of the pet, above its feet. */
const MIDDLE = -90;

/** The piece that was won grows above the other prizes and flies to the pet, which puts it on. */
export function wearNewPiece(view: NewResultDialogUI, piece: string) {
  const { winPetBox, propList } = view;
  const { petModelId, petLevel } = GameData.getPetModule();
  winPetBox.destroyChildren();
  const pet = winPetBox.addChild(new Pet(petModelId, petLevel));
  pet.hideEquip(piece);

  // The last cell shown is taken for the piece, so the list must already be filled.
  const [won] = propList.shownCells.slice(-1);
  const icon = view.addChild(new Image());
  const look = { width: SIZE, height: SIZE, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false };
  // The icon is a child of `view`, so the middle of the cell is converted to that space; centred
  // anchors keep it there while it grows from 70 to 105.
  assign(icon, { ...look, ...won.pointIn(view, won.width / 2, won.height / 2) });
  icon.skin = ImgUtil.getEquipImgUrl_F(petModelId, piece);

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
