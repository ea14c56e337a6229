import { GameData } from '../../core/GameData';
import { tween } from '../../engine/time/tween';
import { playersPet } from '../../figures/playersPet';
import { RoleSkeleton } from '../../figures/RoleSkeleton';
import { type BookDetailDialgUI, TILE } from './BookDetailDialgUI';

const SIZE = 0.8;
/** Their feet are as fast as the ground. */
const PACE = 0.6;
/** The floor moves one unit in a sixtieth of a second. */
const LAP = (TILE * 1000) / 60;

/** The hero and the pet run, and the ground passes beneath them. */
export class Runners {
  constructor(private readonly ui: BookDetailDialgUI) {
    const hero = new RoleSkeleton(GameData.userInfoModule.roleId, GameData.DressUp ?? {}, SIZE, 'Run');
    hero.setPlayRate(PACE);
    ui.roleAniBox.addChild(hero);
    const pet = playersPet(SIZE);
    pet.setFrameRate(PACE);
    pet.run();
    ui.petBox.addChild(pet);
    this.roll();
  }

  /** All tiles are the same, so that after one of them everything may begin anew. */
  private roll() {
    const { tilesBox } = this.ui;
    tilesBox.x = 0;
    tween(tilesBox, { x: -TILE }, LAP, { ease: 'linear', done: () => this.roll() });
  }
}
