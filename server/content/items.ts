import sharp from 'sharp';
import { type Drawing, svgOf } from '../../content/art/drawing';
import { Makers } from '../../content/pack/makers';
import type { Need } from '../../content/pack/soonestFirst';
import { stampQuickly } from '../../content/pack/stamps.mjs';
import { method, soundAt } from '../../content/sounds';
import { taughtSounds } from '../../content/words/asTaught';
import { spelledFor } from '../../content/words/spelledFor';
import { pictureAt } from './pictures';
import type { make as makeSound } from './speaking';
import { voiceAt } from './voices';

/** From so many pixels on, emoji are drawn sooner apart. */
const LARGE = 100_000;

const FORMATS = { jpeg: { quality: 88 }, webp: { quality: 88, alphaQuality: 90 } };

/** After this time without work a worker goes: 80 MB, and most of a second to begin anew. */
const REST = 10 * 60_000;

const sounding = new Makers<Parameters<typeof makeSound>[0]>({
  script: new URL('./speaking.ts', import.meta.url),
  packages: ['@echogarden/espeak-ng-emscripten'],
  atMost: 2,
  rest: REST,
});

/** That takes seconds, for which the first child who hears a new word would wait. */
export const wakeSpeaker = () => sounding.wake();

export interface Item {
  type: string;
  from: string[];
  make: (needs?: readonly Need[]) => Promise<Uint8Array>;
}

/** `path` stands below "/assets/". It only chooses what is made and never names a file on the disk. */
export function itemAt(path: string): Item | undefined {
  const voice = /^sounds\/(.+)\.wav$/.exec(path);
  const speech = voice && voiceAt(voice[1]);
  if (speech) {
    const { text, voice: speaker, wordsPerMinute, pitch, taught } = speech;
    return {
      type: 'audio/wav',
      from: [
        method,
        speaker,
        String(wordsPerMinute),
        spelledFor(text, speaker),
        taught ? taughtSounds(taught, speaker) : '',
        ...(pitch ? [`pitch ${pitch}`] : []),
      ],
      make: (needs) => sounding.make(speech, needs),
    };
  }
  const sound = /^(sounds|musics)\//.test(path) && soundAt(path);
  if (sound)
    return { type: 'audio/mpeg', from: [sound.from], make: (needs) => sounding.make({ path }, needs) };
  const picture = pictureAt(path);
  // Browsers go by the type, not by the name, and a JPEG weighs a tenth.
  return picture && pictureOf(picture, path.endsWith('.jpg') ? 'jpeg' : 'webp');
}

function pictureOf(draw: () => Drawing, format: keyof typeof FORMATS): Item {
  const { svg, fills, width, height } = svgOf(draw);
  const make = async () => {
    const drawn = width * height > LARGE ? await stampQuickly(svg, height) : svg;
    const image = sharp(Buffer.from(drawn));
    if (fills) image.trim({ threshold: 0 }).resize(fills, fills, { fit: 'contain', background: '#0000' });
    return image.toFormat(format, FORMATS[format]).toBuffer();
  };
  return {
    type: `image/${format}`,
    from: ['asset 1', format, svg, ...(fills ? [`fills ${fills}`] : [])],
    make,
  };
}
