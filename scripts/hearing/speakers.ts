/*
 * Has speech programs of the system read lines into WAV files and gives back the sounds. `read`
 * looks for each line's file in the cache, hands the missing lines to the speaker's function in
 * SPEAKERS, and then loads a file for each line. What writes a file and what loads it meet only
 * through the name that `fileOf` makes.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { readWav, type Sound } from '../../server/speech/wav';
import { stop } from '../setup.mjs';

const CACHE = fileURLToPath(new URL('../../.cache/speakers/', import.meta.url));

export interface Line {
  text: string;
  /** 1 for the usual speed, 2 for half of it. */
  slowness: number;
  /** The text names sounds, as "b ah". */
  isPhones?: boolean;
}

/** Debian has programs that speak. */
function run(program: string, args: string[], input?: string) {
  try {
    execFileSync(program, args, { input });
  } catch (error) {
    // ENOENT means that the program itself wasn't found. Any other failure, such as an exit status
    // other than 0, is thrown on.
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
    stop(`"${program}" is missing: apt-get install flite festival festvox-kdlpc16k festvox-us-slt-hts`);
  }
}

/**
 * Line "b ah" at slowness 2, read by rms, lies in rms-b-ah-2.wav.
 */
const fileOf = (speaker: string, { text, slowness }: Line) =>
  `${CACHE}${speaker}-${text.replaceAll(' ', '-')}-${slowness}.wav`;

const flite = (voice: string) => (lines: Line[]) => {
  for (const line of lines) {
    const options = ['-voice', voice, '--setf', `duration_stretch=${line.slowness}`];
    const said = line.isPhones ? ['-p', `pau ${line.text} pau`] : ['-t', line.text];
    run('flite', [...options, ...said, '-o', fileOf(voice, line)]);
  }
};

/** The program starts slowly, so it is told everything at once. */
const festival = (voice: string) => (lines: Line[]) => {
  const said = ({ text, isPhones }: Line) => (isPhones ? `Phones (pau ${text} pau)` : `Text "${text}"`);
  const orders = lines.map(
    (line) =>
      `(Parameter.set 'Duration_Stretch ${line.slowness}) (utt.save.wave (utt.synth (Utterance ${said(line)})) "${fileOf(voice, line)}" 'riff)`,
  );
  // The voice is chosen first, since the orders after it speak with the one that is set.
  run('festival', ['--pipe'], [`(voice_${voice})`, ...orders].join('\n'));
};

const SPEAKERS: Record<string, (lines: Line[]) => void> = {
  kal16: flite('kal16'),
  rms: flite('rms'),
  awb: flite('awb'),
  slt: flite('slt'),
  ked_diphone: festival('ked_diphone'),
  cmu_us_slt_arctic_hts: festival('cmu_us_slt_arctic_hts'),
};

/** Has a speaker read lines. Lines that were read before are taken from the cache. */
export function read(speaker: string, lines: Line[]): Sound[] {
  mkdirSync(CACHE, { recursive: true });
  const missing = lines.filter((line) => !existsSync(fileOf(speaker, line)));
  if (missing.length) SPEAKERS[speaker](missing);
  // Goes through all lines, not just the missing ones, so sounds come in the order of `lines`.
  return lines.map((line) => {
    const sound = readWav(readFileSync(fileOf(speaker, line)));
    if (!sound) throw new Error(`${speaker} could not read "${line.text}"`);
    return sound;
  });
}
