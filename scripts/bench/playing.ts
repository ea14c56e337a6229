import { Container } from 'pixi.js';
import { GameData } from '../../src/core/GameData';
import { needTable } from '../../src/core/packedTables';
import { prepareToDraw } from '../../src/engine/sight';
import { screens } from '../../src/engine/stack';
import { stage } from '../../src/engine/stage';
import { clock } from '../../src/engine/time/clock';
import { RunningGameView } from '../../src/features/miniGames/running/RunningGameView';
import type { RunningHowToPlay } from '../../src/features/miniGames/running/RunningHowToPlay';
import { flatten } from './flatten';
import { draw, passed, ratio } from './measure';

const FRAME = 1000 / 60;

/** The busiest mini game in full run, beside bare nodes that move. */
export const playing = {
  async game() {
    await needTable('phoincGameData');
    const lesson = GameData.phoincGameData?.find(({ GameName }) => GameName === '山洞探险');
    if (!lesson) throw new Error('The cave has no lesson');
    const player = { roleId: 102 };
    Object.assign(GameData, { accountInfoModule: player, userInfoModule: player });
    const game = new RunningGameView(lesson);
    game.popup();
    await passed(1000);
    // The rules are read, and the player has come to the mouth of the cave.
    screens.find<RunningHowToPlay>('RunningHowToPlay')?.close();
    await passed(5000);
    game.playBtn.emit('click');
    await passed(1500);
    prepareToDraw();
    const root = new Container();
    let shown = new Container();
    let tick = 0;
    const follow = () => {
      shown.destroy({ children: true });
      shown = root.addChild(flatten(stage.display));
      draw(root);
    };
    return ratio(
      () => {
        clock.advance(FRAME);
        prepareToDraw();
        draw(stage.display);
      },
      () => {
        shown.x = 10 * Math.sin(tick++ / 15);
        draw(root);
      },
      // Longer than these few seconds nobody runs without hitting something.
      15,
      follow,
    );
  },
};
