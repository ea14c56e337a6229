import { LevelType } from '../../src/core/rules/levelType';
import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { LevelModes, LevelPlace, WordCard } from '../../src/core/state/LoadedTables';
import { islandWords, levelCount, levelType } from '../words/levels';
import { tablesIn } from '../written';
import { monsterOf } from './monsters';
import { keyedBy } from './rows';

const islands = [1, 2, 3, 4, 5, 6];
const books = [7, 8, 9, 10];

interface Place {
  island: number;
  level: number;
  type: LevelType;
}

const placesOf = (island: number): Place[] =>
  Array.from({ length: levelCount(island) }, (_, index) => ({
    island,
    level: index + 1,
    type: levelType(island, index + 1),
  }));

/** Where the levels lie and who guards them. Every value is a text. */
export const coords = (): LevelPlace[] =>
  [...islands, ...books].flatMap(placesOf).map(({ island, level, type }) => ({
    bigId: String(island),
    smallId: String(level),
    x: '0',
    y: '0',
    levelType: '1',
    mapID: '0',
    levelID: '0',
    monsterID: monsterOf(island, level, type === LevelType.FinalReview),
  }));

export const levelModes = (): LevelModes[] =>
  islands.flatMap(placesOf).map(({ island, level, type }) => ({
    BigId: island,
    SmallId: level,
    Type: type,
    GameModes: type === LevelType.FinalReview ? '2' : '',
  }));

/** How many words each island teaches. */
export const islandWordNums = () => islands.map((island) => islandWords(island).length);

const magicCards = tablesIn('tables/cards.txt')<WordCard>(
  'magic cards',
  '#CardNo CardName Level #Type #Color #Cost Remark',
);

const guardianCards = ['魔法森林', '水下管道城', '冰雪岛', '宝藏岛', '瀑布岛', '迷之水底城'];

const attack = (Mode: WordMode) => ({ Mode, CardName: `攻击卡（${wordModes[Mode].name}）` });

/** How many words an attack card asks of the opponent. */
const askedWords = { [LevelType.Ordinary]: 2, [LevelType.UnitQuiz]: 3, [LevelType.FinalReview]: 10 };

function levelCard({ island, level, type }: Place): WordCard {
  // From the second island on cards are a little rarer and dearer.
  const later = island > 1 ? 1 : 0;
  const plus = later ? '+' : '';
  const faces = {
    [LevelType.Ordinary]: {
      Level: `C${plus}`,
      Type: 0,
      Color: 0,
      Cost: 1 + later,
      ...attack(later ? WordMode.Compose : WordMode.Meaning),
    },
    [LevelType.UnitQuiz]: {
      Level: `B${plus}`,
      Type: 1,
      Color: 1,
      Cost: 3 + later,
      ...attack(WordMode.Compose),
    },
    [LevelType.FinalReview]: {
      Level: 'S',
      Type: 3,
      Color: 4,
      Cost: 6,
      CardName: guardianCards[island - 1],
      Mode: WordMode.Compose,
    },
  };
  return {
    CardNo: 100_000 + 1000 * island + level,
    ...faces[type],
    Remark: `随机抽取当前卡牌中的${askedWords[type]}个单词`,
  };
}

/** The cards of the card war: six of magic, and one for each level. */
export const cards = (): Record<string, WordCard> =>
  keyedBy([...magicCards, ...islands.flatMap(placesOf).map(levelCard)], (card) => card.CardNo);
