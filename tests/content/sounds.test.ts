/*
 * Judges sounds by numbers instead of stored recordings: effects, music and speech are made as
 * samples, and their loudness, pitch, length or likeness is held against limits. Effects and music
 * come from the scores and are levelled before they are measured. Speech comes from the
 * synthesiser, either as samples or as a transcription that can be compared as text. Several tests
 * compare lengths alone, since a wrong voice, a lost vowel or a word said twice shows there.
 */
import { expect, test } from 'vitest';
import { files, soundAt } from '../../content/sounds';
import { inRoom, level, trim } from '../../content/sounds/finish';
import { arrange, play } from '../../content/sounds/music';
import { asSounds } from '../../content/sounds/phonemes';
import { transcribe } from '../../content/sounds/reading';
import { effectFiles } from '../../content/sounds/scores/effectFiles';
import { effectOf } from '../../content/sounds/scores/effects';
import { PIECES } from '../../content/sounds/scores/pieces';
import { sing, speak, synthesize, type Voice } from '../../content/sounds/speaker';
import { RATE, render } from '../../content/sounds/synth';
import { asTaught, saysAsTaught } from '../../content/words/asTaught';
import { symbols } from '../../content/words/phonetics';
import { letterSounds } from '../../content/words/sounds';
import { MusicEnum, PrologueEnum, SoundEnum } from '../../src/sound/musicPaths';

/**
 * Loudness is the root of the mean square. For a sine of frequency f, the steps between samples
 * relate to the samples as 2 sin(πf / rate), and the pitch is found by turning that round: a ratio
 * of 1 gives asin(0.5) = π/6, so a sixth of the rate. Silence gives 0/0, a pitch of NaN that
 * passes any upper limit, so loudness must be checked beside it.
 */
function measure(sound: Float32Array, rate = RATE) {
  let power = 0;
  let change = 0;
  let peak = 0;
  for (let i = 1; i < sound.length; i++) {
    power += sound[i] ** 2;
    change += (sound[i] - sound[i - 1]) ** 2;
    peak = Math.max(peak, Math.abs(sound[i]));
  }
  // How high it sounds on the whole: a sine of this pitch changes as quickly.
  const pitch = (rate / Math.PI) * Math.asin(Math.min(Math.sqrt(change / power) / 2, 1));
  return { peak, loudness: Math.sqrt(power / sound.length), pitch, seconds: sound.length / rate };
}

test('every effect is heard, is not cut off at its peaks, and is never shrill', () => {
  // Keyed by effect, so paths that share one are measured once, under the last of these paths.
  // Paths without an effect fall together under one empty key, which the filter reports.
  const effects = new Map(effectFiles().map((path) => [effectOf(path), path]));
  const bad = [...effects].filter(([effect]) => {
    if (!effect) return true;
    const { peak, loudness, pitch } = measure(trim(level(render(effect.parts), effect.volume)));
    return peak > 0.9 || loudness < 0.02 || pitch > 2500;
  });
  expect(bad.map(([, path]) => path)).toEqual([]);
});

test('music keeps to its bars, and goes round without a jump', () => {
  for (const [name, piece] of Object.entries(PIECES)) {
    const { parts, seconds } = arrange(piece);
    // Each mark between blanks and bars lasts one step: 80 marks with a step of 0.25 make 20
    // seconds. A part with a mark too few or too many would drift away from the others.
    const steps = parts.map(({ notes }) => notes.split(/[\s|]+/).filter(Boolean).length * piece.step);
    for (const length of steps) expect(length, name).toBeCloseTo(seconds);
    expect(seconds, name).toBeGreaterThan(20);
    expect(seconds, name).toBeLessThan(40);
  }
  // When the piece goes round, its first sample follows right after its last, so a wide gap
  // between the two would be heard as a click.
  const loop = level(inRoom(play(PIECES.主页面背景音乐), 0.35, true));
  expect(Math.abs(loop[0] - loop[loop.length - 1])).toBeLessThan(0.05);
});

