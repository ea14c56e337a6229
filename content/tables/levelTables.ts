/*
 * Builds the tables of levels and of the card war from one list of places. Each island or book
 * number is spread into its levels, counted from 1, with the type that `levelType` gives them; the
 * table functions then map every place to a record. School books appear only among the
 * coordinates, while modes, word counts and cards cover the islands alone. Nothing is cached, so
 * each call builds its table afresh.
 */
import { LevelType } from '../../src/core/rules/levelType';
import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { LevelModes, LevelPlace, WordCard } from '../../src/core/state/LoadedTables';
import { islandWords, levelCount, levelType } from '../words/levels';
import { monsterOf } from './monsters';
import { keyedBy, rows } from './rows';

/**
 * Numbers must not overlap with those of the books, since `coords` puts both into the same `bigId`
 * field.
 */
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

/**
 * Only a final review names a mode here; other levels carry an empty text.
 */
export const levelModes = (): LevelModes[] =>
  islands.flatMap(placesOf).map(({ island, level, type }) => ({
    BigId: island,
    SmallId: level,
    Type: type,
    GameModes: type === LevelType.FinalReview ? '2' : '',
  }));

/** How many words each island teaches. */
export const islandWordNums = () => islands.map((island) => islandWords(island).length);

/**
 * Costs of 0 are kept, because `rows` tests the text of a cell, not its number.
 */
const magicCards = rows<WordCard>(`
#CardNo | CardName | Level | #Type | #Color | #Cost | Remark
100     | 我心追梦 | A     | 2     | 2      | 2     | 抽两张卡
101     | 复苏     | A     | 2     | 3      | 1     | 恢复1点体力
102     | 能量     | A     | 2     | 3      | 0     | 本回合增加1点能量
103     | 夺宝英雄 | A     | 2     | 2      | 2     | 夺取对方一张卡
104     | 独立勇士 | A     | 2     | 2      | 3     | 本回合攻击双倍伤害
105     | 达摩静坐 | A     | 2     | 2      | 0     | 抵消对方一张魔法牌
`);

/**
 * In island order: `levelCard` looks a name up by `island - 1`, so a new island needs its entry
 * here.
 */
const guardianCards = ['魔法森林', '水下管道城', '冰雪岛', '宝藏岛', '瀑布岛', '迷之水底城'];

const attack = (Mode: WordMode) => ({ Mode, CardName: `攻击卡（${wordModes[Mode].name}）` });

/** How many words an attack card asks of the opponent. */
const askedWords = { [LevelType.Ordinary]: 2, [LevelType.UnitQuiz]: 3, [LevelType.FinalReview]: 10 };

function levelCard({ island, level, type }: Place): WordCard {
  // From the second island on cards are a little rarer and dearer.
  const later = island > 1 ? 1 : 0;
  const plus = later ? '+' : '';
  // All three faces are built, then `type` picks one: an ordinary level gives C at cost 1 on
  // island 1, but C+ at cost 2 on island 2.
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
  // Island 2, level 5 becomes 102005. Numbers stay unique while an island has fewer than 1000
  // levels, and far above the magic cards.
  return {
    CardNo: 100_000 + 1000 * island + level,
    ...faces[type],
    Remark: `随机抽取当前卡牌中的${askedWords[type]}个单词`,
  };
}

/** The cards of the card war: six of magic, and one for each level. */
export const cards = (): Record<string, WordCard> =>
  keyedBy([...magicCards, ...islands.flatMap(placesOf).map(levelCard)], (card) => card.CardNo);
