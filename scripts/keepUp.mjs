// Players go on where they were when a game that has ended is opened again: so it runs in a process of its own.
import { fork } from 'node:child_process';
import { randomBytes } from 'node:crypto';
import { once } from 'node:events';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { root, stop } from './setup.mjs';

/** Who ends so soon after the last end, in ms, does so for the same reason. */
const SOON = 60_000;
const TRIES = 5;

/** Tells each time that something has ended whether another start is worth it. */
export function patience() {
  let left = TRIES;
  let last = Number.NEGATIVE_INFINITY;
  return () => {
    const now = performance.now();
    left = now - last > SOON ? TRIES : left;
    last = now;
    return --left > 0;
  };
}

/** In ms, before a process is tried again that the system hasn't let begin. */
const PAUSE = 2000;

/** Gives the code and signal with which the process ends that `begin` opens, or 'refused' where the system opens none. */
export async function endOf(begin, event = 'exit') {
  try {
    // One that has begun may still fail to be told something.
    return await once(
      begin().on('error', () => {}),
      event,
    );
  } catch ({ message }) {
    console.error(message);
    await setTimeout(PAUSE);
    return [1, 'refused'];
  }
}

/** What systems do to a process, as far as they tell. */
const REASONS = {
  SIGABRT: ['多半是内存不够，请关掉别的程序', 'most likely it ran out of memory, so close other programs'],
  refused: [
    '系统打不开新的程序，多半是内存不够，请关掉别的程序',
    'the system opens no more programs, so close others',
  ],
  SIGKILL: [
    '被系统或别的程序关掉了，多半是内存不够，请关掉别的程序',
    'the system or somebody has ended it, most likely for lack of memory, so close other programs',
  ],
};
const TOLD_BEFORE = ['原因见上面', 'see above'];

/**
 * Large pieces of memory go back to Linux at once: else it would take a rush of visitors for the game's usual needs. It
 * costs a new picture 15 ms to fetch its piece each time.
 */
const MEMORY = { MALLOC_MMAP_THRESHOLD_: `${1 << 20}`, MALLOC_TRIM_THRESHOLD_: `${1 << 20}` };

/** The threads that write files also reckon passwords and pictures: behind the usual four, what players have won would often wait. */
const THREADS = { UV_THREADPOOL_SIZE: '16' };

/** By this the game knows the browsers that it has seen, also once it is opened again. */
const BROWSER_KEY = randomBytes(32).toString('hex');

/**
 * By each, Node lets one newcomer in a turn. Thousands can come in a second: once their line is full, whoever comes next has to
 * ask again, which takes a second or more.
 */
const DOORS = 512;

/** Runs `file` until it has done its work or is asked to end. A start that fails isn't tried again. */
export async function keepUp(file, ...args) {
  let game;
  /** The port that the game has opened. Whoever comes while it is opened again waits there in line. */
  let port;
  let isOpen;
  let isAsked = false;
  const letGo = () => {
    port?.close();
    port = undefined;
    // Who is only being opened hears of nothing else.
    if (!isOpen) game.kill();
    else if (game.connected) game.disconnect();
  };
  // The game ends in its own time. The keys that end it reach both of us, and some who end a process tell only this one.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
    process.on(signal, () => {
      isAsked = true;
      letGo();
    });

  const isWorthAnother = patience();
  let hasOpened = false;
  for (;;) {
    isOpen = false;
    let isAnew = false;
    const [code, signal] = await endOf(() => {
      game = fork(join(root, 'scripts/runTyped.mjs'), [file, ...args], {
        env: { ...MEMORY, ...THREADS, BROWSER_KEY, ...process.env, ...(port && { OPEN_PORT: '4' }) },
        stdio: ['inherit', 'inherit', 'inherit', 'ipc', ...(port ? [port] : [])],
      });
      return game.on('message', (told, opened) => {
        if (told === 'close') return letGo();
        if (told === 'anew') {
          isAnew = true;
          return;
        }
        hasOpened = isOpen = true;
        port?.close();
        port = opened;
        if (port) for (let door = 0; door < DOORS; door++) game.send('door', port, () => {});
      });
    });
    if (isAnew && !isAsked) {
      console.log(`没有人在玩，游戏重新打开，把用过的内存还给系统
Nobody plays, so the game is opened again, which gives much memory back to the system`);
      continue;
    }
    if (isAsked || code === 0 || !hasOpened) process.exit(code ?? 1);

    const [chinese, english] = REASONS[signal] ?? TOLD_BEFORE;
    if (!isWorthAnother())
      stop(`游戏一再停止，不再重新打开了：${chinese}。已经赢得的都保存好了
The game has ended again and again, and stays down: ${english}. All that players have won is kept`);
    console.error(`游戏意外停止了，正在重新打开，大家可以接着玩：${chinese}
The game has ended and is opened again; all go on where they were: ${english}`);
  }
}
