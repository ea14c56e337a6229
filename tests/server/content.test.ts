import { createHash } from 'node:crypto';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { words } from '../../content/words';
import { voiceAt } from '../../server/content/voices';
import { readWav } from '../../server/speech/wav';
import { closeAll, freshFolder, serve } from './client';

let url = '';
beforeAll(async () => {
  url = (await serve({ cache: freshFolder() })).url;
});
afterAll(closeAll);

test('words are spoken on request, in both accents and whatever their case', async () => {
  for (const path of ['en/cat', 'uk/cat', 'en/CAT']) {
    const response = await fetch(`${url}/assets/sounds/glossary/words/${path}.wav`);
    const sound = readWav(Buffer.from(await response.arrayBuffer()));
    expect(
      sound?.samples.some((sample) => Math.abs(sample) > 3000),
      path,
    ).toBe(true);
  }
  expect((await fetch(`${url}/assets/sounds/glossary/words/en/nobody.wav`)).status).toBe(404);
});

test('every word has a voice for its sentence, its parts and its sounds', () => {
  const digest = (text: string, code: 'latin1' | 'utf8') =>
    createHash('md5').update(text, code).digest('hex');
  for (const { word, parts, say } of words) {
    expect(voiceAt(`sentence/us/${digest(say[0].en, 'latin1')}`)?.text).toBe(say[0].en);
    for (const part of parts)
      expect(voiceAt(`splitwords/${word}/${part}`)?.text, `${word}: ${part}`).toBeTruthy();
  }
  expect(voiceAt(`phonetic/${digest('[ʃ]', 'utf8')}`)?.text).toBe('[[SSS]]');
});
