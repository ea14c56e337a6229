import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { Animation } from '../../../engine/skeleton/frameAnimation';
import { Particles } from '../../../engine/skeleton/particles';

/** Each role gathers the power of the guardian in its own way. */
const CLIPS: Record<number, string> = { 101: 'ani3', 102: 'ani1' };
const CENTER = { x: 650, y: 300, anchorX: 0.5, anchorY: 0.5, scale: 2, mouseEnabled: false };
const SKY = { x: 650, y: 0, mouseEnabled: false };

/** A guardian is beaten: its treasure is the player's, and stars rain. */
export class Victory {
  private readonly stars = new Particles();
  private readonly gathering = new Animation();

  constructor(view: GameNode) {
    view.addChild(assign(this.gathering, { ...CENTER, source: 'animate/GatherAnimation.ani' }));
    view.addChild(assign(this.stars, { ...SKY, source: 'animate/win.part' }));
    this.gathering.on('end', this.hide, this.gathering);
  }

  show() {
    const { gathering, stars } = this;
    gathering.visible = true;
    gathering.play(CLIPS[GameData.userInfoModule.roleId] ?? 'ani2', false);
    stars.start();
  }

  private readonly hide = () => {
    this.gathering.visible = false;
  };

  /** The last stars still fall. */
  end() {
    this.stars.stop();
  }
}
