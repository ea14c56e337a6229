/*
 * Checks how spoken sounds are judged, from the bare signal up to the player's record. A speech
 * voice with some noise under it gives the test recordings, which go straight to spokeUp or
 * scoreSound, or through the upload and the client of a running server. For spokeUp, 60 is the
 * line: spoken sounds must reach it and invented noises must stay below it. scoreSound is held to
 * a stricter 85.
 */
import { afterEach, expect, test } from 'vitest';
import { asSounds } from '../../content/sounds/phonemes';
import { speak, synthesize } from '../../content/sounds/speaker';
import { sounding, white } from '../../scripts/hearing/disturb';
import { plainNoises } from '../../scripts/hearing/noises';
import { letters, symbols } from '../../server/player/saidSounds';
import { scoreSound } from '../../server/speech/scoreSound';
import { spokeUp } from '../../server/speech/spokeUp';
import { type Sound, writeWav } from '../../server/speech/wav';
import { chance } from '../support/chance';
import { Client, closeAll, serve, upload } from './client';

afterEach(closeAll);

/** In a quiet room, by the voice that children hear, or by a higher or lower one. */
async function said(sound: string, loud: number, pitch?: number) {
  // Without a pitch the voice is the one that speak uses; a pitch goes to synthesize instead.
  const { rate, samples } = await (pitch ? synthesize : speak)(asSounds(sound), 'en-gb-x-rp', 95, pitch);
  const random = chance(6);
  // Two seconds of faint noise, into which the voice is added from half a second on. With loud 0
  // only the noise is left.
  const heard = Int16Array.from({ length: 2 * rate }, () => 200 * (random() - 0.5));
  for (const [i, value] of samples.entries()) heard[rate / 2 + i] += 32_000 * loud * value;
  return { rate, samples: heard };
}

test('who says a sound as the game does is never refused, softly or aloud, with a high voice or a low one', async () => {
  const refused: string[] = [];
  // Letters and symbols can share a sound, and the set has each one tried only once.
  for (const sound of new Set([...symbols, ...letters].map((each) => each.sound)))
    for (const [loud, pitch] of [[0.6], [0.15], [0.6, 95], [0.15, 30]])
      if (spokeUp(await said(sound, loud, pitch), sound) < 60) refused.push(`${sound} ${loud}`);
  expect(refused).toEqual([]);
});

test('only what sounds like the game brings all flowers, however loud it is', async () => {
  // The model knows these well.
  const like = ['æ', 'iː', 'm', 's', 'θ', 'k'];
  const heard: Sound[] = [];
  for (const sound of like) heard.push(await said(sound, 0.6));
  const banana = await said('bəˈnɑːnə', 0.6);
  // Compares each recording with the sound at the same place in like, and lets one of the six miss
  // the mark.
  const most = async (sounds: Sound[], is: (score: number) => boolean) => {
    const scores: number[] = [];
    for (const [i, sound] of sounds.entries())
      scores.push(Number(await scoreSound(writeWav(sound), like[i])));
    expect(scores.filter(is).length, `${scores}`).toBeGreaterThanOrEqual(like.length - 1);
  };
  await most(heard, (score) => score >= 85);
  // Reversed, æ is judged as k, iː as θ and m as s, and the other way round. This needs an even
  // number of sounds: with an odd one, the middle recording would be compared with itself.
  await most(heard.toReversed(), (score) => score < 85);
  await most(
    like.map(() => banana),
    (score) => score < 85,
  );
});

/** Half a second of wind, far slower than a voice. */
function blow(random: () => number) {
  // Each value keeps 99 percent of the one before, which smooths quick noise into slow swings. The
  // state lives between calls, so the function has to be called once per sample, in order, and it
  // runs on even while the result is silence.
  const next = white(random);
  let value = 0;
  return (seconds: number) => {
    value = 0.99 * value + 0.1 * next();
    return seconds > 1 && seconds < 1.5 ? value : 0;
  };
}

