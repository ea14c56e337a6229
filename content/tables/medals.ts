/*
 * Joins the medals written in a text file with those that the game records carry, the latter
 * following in order of their numbers.
 */
import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { Medal } from '../../src/core/state/LoadedTables';
import { gameRecords } from '../../src/core/tables/miniGames';
import { tablesIn } from '../written';

const [reading, dictation] = [WordMode.Reading, WordMode.Dictation].map((mode) => wordModes[mode].name);

const { medals: others } = tablesIn<Medal>(
  'tables/medals.txt',
  { medals: '#MedalId #Ce Info Type' },
  { reading, dictation },
);

/**
 * Records without a group give no medal; one without a title of its own takes the game's name.
 */
const ofGames = gameRecords
  .filter(({ group }) => group)
  .map(({ name, medal: { id, title = name } }) => ({ MedalId: id, Ce: 300, Info: title, Type: '拼读游戏' }))
  .sort((one, other) => one.MedalId - other.MedalId);

/** The medals that can be put on show. */
export const medals: Medal[] = [...others, ...ofGames];
