import { page } from '../page';
import { tryOnce } from './download';

/**
 * A file has gone that `list` named when the game was opened. If the list names it no more, the game was renewed since,
 * and the page tells so; else nobody has this file, and a new page would lack it, too.
 */
export async function lookForRenewal(list: string, file: string) {
  const now = await tryOnce(list, 'no-cache').catch(() => undefined);
  if (now && !new TextDecoder().decode(now).includes(file)) page.emit('renewed');
}
