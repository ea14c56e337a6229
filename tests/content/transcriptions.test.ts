// @ts-expect-error The package brings no types.
import load from '@echogarden/espeak-ng-emscripten';
import { expect, it } from 'vitest';
import { tryOutWords, words } from '../../content/words';

/** Read over in a dictionary: here the synthesiser goes its own way. */
const readOver = new Set(
  `one grandpa grandma crayon scissors hundred mountain dog chocolate zero hero turtle put_on turn_on turn_off
  kindergarten
  on your want close trousers restaurant kitten vegetable onion autumn live
  everyone someone husband during garage excited interested cereal yogurt exam cupboard million medicine poor`
    .split(/\s+/)
    .map((word) => word.replace('_', ' ')),
);

/** Both ways of writing brought to one; length and stress don't tell words apart. */
const alike: [RegExp, string][] = [
  [/[ˈˌː _\u200d]/g, ''],
  [/oʊ/g, 'əʊ'],
  [/ɹ/g, 'r'],
  [/ɚ/g, 'ər'],
  [/ɾ/g, 't'],
  [/ɐ/g, 'ə'],
  [/ɜr/g, 'ɜ'],
  [/ɛ/g, 'e'],
  [/a(?![ɪʊ])/g, 'æ'],
  [/[iᵻ]/g, 'ɪ'],
  [/u(?=[əe])/g, 'ʊ'],
  [/rr/g, 'r'],
  [/or/g, 'ɔr'],
  [/ə([ln])/g, '$1'],
];
const plain = (text: string) => alike.reduce((each, [from, to]) => each.replace(from, to), text);

it('transcribes words as the speech synthesiser says them', async () => {
  const speaker = new (await load()).eSpeakNGWorker();
  const say = (text: string, voice: string): string => {
    speaker.set_voice(voice);
    return speaker.synthesize_ipa(text).ipa.trim();
  };
  const wrong = [...words, ...tryOutWords]
    .filter(({ word }) => !readOver.has(word))
    .flatMap(({ word, uk, us }) => [
      { word, ours: uk, heard: say(word, 'en-gb-x-rp') },
      { word, ours: us, heard: say(word, 'en-us') },
    ])
    .filter(({ ours, heard }) => plain(ours) !== plain(heard));
  expect(wrong).toEqual([]);
}, 120_000);
