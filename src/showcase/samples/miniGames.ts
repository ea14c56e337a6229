import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { needTable } from '../../core/packedTables';
import { name2GameClass } from '../../core/tables/name2GameClass';
import { screens } from '../../miniGames/screens';
import type { Sample } from './index';

type Game = keyof typeof screens;

/** The first lesson of this game. */
async function play(name: string, view: Game) {
  await needTable('phoincGameData');
  const lesson = GameData.phoincGameData?.find(({ GameName }) => GameName === name);
  return lesson && openScreen(view, lesson);
}

/** Every mini game, by the name of its class. */
export const samples: Record<string, Sample> = Object.fromEntries(
  Object.entries(name2GameClass)
    .filter(([, view]) => view in screens)
    .map(([name, view]) => [view, () => play(name, view as Game)]),
);
