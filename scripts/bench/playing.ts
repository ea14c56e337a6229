import type { Container } from 'pixi.js';
import { GameData } from '../../src/core/GameData';
import { needTable } from '../../src/core/packedTables';
import { prepareToDraw } from '../../src/engine/sight';
import { stage } from '../../src/engine/stage';
import { clock } from '../../src/engine/time/clock';
import { RunningGameView } from '../../src/miniGames/cave/RunningGameView';
import { flatten } from './flatten';

type Work = () => void;
const FRAME = 1000 / 60;

/** The busiest mini game in full run, beside bare nodes that move. */
export const playing = (
  draw: (root: Container) => void,
  ratio: (a: Work, b: Work, rounds: number) => number,
) => ({
  async game() {
    await needTable('phoincGameData');
    const lesson = GameData.phoincGameData?.find(({ GameName }) => GameName === '山洞探险');
    if (!lesson) throw new Error('The cave has no lesson');
    Object.assign(GameData, { accountInfoModule: { roleId: 102 } });
    new RunningGameView(lesson).popup();
    await new Promise((ready) => setTimeout(ready, 5000));
    prepareToDraw();
    const root = flatten(stage.display);
    let tick = 0;
    return ratio(
      () => {
        clock.advance(FRAME);
        prepareToDraw();
        draw(stage.display);
      },
      () => {
        root.x = 10 * Math.sin(tick++ / 15);
        draw(root);
      },
      100,
    );
  },
});
