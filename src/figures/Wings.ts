import { GameDataController } from '../core/controller/GameDataController';
import { WingIdToAni } from '../core/tables/WingIdToAni';
import { assign } from '../engine/assign';
import { GameNode } from '../engine/node';
import { Animation } from '../engine/skeleton/frameAnimation';
import { SkeletonBox } from './SkeletonBox';

/** From this number on, wings are animations of one skeleton; the ones below are pictures. */
const FIRST_ALIVE = 4000;
/** At this scale of the skeleton both kinds are equally large. */
const AS_LARGE_AS_PICTURES = 0.2;

/** Wings to stand behind a role. Their place is between the shoulders. */
export class Wings extends GameNode {
  private alive?: SkeletonBox;
  private pictures?: Animation;

  constructor(
    wingId?: number | string,
    private readonly scaleOfWings = 0.1,
  ) {
    super();
    this.wear(wingId);
  }

  /** Without an id there are none. */
  wear(wingId?: number | string) {
    const wings = GameDataController.getWingsById(wingId || 0);
    const ani = WingIdToAni[wings];
    const arePictures = wings > 0 && wings < FIRST_ALIVE;
    if (ani) this.beat(`${ani}idle`);
    if (arePictures) this.flip(`ani${wings}`);
    if (this.alive) this.alive.visible = !!ani;
    if (this.pictures) this.pictures.visible = arePictures;
  }

  private beat(ani: string) {
    if (this.alive) this.alive.changeAni(ani);
    else this.alive = this.addChild(new SkeletonBox('newspine/skin/chibang.sk', ani, this.scaleOfWings));
  }

  private flip(clip: string) {
    this.pictures ??= this.addChild(
      assign(new Animation(), {
        source: 'animate/wings1.ani',
        anchorX: 0.5,
        anchorY: 0.6,
        scale: this.scaleOfWings / AS_LARGE_AS_PICTURES,
      }),
    );
    this.pictures.play(clip);
  }
}
