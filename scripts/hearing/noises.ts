/*
 * Makes recordings in which nobody reads, to find out what passes all the same. The plain ones are
 * waves given as functions of time, which `sounding` turns into samples over 3 seconds; pieces of
 * music are played and cut to that length. The plain noises share one white and one pink source,
 * both fed by the `random` of the caller, so their order decides what each gets.
 */
import { play } from '../../content/sounds/music';
import { PIECES } from '../../content/sounds/scores/pieces';
import { RATE } from '../../content/sounds/synth';
import type { Sound } from '../../server/speech/wav';
import { pink, sounding, white } from './disturb';

/**
 * Starts at 1 every `every` seconds and dies away: with 0.45 and 0.02, it is down to 0.37 at
 * second 0.47.
 */
const beats = (seconds: number, every: number, lasts: number) => Math.exp(-(seconds % every) / lasts);
const tone = (hertz: number, seconds: number) => Math.sin(2 * Math.PI * hertz * seconds);

/**
 * Half as loud as the piece, and no more than its first 3 seconds; the rate is that of the
 * synthesizer, not of `disturb`.
 */
export function music(name: string): Sound {
  const piece = play(PIECES[name]);
  return { rate: RATE, samples: Int16Array.from(piece.slice(0, 3 * RATE), (value) => value * 0.5 * 32767) };
}

/** What a microphone gets when nobody reads a word. */
export const noises = (random: () => number): Record<string, Sound> => ({
  ...plainNoises(random),
  ...Object.fromEntries(Object.keys(PIECES).map((name) => [`music: ${name}`, music(name)])),
});

/** Noises without music, which takes long to play. */
export function plainNoises(random: () => number): Record<string, Sound> {
  const [rush, murmur] = [white(random), pink(random)];
  /** A quiet room in which something sounds for a while. */
  const room = (wave: (seconds: number) => number, from = 0, to = 3) =>
    sounding((at) => (at > from && at < to ? wave(at) : 0) + 0.005 * rush());
  // White noise reaches 3 at most, and `sounding` takes 0.3 of it unless told otherwise, so 0.9
  // stays below clipping.
  return {
    silence: sounding(() => 0),
    'a quiet room': sounding(murmur, 0.002),
    'white noise': sounding(rush),
    'pink noise': sounding(murmur),
    // Browsers turn down what sounds on.
    'noise that fades': sounding((at) => rush() * (0.3 + 0.7 * Math.exp(-at / 0.5))),
    'noise that swells': sounding((at) => rush() * Math.sin((Math.PI * at) / 3) ** 4),
    hum: room((at) => tone(50, at) + 0.5 * tone(100, at) + 0.3 * tone(150, at)),
    'a hum that is switched on': room((at) => tone(120, at) + tone(240, at), 1, 1.6),
    'a beep': room((at) => tone(880, at), 1, 1.4),
    'an alarm': room((at) => (at % 0.3 < 0.03 ? Math.sign(tone(400, at)) : 0)),
    'a siren': room((at) => Math.sin(2 * Math.PI * (600 * at - 60 * Math.cos(6 * at)))),
    'a click': room(() => 1, 1, 1.002),
    clapping: room((at) => rush() * beats(at, 0.45, 0.02)),
    'one clap': room((at) => rush() * Math.exp((1 - at) / 0.05), 1),
    knocking: room((at) => tone(180, at) * beats(at, 0.3, 0.03)),
    'breath into the microphone': room(murmur, 0.8, 1.5),
    'a buzz': room((at) => Math.sign(tone(250, at)), 0.5, 2.5),
  };
}
