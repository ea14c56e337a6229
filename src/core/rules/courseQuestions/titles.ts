/** The answer itself is said, so that other answers may stand beside it. */
export const saysAnswer = (title: string): boolean => title.includes('听音');

/** "听音填空:r__n" shows "r__n"; other titles have no gap. */
export const gapOf = (title: string): string | undefined =>
  title.includes('听音填空') ? title.slice(title.indexOf(':') + 1) : undefined;

/** "r__n" and "ai" are "rain". */
export const fillGap = (gap: string, letters: string): string => gap.replace('__', letters);

/** "听单词，选组合|pet" shows the text before the line, and says "pet". */
export function shownAndSaid(title: string): { shown: string; said?: string } {
  const [shown, said] = title.split('|');
  return { shown, said };
}

/** "找出有 ai 的单词" is about "ai", which can be said to players who don't read yet. */
export const namedIn = (title: string): string | undefined => /[a-z]+/i.exec(title)?.[0];
