import { INSTRUMENTS, type Instrument } from './instruments';
import { type Note, type Part, readNotes } from './notes';

export const RATE = 24_000;

/** A tone is no longer heard when it has fallen to e to the minus this. */
const SILENT = 6.9;

/**
 * Adds up all parts. With a length given, tones that ring on beyond it are heard at the beginning again, as in a loop.
 */
export function render(parts: Part[], seconds?: number): Float32Array {
  const notes = parts.flatMap(({ play, notes, step = 0.1, at = 0, volume = 1 }) =>
    readNotes(notes, step).map((note) => ({
      ...note,
      at: at + note.at,
      instrument: INSTRUMENTS[play] as Instrument,
      volume,
    })),
  );
  const end = seconds ?? Math.max(...notes.map((note) => note.at + lasting(note.instrument, note)));
  const sound = new Float32Array(Math.ceil(end * RATE));
  for (const [seed, note] of notes.entries()) addNote(sound, note, note.instrument, note.volume, seed);
  return sound;
}

const lasting = ({ ring, release = 0.02 }: Instrument, { length }: Note) => ring ?? length + release;

/** So many samples share one pitch: quick enough for every slide and tremble. */
const BLOCK = 32;

function addNote(sound: Float32Array, note: Note, instrument: Instrument, volume: number, seed: number) {
  const { ring, damping = 0, tones = [], noise } = instrument;
  const dying = ring ? SILENT / ring : 0;
  for (const [times, level] of tones) {
    // An overtone beyond this would come back as a wrong, lower one.
    if (Math.max(note.pitch, note.to) * times > RATE * 0.45) continue;
    const source = new Tone(times);
    addSource(sound, note, instrument, source, volume * level, dying * (1 + damping * (times - 1)));
  }
  if (noise) addSource(sound, note, instrument, new Noise(noise.width, seed), volume * noise.level, dying);
}

interface Source {
  tune(pitch: number): void;
  next(): number;
}

class Tone implements Source {
  private x = 1;
  private y = 0;
  private cos = 1;
  private sin = 0;

  constructor(private readonly times: number) {}

  tune(pitch: number) {
    const turn = (2 * Math.PI * pitch * this.times) / RATE;
    this.cos = Math.cos(turn);
    this.sin = Math.sin(turn);
  }

  next() {
    const { x, y } = this;
    this.x = x * this.cos - y * this.sin;
    this.y = x * this.sin + y * this.cos;
    return y;
  }
}

/** White noise through a band around the pitch. */
class Noise implements Source {
  private low = 0;
  private band = 0;
  private turn = 0;
  private state: number;

  constructor(
    private readonly width: number,
    seed: number,
  ) {
    this.state = (seed + 1) * 7919;
  }

  tune(pitch: number) {
    this.turn = 2 * Math.sin((Math.PI * Math.min(pitch, RATE / 6)) / RATE);
  }

  next() {
    this.state = (Math.imul(this.state, 1664525) + 1013904223) | 0;
    this.low += this.turn * this.band;
    this.band += this.turn * (this.state / 2 ** 31 - this.low - this.width * 2 * this.band);
    return this.band;
  }
}

function addSource(
  sound: Float32Array,
  note: Note,
  instrument: Instrument,
  source: Source,
  volume: number,
  dying: number,
) {
  const { attack = 0.002, release = 0.02, ring } = instrument;
  const length = Math.floor(lasting(instrument, note) * RATE);
  const rise = 1 / (attack * RATE);
  const fall = 1 / ((ring ? 0.02 : release) * RATE);
  const fade = Math.exp(-dying / RATE);
  let loud = volume;
  let at = Math.round(note.at * RATE) % sound.length;
  for (let i = 0; i < length; i++) {
    if (i % BLOCK === 0) source.tune(pitchAt(note, instrument, i / RATE));
    sound[at] += source.next() * loud * Math.min(i * rise, (length - i) * fall, 1);
    loud *= fade;
    if (++at === sound.length) at = 0;
  }
}

function pitchAt({ pitch, to, length }: Note, { vibrato }: Instrument, seconds: number) {
  const slid = pitch === to ? pitch : pitch * (to / pitch) ** Math.min(seconds / length, 1);
  if (!vibrato) return slid;
  return slid * 2 ** ((Math.sin(2 * Math.PI * vibrato.hertz * seconds) * vibrato.semitones) / 12);
}
