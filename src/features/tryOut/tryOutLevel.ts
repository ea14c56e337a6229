import { randomInt } from '../../engine/random';
import { keepResult, LEVEL } from '../../service/levelResult';

/** The level has words of its own, but it's played, and counts as passed, where the first level stands. */
export const TRY_OUT = { island: 1, level: 1, monster: 100 };

const september = { word: 'September', meaning: '九月', symbol: '[sepˈtembər]', phonic: 'Sep·tem·ber' };
const kindergarten = {
  word: 'kindergarten',
  meaning: '幼儿园',
  symbol: '[ˈkɪndərɡɑːrtn]',
  phonic: 'kin·der·gar·ten',
};
const fantastic = { word: 'fantastic', meaning: '好极了', symbol: '[fænˈtæstɪk]', phonic: 'fan·tas·tic' };

const listed = (...words: (typeof september)[]) => ({
  Words: words.map(({ word }) => word),
  WordsCn: words.map(({ meaning }) => meaning),
  Symbols: words.map(({ symbol }) => symbol),
  Phonics: words.map(({ phonic }) => phonic),
});

/** A player who tries the game out needs no words from the server. */
export const tryOutWords = listed(september, kindergarten, fantastic);

/** Guided study cuts these words into syllables, the longest last. */
export const wordsToCut = listed(september, fantastic, kindergarten);

/** What can be won in a level. The result only shows how a prize looks: what a level really brings, the server pays. */
const samplePrize = () => ({
  Coin: 1000,
  Diamond: 50,
  Props: [{ PropID: randomInt(104, 108), Change: 1 }],
});

/** A mode was played to its end, which is always a success. `time` is that of a battle, in milliseconds. */
export function passTryOut(time?: number) {
  const count = tryOutWords.Words.length;
  const Prize = { Pass: 1 as const, ...samplePrize() };
  const GameWordNum =
    time === undefined ? undefined : { StudyNum: count, TotalNum: count, CurrentTime: time, MinTime: time };
  keepResult({ Prize, GameWordNum }, LEVEL);
  return Prize;
}
