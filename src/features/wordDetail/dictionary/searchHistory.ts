import { storage } from '../../../core/storage';

const KEY = 'searchHistory';

/** Words that were looked up on this device with what they mean, the first one first. */
export class SearchHistory {
  private readonly found = new Map<string, string>(readStored());

  get words() {
    return [...this.found].map(([Word, Cn]) => ({ Word, Cn }));
  }

  /** A word that is there already keeps its place. */
  add(word: string, meaning: string) {
    if (this.found.has(word)) return;
    this.found.set(word, meaning);
    this.store();
  }

  remove(word: string) {
    this.found.delete(word);
    this.store();
  }

  clear() {
    this.found.clear();
    storage.removeItem(KEY);
  }

  private store() {
    storage.setItem(KEY, JSON.stringify(Object.fromEntries(this.found)));
  }
}

/** A text that can't be read counts as an empty history. */
function readStored(): [string, string][] {
  try {
    const stored: unknown = JSON.parse(storage.getItem(KEY) ?? '{}');
    const entries = Object.entries(stored ?? {});
    return entries.every(([, meaning]) => typeof meaning === 'string') ? entries : [];
  } catch {
    return [];
  }
}
