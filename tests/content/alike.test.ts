/*
 * Makes sure that no question of the game offers two answers which are both right. Pairs of words
 * with like meanings are fed to each place that asks for meanings, in the form in which the server
 * would send them. Each place reports the words it offers, and a single test compares all of them
 * with one another. It is run once for each place, with the same row of chance each time.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { randomWords } from '../../content/tables/sentences';
import { type Word, words } from '../../content/words';
import { findWord } from '../../content/words/findWord';
import { levelCount } from '../../content/words/levels';
import { allMeanings } from '../../content/words/near';
import { listedWord, unitWord } from '../../content/words/records';
import { bookWord } from '../../server/areas/bookAt';
import { vocabulary } from '../../server/areas/vocabulary';
import { newPlayer, type Player } from '../../server/player/Player';
import type { Session } from '../../server/socket/Session';
import { questionFor } from '../../server/worldBoss/question';
import { GameData } from '../../src/core/GameData';
import { type StudyWord, studyWords } from '../../src/core/rules/wordPlay/wordSet';
import { wordSets } from '../../src/core/rules/wordSets';
import { shuffle } from '../../src/engine/random';
import { meaningsFor } from '../../src/features/cardWar/game/questions';
import { optionsFor } from '../../src/features/vocabulary/questions';
import { recallOptions } from '../../src/features/wordBooks/mine/recallOptions';
import { candidatesOf, meaningOptions } from '../../src/features/wordModes/meaning/meaningOptions';
import { CardTable } from '../../src/features/wordModes/quiz/CardTable';
import { Quiz } from '../../src/widgets/space/quiz';
import { chance } from '../support/chance';
import { setRandom } from '../support/engine';

const PAIRS =
  'easy simple, true correct, news message, wish hope, tell say, loud noisy, probably maybe, mock make fun of, ' +
  'period full stop, expect suppose, chance luck, impressed amazed, other another, each every, ' +
  'pretty good-looking, cheerful glad, excellent wonderful, extraordinary remarkable';
/**
 * The first word of a pair stands alone and the rest is its partner: "mock make fun of" gives
 * "mock" and "make fun of". Flattened, partners lie at 0 and 1, 2 and 3, and so on.
 */
const told = PAIRS.split(', ').flatMap((pair) => {
  const [one, ...other] = pair.split(' ');
  return [one, other.join(' ')].map((text) => findWord(text) as Word);
});
/** Each word stands beside its partner. */
const arePartners = (one: Word, other: Word) => told[told.indexOf(one) ^ 1] === other;

/** As it comes from the server. */
const sent = <T>(records: T): T => JSON.parse(JSON.stringify(records));

const listed = sent(told.map(listedWord));
const ofMeaningMode = (words: StudyWord[], index: number, options?: Parameters<typeof candidatesOf>[1]) =>
  meaningOptions(words[index], candidatesOf(words, options)(index)).options.map(({ En }) => En);

/** Every place that asks for meanings: what it offers, or lays on the table, when it asks this one of the words. */
const places: Record<string, (index: number) => (string | undefined)[]> = {
  'a unit': (index) => {
    // The set brings options of its own, which are passed on along with the words.
    const set = wordSets.meaning(sent(told.map(unitWord)), 0);
    return ofMeaningMode(studyWords(set), index, set.options);
  },
  'a list of words': (index) => ofMeaningMode(studyWords(listed), index),
  'the recall of word books': (index) => {
    const words = sent(told.map(bookWord));
    return recallOptions(words, words[index]).map((option) => option?.Word);
  },
  'the vocabulary test': (index) => {
    const { Word, Cn, Also } = sent(vocabulary['VocabularySub.Title']({} as Session, { Difficulty: 2 }));
    // The title comes as parallel arrays. Only the places of the paired words are kept, and the
    // same places are taken from all three, so that word, meaning and further meanings still
    // belong together.
    const at = Word.flatMap((word, i) => (told.some((each) => each.word === word) ? i : []));
    const list = { Word: at.map((i) => Word[i]), Cn: at.map((i) => Cn[i]), Also: at.map((i) => Also[i]) };
    // The test may hold fewer of the paired words than there are, so the index wraps round.
    const asked = index % at.length;
    return optionsFor({ word: list.Word[asked], Cn: list.Cn[asked], Also: list.Also[asked] }, list).map(
      ({ word }) => word,
    );
  },
  'the card war': (index) => meaningsFor(listed[index], listed).options.map(({ En }) => En),
  'the diamond quiz': (index) =>
    new Quiz([listed[index], ...listed]).options(shuffle).map(({ Word }) => Word),
  'the world boss': () => {
    const player: Player = { ...newPlayer('', 0), furthest: [6, levelCount(6)] };
    // Everything but the paired words, which is the list handed to the question as its last
    // argument.
    const others = words.filter((word) => !told.includes(word)).map(({ word, cn }) => ({ En: word, Cn: cn }));
    return questionFor(player, 3, others).map(({ En }) => En);
  },
  'the unit quiz': () => {
    let table: string[] = [];
    // Stands in for both columns of the table and needs only `show`. The column shown last is the
    // one remembered; both should hold the same words.
    const list = { show: (pairs: StudyWord[]) => (table = pairs.map(({ word }) => word)) };
    const { wordData } = wordSets.compose(listed);
    new CardTable({ wordList: list, cnList: list } as never, () => {}).deal(shuffle(studyWords(wordData)));
    return table;
  },
};

beforeEach(() => {
  GameData.randomWord = sent(randomWords());
  // The same row of chance for each place, so that a failure can be repeated.
  setRandom(chance(1));
});
afterEach(() => setRandom());

it.each(Object.entries(places))('no right answer counts as a mistake in %s', (_, offer) => {
  // The 36 words are gone through in turn, 36 being the first again, so each is asked at least
  // five times with other choices beside it.
  const mixedUp = Array.from({ length: 200 }, (_, i) => {
    const offered = offer(i % told.length).flatMap((text) => findWord(text ?? '') ?? []);
    // With fewer than two known words there would be nothing to compare, and the test would pass
    // without having checked anything.
    expect(offered.length).toBeGreaterThan(1);
    // Each word is held against all others in both directions, since one may list the other's
    // meaning without the reverse. Partners count as mixed up even where their meanings are
    // written differently.
    return offered.flatMap((one) =>
      offered
        .filter((other) => other !== one && (arePartners(one, other) || allMeanings(one).includes(other.cn)))
        .map(({ word }) => [one.word, word]),
    );
  });
  // Comparing with an empty list prints the pairs that were offered together, such as "easy" and
  // "simple".
  expect(mixedUp.flat()).toEqual([]);
});
