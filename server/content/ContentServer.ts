import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import sharp from 'sharp';
import { type Drawing, svgOf } from '../../content/art/drawing';
import { MadeBefore } from '../../content/pack/cache';
import { stampQuickly } from '../../content/pack/stamps';
import { soundAt } from '../../content/sounds';
import { speak } from '../../content/sounds/speaker';
import { asTaught, taughtSounds } from '../../content/words/asTaught';
import { atMost } from '../atMost';
import { send } from '../http/exchange';
import { writeWav } from '../speech/wav';
import { Turns } from '../Turns';
import { pictureAt } from './pictures';
import { voiceAt } from './voices';

const MOST_WAITING = 30;
/** From so many pixels on, emoji are drawn sooner apart. */
const LARGE = 100_000;

const FORMATS = { png: {}, jpeg: { quality: 88 }, webp: { quality: 88, alphaQuality: 90 } };

interface Item {
  type: string;
  from: string[];
  make: () => Promise<Uint8Array>;
}

/** Voices and pictures that the game asks for by rule. Each is made once, from its name alone. */
export class ContentServer {
  private readonly made: MadeBefore;
  private readonly next = atMost(2);
  private readonly unkept = new Turns(MOST_WAITING);

  constructor(cache: string) {
    this.made = new MadeBefore(join(cache, 'content'));
  }

  async answer(path: string, response: ServerResponse) {
    const item = itemAt(path);
    if (!item) return send(response, 404, 'text/plain', 'There is no such file');
    send(response, 200, item.type, await this.get(item));
  }

  /** A picture for one visitor, which isn't kept. Gives nothing when too many ask. */
  picture = (draw: () => Drawing) => this.unkept.take(this, () => pictureOf(draw).make());

  private get = ({ from, make }: Item) => this.made.get(from, () => this.next(make));
}

/** `path` stands below "/assets/". It only chooses what is made and never names a file on the disk. */
function itemAt(path: string): Item | undefined {
  const voice = /^sounds\/(.+)\.wav$/.exec(path);
  const speech = voice && voiceAt(voice[1]);
  if (speech) {
    const { text, voice: speaker, wordsPerMinute, pitch, taught } = speech;
    return {
      type: 'audio/wav',
      from: [
        ...['voice 3', speaker, String(wordsPerMinute), text],
        ...[taught ? taughtSounds(taught, speaker) : '', ...(pitch ? [`pitch ${pitch}`] : [])],
      ],
      make: async () => {
        const said = taught ? await asTaught(taught, speaker, text) : text;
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

function pictureOf(draw: () => Drawing, format: keyof typeof FORMATS = 'png'): Item {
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
