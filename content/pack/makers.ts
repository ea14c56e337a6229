import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

export interface Job {
  folder: string;
  path: string;
}

type Answer<Made> = { content: Made } | { problem: string };

/**
 * Makes slow content on all cores, and leaves the packer free to hand out what is made. By default each worker reads the
 * sources for itself and is handed one path after the other.
 */
export class Makers<Task = Job, Made = Uint8Array> {
  private idle: Worker[] = [];
  private readonly waiting: (() => void)[] = [];
  private running = 0;
  private resting?: NodeJS.Timeout;

  constructor(
    private readonly atMost = availableParallelism(),
    private readonly script = new URL('./worker.mjs', import.meta.url),
    /** After so many milliseconds without work the workers go, and their memory with them. */
    private readonly rest?: number,
  ) {}

  async make(job: Task): Promise<Made> {
    clearTimeout(this.resting);
    while (!this.idle.length && this.running >= this.atMost)
      await new Promise<void>((turn) => this.waiting.push(turn));
    const worker = this.idle.pop() ?? this.start();
    try {
      const answer = await new Promise<Answer<Made>>((done, failed) => {
        const ended = () => failed(new Error('A worker ended before its work was done'));
        worker.once('error', failed).once('exit', ended);
        worker.once('message', (answer: Answer<Made>) => {
          worker.off('error', failed).off('exit', ended);
          done(answer);
        });
        worker.ref();
        worker.postMessage(job);
      });
      // A worker that waits for nothing may end.
      worker.unref();
      this.idle.push(worker);
      if ('problem' in answer) throw new Error(answer.problem);
      return answer.content;
    } finally {
      this.waiting.shift()?.();
      clearTimeout(this.resting);
      if (this.rest) this.resting = setTimeout(() => this.close(), this.rest).unref();
    }
  }

  /** Ends the workers that have nothing to do. */
  async close() {
    const { idle } = this;
    this.idle = [];
    await Promise.all(idle.map((worker) => worker.terminate()));
  }

  private start() {
    this.running++;
    const worker = new Worker(this.script);
    worker.once('exit', () => {
      this.running--;
      this.idle = this.idle.filter((each) => each !== worker);
      this.waiting.shift()?.();
    });
    return worker;
  }
}
