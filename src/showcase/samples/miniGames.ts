import { openScreen } from '../../app/openScreen';
import type { CourseGame } from '../../core/courseRecords';
import { GameData } from '../../core/GameData';
import { needTable } from '../../core/packedTables';
import { type GameName, type GameScreen, gameRecords } from '../../core/tables/miniGames';
import type { Sample } from './index';

/** No lesson of the course is played with the saucer. */
const parts = ['cat,dog', 'sun,sea,fish', 'red,bed,pen,ten'];
const saucer: CourseGame = {
  Id: 0,
  Level: 'L2',
  Course: '0',
  Unit: '',
  Info: '',
  GameName: 'UFO',
  Type: '学习',
  Stars: parts.map((Answer, i) => ({ Star: i + 1, Details: [{ Id: i, Title: '', Answer, Option: '' }] })),
};

/** The first lesson of this game. */
async function play(name: GameName, screen: GameScreen) {
  await needTable('phoincGameData');
  const lesson = [...(GameData.phoincGameData ?? []), saucer].find(({ GameName }) => GameName === name);
  return lesson && openScreen(screen, lesson);
}

/** Every mini game, by the name of its class. */
export const samples: Record<string, Sample> = Object.fromEntries(
  gameRecords.map(({ name, screen }) => [screen, () => play(name, screen)]),
);
