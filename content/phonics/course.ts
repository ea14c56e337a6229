/*
 * Ties each mini game of the phonics course to its menu picture and to functions that make
 * questions for three stages. A lesson with single letters goes through `ofLetters`, one with
 * letter groups through `ofGroups`, and a game must have at least one of the two. Nothing is asked
 * here yet: `courseGames.ts` calls these functions for each lesson, and `gameFaults.ts` then
 * checks the counts, so a change of a limit here has to fit `needs` there. `lessons.ts` accepts
 * only the names of games and topics that are keys here.
 */
import type { LessonGameName } from '../../src/core/tables/miniGames';
import type { Drawing } from '../art/drawing';
import { bigGun, dragonEgg, race, running, zoo } from '../art/gameScenes/land';
import { bingo, letterGame, letterSound, match } from '../art/gameScenes/toys';
import { airship, fish, fishing, jumpGrid, parachute } from '../art/gameScenes/waterAndSky';
import { ask, type Draft } from './questions/ask';
import { baits } from './questions/baits';
import { build, fill, hear, hearInWord, hearOneOf, inParts, matchGroups, see } from './questions/groups';
import { clear, type Lesson, practised } from './questions/Lesson';
import * as letters from './questions/letters';
import { findWords, hearWord, listen, mixed, neighbours, pictured } from './questions/words';

/**
 * Gets the letters of the lesson one by one: "ABC" comes as A, B and C.
 */
type OfLetters = (letters: string[]) => Draft[];

/** A game of the course: its picture in the menu, and what it asks in three stages, ever harder. */
type Game = { scene: () => Drawing } & Partial<Asks> & (Pick<Asks, 'ofLetters'> | Pick<Asks, 'ofGroups'>);

interface Asks {
  /** In lessons about letters. */
  ofLetters: [OfLetters, OfLetters, OfLetters];
  /** In lessons about letter groups. Stages count from 0. */
  ofGroups: (lesson: Lesson, stage: number) => Draft[];
}

const { inOrder, hearNames, hearSounds, hearWords } = letters;
/**
 * `letters` in the last step is the field of each group and hides the module of that name.
 */
const clearLetters = (lesson: Lesson) => clear(practised(lesson)).map(({ letters }) => letters);

export const games: Record<LessonGameName, Game> = {
  // The same letters, but against the clock, or by their sounds.
  字母排序: { scene: letterGame, ofLetters: [inOrder, inOrder, inOrder] },
  听音选字母: { scene: letterSound, ofLetters: [inOrder, inOrder, inOrder] },
  怪物开窗: {
    scene: match,
    ofLetters: [letters.matchCases, letters.matchNames, letters.matchWords],
    ofGroups: matchGroups,
  },
  山洞探险: {
    scene: running,
    ofLetters: [letters.findVowels, letters.findCapitalVowels, letters.findConsonants],
    // Stages 0 and 1 look for words, and stage 2 listens. All three must come out as one question
    // with more than three answers, or the lesson is refused.
    ofGroups: (lesson, stage) =>
      stage < 2 ? findWords(lesson, stage) : listen('听音选单词', neighbours(lesson), 8),
  },
  跳格子: {
    scene: jumpGrid,
    ofLetters: [letters.otherCase, hearSounds, (all) => hearWords(all, '听音选单词/图片')],
    // `hearWord` gets only stage 1 or 2, as stage 0 goes to `hearInWord`. The title holds "图片", so
    // every choice in these later stages needs a picture of its own.
    ofGroups: (lesson, stage) => (stage ? hearWord(lesson, stage, '听音选单词/图片') : hearInWord(lesson)),
  },
  喂鲸鱼: {
    scene: fish,
    // Pictures, then words, then words that rhyme.
    ofGroups: (lesson, stage) => [
      ask(
        stage ? '' : '听音选图片',
        [pictured(lesson), mixed(lesson, 1), neighbours(lesson)][stage].slice(0, 12),
      ),
    ],
  },
  疯狂赛车: { scene: race, ofGroups: findWords },
  海钓王: { scene: fishing, ofGroups: baits },
  动物园: {
    scene: zoo,
    // Letter groups, then words, then words that rhyme.
    ofGroups: (lesson, stage) => [
      ask('', [clearLetters(lesson), mixed(lesson), neighbours(lesson)][stage].slice(0, [4, 5, 7][stage])),
    ],
  },
  飞船探险: { scene: airship, ofGroups: (lesson, stage) => [hear, see, fill][stage](lesson) },
  恐龙蛋: { scene: dragonEgg, ofGroups: (lesson, stage) => [hear, fill, build][stage](lesson) },
  降落伞: {
    scene: parachute,
    // `inParts` counts its own steps from 0: stage 1 of the game gives it 0, and stage 2 gives it
    // 1.
    ofGroups: (lesson, stage) =>
      stage ? inParts(lesson, stage === 1 ? '听音选词' : '看词听选', stage - 1) : hearOneOf(lesson),
  },
  Bingo: {
    scene: bingo,
    // A square board: 9, 16 and 25 words in stages 0, 1 and 2. `slice` can only shorten the list,
    // so a lesson with too few words stays short here and is refused by `gameFaults`, which wants
    // exactly these numbers.
    ofGroups: (lesson, stage) => [ask('', mixed(lesson, stage).slice(0, (stage + 3) ** 2))],
  },
  炮击怪兽: {
    scene: bigGun,
    ofLetters: [hearNames, hearSounds, (all) => hearWords(all, '听音选图片/单词')],
    ofGroups: (lesson, stage) => (stage ? hearWord(lesson, stage, '听音选图片/单词') : hearOneOf(lesson)),
  },
};

/** What a lesson can be about, and how its film tells it. A review has no film. */
export const topics = {
  复习: '',
  字母: '每个字母有自己的名字，也有自己的声音。',
  元音字母: '这五个字母是元音，单词都离不开它们。',
  短元音: '短元音，声音短短的，读一下就停。',
  双写: '词尾的两个字母，只读一个声音。',
  辅音组合: '两个字母手拉手，变成一个新的声音。',
  辅音连缀: '两个辅音排排站，一个接一个，快快读。',
  神奇的e: '词尾的 E 不出声，它让前面的元音说出自己的名字。',
  短音和长音: '词尾来了一个 E，短音就变成长音。',
  元音组合: '几个字母手拉手，一起发出声音。',
  两个声音: '一样的字母，在不同的单词里有两个声音。',
  字母组合: '这几个字母总是在一起，听一听它们的声音。',
  元音加r: '元音后面跟着 R，声音就变了。',
  不发音: '嘘！有的字母在睡觉，它们不出声。',
  软音: '后面跟着 E 或者 I，声音就变软了。',
  词尾: '好多单词都有这样的尾巴。',
};
