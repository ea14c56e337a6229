/*
 * Moves a strip of pictures 200 times at three stage widths, and checks after each move that it
 * still covers the stage.
 */
import { afterEach, expect, it } from 'vitest';
import { GameNode } from '../../../src/engine/node';
import { stage } from '../../../src/engine/stage';
import { PassingWorld } from '../../../src/features/miniGames/frame/PassingWorld';

const { width, height } = stage;
afterEach(() => stage.resize(width, height));

it('fills the stage from edge to edge, however far it has come and however wide the stage gets', () => {
  stage.resize(1300, 700);
  const ground = stage.addChild(new GameNode());
  const world = new PassingWorld(ground, [{ skin: '', width: 960, y: 0, pace: 0.5 }]);
  const [strip] = ground.children;
  for (const wide of [1300, 2400, 1000]) {
    stage.resize(wide, 700);
    for (let step = 0; step < 200; step++) {
      world.move(31);
      expect(strip.x).toBeLessThanOrEqual(0);
      // A piece is 960 wide, so at 2400 two of them would end at 1920, and a third is needed.
      expect(strip.x + strip.children.length * 960).toBeGreaterThanOrEqual(wide);
    }
  }
  ground.destroy();
});
