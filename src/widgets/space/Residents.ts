/*
 * Puts the figures of a space into their boxes and keeps them current. `show` stores the space and
 * draws everything; after that, notices and a server message redraw single figures. The strolls
 * begin once, in the constructor, and ask for the figure at every walk, because redrawing the role
 * or the pet destroys the old figure and makes a new one.
 */
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { ModuleFactory } from '../../core/ModuleFactory';
import type { DressUp } from '../../core/serverRecords';
import type { GameNode } from '../../engine/node';
import { PetSkeleton } from '../../figures/PetSkeleton';
import { RoleSkeleton } from '../../figures/RoleSkeleton';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { Wings } from '../../figures/Wings';
import { MessageManager } from '../../net/MessageManager';
import { TestDis } from '../../net/TestDis';
import type { ResidentBoxes } from './residentBoxes';
import type { Shown } from './Shown';
import { stroll } from './stroll';

/** By the level of the pet. */
const PET_SCALES = [0.7, 0.6, 0.55, 0.7, 0.7, 0.6];

/** Who lives in the shown space: the owner in their clothes and wings, the pet or its egg, and the magic pet. */
export class Residents {
  private readonly wings = new Wings(0, 0.17);
  private role?: RoleSkeleton;
  private pet?: PetSkeleton;
  private shown?: Shown;
  /** Whether the next trick of the pet is the attack. */
  private attacks = false;

  constructor(private readonly ui: GameNode & ResidentBoxes) {
    ui.wingsBox.addChild(this.wings);
    MessageManager.addMessage('PET_UP_RESPONSE_MSG', ui, this.showPet, this);
    TestDis.AddNotice('updateEgg', ui, () => this.showPet());
    TestDis.AddNotice('Wings_Change', ui, () => this.winged());
    TestDis.AddNotice('Dress_Change', ui, () => this.dressed());
    TestDis.AddNotice('Mochong_Change', ui, () => this.magicPetChanged());
    this.showRole(GameData.userInfoModule.roleId, GameData.DressUp);
    // Stops count from where the box stood at first, not from the last stop: -34 to 40 is 74
    // units, which takes 74 * 16 = 1184 ms, well within the rest.
    stroll({
      place: ui.roleBox,
      figure: () => this.role,
      clips: { stand: 'Idle', walk: 'Run', home: 'Read' },
      stops: [-34, 40, 0],
      rest: 7000,
    });
    stroll({
      place: ui.petSprite,
      // An egg gives no figure, so that walk is skipped and the next one asks again.
      figure: () => (this.isEgg ? undefined : this.pet?.figure),
      clips: { stand: 'idle', walk: 'run' },
      stops: [-24, 26, 0],
      rest: 8200,
    });
  }

  private get isEgg() {
    // Only the player's own pet can count as an egg here; a friend's never does.
    return this.shown?.isSelf && GameData.eggState >= 0;
  }

  show(shown: Shown) {
    this.shown = shown;
    const { owner, house, isSelf } = shown;
    this.showRole(isSelf ? GameData.userInfoModule.roleId : owner.RoleId, house.DressUp);
    this.wings.wear(owner.WingId);
    this.showPet();
    this.showMagicPet();
  }

  /** The pet shows what it can: it dances and attacks in turn. */
  perform() {
    if (!this.pet || this.isEgg) return;
    if (this.attacks) this.pet.attack();
    else this.pet.cheer();
    this.attacks = !this.attacks;
  }

  /** The own clothes were changed. */
  private dressed() {
    if (this.shown?.isSelf) this.showRole(GameData.userInfoModule.roleId, GameData.DressUp);
  }

  /** Wings were put on or taken off. */
  private winged() {
    if (this.shown?.isSelf) this.wings.wear(GameData.userInfoModule.WingId);
  }

  private magicPetChanged() {
    if (this.shown?.isSelf) this.showMagicPet();
  }

  private showPet() {
    const { shown } = this;
    if (!shown) return;
    this.pet?.destroy();
    // Cleared before the checks below, so that a space without a pet leaves no destroyed figure
    // for `perform` or the stroll.
    this.pet = undefined;
    const [first] = ModuleFactory.getPets(shown.owner.Pets) ?? [];
    if (!first?.petModelId) return;
    // For the player's own space the list only tells whether there is a pet; model and level come
    // from `GameData`.
    const { petModelId, petLevel } = shown.isSelf ? GameData.getPetModule() : first;
    // Levels count from 1: level 3 reads index 2, which is 0.55.
    const scale = PET_SCALES[Number(petLevel) - 1];
    this.pet = this.ui.petSprite.addChild(new PetSkeleton(petModelId, petLevel, scale, 1, shown.isSelf));
  }

  private showRole(roleId: number, outfit?: DressUp) {
    // Without an outfit the figure drawn before stays.
    if (!outfit) return;
    this.role?.destroy();
    this.role = this.ui.roleAniBox.addChild(new RoleSkeleton(roleId, outfit, 0.6));
  }

  private showMagicPet() {
    const { moChongBox } = this.ui;
    moChongBox.destroyChildren();
    const id = this.shown?.space.MoChong?.MoChongId;
    const name = id && GameDataController.getMochongSkById(id);
    moChongBox.visible = !!name;
    if (!name) return;
    moChongBox.addChild(new SkeletonBox(`spine/smallpet/${name}.sk`, 'idle', 0.5));
    // Reaches 25 to each side of the box's origin and 50 above it, as the box has no size of its
    // own here.
    moChongBox.hitArea = { x: -25, y: -50, width: 50, height: 50 };
  }
}
