import { GameData } from '../core/GameData';
import { PropTypeEnum } from '../core/PbConst';
import type { PropDataModule } from '../core/records/prop';
import type { DressUp } from '../core/serverRecords';
import type { GameNode } from '../engine/node';
import { tween } from '../engine/time/tween';
import { Person } from '../figures/Person';
import { TestDis } from '../net/TestDis';

const SCALE = 1.5;
const HOP = 36;
/** A skin would cover all but the face. */
const NO_SKIN: DressUp = { Skin: 0 };

/** The player in what they wear and what they try on. */
export class Hero {
  private readonly person: Person;
  /** What is tried on lies over the own clothes, piece after piece, until something is put on for good. */
  private tried: DressUp = {};

  constructor(stand: GameNode) {
    const { roleId: RoleId, WingId } = GameData.userInfoModule;
    this.person = stand.addChild(new Person({ RoleId, WingId, DressUp: GameData.DressUp }, SCALE));
    TestDis.AddNotice('Dress_Change', stand, () => this.showClothes());
    TestDis.AddNotice('Wings_Change', stand, () => this.showWings(GameData.userInfoModule.WingId));
  }

  /** Only clothes and wings can be tried on. */
  tryOn({ propId, moduleId }: Pick<PropDataModule, 'propId' | 'moduleId'>) {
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
    this.person.wear({ ...GameData.DressUp, ...tried });
    this.hop();
  }

  private showWings(id?: number) {
    this.person.wearWings(id);
    this.hop();
  }

  /** For joy. */
  private hop() {
    const { person } = this;
    const land = () => tween(person, { y: 0 }, 320, { ease: 'bounceOut' });
    tween(person, { y: -HOP }, 140, { ease: 'quadOut', done: land });
  }
}
