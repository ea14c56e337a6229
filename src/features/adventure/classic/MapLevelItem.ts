import { GameDataController } from '../../../core/controller/GameDataController';
import type { LevelModes } from '../../../core/state/LoadedTables';
import { MapLevelItemUI } from './MapLevelItemUI';

/** A level that closes a group of levels, or the island, has a sign in place of its number. */
const SIGNS = {
  1: { open: 'stage_w', locked: 'stage_wg' },
  2: { open: 'stage_boss', locked: 'stage_boss' },
} as const;

/** A level of the older maps, with a star for each exercise that was passed in it. */
export class MapLevelItem extends MapLevelItemUI {
  /** The player stands here. */
  readonly isCurrent: boolean;

  /** `reach` is the highest level that may be played. */
  constructor({ BigId, SmallId, Type }: LevelModes, reach: number) {
    super();
    const isOpen = SmallId <= reach;
    const { open, locked } = Type ? SIGNS[Type] : { open: 'stage', locked: 'stage_g' };
    this.bg.skin = `img/smallLevel/${isOpen ? open : locked}.png`;
    this.bg.mouseEnabled = isOpen;
    this.levelTxt.text = `${SmallId}`;
    this.levelTxt.visible = !Type;
    this.isCurrent = !Type && SmallId === reach;
    if (!Type && isOpen) this.showStars(BigId, SmallId);
  }

  private showStars(island: number, level: number) {
    const { checkMeaningLevelPass, checkGroupLevelPass, checkLevelPassByMonsertId } = GameDataController;
    const checks = [checkMeaningLevelPass, checkGroupLevelPass, checkLevelPassByMonsertId];
    const count = checks.filter((isPassed) => isPassed(island, level)).length;
    this.starBox.visible = true;
    for (const [i, star] of [this.star1, this.star2, this.star3].entries())
      star.skin = i < count ? 'img/smallLevel/star.png' : 'img/smallLevel/star_g.png';
  }
}
