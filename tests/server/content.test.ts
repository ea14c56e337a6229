/*
 * Asks for words, pictures and sentences as a page does, and checks that what the lists offer can
 * be spoken or drawn. Some tests fetch from one server that is started for the whole file, with a
 * fresh cache folder; others call voiceAt directly and go through the full lists. The last two set
 * up their own: one a server whose cache path is broken, one a ContentServer with a very simple
 * queue.
 */
import { createHash } from 'node:crypto';
import { readdirSync, rmSync, writeFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { MadeBefore } from '../../content/pack/cache';
import type { Need } from '../../content/pack/soonestFirst';
import { speak } from '../../content/sounds/speaker';
import { words } from '../../content/words';
import { dictionary } from '../../content/words/records';
import { ContentServer } from '../../server/content/ContentServer';
import { sentenceName, voiceAt } from '../../server/content/voices';
import { grammarLessons } from '../../server/rules/grammar';
import { readWav } from '../../server/speech/wav';
import type { FairPlaces } from '../../server/turns/FairPlaces';
import { readOut } from '../../src/core/rules/grammar';
import { sentenceVoice } from '../../src/sound/voicePaths';
import { closeAll, freshFolder, serve } from './client';

let url = '';
beforeAll(async () => {
  url = (await serve({ cache: freshFolder() })).url;
});
afterAll(closeAll);

test('words are spoken on request, in both accents and whatever their case, and spelled', async () => {
  for (const path of ['en/cat', 'uk/cat', 'en/CAT', 'cat']) {
    const response = await fetch(`${url}/assets/sounds/glossary/words/${path}.wav`);
    const sound = readWav(Buffer.from(await response.arrayBuffer()));
    // A sample beyond 3000 of at most 32768 shows that there is speech and not just a valid but
    // silent file. If readWav gives nothing, the chain yields undefined, which fails as well.
    expect(
      sound?.samples.some((sample) => Math.abs(sample) > 3000),
      path,
    ).toBe(true);
  }
  expect((await fetch(`${url}/assets/sounds/glossary/words/en/unheardof.wav`)).status).toBe(404);
});

test('a word that is read in two ways is heard as its lesson has it', async () => {
  const response = await fetch(`${url}/assets/sounds/glossary/words/en/live.wav`);
  const heard = readWav(Buffer.from(await response.arrayBuffer()));
  // The vowel of "give" is shorter than that of "five".
  const lengths = await Promise.all(["[[l'Iv]]", "[[l'aIv]]"].map((text) => speak(text, 'en-us')));
  // The first length belongs to the vowel of "give", the second to that of "five". A length below
  // their mean is nearer to the short reading: with 8000 and 10000 samples, say, the bound is
  // 9000.
  const [short, long] = lengths.map(({ samples }) => samples.length);
  expect(heard?.samples.length).toBeLessThan((short + long) / 2);
});

// Asked before the long reckoning below, after which an idle line to the server may be closed.
test.each([
  ['assets/imgs/bookcover/词屿分级/三年级上.png', 200],
  ['assets/imgs/bookcover/小学英语/三年级上.png', 404],
  ['assets/imgs/bookcover/词屿分级/\0.png', 404],
  ['assets/spell/ch2.png', 200],
  ['assets/spell/zqzq.png', 404],
])('%s: what nobody has is neither drawn nor kept', async (path, status) => {
  expect((await fetch(`${url}/${encodeURI(path)}`)).status).toBe(status);
});

test('every word has a voice for its sentence, its parts and its sounds', () => {
  // The name of a voice depends on the encoding that is hashed: sentences use Latin-1, sounds
  // UTF-8. The two agree for plain ASCII but not for ʃ, which Latin-1 does not have.
  const digest = (text: string, code: 'latin1' | 'utf8') =>
    createHash('md5').update(text, code).digest('hex');
  for (const { word, parts, say } of words) {
    expect(voiceAt(`sentence/us/${digest(say[0].en, 'latin1')}`)?.text).toBe(say[0].en);
    for (const part of parts)
      expect(voiceAt(`splitwords/${word}/${part}`)?.text, `${word}: ${part}`).toBeTruthy();
  }
  expect(['gl-', 'oo3'].map((card) => voiceAt(`spell/${card}`)?.text)).toEqual(['glass', 'foot']);
  expect(voiceAt(`phonetic/${digest('[ʃ]', 'utf8')}`)?.text).toBe('[[SSS]]');
  // The part is the verb, which ends in z; the noun of the same spelling ends in s.
  expect(voiceAt('word_split/excuse me/excuse')?.taught?.us, 'no excuse').toBe('ɪkˈskjuːz');
});

test('every word and phrase that a word page offers to say has a voice', () => {
  const silent = words.flatMap(({ word, more }) => {
    const { synonyms = [], antonyms = [], similar_words: alike = [] } = dictionary(word) ?? {};
    const named = [...synonyms, ...antonyms].flatMap((group) => group.word);
    const shown = [...named, ...alike.map((each) => each.word)];
    const phrases = (more.phrases ?? []).filter(({ en }) => !voiceAt(`sentence/us/${sentenceName(en)}`));
    return [...shown.filter((each) => !voiceAt(`glossary/words/en/${each}`)), ...phrases];
  });
  expect(silent).toEqual([]);
});

test('every question of grammar can be heard, before and after it is answered', () => {
  const heard = grammarLessons
    .flatMap(({ questions }) => questions)
    .flatMap((question) => [readOut(question, false), readOut(question, true)])
    .filter((text) => text);
  const silent = heard.filter((text) => {
    const path = sentenceVoice(text, true).replace('/assets/sounds/', '').replace('.wav', '');
    return voiceAt(path)?.text !== text;
  });
  // The second list holds texts with an underscore or a Chinese character in them, which must not
  // reach the voice.
  expect([silent, heard.filter((text) => /[_\u4e00-\u9fa5]/.test(text))]).toEqual([[], []]);
});

test('a picture is shown though the disk takes nothing, and kept once it does', async () => {
  const cache = join(freshFolder(), 'cache');
  // A plain file where the folder should be makes writing into the cache fail.
  writeFileSync(cache, 'no folder');
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const server = await serve({ cache });
  const status = async (name: string) => (await fetch(`${server.url}/assets/imgs/words/${name}.jpg`)).status;
  expect(await status('cat')).toBe(200);
  expect(warned).toHaveBeenCalled();
  warned.mockRestore();
  // With the file gone the folder can be made. The cat is asked for again because its first
  // picture could not be kept; with the dog that makes two files.
  rmSync(cache);
  expect([await status('cat'), await status('dog')]).toEqual([200, 200]);
  expect(readdirSync(join(cache, 'content', 'made'))).toHaveLength(2);
});

test('a voice that somebody needs sooner is found sooner, though another waits for it already', async () => {
  const places = {
    // Runs the work at once and hands it the response as its need, so the place set in ask decides
    // the order.
    wait: (response: { place: number }, _takes: number, work: (need: Need) => unknown) => work(response),
  };
  const content = new ContentServer(freshFolder(), places as unknown as FairPlaces);
  const read = vi.spyOn(MadeBefore.prototype, 'read').mockReturnValue(Buffer.from('a voice'));
  const order: string[] = [];
  const ask = async (name: string, place: number) => {
    const response = { place, req: {}, writeHead() {}, end: () => order.push(name) };
    await content.answer(`sounds/glossary/words/en/${name}.wav`, response as unknown as ServerResponse);
  };
  const names = words.slice(0, 30).map(({ word }) => word);
  const last = names[29];
  // The last name is asked for twice, at place 30 and then at place 0. The second request must
  // move the voice forward; by its first place it would come after 29 others.
  await Promise.all([...names.map((name, i) => ask(name, i + 1)), ask(last, 0)]);
  read.mockRestore();
  expect(order.indexOf(last)).toBeLessThan(3);
});
