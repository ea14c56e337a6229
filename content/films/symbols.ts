import { symbolVideos } from '../../src/core/rules/symbolVideos';
import { Unfit } from '../slips';
import { wordsWithSlip } from '../words';
import { findWord } from '../words/findWord';
import { fileOf, readLines } from '../written';
import type { Film, Step } from './Film';
import { letter, word } from './things';

const FILE = fileOf('films/symbols.ts');

/** The letters of a word that make a sound. */
const lettersFor = (text: string, symbol: string) =>
  findWord(text)?.sounds.find(({ uk }) => uk === symbol)?.at;

/** Ends the reading of a word that can't stand for a sound. */
function checkWord(text: string, symbol: string) {
  if (!lettersFor(text, symbol))
    throw new Unfit(`里面没有 ${symbol} 这个音，请换一个单词`, `has no ${symbol} in it; take another word`);
  if (!findWord(text)?.picture.length)
    throw new Unfit(
      `没有图，不能当 ${symbol} 的例子，请换一个单词`,
      `has no picture for ${symbol}; take another word`,
    );
  return text;
}

/** Words with each sound, that a picture shows. */
const WORDS: Record<string, string[]> = Object.fromEntries(
  `
  ʌ cup bus duck; ɒ dog box clock; ə sofa tiger banana; ɪ pig fish milk; ʊ book foot wolf; e bed egg bread; æ cat apple hat
  ɑː car star arm; ɔː ball door horse; ɜː bird girl nurse; iː bee tree key; uː moon zoo blue
  eɪ cake rain snake; aɪ bike kite eye; ɔɪ boy toy coin; ɪə ear deer; eə bear chair pear; ʊə poor tourist
  aʊ cow mouse cloud; əʊ nose boat snow
  p pig pen map; t ten tiger cat; k key cake duck; f fish fan elephant; s sun bus ice; ʃ ship shoe fish; tʃ chair cheese watch
  θ three mouth bath; b bed ball bus; d dog duck bed; ɡ goat egg frog; v van five glove; z zoo nose zebra; ʒ television treasure
  dʒ jam orange bridge; ð mother feather clothes; m moon milk lamb; n nose nut knife; ŋ king ring pink
  h hat horse house; r red rain carrot; l lion leg ball; w window wolf white; j yellow yard yogurt
`
    .trim()
    .split(/[;\n]/)
    .map((line) => line.trim().split(' '))
    .map(([symbol, ...found]) => {
      const lines = found
        .filter((text) => !wordsWithSlip.has(text))
        .map((text) => ({ file: FILE, line: 0, text }));
      return [symbol, readLines(lines, (text) => checkWord(text, symbol))];
    }),
);

const both = 'girl side';

/** How to make the sound of a phonetic symbol, and words that have it. */
function symbolFilm(symbol: string): Film {
  return {
    place: 'school',
    accent: 'uk',
    cast: {
      girl: { face: 'front', x: 190, y: 195, size: 340 },
      side: { face: 'side', x: 500, y: 190, size: 280 },
    },
    script: [
      { who: both, sounds: symbol, wait: 0.9, shows: { symbol: letter(`/${symbol}/`, 800, 190, 130) } },
      { who: both, sounds: symbol, points: 'symbol', wait: 0.9 },
      ...WORDS[symbol].map((text, i): Step => {
        const shown = word(text, 250 + i * 230, 450, 165, lettersFor(text, symbol));
        return { who: both, says: text, shows: { [`word${i}`]: shown }, wait: 0.5 };
      }),
      { who: 'girl', tells: '看着我的嘴巴，跟我读！', wait: 0.3 },
      { who: both, sounds: symbol, points: 'symbol', wait: 1.6 },
    ],
  };
}

/** Films by the names that the chart of symbols gives them: "symbol/13". The last i of "happy" shares that of "pig". */
export const symbolFilms = (): Record<string, () => Film> =>
  Object.fromEntries(
    symbolVideos
      .filter(({ phonetic }) => phonetic in WORDS)
      .map(({ phonetic, url }) => [`symbol/${url.replace('.mp4', '')}`, () => symbolFilm(phonetic)]),
  );
