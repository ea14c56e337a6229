import type { LevelModes } from '../../../core/state/LoadedTables';
import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import { buildInto } from '../../../engine/layout/build';
import type { Description } from '../../../engine/layout/description';
import { cached } from '../../../engine/load/load';
import { GameNode } from '../../../engine/node';
import { sequence } from '../../../engine/time/sequence';
import { faceOf, ownPortrait } from '../../../figures/avatar';
import { ImgUtil } from '../../../figures/ImgUtil';
import { MapLevelItem } from './MapLevelItem';

/** From the place of a level to where the marker points. */
const ABOVE = { x: 25, y: -10 };
const BESIDE = { x: 40, y: 26 };
/** A level that is nearer than this would lie behind a marker that stands on the one below. */
const MARKER = { width: 70, height: 115 };
const MIDDLE = 650;

/** The levels of an island on their points, and the player's face above the one to play. */
export class MapLevelView extends GameNode {
  constructor(
    island: number,
    levels: readonly LevelModes[],
    reach: number,
    /** Only levels that are open can be tapped. */
    tapped: (level: LevelModes) => void,
  ) {
    super();
    const scene = cached<Description>(`mapLevelPoint/MapLevelPoint${island}.json`);
    if (!scene) return;
    buildInto(this, scene);
    const marker = this.child('headBox');
    if (marker) marker.visible = false;
    for (const level of levels) {
      const point = this.child(`dot${level.SmallId}`);
      const item = point?.addChild(new MapLevelItem(level, reach));
      if (level.SmallId <= reach) point?.on('click', tapped, this, level);
      if (item?.isCurrent && point && marker) this.mark(point, marker, this.child(`dot${level.SmallId + 1}`));
    }
  }

  /** The marker stands on its level, or beside it where the road bends up to the next one. */
  private mark({ x, y }: GameNode, marker: GameNode, next?: GameNode) {
    const face = marker.child('headIcon') as Image;
    face.skin = ImgUtil.getAvatarUrl(faceOf(ownPortrait()));
    const isBend = !!next && Math.abs(next.x - x) < MARKER.width && y - next.y < MARKER.height;
    const side = isBend ? Math.sign(x - MIDDLE) : 0;
    const foot = { x: x + ABOVE.x + side * BESIDE.x, y: y + (side ? BESIDE.y : ABOVE.y) };
    assign(marker, { ...foot, rotation: 90 * side, visible: true });
    face.rotation = -90 * side;
    const away = { x: foot.x + side * 9, y: foot.y - (side ? 0 : 9) };
    const ms = 500;
    const ease = 'sineInOut';
    const steps = [away, foot].map((to) => ({ target: marker, to, ms, ease }) as const);
    sequence(steps, { times: 0, owner: this });
  }
}
