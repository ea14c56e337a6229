import type { InstrumentName } from './instruments';
import type { Part } from './notes';
import { type Accompaniment, STYLES } from './styles';
import { render } from './synth';

export interface Piece {
  /** Seconds of each step of the melody. */
  step: number;
  lead: InstrumentName;
  style: keyof typeof STYLES;
  /** Four bars each: the root of every bar's chord, then the melody. */
  a: [chords: string, melody: string];
  b: [chords: string, melody: string];
  /** The order of the two halves; "AABA" when nothing is said. */
  form?: string;
}

const KEYS = 'CDEFGAB';

/** The white key so many steps above C of an octave. */
const key = (steps: number, octave: number) => `${KEYS[(steps + 7) % 7]}${octave + Math.floor(steps / 7)}`;

/** Puts the notes of a chord in the places of a pattern: 1 is its root, 3 and 5 are the notes above, 8 the next root. */
function playChord(root: string, { pattern, octave }: Accompaniment) {
  const index = KEYS.indexOf(root);
  // Chords on G, A and B lie below the others, so that the voices move little.
  const steps = index > 3 ? index - 7 : index;
  return octave === undefined
    ? pattern
    : pattern.replace(/\d/g, (degree) => key(steps + Number(degree) - 1, octave));
}

/** All parts of a piece, and how long it is. The piece is made to be played in a loop. */
export function arrange({ step, lead, style, a, b, form = 'AABA' }: Piece): {
  parts: Part[];
  seconds: number;
} {
  const order = [...form].map((section) => (section === 'A' ? a : b));
  const bars = order.flatMap(([chords]) => chords.split(' '));
  const lines = STYLES[style] as Accompaniment[];
  const parts = lines.map((line) => ({
    play: line.play,
    notes: bars.map((root) => playChord(root, line)).join(' '),
    step,
    volume: line.volume,
  }));
  const melody = order.map(([, notes]) => notes).join(' ');
  const stepsOfBar = lines[0].pattern.split(' ').length;
  return {
    parts: [{ play: lead, notes: melody, step, volume: 1 }, ...parts],
    seconds: bars.length * stepsOfBar * step,
  };
}

/** The whole piece. Struck and blown instruments differ much in power, so each line is measured and set beside the others. */
export function play(piece: Piece): Float32Array {
  const { parts, seconds } = arrange(piece);
  const lines = parts.map((part) => {
    const line = render([{ ...part, volume: 1 }], seconds);
    const power = line.reduce((sum, value) => sum + value * value, 0) / line.length;
    return { line, share: (part.volume ?? 1) / Math.sqrt(power) };
  });
  return lines[0].line.map((_, i) => lines.reduce((sum, { line, share }) => sum + line[i] * share, 0));
}
