import type { Server } from 'node:http';
import type { ContentServer } from './content/ContentServer';
import { wakeSpeaker } from './content/items';
import { openDoors } from './http/doors';
import { wakeJudge } from './speech/judges';

/** The game is open, and ends when it is asked to: by its keys, by the system, or as nobody looks after it any more. */
export function stayOpen(game: { http: Server; content?: ContentServer; close(): Promise<void> }) {
  let closeDoors = async () => {};
  let isEnding = false;
  const end = async () => {
    if (isEnding) return;
    isEnding = true;
    await closeDoors();
    await game.close();
    process.exit(0);
  };
  for (const event of ['SIGINT', 'SIGTERM', 'SIGHUP', 'disconnect'] as const)
    process.once(event as 'SIGINT', end);
  // It was asked to end before it was open.
  if (process.connected === false) return void end();
  // Whoever has started it opens it again should it end before.
  closeDoors = openDoors(game.http);
  wakeJudge();
  wakeSpeaker();
  game.content?.makeAhead().catch((error) => console.error('Words were not made ahead:', error));
}
