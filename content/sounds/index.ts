import { readdirSync, readFileSync } from 'node:fs';
import type { Files, Made } from '../files';
import { type Spoken, voices } from '../texts/voices';
import { splitSymbols } from '../words/phonetics';
import { effectFiles } from './effectFiles';
import { type Effect, effectOf } from './effects';
import { inRoom, level, trim } from './finish';
import { gameVoices } from './gameVoices';
import { encode } from './mp3';
import { arrange, type Piece } from './music';
import { asSounds } from './phonemes';
import { PIECES, SAME_PIECE } from './pieces';
import { speak } from './speaker';
import { RATE, render } from './synth';

/** How sounds are made: when it changes, all are made anew. What they play is data, and said for each. */
const DATA = ['index.ts', 'effects.ts', 'effectFiles.ts', 'pieces.ts', 'gameVoices.ts'];
const method = readdirSync(import.meta.dirname)
  .filter((file) => !DATA.includes(file))
  .map((file) => readFileSync(`${import.meta.dirname}/${file}`, 'utf8'))
  .join('\n');

const made = (data: unknown, make: Made['make']): Made => ({ from: JSON.stringify(data) + method, make });

const effect = (found: Effect) =>
  made(found, () => encode(trim(level(inRoom(render(found.parts), 0.25), found.volume)), RATE));

const music = (piece: Piece) =>
  made(piece, () => {
    const { parts, seconds } = arrange(piece);
    return encode(level(inRoom(render(parts, seconds), 0.35, true), 0.75), RATE, 5);
  });

const voice = (line: Spoken): Made =>
  made(line, async () => {
    const text = line.symbols ? asSounds(splitSymbols(line.symbols) ?? []) : line.text;
    const { samples, rate } = await speak(text, line.language === 'zh' ? 'cmn' : 'en-us');
    return encode(samples, rate);
  });

/** Every packed sound. Players go by the content, whatever the ending says: all are MP3. */
export function files(): Files {
  const effects = effectFiles().map((path) => [path, soundAt(path)]);
  const pieces = Object.entries(PIECES).map(([name, piece]) => [`sound/bgm/${name}.mp3`, music(piece)]);
  const spoken = Object.entries({ ...voices(), ...gameVoices() }).map(([path, line]) => [path, voice(line)]);
  const title = 'sound/smallgame/riskgame/title_jingle.mp3';
  return Object.fromEntries([...effects, ...pieces, ...spoken, [title, soundAt(title)]]);
}

/** The effect or the music of a file, packed or on the content server. */
export function soundAt(path: string): Made | undefined {
  if (path in SAME_PIECE) return music(PIECES[SAME_PIECE[path]]);
  const found = effectOf(path);
  return found && effect(found);
}
