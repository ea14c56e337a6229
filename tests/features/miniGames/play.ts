import { afterEach, beforeEach, vi } from 'vitest';
import type { CourseGame, Title } from '../../../src/core/courseRecords';
import { GameData } from '../../../src/core/GameData';
import { AccountInfoModule } from '../../../src/core/records/account';
import { PetModule } from '../../../src/core/records/pet';
import type { GameName } from '../../../src/core/tables/miniGames';
import { screens } from '../../../src/engine/stack';
import type { SmallgameResult } from '../../../src/features/miniGames/frame/SmallgameResult';
import '../../../src/service/PbServiceManager';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { openLine } from '../../service/line';
import { chance } from '../../support/chance';
import { hearSounds, setRandom, step, useFiles } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';

// Buttons that give way to a finger, as in the game.
GameConfig.init();

export let line: ReturnType<typeof openLine>;
export let heard: ReturnType<typeof hearSounds>;

export type Asked = [Answer: string, Option?: string, Title?: Title];

/** A lesson whose three stages ask these questions. */
export const lesson = (GameName: GameName, ...stages: Asked[][]): CourseGame => ({
  Id: 1,
  Level: 'L1',
  Course: '1',
  Unit: '1级 第1课',
  Info: 'ABC',
  GameName,
  Type: '学习',
  Stars: stages.map((questions, i) => ({
    Star: i + 1,
    Details: questions.map(([Answer, Option = '', Title = ''], Id) => ({ Id, Title, Answer, Option })),
  })),
});

/** A player with a pet before each test, and the same chance each time; nothing is left of the game after it. */
export function playMiniGames() {
  beforeEach(() => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    line = openLine();
    heard = hearSounds();
    useFiles({});
    setRandom(chance(7));
    GameData.accountInfoModule = new AccountInfoModule({ RoleId: 102 });
    GameData.petModuleList = [new PetModule({ PetModelId: 102, PetLevel: 1 })];
  });
  afterEach(async () => {
    await leaveGame(line);
    setRandom();
  });
}

type Heart = { skin: string };

export const lives = ({ heart1, heart2, heart3 }: Record<'heart1' | 'heart2' | 'heart3', Heart>) =>
  [heart1, heart2, heart3].filter(({ skin }) => !skin.includes('_g')).length;

/** How the game ended, once its result stands there, with the stars that the server was told. */
export async function result(longest = 20_000) {
  const find = () => screens.find('SmallgameResult') as SmallgameResult | undefined;
  for (let waited = 0; waited < longest && !find(); waited += 100) await step(100);
  const dialog = find();
  const stars = line.sent().findLast(({ Path }) => Path === 'CourseGame.Submit')?.Star;
  return { dialog, stars };
}
