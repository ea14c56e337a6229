/*
 * Checks how a word is cut into parts, sounds and coloured tiles, and which recordings and
 * transcription follow from that. The helper shown runs the chain once for a word: record to
 * parts, phonetics to sounds; the functions under test then take both. No screen is involved, but
 * the colour table must be in GameData before the first word is cut.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { phonicsTable } from '../../../content/tables/phonics';
import { dictionary, wordPage } from '../../../content/words/records';
import { GameData } from '../../../src/core/GameData';
import { readPhonetics } from '../../../src/features/wordDetail/spelling/readPhonetics';
import { coloredRuns, letterSounds, spellingParts } from '../../../src/features/wordDetail/spelling/spelling';
import { symbolLine } from '../../../src/features/wordDetail/spelling/symbolLine';
import { partsChain, soundsChain } from '../../../src/features/wordDetail/spelling/voices';
import { phoneticVoice } from '../../../src/sound/voicePaths';

beforeAll(() => {
  GameData.PhonicsColorConfig = phonicsTable();
});

function shown(text: string) {
  const word = wordPage(text);
  const parts = spellingParts(word);
  const sounds = letterSounds(text, readPhonetics(dictionary(text)?.phonetics));
  return { word, parts, sounds, entry: dictionary(text) };
}

/**
 * Turns recording paths back into readable names, so the expectations below can be written as
 * symbols. Each symbol is entered twice, plain and with a 2 for its second recording, as in [l]
 * and [l]2.
 */
const named = new Map(
  phonicsTable().flatMap(({ symbol }) =>
    [`[${symbol}]`, `[${symbol}]2`].map((name) => [phoneticVoice(name), name] as const),
  ),
);

/** What is heard, in order: sounds by their name, parts by their file. */
function heard(text: string) {
  const { parts, sounds } = shown(text);
  return soundsChain(text, parts, sounds)
    .map(({ sound }) => named.get(sound) ?? sound.slice(sound.lastIndexOf('/') + 1, -4))
    .join(' ');
}

describe('a word sound by sound', () => {
  // A part is said right after its own sounds: rabbit gives r, æ, b, then rab, then ɪ, t, then
  // bit. Words that aren't divided, such as cat, give their sounds alone.
  it.each([
    ['cat', '[k] [æ] [t]'],
    // Equal parts may sound different, so each has a recording of its own.
    ['banana', '[b] [ə] ba [n] [æ] na [n] [ə] na_1'],
    // The doubled letters sound once, in both parts.
    ['rabbit', '[r] [æ] [b] rab [ɪ] [t] bit'],
    // The l is bright before a vowel and dark after one; the e says nothing.
    ['lion', '[l] [aɪ] li [ə] [n] on'],
    ['plane', '[p] [l] [eɪ] [n]'],
    ['pencil', '[p] [e] [n] pen [s] [ə] [l]2 cil'],
    ['ice cream', '[aɪ] [s] [k] [r] [iː] [m]'],
  ])('%s', (word, chain) => {
    expect(heard(word)).toBe(chain);
  });

  it('lights up the letters of each sound, also of those that stand apart', () => {
    const { parts, sounds } = shown('plane');
    const tiles = coloredRuns(parts, sounds)[0].map(({ word, charIdx }) => [word, charIdx]);
    expect(tiles).toEqual([
      ['p', 0],
      ['l', 1],
      ['a', 2],
      ['n', 3],
      ['e', 4],
    ]);
    // The third sound, [eɪ], belongs to the a at 2 and the silent e at 4, so both light up
    // together although the n stands between them.
    expect(soundsChain('plane', parts, sounds)[2].letters).toEqual([2, 4]);
  });

  it('keeps teams of letters on one tile, and the gap between two words empty', () => {
    const tiles = (word: string) => {
      const { parts, sounds } = shown(word);
      return coloredRuns(parts, sounds).map((runs) => runs.map((run) => run.word).join('|'));
    };
    expect(tiles('ship')).toEqual(['sh|i|p']);
    expect(tiles('ice cream')).toEqual(['i|c|e| |c|r|ea|m']);
  });
});

it('says parts by their own recordings', () => {
  expect(partsChain('banana', shown('banana').parts).map(({ sound }) => sound.split('/').pop())).toEqual([
    'ba.wav',
    'na.wav',
    'na_1.wav',
  ]);
});

// The third text is valid JSON, but holds a string instead of a list, so a successful parse alone
// isn't enough.
it.each(['', '[]', '"[]"', 'no JSON', 'null'])('reads %j as no sounds', (text) => {
  expect(readPhonetics(text)).toEqual([]);
});

describe('the transcription', () => {
  const line = (text: string, look: { whole?: boolean; useUS?: boolean; known?: boolean }) => {
    // Unless a case says otherwise, the entry is known, the word is in pieces and the accent is
    // American.
    const { known = true, whole = false, useUS = true } = look;
    const { entry, ...rest } = shown(text);
    return symbolLine({ ...rest, entry: known ? entry : undefined, whole, useUS, colored: true });
  };
  const written = (...of: Parameters<typeof line>) => line(...of).map(({ text }) => text);

  it('names the accent of a whole word, and marks the sounds of one in pieces', () => {
    expect(written('dog', { whole: true }).join('')).toBe('美 /dɔːɡ/');
    expect(written('dog', { whole: true, useUS: false }).join('')).toBe('英 /dɒɡ/');
    expect(written('rabbit', {})).toEqual(['/', 'ˈ', 'r', 'æ', 'b', 'ɪ', 't', '/']);
    // With the British accent chosen, a word in pieces still shows the American transcription and
    // therefore names it; a whole word follows the choice.
    expect(written('rabbit', { useUS: false })[0]).toBe('美 /');
    // The stress mark is a run of its own and stays plain, while the r after it gets the weight
    // and colour of its sound.
    expect(line('rabbit', {})[1].bold).toBeFalsy();
    expect(line('rabbit', {})[2]).toMatchObject({ bold: true, color: '#296da4' });
  });

  it('falls back to that of the word itself', () => {
    expect(written('dog', { known: false })).toEqual(['dɔːɡ']);
  });
});
