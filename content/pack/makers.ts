import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

export interface Job {
  folder: string;
  path: string;
}

interface Answer {
  content?: Uint8Array;
  problem?: string;
}

/** Makes slow content on all cores: each worker reads the sources for itself and is handed one path after the other. */
export class Makers {
  private readonly idle: Worker[] = [];
  private readonly waiting: ((worker: Worker) => void)[] = [];
  private running = 0;

  async make(job: Job): Promise<Uint8Array> {
    const worker = await this.worker();
    const answer = await new Promise<Answer>((done, failed) => {
      worker.once('error', failed);
      worker.once('message', (answer: Answer) => {
        worker.off('error', failed);
        done(answer);
      });
      worker.postMessage(job);
    });
    const next = this.waiting.shift();
    if (next) next(worker);
    else this.idle.push(worker);
    if (!answer.content) throw new Error(answer.problem);
    return answer.content;
  }

  async close() {
    await Promise.all(this.idle.map((worker) => worker.terminate()));
  }

  private worker(): Promise<Worker> | Worker {
    const free = this.idle.pop();
    if (free) return free;
    if (this.running >= availableParallelism()) return new Promise((take) => this.waiting.push(take));
    this.running++;
    return new Worker(new URL('./worker.mjs', import.meta.url));
  }
}
