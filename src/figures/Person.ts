import type { DressUp } from '../core/serverRecords';
import { assign } from '../engine/assign';
import { GameNode } from '../engine/node';
import { RoleSkeleton } from './RoleSkeleton';
import { Wings } from './Wings';

/** Beside a role of full size. */
const WINGS_SCALE = 0.225;
const SHOULDERS = -150;

interface Looks {
  RoleId: number;
  DressUp: DressUp;
  WingId?: number | string;
}

/** Somebody in their clothes, with their wings behind them. */
export class Person extends GameNode {
  private readonly wings: Wings;
  private readonly role: RoleSkeleton;

  constructor({ RoleId, DressUp, WingId }: Looks, scale = 1) {
    super();
    this.scale = scale;
    this.wings = this.addChild(assign(new Wings(WingId, WINGS_SCALE), { y: SHOULDERS }));
    this.role = this.addChild(new RoleSkeleton(RoleId, DressUp));
    // A role takes longer to load, and wings alone would hang in the air.
    this.wings.visible = false;
    this.role.once('dressed', this.unfold, this);
  }

  private unfold() {
    this.wings.visible = true;
  }

  wear(outfit: DressUp) {
    this.role.wear(outfit);
  }

  wearWings(id?: number | string) {
    this.wings.wear(id);
  }
}
