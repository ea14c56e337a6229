import { MessageChannel, Worker } from 'node:worker_threads';
import { GivenUp, isWanted, type Need, NOW, SoonestFirst } from './soonestFirst';

type Answer<Made> = { content: Made } | { problem: Error };

interface Running {
  needs: readonly Need[];
  fail: (reason: Error) => void;
}

interface Maker {
  worker: Worker;
  jobs: Set<Running>;
  resting?: NodeJS.Timeout;
}

interface Workshop {
  /** Its `make` does the jobs. */
  script: URL;
  /** Large packages that the script loads. */
  packages?: string[];
  atMost: number;
  /** A worker that waits or pauses within its jobs can do so many in turns. */
  inTurns?: number;
  /** After so many milliseconds without work a worker goes, and its memory with it. */
  rest?: number;
}

/**
 * Makes on other cores what takes long, and leaves this thread free to answer. What is needed soonest comes first, and
 * what nobody needs any more isn't made.
 */
export class Makers<Job, Made = Uint8Array> {
  private makers: Maker[] = [];
  private readonly line: SoonestFirst;

  constructor(private readonly workshop: Workshop) {
    this.line = new SoonestFirst(workshop.atMost * (workshop.inTurns ?? 1));
  }

  /** More may need the same while it waits or is being made: they are added to `needs`. */
  make(job: Job, needs: readonly Need[] = NOW): Promise<Made> {
    const made = this.line.take(needs, () => this.give(job, needs));
    this.makeRoom();
    return made;
  }

  /** Ends work in the middle that nobody needs any more, where others wait. */
  makeRoom() {
    if (!this.line.isAwaited) return;
    for (const { jobs } of this.makers)
      for (const { needs, fail } of jobs) if (!isWanted(needs)) fail(new GivenUp());
  }

  /** Ends the workers that have nothing to do. */
  async close() {
    await Promise.all(this.makers.filter(({ jobs }) => !jobs.size).map((maker) => this.end(maker)));
  }

  private async give(job: Job, needs: readonly Need[]) {
    const { inTurns = 1 } = this.workshop;
    const maker = this.makers.find(({ jobs }) => jobs.size < inTurns) ?? this.start();
    const { worker, jobs } = maker;
    const { port1: answers, port2: port } = new MessageChannel();
    const running: Running = { needs, fail: () => {} };
    jobs.add(running);
    clearTimeout(maker.resting);
    worker.ref();
    try {
      const answer = await new Promise<Answer<Made>>((done, fail) => {
        running.fail = fail;
        answers.once('message', done);
        worker.postMessage({ job, port }, [port]);
      });
      if ('content' in answer) return answer.content;
      // It may remember what it couldn't load. Another one tries it again.
      this.leave(maker);
      throw answer.problem;
    } finally {
      // Tells the worker, too, that nobody waits.
      answers.close();
      jobs.delete(running);
      if (!jobs.size) this.letRest(maker);
    }
  }

  private letRest(maker: Maker) {
    const { rest } = this.workshop;
    // A worker that waits for nothing may end with this process.
    maker.worker.unref();
    if (!this.makers.includes(maker)) this.end(maker);
    else if (rest) maker.resting = setTimeout(() => this.end(maker), rest).unref();
  }

  private start() {
    const { script, packages = [] } = this.workshop;
    const worker = new Worker(new URL('./worker.mjs', import.meta.url), {
      workerData: { script: script.href, packages },
    });
    const maker: Maker = { worker, jobs: new Set() };
    let reason = new Error('A worker ended before its work was done');
    worker.on('error', (error) => {
      reason = error;
      this.leave(maker);
      if (!maker.jobs.size) console.error('A worker failed while it had nothing to do:', error);
    });
    worker.once('exit', () => {
      this.leave(maker);
      for (const { fail } of maker.jobs) fail(reason);
    });
    this.makers.push(maker);
    return maker;
  }

  private end(maker: Maker) {
    this.leave(maker);
    return maker.worker.terminate();
  }

  /** It takes no more work. */
  private leave(maker: Maker) {
    this.makers = this.makers.filter((each) => each !== maker);
  }
}
