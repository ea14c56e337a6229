/*
 * Loads the skeleton of a role and keeps it hidden until its slots match the outfit. `dress` runs
 * once the figure is built and on `wear`, and again after fetching the clothes table if that was
 * not there.
 */
import { GameData } from '../core/GameData';
import { clothesSlots, roleSkeleton, slotsToEmpty } from '../core/rules/outfit';
import type { DressUp } from '../core/serverRecords';
import type { Garment } from '../core/state/LoadedTables';
import { load } from '../engine/load/load';
import { SkeletonBox } from './SkeletonBox';

declare module '../engine/events' {
  interface NodeEvents {
    /** The role can be seen, in its clothes. */
    dressed: [];
  }
}

/** A role in its clothes. It shows itself once it is dressed. */
export class RoleSkeleton extends SkeletonBox {
  private readonly role: string;

  constructor(
    roleId: number,
    private outfit: DressUp,
    scale = 1,
    ani = 'Idle',
  ) {
    const role = roleSkeleton(roleId);
    super(`newspine/unlimit/skin/${role}.sk`, ani, scale);
    this.role = role;
    this.skeleton.visible = false;
    this.on('parseComplete', this.dress, this);
  }

  wear(outfit: DressUp) {
    // Before the figure is ready this is enough: `parseComplete` dresses it in the latest outfit.
    this.outfit = outfit;
    if (this.skeleton.ready) this.dress();
  }

  private dress() {
    if (!GameData.DressConfig) return this.fetchWardrobe();
    const empty = new Set(slotsToEmpty(this.role, this.outfit, GameData.DressConfig));
    for (const name of clothesSlots(this.role)) {
      const slot = this.skeleton.getSlotByName(name);
      // The reset brings back slots that an earlier outfit had emptied.
      if (empty.has(name)) slot?.replaceSkin('');
      else slot?.reset();
    }
    this.skeleton.visible = true;
    this.emit('dressed');
  }

  private fetchWardrobe() {
    load<Record<string, Garment>>('json/dress_up.json', {
      owner: this,
      done: (wardrobe = {}) => {
        // A table that another role stored meanwhile is kept. Without a result an empty one is
        // stored, so `dress` goes on instead of fetching again.
        GameData.DressConfig ??= wardrobe;
        this.dress();
      },
    });
  }
}
