import { sound as library, Sound, type webaudio } from '@pixi/sound';
import { files } from '../load/files';
import { cached } from '../load/load';
import { fileOf } from '../load/names';
import { warn } from '../log';
import { page } from '../page';
import { wallClock } from '../time/clock';
import type { Speaker, Voice } from './speaker';
import { LATE, WebVoice } from './webVoice';

/** How long a decoded sound stays after it was last asked for. */
const KEEP = 60_000;

/** A file, decoded once for all who play it. */
interface SoundFile {
  sound: Promise<Sound>;
}

async function decode(path: string) {
  // Decoding takes the bytes away, so a cached file gives a copy.
  const bytes = cached<Uint8Array>(path)?.slice() ?? (await files.voice(fileOf(path)));
  if (!bytes) throw new Error('missing');
  return new Promise<Sound>((resolve, reject) => {
    const loaded = (error: Error | null, sound?: Sound) => (sound ? resolve(sound) : reject(error));
    Sound.from({ source: bytes.buffer as ArrayBuffer, preload: true, loaded });
  });
}

/** Plays through the browser's audio. Only its start imports this file. */
export class WebSpeaker implements Speaker {
  firstTap?: Promise<void>;
  private readonly files = new Map<string, SoundFile>();
  private readonly audio = (library.context as webaudio.WebAudioContext).audioContext;

  constructor() {
    const { audio } = this;
    // Browsers let players who come often hear sounds at once.
    if (audio.state !== 'running') this.firstTap = this.waitForTap();
    // Also after a phone call, which can silence the page again.
    for (const type of ['pointerup', 'touchend', 'keydown'])
      addEventListener(type, () => audio.state !== 'running' && audio.resume(), true);
    // Sounds wait while the page is hidden, as the game does; the page may well lose the focus to a frame in it.
    library.disableAutoPause = true;
    page.on('visibility', () => (page.hidden ? audio.suspend() : audio.resume()), this);
  }

  get delay() {
    return 1000 * (this.audio.outputLatency || 0);
  }

  private waitForTap() {
    return new Promise<void>((resolve) => {
      const goOn = () => {
        this.firstTap = undefined;
        resolve();
      };
      this.audio.addEventListener('statechange', () => this.audio.state === 'running' && goOn());
      // Where no loudspeaker is found nothing begins to run.
      addEventListener('pointerup', () => wallClock.after(LATE, goOn, this), { once: true });
    });
  }

  play(path: string, loops: number, volume: number, ended: () => void): Voice {
    const voice = new WebVoice(loops, volume, ended);
    this.file(path).sound.then(
      (sound) => voice.start(sound),
      () => {
        warn(`Sound missing or broken: ${path.slice(0, 200)}`);
        this.free(path);
        voice.fail();
      },
    );
    return voice;
  }

  free = (path: string) => {
    this.files.delete(path);
  };

  private file(path: string) {
    const file = this.files.get(path) ?? { sound: decode(path) };
    this.files.set(path, file);
    wallClock.after(KEEP, this.free, file, path);
    return file;
  }
}
