import { GameData } from '../core/GameData';
import { PropTypeEnum } from '../core/PbConst';
import type { PropDataModule } from '../core/records/prop';
import type { DressUp } from '../core/serverRecords';
import type { GameNode } from '../engine/node';
import { tween } from '../engine/time/tween';
import { RoleSkeleton } from '../figures/RoleSkeleton';
import { Wings } from '../figures/Wings';
import { MessageManager } from '../net/MessageManager';

const ROLE_SCALE = 1.5;
const WINGS_SCALE = 0.34;
const HOP = 36;
/** It would cover all but the face. */
const NO_SKIN: DressUp = { Skin: 0 };

/** The player on the stage of the shop, in what they wear and what they try on. */
export class Hero {
  private readonly role: RoleSkeleton;
  private readonly wings: Wings;
  /** Over the own clothes, piece after piece, until something is put on for good. */
  private tried: DressUp = {};

  constructor(private readonly stand: Record<'heroBox' | 'roleAniBox' | 'wingsBox', GameNode>) {
    const { roleId, WingId } = GameData.userInfoModule;
    this.wings = stand.wingsBox.addChild(new Wings(WingId, WINGS_SCALE));
    this.role = stand.roleAniBox.addChild(new RoleSkeleton(roleId, GameData.DressUp, ROLE_SCALE));
    MessageManager.listen('Dress_Change', () => this.showClothes(), this.role);
    MessageManager.listen('Wings_Change', () => this.showWings(GameData.userInfoModule.WingId), this.role);
  }

  /** Only clothes and wings can be tried on. */
  tryOn({ propId, moduleId }: PropDataModule) {
    const type = GameData.DressConfig?.[propId]?.DressUpType;
    if (moduleId === PropTypeEnum.Wings) this.showWings(propId);
    else if (type) this.showClothes({ ...this.tried, ...(type !== 'Face' && NO_SKIN), [type]: propId });
    else return false;
    return true;
  }

  trySkin(propId: number) {
    this.showClothes({ ...this.tried, Skin: propId });
  }

  private showClothes(tried: DressUp = {}) {
    this.tried = tried;
    this.role.wear({ ...GameData.DressUp, ...tried });
    this.hop();
  }

  private showWings(id?: number) {
    this.wings.wear(id);
    this.hop();
  }

  /** For joy. */
  private hop() {
    const { heroBox } = this.stand;
    const land = () => tween(heroBox, { y: 0 }, 320, { ease: 'bounceOut' });
    tween(heroBox, { y: -HOP }, 140, { ease: 'quadOut', done: land });
  }
}
