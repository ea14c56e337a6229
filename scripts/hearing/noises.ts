import { play } from '../../content/sounds/music';
import { PIECES } from '../../content/sounds/scores/pieces';
import { RATE } from '../../content/sounds/synth';
import type { Sound } from '../../server/speech/wav';
import { pink, sounding, white } from './disturb';

const beats = (seconds: number, every: number, lasts: number) => Math.exp(-(seconds % every) / lasts);
const tone = (hertz: number, seconds: number) => Math.sin(2 * Math.PI * hertz * seconds);

function music(name: keyof typeof PIECES): Sound {
  const piece = play(PIECES[name]);
  return { rate: RATE, samples: Int16Array.from(piece.slice(0, 3 * RATE), (value) => value * 0.5 * 32767) };
}

/** What a microphone gets when nobody reads a word. */
export function noises(random: () => number): Record<string, Sound> {
  const [rush, murmur] = [white(random), pink(random)];
  return {
    silence: sounding(() => 0),
    'a quiet room': sounding(murmur, 0.002),
    'white noise': sounding(rush),
    'pink noise': sounding(murmur),
    'noise that swells': sounding((at) => rush() * Math.sin((Math.PI * at) / 3) ** 4),
    hum: sounding((at) => tone(50, at) + 0.5 * tone(100, at) + 0.3 * tone(150, at) + 0.01 * rush()),
    'a hum that is switched on': sounding((at) =>
      at > 1 && at < 1.6 ? tone(120, at) + tone(240, at) : 0.01 * rush(),
    ),
    'a beep': sounding((at) => (at > 1 && at < 1.4 ? tone(880, at) : 0.01 * rush())),
    'a siren': sounding((at) => Math.sin(2 * Math.PI * (600 * at - 60 * Math.cos(6 * at)))),
    'a click': sounding((at) => (at > 1 && at < 1.002 ? 1 : 0.003 * rush())),
    clapping: sounding((at) => rush() * beats(at, 0.45, 0.02)),
    'one clap': sounding((at) => (at > 1 ? rush() * Math.exp((1 - at) / 0.05) : 0.003 * rush())),
    knocking: sounding((at) => tone(180, at) * beats(at, 0.3, 0.03) + 0.003 * rush()),
    'breath into the microphone': sounding((at) => murmur() * (at > 0.8 && at < 1.5 ? 1 : 0.01)),
    ...Object.fromEntries(
      Object.keys(PIECES)
        .slice(0, 4)
        .map((name) => [`music: ${name}`, music(name)]),
    ),
  };
}
