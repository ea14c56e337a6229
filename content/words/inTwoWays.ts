/** Any of these words, before a word. */
const after = (words: string) => `\\b(?:${words.trim().split(/\s+/).join('|')}) `;

const NO_VERB = `(?<!${after(`
  an? the my your his its our their (?<!let)'s no every good great nine
  is are was were be very too as of in for after make saved?
`)})`;
const NO_MOVE = `(?<!${after('come get sit stand stay')})`;
const SHOWN = '(?! (?:broadcast|concert|music|show|TV)s?\\b)';

const PAST = `\\b(?:${[
  'yesterday|ago',
  'last (?:night|week|weekend|month|year|spring|summer|autumn|winter|\\w+day)',
  '(?:I|he|she|we|they) (?:\\w+(?<!e)ed|was|were|had|went|got|came|took|sat)',
].join('|')})\\b`;
/** "Did you read it yesterday?" has no past form, nor have "I often read" and "Read it!". */
const NO_PAST = `(?<!${after(`
  do does did \\w+n't can could will would should must may let let's please often always usually sometimes
`)}[^.?!]*|\\bto |^|[.?!] )`;

const rule = (pattern: string, spelling: string): [RegExp, string] => [new RegExp(pattern, 'gi'), spelling];

/** Words that the synthesiser reads in the other way than is meant, in letters that have only one. */
export const inTwoWays = [
  // As verbs. They are none in "a live show", "people's lives", "very close", "close friends" and "no use".
  rule(`${NO_VERB}\\b(l)ive(s?)\\b${SHOWN}`, '$1iv$2'),
  rule(`${NO_VERB}${NO_MOVE}\\b(cl)ose\\b(?! (?:to|friends?)\\b)`, '$1oze'),
  rule(`${NO_VERB}\\b(u)se\\b(?! (?:of|cases?)\\b)`, '$1ze'),
  rule('\\b(excu)se(?= me\\b)', '$1ze'),
  // "She read" is always past: else she reads.
  rule(`(?<=${PAST}.*|\\bs?he )${NO_PAST}\\bread\\b`, 'red'),
  rule(`${NO_PAST}\\bread\\b(?=.*${PAST})`, 'red'),
];
