import sharp from 'sharp';
import { type Drawing, svgOf } from '../../content/art/drawing';
import { stampQuickly } from '../../content/pack/stamps.mjs';
import { soundAt } from '../../content/sounds';
import { speak } from '../../content/sounds/speaker';
import { asTaught, taughtSounds } from '../../content/words/asTaught';
import { spelledFor } from '../../content/words/spelledFor';
import { writeWav } from '../speech/wav';
import { pictureAt } from './pictures';
import { voiceAt } from './voices';

/** From so many pixels on, emoji are drawn sooner apart. */
const LARGE = 100_000;

const FORMATS = { png: {}, jpeg: { quality: 88 }, webp: { quality: 88, alphaQuality: 90 } };

export interface Item {
  type: string;
  from: string[];
  make: () => Promise<Uint8Array>;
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
        ...['voice 3', speaker, String(wordsPerMinute), spelledFor(text, speaker)],
        ...[taught ? taughtSounds(taught, speaker) : '', ...(pitch ? [`pitch ${pitch}`] : [])],
      ],
      make: async () => {
        const said = await asTaught(text, speaker, taught);
        const { rate, samples } = await speak(said, speaker, wordsPerMinute, pitch);
        return writeWav({ rate, samples: Int16Array.from(samples, (value) => value * 32767) });
      },
    };
  }
  const sound = /^(sounds|musics)\//.test(path) && soundAt(path);
  if (sound) {
    const make = async () => Buffer.from(await sound.make());
    return { type: 'audio/mpeg', from: [sound.from], make };
  }
  const picture = pictureAt(path);
  // Browsers go by the type, not by the name, and a JPEG weighs a tenth.
  return picture && pictureOf(picture, path.endsWith('.jpg') ? 'jpeg' : 'webp');
}

export function pictureOf(draw: () => Drawing, format: keyof typeof FORMATS = 'png'): Item {
  const { svg, fills, width, height } = svgOf(draw);
  return {
    type: `image/${format}`,
    from: ['asset 1', format, svg, ...(fills ? [`fills ${fills}`] : [])],
    make: async () => {
      const drawn = width * height > LARGE ? await stampQuickly(svg, height) : svg;
      const image = sharp(Buffer.from(drawn));
      if (fills) image.trim({ threshold: 0 }).resize(fills, fills, { fit: 'contain', background: '#0000' });
      return image.toFormat(format, FORMATS[format]).toBuffer();
    },
  };
}
