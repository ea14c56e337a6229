import { GameData } from '../core/GameData';
import { PropTypeEnum } from '../core/PbConst';
import type { PropDataModule } from '../core/records/prop';
import { skinFor } from '../core/rules/outfit';
import type { DressUp } from '../core/serverRecords';
import { modleIdToSpine } from '../core/tables/modleIdToSpine';
import type { GameNode } from '../engine/node';
import { tween } from '../engine/time/tween';
import { RoleSkeleton } from '../figures/RoleSkeleton';
import { SkeletonBox } from '../figures/SkeletonBox';
import { Wings } from '../figures/Wings';
import { MessageManager } from '../net/MessageManager';

const ROLE_SCALE = 1.5;
const WINGS_SCALE = 0.34;
const HOP = 36;

/** The player on the stage of the shop, in what they wear and what they try on. */
export class Hero {
  private readonly role: RoleSkeleton;
  private readonly wings: Wings;
  private skin?: SkeletonBox;
  /** Over the own clothes, piece after piece, until something is put on for good. */
  private tried: DressUp = {};

  constructor(private readonly stand: Record<'heroBox' | 'roleAniBox' | 'wingsBox', GameNode>) {
    const { roleId, WingId } = GameData.userInfoModule;
    this.wings = stand.wingsBox.addChild(new Wings(WingId, WINGS_SCALE));
    this.role = stand.roleAniBox.addChild(new RoleSkeleton(roleId, GameData.DressUp, ROLE_SCALE));
    MessageManager.listen('Dress_Change', () => this.showClothes(), this.role);
    MessageManager.listen('Wings_Change', () => this.showWings(GameData.userInfoModule.WingId), this.role);
    MessageManager.listen('Model_Change', () => this.showSkin(GameData.userInfoModule.modelId), this.role);
  }

  /** Only clothes and wings can be tried on. */
  tryOn({ propId, moduleId }: PropDataModule) {
    const type = GameData.DressConfig?.[propId]?.DressUpType;
    if (moduleId === PropTypeEnum.Wings) this.showWings(propId);
    else if (type) this.showClothes({ ...this.tried, Skin: 0, [type]: propId });
    else return false;
    return true;
  }

  trySkin(propId: number) {
    this.showSkin(skinFor(propId, GameData.userInfoModule.roleId));
  }

  private showClothes(tried: DressUp = {}) {
    this.tried = tried;
    this.skin?.destroy();
    this.role.visible = true;
    this.role.wear({ ...GameData.DressUp, ...tried });
    this.hop();
  }

  private showWings(id?: number) {
    this.wings.wear(id);
    this.hop();
  }

  /** A whole suit in place of all clothes. */
  private showSkin(model: number) {
    const name = modleIdToSpine[model];
    if (!name) return;
    this.skin?.destroy();
    this.role.visible = false;
    const stands = name === 'jiesi01' ? 'idle3' : 'idle';
    this.skin = this.stand.roleAniBox.addChild(new SkeletonBox(`spine/dress/${name}.sk`, stands));
    this.hop();
  }

  /** For joy. */
  private hop() {
    const { heroBox } = this.stand;
    const land = () => tween(heroBox, { y: 0 }, 320, { ease: 'bounceOut' });
    tween(heroBox, { y: -HOP }, 140, { ease: 'quadOut', done: land });
  }
}
