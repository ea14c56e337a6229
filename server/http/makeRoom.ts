import { FILE_HANDLES } from '../settings';
import { type Connection, QUESTION } from './Connection';

/** In bytes, for all visitors together: a whole class can send a minute of speech each, and a large school come at once. */
const MOST = 256 << 20;
/** Where somebody plays, what is held counts for so much less, as long as it is no more than classes send at one moment. */
const [PLAYED, MOST_PLAYED] = [100, 32 << 20];
/**
 * So much less counts what others hold behind the same address, where strangers are and where somebody plays: one script may
 * open thousands of connections there.
 */
const [NEIGHBOURS, CLASSMATES] = [100, 2000];
/**
 * Without free file handles, no file could be read, and nobody come in. Should many more go at one moment, all others would
 * wait.
 */
const MOST_OPEN = Math.min(FILE_HANDLES / 2, 5000);

/**
 * Strangers could fill the memory with what they send, and take all file handles: when there is too much or too many, the
 * worst go.
 */
export function makeRoom(all: Connection[]) {
  for (const connection of all) connection.look();
  let held = all.reduce((sum, connection) => sum + connection.held, 0);
  let open = all.length;
  const isRoom = () => held <= MOST && open <= MOST_OPEN;
  if (isRoom()) return;

  // All strangers of a house count together, and a player wherever they come from.
  const groups = new Map<unknown, number>();
  for (const { player, house, held } of all)
    groups.set(player ?? house, (groups.get(player ?? house) ?? 0) + held);
  const burdenOf = ({ burden, held, house, player, isNearPlayers }: Connection) => {
    const near = groups.get(player ?? house) ?? 0;
    const isClass = isNearPlayers && (near <= MOST_PLAYED || held < 2 * QUESTION);
    return isClass ? burden / PLAYED + near / CLASSMATES : burden + near / NEIGHBOURS;
  };
  const worst = all
    .map((connection) => ({ connection, burden: burdenOf(connection) }))
    .sort((one, other) => other.burden - one.burden);
  for (const { connection } of worst) {
    if (isRoom()) return;
    held -= connection.held;
    open--;
    connection.end();
  }
}
