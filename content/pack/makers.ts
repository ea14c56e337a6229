import { MessageChannel, Worker } from 'node:worker_threads';

export interface Job {
  folder: string;
  path: string;
}

type Answer<Made> = { content: Made } | { problem: string };

interface Maker {
  worker: Worker;
  /** How many it is at. */
  jobs: number;
}

/**
 * Makes slow content on other cores, and leaves the packer free to hand out what is made. By default each worker reads the
 * sources for itself and is handed one path after the other. With each job comes the port that waits for its answer.
 */
export class Makers<Task = Job, Made = Uint8Array> {
  private makers: Maker[] = [];
  private readonly waiting: (() => void)[] = [];
  private resting?: NodeJS.Timeout;

  constructor(
    private readonly atMost: number,
    private readonly script = new URL('./worker.mjs', import.meta.url),
    /** After so many milliseconds without work the workers go, and their memory with them. */
    private readonly rest?: number,
    /** A worker that waits or pauses within its jobs can do so many in turns. */
    private readonly inTurns = 1,
  ) {}

  async make(job: Task): Promise<Made> {
    clearTimeout(this.resting);
    let maker = this.free();
    for (; !maker; maker = this.free()) await new Promise<void>((turn) => this.waiting.push(turn));
    const { worker } = maker;
    maker.jobs++;
    try {
      const { port1: answers, port2: port } = new MessageChannel();
      const answer = await new Promise<Answer<Made>>((done, failed) => {
        const ended = () => failed(new Error('A worker ended before its work was done'));
        worker.once('error', failed).once('exit', ended);
        answers.once('message', (answer: Answer<Made>) => {
          worker.off('error', failed).off('exit', ended);
          done(answer);
        });
        worker.ref();
        worker.postMessage({ job, port }, [port]);
      });
      answers.close();
      // A worker that waits for nothing may end.
      if (!--maker.jobs) worker.unref();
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
    const idle = this.makers.filter(({ jobs }) => !jobs);
    this.makers = this.makers.filter(({ jobs }) => jobs);
    await Promise.all(idle.map(({ worker }) => worker.terminate()));
  }

  private free() {
    const maker = this.makers.find(({ jobs }) => jobs < this.inTurns);
    return maker ?? (this.makers.length < this.atMost ? this.start() : undefined);
  }

  private start() {
    const maker = { worker: new Worker(this.script), jobs: 0 };
    this.makers.push(maker);
    maker.worker.once('exit', () => {
      this.makers = this.makers.filter((each) => each !== maker);
      this.waiting.shift()?.();
    });
    return maker;
  }
}
