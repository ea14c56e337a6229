/*
 * Puts the owner, their wings, the pet and the magic pet of a space on the island, and lets the
 * owner and the pet stroll. The player's own figure is there from construction, as far as clothes
 * are known, and showing a space replaces it. Later changes to clothes, wings, egg or magic pet
 * redraw just the part concerned. The strolls are set up once and get functions instead of
 * figures, because the figures are destroyed and rebuilt.
 */
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { ModuleFactory } from '../../core/ModuleFactory';
import type { DressUp } from '../../core/serverRecords';
import { PetSkeleton } from '../../figures/PetSkeleton';
import { RoleSkeleton } from '../../figures/RoleSkeleton';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { Wings } from '../../figures/Wings';
import type { NewMainViewUI } from '../NewMainViewUI';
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

  constructor(private readonly ui: NewMainViewUI) {
    ui.wingsBox.addChild(this.wings);
    this.showRole(GameData.userInfoModule.roleId, GameData.DressUp);
    stroll({
      place: ui.roleBox,
      figure: () => this.role,
      clips: { stand: 'Idle', walk: 'Run' },
      stops: [-34, 40, 0],
      rest: 7000,
    });
    stroll({
      place: ui.petSprite,
      // An egg doesn't walk, so the stroll gets no figure while there is one.
      figure: () => (this.isEgg ? undefined : this.pet?.figure),
      clips: { stand: 'idle', walk: 'run' },
      stops: [-24, 26, 0],
      rest: 8200,
    });
  }

  private get isEgg() {
    // States from 0 up mean an egg and negative ones mean none. A friend's space never counts as
    // having one, as the state is the player's.
    return this.shown?.isSelf && GameData.eggState >= 0;
  }

  show(shown: Shown) {
    this.shown = shown;
    const { owner, house, isSelf } = shown;
    // The player's role comes from the live data, a friend's from the record of the owner.
    this.showRole(isSelf ? GameData.userInfoModule.roleId : owner.RoleId, house.DressUp);
    this.wings.wear(owner.WingId);
    this.showPet();
    this.showMagicPet();
  }

  /** The own clothes were changed. */
  dressed() {
    if (this.shown?.isSelf) this.showRole(GameData.userInfoModule.roleId, GameData.DressUp);
  }

  /** Wings were put on or taken off. */
  winged() {
    if (this.shown?.isSelf) this.wings.wear(GameData.userInfoModule.WingId);
  }

  /** One step nearer to hatching. */
  eggMoved() {
    // Goes from 0 to 1 and then to -1, which ends the egg; from -1 it goes to 0.
    GameData.eggState = GameData.eggState >= 1 ? -1 : GameData.eggState + 1;
    this.showPet();
  }

  magicPetChanged(id: number) {
    if (!this.shown) return;
    const { space } = this.shown;
    // The spread also copes with a space that had no magic pet before.
    space.MoChong = { ...space.MoChong, MoChongId: id };
    this.showMagicPet();
  }

  showPet() {
    const { shown } = this;
    if (!shown) return;
    // Removed before the checks below, so that an owner without a pet leaves the place empty.
    this.pet?.destroy();
    this.pet = undefined;
    const [first] = ModuleFactory.getPets(shown.owner.Pets) ?? [];
    if (!first?.petModelId) return;
    // The player's pet may have grown since the space was fetched, so its level is read from the
    // live data.
    const level = Number(shown.isSelf ? GameData.getPetModule().petLevel : first.petLevel);
    // Levels count from 1: level 1 takes 0.7 and level 3 takes 0.55.
    const scale = PET_SCALES[level - 1];
    this.pet = this.ui.petSprite.addChild(
      new PetSkeleton(shown.owner.ModelId, level, scale, 1, shown.isSelf),
    );
  }

  private showRole(roleId: number, outfit?: DressUp) {
    // Without clothes the figure that is already there stays.
    if (!outfit) return;
    this.role?.destroy();
    this.role = this.ui.roleAniBox.addChild(new RoleSkeleton(roleId, outfit, 0.6));
  }

  private showMagicPet() {
    const { moChongBox } = this.ui;
    moChongBox.destroyChildren();
    const id = this.shown?.space.MoChong?.MoChongId;
    // A missing id, an id of 0 or an id without a name ends in a hidden, empty box.
    const name = id && GameDataController.getMochongSkById(id);
    moChongBox.visible = !!name;
    if (!name) return;
    moChongBox.addChild(new SkeletonBox(`spine/smallpet/${name}.sk`, 'idle', 0.5));
    // A square of 50 that stands on the box's origin, reaching 25 to each side and 50 upwards.
    moChongBox.hitArea = { x: -25, y: -50, width: 50, height: 50 };
  }
}