test('neither noise nor silence is a sound', () => {
  const random = chance(3);
  const heard: Record<string, Sound> = {
    ...plainNoises(random),
    'the hiss of a room': sounding(white(random), 0.03),
    'a microphone that is stuck': sounding(() => 1, 1),
    'a blow into the microphone': sounding(blow(random)),
  };
  // Each noise is paired with a sound that it might pass for. The names must match the keys of
  // heard exactly, or there is no recording to judge.
  for (const [noise, sound] of [
    ['silence', 's'],
    ['the hiss of a room', 's'],
    ['the hiss of a room', 'p'],
    ['a click', 'p'],
    ['one clap', 'æ'],
    ['a beep', 'æ'],
    ['a beep', 'b'],
    ['a siren', 'iː'],
    ['an alarm', 'm'],
    ['an alarm', 'p'],
    ['white noise', 'm'],
    ['noise that fades', 'f'],
    ['noise that swells', 'k'],
    ['noise that swells', 'b'],
    ['one clap', 'd'],
    ['breath into the microphone', 'p'],
    ['breath into the microphone', 'iː'],
    ['a blow into the microphone', 't'],
    ['a blow into the microphone', 'eɪ'],
    ['a microphone that is stuck', 'eɪ'],
    ['a buzz', 'b'],
    ['a buzz', 'ɜː'],
  ])
    expect(spokeUp(heard[noise], sound), `${noise}, ${sound}`).toBeLessThan(60);
  // A voice that is held all the while, and that a browser turns down, isn't taken for noise.
  const held = sounding((at) => (((180 * at) % 1) - 0.5) * (1 + 0.3 * Math.sin(30 * at)) * Math.exp(-at / 2));
  expect(spokeUp(held, 'ɑː')).toBeGreaterThanOrEqual(60);
  // Who breathes a "p" makes no other sound.
  expect(spokeUp(heard['one clap'], 'p')).toBeGreaterThanOrEqual(60);
});

test('the best score of a symbol stays, and so does what is mastered', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  const say = async (Id: number, sound: string, loud: number) =>
    upload(server.url, 'phonics/symbol', writeWav(await said(sound, loud)), { Id, MemberToken });

  const first = await say(7, 'æ', 0.6);
  expect(first).toMatchObject({ Code: 200, FRate: 0, YRate: 5 });
  expect((await fetch(first.Phone.AudioUrl)).ok).toBe(true);
  // Loudness 0 leaves only the noise of the room. The attempt itself gets 0, but the rate stays,
  // and the list below still shows the first score.
  expect(await say(7, 'æ', 0)).toMatchObject({ Phone: { SuggestedScore: 0 }, YRate: 5 });
  expect(await say(48, 'tr', 0.6)).toMatchObject({ Code: 500 });

  const { Data } = await client.ask('PhonicsKids.Symbol');
  expect(Data).toMatchObject({ FRate: 0, YRate: 5 });
  expect(Data.List).toHaveLength(44);
  expect(Data.List.filter(({ Score }: { Score: number }) => Score)).toEqual([
    {
      Id: 7,
      Symbol: 'æ',
      Score: first.Phone.SuggestedScore,
      VideoUrl: 'assets/phonics/symbol/7.mp4',
    },
  ]);
});

test('letters that are all said well pass their level', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  const { rate, samples } = await said('æ', 0.6);
  // Only the middle of it, which is judged quickly.
  const voice = { rate, samples: samples.subarray(0.55 * rate, 0.7 * rate) };
  const AudioData = writeWav(voice).toString('base64');
  // The same recording is sent for each letter, as the test is about how passed letters add up to
  // 100.
  for (const { id: Id } of letters)
    await client.ask('PhonicsKidsLetter.SoundCommit', { Id, MemberToken, AudioData });
  const { Data } = await client.ask('PhonicsKids.Letter');
  // Counted from 0, the letter at 16 is Q.
  expect([Data.FRate, Data.List[16]]).toMatchObject([
    100,
    { Upper: 'Q', Low: 'q', Symbol: '[kw]', PassFlag: 1, SpellVideo: 'assets/phonics/write/q.mp4' },
  ]);
  // Only the first of the six rates has moved; the letters don't count towards the others.
  expect((await client.ask('PhonicsKids.Passed')).Data).toEqual([100, 0, 0, 0, 0, 0]);
});
