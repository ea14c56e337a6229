/** Small texts that outlive a run: the browser's local storage, or a map where there is none. */
export const storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'> =
  browserStorage() ?? memory();

/** A page with blocked cookies refuses even the look at its storage. */
function browserStorage() {
  try {
    return typeof document === 'undefined' ? undefined : window.localStorage;
  } catch {
    return undefined;
  }
}

function memory() {
  const texts = new Map<string, string>();
  return {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => void texts.set(key, String(text)),
    removeItem: (key: string) => void texts.delete(key),
    clear: () => texts.clear(),
  };
}
