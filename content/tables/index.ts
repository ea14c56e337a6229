import { courseGames } from '../phonics/courseGames';
import { guide } from '../texts/guide';
import { help } from '../texts/help';
import { story } from '../texts/story';
import { achievements } from './achievements';
import { garments } from './dress';
import { homeLevels, magicPets } from './house';
import { alphabet, keyboard } from './keys';
import { cards, coords, islandWordNums, levelModes } from './levelTables';
import { bagTexts } from './looks';
import { medals } from './medals';
import { monsterNames } from './monsters';
import { phonicsTable, symbolTable } from './phonics';
import { levelAwards } from './rewards';
import { gapSentences, randomWords } from './sentences';
import { chunkTiles, letterMarks, partVoices, soundColours } from './spelling';
import { undrawnWords } from './undrawnWords';

/** Every data file of the game, by its path. */
export const tables = (): Record<string, object> => ({
  // Read at login, in this order.
  'json/ws.json': letterMarks(),
  'json/word_split.json': partVoices(),
  'json/words_split.json': partVoices(),
  'json/split_color.json': soundColours(),
  'json/myspace_conf.json': homeLevels,
  'json/display_awards_config.json': levelAwards,
  'json/coords.json': coords(),
  'json/mosterName.json': monsterNames(),
  'json/alphabet.json': alphabet,
  'json/keyboard.json': keyboard,
  'json/gameHelp.json': help,
  'json/WordGameModes.json': levelModes(),
  'json/islandWordNum.json': islandWordNums(),
  'json/word_group.json': chunkTiles(),
  'json/AchConfig.json': achievements(),
  'json/medal.json': medals,
  // Nobody reads these two tables, but the game asks for them.
  'json/word_sentence.json': {},
  'json/frag_group.json': {},
  'json/prop_info.json': bagTexts(),
  'json/mochong.json': magicPets,
  'json/cards.json': cards(),
  'json/random_word.json': randomWords(),
  'json/dress_up.json': garments(),
  'json/sentence_digging.json': gapSentences(),
  'json/phonics_color.json': phonicsTable(),
  'json/symbol_info.json': symbolTable(),
  'json/undrawn_words.json': undrawnWords(),
  // Read when their screen opens.
  'json/tutorial.json': guide(),
  'json/story.json': story(),
  'json/course_game.json': courseGames,
});
