/*
 * Lists which words are spoken for each voice file of the small games, as a map from path to text,
 * language and optional phonetic symbols. The tables hold bare file names and plain English; say
 * turns the texts into Spoken entries, and gameVoices joins everything and adds the extension at
 * the end.
 */
import type { Spoken } from '../../texts/voices';
import { spelledFor } from '../../words/spelledFor';

const say = (text: string, symbols?: string): Spoken => ({
  text: spelledFor(text, 'en-us'),
  language: 'en',
  symbols,
});

/**
 * Unlike the tables below, these keys are whole paths, since they share no folder. They still
 * leave off .wav, which gameVoices adds.
 */
const cheers: Record<string, Spoken> = {
  'sound/TryAgain': say('Try again!'),
  'sound/WellDone': say('Well done!'),
  'sound/smallgame/zoo/IntroScreenHiMonsterMatch': say('Hi! Monster match!'),
};

/** What the players' figures call out. The girl's lines begin with DD. */
const CALLS: Record<string, string> = {
  AM_goodjob: 'Good job!',
  DD_goodjob: 'Good job!',
  AM_yes: 'Yes!',
  DD_yeah: 'Yeah!',
  AM_hit: 'Oops!',
  DD_hit: 'Whoops!',
};

const PRAISE: Record<string, string> = {
  Great: 'Great!',
  Super: 'Super!',
  ThatsIt: "That's it!",
  YouDidIt: 'You did it!',
};

const BUTTONS: Record<string, string> = {
  ABC_Layout: 'A, B, C',
  Keyboard_Layout: 'Keyboard',
  'uppercase-letters': 'Big letters',
  'lowercase-letters': 'Small letters',
  Letter_Names: 'Letter names',
  Letter_Sounds: 'Letter sounds',
  Letters_Moving: 'Letters, go!',
};

/** What each letter sounds like in simple words. */
export const letterSymbols: Record<string, string> = Object.fromEntries(
  `a æ, b b, c k, d d, e e, f f, g ɡ, h h, i ɪ, j dʒ, k k, l l, m m, n n, o ɒ, p p, q kw, r r, s s, t t, u ʌ, v v,
   w w, x ks, y j, z z`
    .split(/,\s+/)
    .map((pair) => pair.split(' ')),
);

/**
 * Each letter yields four entries, two recordings under two naming schemes: q gives qLetter and
 * Names/Q with the text "Q", and qSound and Sounds/Q with the text "q" and the symbols "kw". Both
 * paths of a pair share one Spoken object, so changing it would change both.
 */
const letters = Object.entries(letterSymbols).flatMap(([letter, symbols]): [string, Spoken][] => {
  const name = say(letter.toUpperCase());
  const sound = say(letter, symbols);
  return [
    [`sound/smallgame/lettergame/${letter}Letter`, name],
    [`sound/smallgame/lettergame/${letter}Sound`, sound],
    [`sound/smallgame/lettersound/Names/${letter.toUpperCase()}`, name],
    [`sound/smallgame/lettersound/Sounds/${letter.toUpperCase()}`, sound],
  ];
});

/**
 * The folder is relative to sound/smallgame/, and the keys of lines must match the file names
 * exactly, capitals and hyphens included.
 */
const spoken = (folder: string, lines: Record<string, string>) =>
  Object.entries(lines).map(([name, text]): [string, Spoken] => [
    `sound/smallgame/${folder}/${name}`,
    say(text),
  ]);

/** The voices of the small games, by the path of their files. */
export const gameVoices = (): Record<string, Spoken> => {
  // The calls are repeated for three folders, giving 18 paths from six lines. Should a path occur
  // twice, the later entry would win in Object.fromEntries.
  const all = [
    ...Object.entries(cheers),
    ...letters,
    ...['fishing', 'riskgame', 'racegame'].flatMap((folder) => spoken(folder, CALLS)),
    ...spoken('lettersound', { ...BUTTONS, ...PRAISE }),
  ];
  return Object.fromEntries(all.map(([path, line]) => [`${path}.wav`, line]));
};
