import type { LevelType } from '../../../core/rules/levelType';
import { assign } from '../../../engine/assign';
import { tween } from '../../../engine/time/tween';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { tapHere } from '../../../figures/tapHere';
import type { LevelPart } from '../../../net/protocol/adventure';
import { SoundUtil } from '../../../sound/SoundUtil';
import { MicroLevelItemUI, RIM } from './MicroLevelItemUI';
import { reviewState, type TileState, unitState } from './tileState';

const SCALE = 0.48;
/** Tiles above this line have their neighbours below them. */
const ROAD = 350;
/** Tiles left of this line have the ground of the level before in front of them. */
const SHORE = 450;

/** A unit that can be played: a single one, or all units of a quiz or final review under one tile. */
export class MircoLevelItem extends MicroLevelItemUI {
  readonly act: TileState;
  tapped?: () => void;

  constructor(
    readonly bigId: number,
    readonly smallId: number,
    readonly data: LevelPart | readonly LevelPart[],
    kind: LevelType,
  ) {
    super();
    this.act = 'MicroId' in data ? unitState(data) : reviewState(data, smallId, kind);
    this.aniBox.addChild(new SkeletonBox('newspine/unlimit/gezi.sk', `${this.act}`, SCALE, false));
    this.selectBox.addChild(new SkeletonBox('newspine/unlimit/xuanze.sk', 'animation', SCALE));
    this.on('down', this.sink, this);
    this.on('click', this.onClick, this);
  }

  /** Nothing for the tile of a quiz or final review. */
  get unit() {
    return 'MicroId' in this.data ? this.data.MicroId : undefined;
  }

  set selected(selected: boolean) {
    this.selectBox.visible = selected;
  }

  /** A finger shows that this tile is next. It comes from the side where nothing else lies. */
  set isNext(isNext: boolean) {
    this.callBox.visible = isNext;
    if (!isNext) return;
    // Units that lie close together would cover the finger.
    this.toTop();
    if (this.callBox.children.length) return;
    tapHere(this.callBox);
    if (this.x < SHORE) assign(this.callBox, RIM.fromRight);
    else if (this.y < ROAD) assign(this.callBox, RIM.fromAbove);
  }

  onClick() {
    SoundUtil.playLocalSound('sound/click.wav');
    this.tapped?.();
  }

  /** The tile gives way under the finger. */
  private sink() {
    this.scale = 0.86;
    tween(this, { scaleX: 1, scaleY: 1 }, 320, { ease: 'backOut' });
  }

  dispose() {
    this.off('click', this.onClick, this);
    this.destroy();
  }
}
