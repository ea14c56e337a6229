import type { Sound } from '../../server/speech/wav';

export const RATE = 16_000;
/** As long as the game records a word. */
const SECONDS = 3;

/** A sound by its own numbers from -1 to 1, second by second, over the time of a recording. */
export const sounding = (wave: (seconds: number) => number, loudness = 0.3, seconds = SECONDS): Sound => ({
  rate: RATE,
  samples: Int16Array.from(
    { length: seconds * RATE },
    (_, i) => Math.max(Math.min(wave(i / RATE) * loudness, 1), -1) * 32767,
  ),
});

/** A voice that is played faster is higher and comes from a shorter throat. */
function faster({ rate, samples }: Sound, speed: number) {
  const step = (rate / RATE) * speed;
  return Float32Array.from({ length: Math.floor((samples.length - 1) / step) }, (_, i) => {
    const at = Math.floor(i * step);
    return (samples[at] + (samples[at + 1] - samples[at]) * (i * step - at)) / 32768;
  });
}

/** Every third voice is raised to that of a child. */
const CHILDREN = 1 / 3;

/** How much faster somebody's voice is played. Only a child's is at all. */
export const anySpeed = (random: () => number) => (random() < CHILDREN ? 1.15 + 0.15 * random() : 1);

/** A voice as a microphone in a room gets it: with early echoes, more or less noise, and a rest around it. */
export function recorded(voice: Sound, speed: number, random: () => number, seconds = SECONDS): Sound {
  const spoken = faster(voice, speed);
  const heard = new Float32Array(seconds * RATE);
  const lead = Math.round(RATE * (0.15 + 0.5 * random()));
  const echoes = Array.from({ length: 40 }, () => {
    const wait = 0.12 * random();
    return { wait: Math.round(wait * RATE), share: (random() - 0.5) * 0.5 * Math.exp(-wait / 0.035) };
  });
  for (const { wait, share } of [{ wait: 0, share: 1 }, ...echoes])
    for (let i = 0; i < spoken.length && lead + wait + i < heard.length; i++)
      heard[lead + wait + i] += spoken[i] * share;
  const power = Math.sqrt(heard.reduce((sum, value) => sum + value * value, 0) / spoken.length);
  const noise = power * 10 ** (-(20 + 15 * random()) / 20);
  const peak = heard.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const loudness = (0.15 + 0.7 * random()) / peak;
  const rushes = random() < 0.5 ? white(random) : pink(random);
  return sounding((at) => heard[Math.round(at * RATE)] + noise * rushes(), loudness, seconds);
}

/** A voice in a room with so much noise, as loud as children hold a tablet. */
export function inNoise(
  { samples: voice }: Sound,
  decibels: number,
  random: () => number,
  murmur = pink(random),
): Sound {
  const lead = Math.round(RATE * (0.2 + 0.3 * random()));
  const spoken = voice.subarray(0, SECONDS * RATE - lead);
  const loudness = Math.sqrt(spoken.reduce((sum, value) => sum + value * value, 0) / spoken.length);
  const noise = loudness * 10 ** (-decibels / 20);
  const peak = spoken.reduce((most, value) => Math.max(most, Math.abs(value)), 1);
  return sounding((at) => ((spoken[Math.round(at * RATE) - lead] ?? 0) + noise * murmur()) / peak, 0.5);
}

/** Who isn't sure whether a word was heard says it again, half a second later or sooner. */
export function saidTwice({ rate, samples }: Sound, seconds = 0.5): Sound {
  const again = samples.length + Math.round(seconds * rate);
  return {
    rate,
    samples: Int16Array.from(
      { length: again + samples.length },
      (_, i) => samples[i] ?? samples[i - again] ?? 0,
    ),
  };
}

/** Two classmates who talk on and on, as loud as the other noises here. */
export function talk(words: (() => Sound)[], random: () => number) {
  const [one, another] = [talker(words, random), talker(words, random)];
  return () => (one() + another()) / Math.SQRT2;
}

function talker(words: (() => Sound)[], random: () => number) {
  let said: Sound['samples'] = new Int16Array();
  let [at, loudness] = [0, 1];
  return () => {
    while (at >= said.length) {
      said = words[Math.floor(random() * words.length)]().samples;
      loudness = Math.sqrt(said.reduce((sum, value) => sum + value * value, 0) / said.length);
      at = 0;
    }
    return said[at++] / loudness;
  };
}

/** What a device records that hums with the mains: half a hundredth of full scale. */
export const humming = ({ rate, samples }: Sound): Sound => ({
  rate,
  samples: samples.map((value, i) => value + 0.005 * 32767 * Math.sin((2 * Math.PI * 50 * i) / rate)),
});

/** What a device records that takes half as many samples: nothing above half of the highest tones. */
export function halved({ rate, samples }: Sound): Sound {
  const REACH = 31;
  const CUT = 0.48;
  const shares = Array.from({ length: 2 * REACH + 1 }, (_, i) => {
    const x = Math.PI * (i - REACH);
    return (x ? Math.sin(CUT * x) / x : CUT) * (0.54 + 0.46 * Math.cos(x / REACH));
  });
  return {
    rate: rate / 2,
    samples: Int16Array.from({ length: samples.length >> 1 }, (_, i) =>
      shares.reduce((sum, share, k) => sum + share * (samples[2 * i + k - REACH] ?? 0), 0),
    ),
  };
}

export const white = (random: () => number) => () => 2 * (random() + random() + random() - 1.5);

export function pink(random: () => number) {
  const next = white(random);
  let value = 0;
  return () => {
    value = 0.95 * value + 0.31 * next();
    return value;
  };
}
