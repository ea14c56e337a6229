import { type ChildProcess, fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import type * as painting from './painting.mjs';

type Painting = typeof painting;
type Answer = { content: Uint8Array } | { problem: string };

/**
 * Drawing takes and gives back large pieces of memory all the time. Linux would return each to the system and clear it
 * anew for the next, which takes several times as long as the drawing: so a painter keeps 64 MB at hand, and its threads
 * share them.
 */
const MEMORY = { MALLOC_TOP_PAD_: String(64 * 1024 * 1024), MALLOC_ARENA_MAX: '1' };

/** After so many milliseconds without work a painter goes, and its memory with it. */
const REST = 300;

interface Painter {
  process: ChildProcess;
  resting?: NodeJS.Timeout;
}

let idle: Painter[] = [];

/**
 * Does one of the works of `painting.mjs` in a process that is at nothing else. Threads would do as well, but what each
 * of them keeps at hand stays with the packer, for as long as it runs.
 */
export async function paintApart<Craft extends keyof Painting>(
  craft: Craft,
  ...given: Parameters<Painting[Craft]>
): Promise<Uint8Array> {
  const painter = idle.pop() ?? start();
  clearTimeout(painter.resting);
  const answer = await new Promise<Answer>((done, failed) => {
    const ended = () => failed(new Error('A painter ended before its work was done'));
    const answered = (answer: Answer) => {
      painter.process.off('exit', ended).off('error', ended);
      done(answer);
    };
    painter.process.once('exit', ended).once('error', ended).once('message', answered);
    painter.process.send({ craft, given });
  });
  idle.push(painter);
  painter.resting = setTimeout(() => painter.process.disconnect(), REST);
  if ('problem' in answer) throw new Error(answer.problem);
  return answer.content;
}

function start(): Painter {
  const painter: Painter = {
    process: fork(fileURLToPath(new URL('./painter.mjs', import.meta.url)), {
      execArgv: [],
      env: { ...process.env, ...MEMORY },
      serialization: 'advanced',
    }),
  };
  painter.process.once('disconnect', () => {
    clearTimeout(painter.resting);
    idle = idle.filter((each) => each !== painter);
  });
  return painter;
}
