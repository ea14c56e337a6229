/*
 * Draws a pet as one body picture with a layer for each equipment slot, and redraws it while it is
 * shown. The constructor sizes the layers, fills them and then listens for two messages: one
 * renews body and equipment, the other the equipment alone. Both handlers fetch the pet module
 * anew, and `imageOf` searches that same module for the layer of a piece.
 */
import { GameData } from '../core/GameData';
import { SLOTS } from '../core/rules/equipment';
import { assign } from '../engine/assign';
import { tween } from '../engine/time/tween';
import { MessageManager } from '../net/MessageManager';
import { ImgUtil } from './ImgUtil';
import { PetUI } from './PetUI';

/** The last stage of a pet never closes its eyes. */
const WIDE_AWAKE = 6;

/** The picture of a pet with the equipment that the player's own one wears. It stands on its own place. */
export class Pet extends PetUI {
  petModule = GameData.getPetModule();

  constructor(
    readonly petId: number,
    public petLevel: number,
    width = 0,
    height = 0,
    private readonly flag = false,
  ) {
    super();
    this.name = 'Pet';
    if (width > 0 && height > 0) this.resize(width, height);
    this.showPet();
    this.showEquip();
    MessageManager.addMessage('PET_UP_RESPONSE_MSG', this, this.petUpResponseMsg);
    MessageManager.addMessage('EQUIP_UPATE_MSG', this, this.equipUpdateMsg);
    this.once('removed', this.close, this);
  }

  /** Takes off a piece that was just won, until `showNewEquip` brings it. */
  hideEquip(piece: string) {
    // Only a piece that the module already lists is found. `showEquip` leaves `visible` alone, so
    // the layer stays hidden through an update.
    const image = this.imageOf(piece);
    if (image) image.visible = false;
  }

  showNewEquip(piece: string) {
    const image = this.imageOf(piece);
    if (!image) return;
    assign(image, { alpha: 0.3, visible: true });
    tween(image, { alpha: 1 }, 600, { ease: 'quintIn' });
  }

  blinkEyes(closed: boolean) {
    // At level 6 `closed` still gives the open picture.
    const draw = closed && this.petLevel < WIDE_AWAKE ? 'getPetCloseImg' : 'getPetImg';
    ImgUtil[draw](this.petImg, this.petId, this.petLevel);
  }

  petUpResponseMsg() {
    this.petLevel = GameData.getPetModule().petLevel;
    this.showPet();
    this.equipUpdateMsg();
  }

  equipUpdateMsg() {
    this.petModule = GameData.getPetModule();
    this.showEquip();
  }

  private showPet() {
    this.blinkEyes(this.flag);
  }

  private showEquip() {
    for (const slot of SLOTS) {
      const image = this[`equipImg${slot}`];
      // `getPetEquipImg` does nothing for an empty slot, so without this a piece taken off would
      // stay in sight.
      image.skin = '';
      ImgUtil.getPetEquipImg(image, this.petId, this.petModule[`equipment${slot}`]);
    }
  }

  private imageOf(piece: string) {
    const slot = SLOTS.find((nr) => this.petModule[`equipment${nr}`] === String(piece));
    return slot && this[`equipImg${slot}`];
  }

  private resize(width: number, height: number) {
    this.width = width;
    this.height = height;
    // The layout's offset of 50 goes, as the box is now just as wide as its pictures.
    for (const image of this.children) assign(image, { x: 0, width, height });
  }
}