test('each sound of English can be heard alone', async () => {
  for (const symbol of symbols) {
    const { rate, samples } = await speak(asSounds(symbol), 'en-us', 95);
    const { loudness, seconds } = measure(samples, rate);
    // Children learn these by how they are held.
    const least = 'fsʃθ'.includes(symbol) ? 0.4 : 0.08;
    // The symbol stands on both sides so that a failure tells which sound was too quiet or too
    // short.
    expect([symbol, loudness > 0.05, seconds > least]).toEqual([symbol, true, true]);
  }
});

test('letters sound as lessons write them, and no two symbols alike', async () => {
  for (const sound of letterSounds()) {
    const given = await asTaught(asSounds(sound), 'en-us');
    // The sound poses as a word with itself as its transcription in both accents, so the check for
    // lesson words serves for single sounds too.
    const isSaid = await saysAsTaught({ word: sound, uk: sound, us: sound }, 'en-us', given, false);
    expect([sound, isSaid]).toEqual([sound, true]);
  }
  // A symbol is listed below when an earlier one gave the same transcription, so a pair that
  // sounds alike shows up once, by its later member.
  const heard = await Promise.all(symbols.map((symbol) => transcribe(asSounds(symbol), 'en-us')));
  // To Americans "hot" and "father" have the same vowel.
  expect(symbols.filter((_, i) => heard.indexOf(heard[i]) < i)).toEqual(['ɑː']);
});

test('each keeps its voice, also where several speak at once', async () => {
  const said = async (text: string, voice: Voice) => (await synthesize(text, voice)).samples.length;
  const alone = [await said('你好', 'cmn'), await said('hello', 'en-us')];
  // The lengths serve as a fingerprint of the voice: if one call took over the voice of the other,
  // its count of samples would be likely to change.
  expect(await Promise.all([said('你好', 'cmn'), said('hello', 'en-us')])).toEqual(alone);
});

test('a song has its notes, each as long as it is held', async () => {
  for (const note of [175, 262, 349]) {
    const { rate, samples } = await sing('A', note, 0.5);
    expect(samples.length / rate).toBeCloseTo(0.5, 1);
    // Takes the second quarter, away from the start and the end of the note. Of 0.5 seconds that
    // is 0.125 to 0.25, and ten swings of 175 hertz add about 0.06, so the shifted reading below
    // stays inside the samples.
    const from = samples.length >> 2;
    const middle = samples.subarray(from, 2 * from);
    /** How well the sound repeats itself after ten swings of such a note. */
    const likeness = (hertz: number) => {
      const later = Math.round((10 * rate) / hertz);
      return middle.reduce((sum, value, i) => sum + value * samples[from + i + later], 0);
    };
    // Two percent beside the note, ten swings are off by about a fifth of a swing, enough for the
    // likeness to fall. A note sung a little too high or too low would thus match a neighbour
    // better.
    expect(likeness(note), `${note}`).toBeGreaterThan(Math.max(likeness(note * 1.02), likeness(note / 1.02)));
  }
});

test('all music and effects that the game names are there', () => {
  const packed = files();
  expect(Object.values(MusicEnum).filter((path) => !packed[path])).toEqual([]);
  const served = [...Object.values(SoundEnum), ...Object.values(PrologueEnum)];
  expect(served.filter((path) => !soundAt(path.replace('/assets/', '')))).toEqual([]);
});

test('"ours" keeps its vowel in both accents', async () => {
  // Double square brackets hand the synthesiser phonemes instead of spelling.
  const [uk, us] = [await speak("[['aU@z]]", 'en-gb-x-rp'), await speak('ours', 'en-us')];
  expect(uk.samples.length).toBeGreaterThan(0.8 * us.samples.length);
});

test('says each word once, also where two are read in one breath', async () => {
  for (const pair of ['too much', 'most of', 'each of']) {
    const [together, ...alone] = await Promise.all(
      [pair, ...pair.split(' ')].map(async (text) => (await speak(text, 'en-us')).samples.length),
    );
    // Words of 10000 and 8000 samples alone must stay below 15300 together. Saying one of them
    // twice would bring the pair near the plain sum or beyond it.
    expect(together, pair).toBeLessThan(0.85 * (alone[0] + alone[1]));
  }
});
