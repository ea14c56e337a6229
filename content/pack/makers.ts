import { MessageChannel, type MessagePort, Worker } from 'node:worker_threads';
import { GIVEN_UP, isWanted, type Need, NOW, SoonestFirst } from './soonestFirst';

type Answer<Made> = { content: Made } | { problem: Error };

interface Running {
  needs: readonly Need[];
  fail: (reason: Error) => void;
}

interface Maker {
  worker: Worker;
  /** It has loaded its script, which can take seconds. */
  isReady: boolean;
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
  /** Its work is short, and somebody waits for it each time: no long work takes the core from it. */
  isQuick?: boolean;
  /** After so many milliseconds without work the first worker goes, and its memory with it. */
  rest?: number;
}

/**
 * Makes on other cores what takes long, and leaves this thread free to answer. What is needed soonest comes first, and
 * what nobody needs any more isn't made.
 */
export class Makers<Job, Made = Uint8Array> {
  private makers: Maker[] = [];
  /** Has room for as much as those can do who are ready. */
  private readonly line = new SoonestFirst(0);
  private readonly inTurns: number;

  constructor(private readonly workshop: Workshop) {
    this.inTurns = workshop.inTurns ?? 1;
  }

  /** More may need the same while it waits or is being made: they are added to `needs`. */
  make(job: Job, needs: readonly Need[] = NOW): Promise<Made> {
    const made = this.line.take(needs, () => this.give(job, needs));
    this.callAnother();
    this.makeRoom();
    return made;
  }

  /** Has a worker load its script before the first job comes. Without work it rests as all do. */
  wake() {
    if (!this.makers.length) this.start();
  }

  /** Ends work in the middle that nobody needs any more, where others wait or share a worker with it. */
  makeRoom() {
    for (const { jobs } of this.makers) {
      const areOthers = this.line.length > 0 || Array.from(jobs).some(({ needs }) => isWanted(needs));
      if (areOthers) for (const { needs, fail } of jobs) if (!isWanted(needs)) fail(GIVEN_UP);
    }
  }

  /** Ends the workers that have nothing to do. */
  async close() {
    const idle = this.makers.filter(({ isReady, jobs }) => !jobs.size && (isReady || !this.line.length));
    await Promise.all(idle.map((maker) => this.end(maker)));
  }

  private async give(job: Job, needs: readonly Need[]) {
    const isFree = ({ isReady, jobs }: Maker) => isReady && jobs.size < this.inTurns;
    const maker = this.makers.find(isFree) as Maker;
    const { worker, jobs } = maker;
    const { port1: answers, port2: port } = new MessageChannel();
    const running: Running = { needs, fail: () => {} };
    jobs.add(running);
    clearTimeout(maker.resting);
    worker.ref();
    const end = () => {
      answers.close();
      jobs.delete(running);
      if (!jobs.size) this.letRest(maker);
    };
    try {
      const answer = await new Promise<Answer<Made>>((done, fail) => {
        running.fail = fail;
        answers.once('message', done);
        worker.postMessage({ job, port }, [port]);
      });
      if ('content' in answer) {
        end();
        return answer.content;
      }
      // It may remember what it couldn't load. Another one tries it again.
      this.leave(maker);
      throw answer.problem;
    } catch (error) {
      if (error === GIVEN_UP) this.stop(answers, end);
      else end();
      throw error;
    }
  }

  /** A worker may come to it only later that nobody waits. Until then it has no room for more. */
  private stop(answers: MessagePort, end: () => void) {
    this.line.add(-1);
    answers.once('close', () => {
      end();
      this.line.add(1);
    });
    answers.postMessage('given up');
  }

  private letRest(maker: Maker) {
    const { rest } = this.workshop;
    const place = this.makers.indexOf(maker);
    // A worker that waits for nothing may end with this process.
    maker.worker.unref();
    if (place < 0) this.end(maker);
    // Those who were called for a rush of work have little to do after it, and go much sooner.
    else if (rest) maker.resting = setTimeout(() => this.end(maker), place ? rest / 10 : rest).unref();
  }

  private callAnother() {
    const loading = this.makers.filter(({ isReady }) => !isReady);
    if (this.line.length > loading.length && this.makers.length < this.workshop.atMost) this.start();
  }

  private start() {
    const { script, packages = [], isQuick } = this.workshop;
    let worker: Worker;
    try {
      worker = new Worker(new URL('./worker.mjs', import.meta.url), {
        workerData: { script: script.href, packages, isQuick },
        // With the usual 48 they are no faster.
        resourceLimits: { maxYoungGenerationSizeMb: 12 },
      });
    } catch (error) {
      return this.giveUpIfNoneLeft(error as Error);
    }
    const maker: Maker = { worker, isReady: false, jobs: new Set() };
    this.makers.push(maker);
    worker.once('message', () => {
      if (!this.makers.includes(maker)) return;
      maker.isReady = true;
      this.letRest(maker);
      this.line.add(this.inTurns);
    });
    let reason = new Error('A worker ended before its work was done');
    worker.on('error', (error) => {
      reason = error;
      this.leave(maker);
      if (maker.isReady && !maker.jobs.size)
        console.error('A worker failed while it had nothing to do:', error);
    });
    worker.once('exit', () => {
      this.leave(maker);
      for (const { fail } of maker.jobs) fail(reason);
      if (!maker.isReady) this.giveUpIfNoneLeft(reason);
    });
  }

  /** The system lets no other worker begin. Without any, nobody would ever do what waits. */
  private giveUpIfNoneLeft(reason: Error) {
    if (!this.makers.length) this.line.giveUp(reason);
  }

  private end(maker: Maker) {
    this.leave(maker);
    return maker.worker.terminate();
  }

  /** It takes no more work. */
  private leave(maker: Maker) {
    if (!this.makers.includes(maker)) return;
    this.makers = this.makers.filter((each) => each !== maker);
    if (!maker.isReady) return;
    this.line.add(-this.inTurns);
    this.callAnother();
  }
}
