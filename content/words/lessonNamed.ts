import { readLessons } from './read';
import type { Word } from './Word';

/** The words of one file of `lessons/`, finished or not. */
export async function lessonNamed(name: string): Promise<Word[]> {
  const texts: Record<string, string> = await import(`./lessons/${name}.ts`);
  return readLessons(Object.values(texts).join('\n'));
}
