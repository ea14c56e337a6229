import { guarded } from '../../engine/errors';
import { warn } from '../../engine/log';
import { shell } from '../../net/shell';
import { type Microphone, openMicrophone, UNSAFE_PAGE } from './microphone';
import { encodeWav, resample } from './wav';

interface Options {
  /** Samples a second of the file, 16000 when nothing is said. */
  sampleRate?: number;
  sampleBits?: 8 | 16;
}

type UploadState = 'uploading' | 'ok' | 'error' | 'cancel';
type UploadEvent = ProgressEvent & { target: XMLHttpRequest };

/** What is left of a loud moment one sample later: it is gone after a tenth of a second. */
const FADING = 0.9995;

/** One recording of the player's voice. The microphone is open only while it records. */
export class Recorder {
  /** How loud it is just now, and how loud it ever was: 0 to 1. */
  level = 0;
  loudest = 0;
  private readonly blocks: Float32Array[] = [];
  private recording = false;
  private address?: string;

  constructor(
    private microphone: Promise<Microphone> | undefined,
    private readonly rate: number,
    private readonly options: Options,
  ) {}

  async start() {
    if (this.recording) return;
    this.recording = true;
    this.microphone ??= openMicrophone();
    const { microphone } = this;
    try {
      const open = await microphone;
      if (this.microphone === microphone) open.start((samples) => this.hear(samples));
    } catch (error) {
      this.stop();
      refuse(error);
    }
  }

  private hear(samples: Float32Array) {
    this.blocks.push(samples);
    const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
    this.level = Math.max(peak, this.level * FADING ** samples.length);
    this.loudest = Math.max(this.loudest, peak);
  }

  /** The recording begins anew. The microphone stays open, and so misses nothing that follows. */
  forget() {
    this.blocks.length = this.level = this.loudest = 0;
  }

  /** Recording can go on later, in the same file. */
  stop() {
    this.recording = false;
    this.closeUnused();
  }

  closeUnused() {
    if (this.recording) return;
    this.microphone?.then(
      (open) => open.close(),
      () => {},
    );
    this.microphone = undefined;
  }

  /** Everything heard so far, as a WAV file. */
  getBlob(): Blob {
    this.stop();
    const { sampleRate = 16_000, sampleBits = 16 } = this.options;
    const heard = new Float32Array(this.blocks.reduce((sum, { length }) => sum + length, 0));
    let at = 0;
    for (const block of this.blocks) {
      heard.set(block, at);
      at += block.length;
    }
    const samples = resample(heard, this.rate, sampleRate);
    const rate = Math.min(this.rate, sampleRate);
    return new Blob([encodeWav(samples, { rate, bits: sampleBits })], { type: 'audio/wav' });
  }

  play(audio: HTMLAudioElement) {
    if (this.address) URL.revokeObjectURL(this.address);
    this.address = URL.createObjectURL(this.getBlob());
    audio.src = this.address;
  }

  /** Sends the recording and the fields. The answer's text is on the request of the "ok" event. */
  upload(
    address: string,
    fields: Record<string, string | number>,
    callback?: (state: UploadState, event: UploadEvent) => void,
  ) {
    const form = new FormData();
    form.append('AudioData', this.getBlob());
    for (const [name, value] of Object.entries(fields)) form.append(name, String(value));
    const request = new XMLHttpRequest();
    const tell = (state: UploadState) => (event: ProgressEvent) => callback?.(state, event as UploadEvent);
    request.upload.onprogress = tell('uploading');
    request.onload = (event) => tell(request.status < 400 ? 'ok' : 'error')(event);
    request.onerror = tell('error');
    request.onabort = tell('cancel');
    request.open('POST', address);
    request.send(form);
    return request;
  }
}

const REFUSED = '用户拒绝麦克风权限。';
const NO_DEVICE = '无法发现指定的硬件设备。';
const REASONS: Record<string, string> = {
  NotAllowedError: REFUSED,
  SecurityError: REFUSED,
  NotFoundError: NO_DEVICE,
  // What WebKit says where there is no microphone.
  OverconstrainedError: NO_DEVICE,
  NotSupportedError: '浏览器不支持硬件设备。',
  TypeError: '当前浏览器不支持录音功能或无法发现指定的硬件设备。',
  [UNSAFE_PAGE]: '浏览器只让 https 开头的网址使用麦克风。',
};

/** There is a microphone, and somebody can allow it. */
export const isForbidden = ({ name }: Pick<Error, 'name'>) => REASONS[name] === REFUSED;

const reasonOf = ({ name }: Error) => REASONS[name] ?? `无法打开麦克风。异常信息:${name}`;

/** Tells the player why there is no microphone. */
function refuse(error: unknown) {
  const { name, message } = error as Error;
  warn(`${name}: ${message}`);
  shell.alert(reasonOf(error as Error));
}

/** Records in the page, where no app around the game does it. */
export const HZRecorder = {
  /**
   * Asks for the microphone. Screens take a new recorder for every recording. A caller whose `failed` returns true has
   * told the player itself why there is none.
   */
  async get(
    callback?: (recorder: Recorder) => void,
    options: Options = {},
    failed?: (message: string, error: Error) => unknown,
  ) {
    if (!callback) return;
    try {
      const microphone = openMicrophone();
      const { rate } = await microphone;
      const recorder = new Recorder(microphone, rate, options);
      guarded(() => callback(recorder));
      // A screen that has closed in the meantime starts nothing.
      recorder.closeUnused();
    } catch (error) {
      if (failed?.((error as Error).message, error as Error) !== true) refuse(error);
    }
  },
};
