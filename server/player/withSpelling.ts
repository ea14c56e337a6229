import { either } from '../rules/passes';
import { spelledNow } from '../rules/spelledAnew';
import type { Player } from './Player';

/** Words stand in a row, behind a series, or before a mode: "cat|hat|dog", "分类 cat", "cat-7". */
const WORD = /(?<=^|\||^[一-鿿]+ )[^|一-鿿]+?(?=$|\||-\d$)/g;

function respelled(kept: unknown): unknown {
  if (typeof kept === 'string') return kept.replace(WORD, spelledNow);
  if (Array.isArray(kept)) return kept.map(respelled);
  if (!kept || typeof kept !== 'object') return kept;
  const now: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(kept)) {
    const [name, next] = [key.replace(WORD, spelledNow), respelled(value)];
    const before = now[name];
    // Modes that an older server has kept once more under the old spelling.
    now[name] = typeof before === 'string' && typeof next === 'string' ? either(before, next) : next;
  }
  return now;
}

/** All that is kept by word goes on under the spelling that the word has now. Only players may be called as they like. */
export const withSpelling = (player: Player) => ({ ...(respelled(player) as Player), name: player.name });
