import { islands } from '../../content/words/lessonFiles';
import { islandWords, levelUnits, ordinaryLevels } from '../../content/words/levels';
import { allMeanings } from '../../content/words/near';
import type { Word } from '../../content/words/Word';
import { choicesFor } from '../../src/core/rules/choices';
import { shuffle } from '../../src/engine/random';
import type { BossGame } from '../../src/net/protocol/worldBoss';
import type { Player } from '../player/Player';
import { reached } from '../rules/offered';
import { BOSS } from './settings';

type Question = BossGame['Words'];

/** A player against one boss. */
export interface BossFight {
  answers: number;
  /** Right ones: so many words were taken from the boss. */
  words?: number;
  /** When the first answer came. */
  since?: number;
  /** The options of the open question. */
  question?: Question;
  /** The chest was opened. */
  isPaid?: boolean;
}

/** The last boss that the player has fought in a week. */
export const lastBoss = ({ bosses: { fights } }: Player) =>
  Math.max(
    0,
    ...Object.keys(fights)
      .filter((boss) => fights[Number(boss)].answers)
      .map(Number),
  );

const OPTIONS = 3;
/** Each boss asks at least so many different words, as far as they are taught. */
const FEWEST = 60;

/** Words that the player has come by; those of the first island are asked of everybody. */
function learnt(player: Player) {
  const [own, last] = reached(player);
  const words = islands.flatMap((island) => {
    if (island === 1 || island < own) return islandWords(island);
    if (island > own) return [];
    return ordinaryLevels(island)
      .filter((level) => level <= last)
      .flatMap((level) => levelUnits(island, level).flat());
  });
  // Levels may share their lessons.
  return [...new Set(words)];
}

/** The first boss asks what was learnt first, and the last one what is new. */
function wordsFor(player: Player, boss: number) {
  const words = learnt(player);
  const size = Math.min(Math.max(Math.ceil(words.length / BOSS.words.length), FEWEST), words.length);
  const from = Math.round(((words.length - size) * (boss - 1)) / (BOSS.words.length - 1));
  return words.slice(from, from + size);
}

/**
 * Any of these words may be asked, and the others are there to be mixed up with it. None of them was in the question
 * before, so an answer that comes twice can't be taken for the next one.
 */
export function questionFor(player: Player, boss: number, before: Question = []): Question {
  const words = shuffle(wordsFor(player, boss));
  const isNew = ({ word }: Word) => !before.some(({ En }) => En === word);
  // Where hardly any words are taught, they come back at once.
  const [first, ...others] = [...words.filter(isNew), ...words.filter((word) => !isNew(word))];
  const options = choicesFor([first], others, OPTIONS, allMeanings);
  return options.map(({ word, cn }) => ({ En: word, Cn: cn }));
}
