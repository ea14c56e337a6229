import { basename, dirname } from 'node:path';
import { afterAll, vi } from 'vitest';
import { plainSigns, readText } from '../../content/readText';
import * as lessonFiles from '../../content/words/lessonFiles';

/** The files of all lessons: the folder of the island, the name, and the text. */
export type Files = [folder: number, name: string, text: string][];

export const today: Files = lessonFiles
  .lessonFiles()
  .map((file) => [Number(dirname(file).at(-1)), basename(file), readText(file)]);

/** All that is imported from now on knows these lessons alone. */
function teach(files: Files) {
  vi.resetModules();
  const inOrder = new Intl.Collator('en', { numeric: true }).compare;
  const texts = new Map(files.map(([folder, name, text]) => [`${folder}/${name}`, text]));
  const lessonsOf = (island: number) =>
    [...texts.keys()].filter((file) => file.startsWith(`${island}/`)).sort(inOrder);
  vi.doMock('../../content/words/lessonFiles', () => ({
    ...lessonFiles,
    lessonsOf,
    lessonFiles: () => lessonFiles.islands.flatMap(lessonsOf),
  }));
  vi.doMock('../../content/readText', () => ({
    plainSigns,
    readText: (file: string) => texts.get(file) ?? readText(file),
  }));
}

/** The rules as they are with these lessons. */
export async function serverWith(files: Files) {
  teach(files);
  return {
    ...(await import('../../content/words')),
    ...(await import('../../content/words/books')),
    ...(await import('../../content/words/levels')),
    ...(await import('../../server/player/finish')),
    ...(await import('../../server/player/upToDate')),
    ...(await import('../../server/rules/bookChests')),
    ...(await import('../../server/rules/drills')),
    ...(await import('../../server/rules/offered')),
    ...(await import('../../server/rules/passes')),
    ...(await import('../../server/rules/progress')),
    ...(await import('../../server/rules/shelf')),
  };
}

/** The server as it starts with these lessons, and who plays there. */
export async function gameWith(files: Files) {
  teach(files);
  return {
    ...(await import('../../server/areas')),
    ...(await import('../../server/socket/Refusal')),
    ...(await import('../../src/net/protocol')),
    ...(await import('./client')),
    ...(await import('./traveller')),
  };
}
export type Server = Awaited<ReturnType<typeof serverWith>>;

afterAll(() => vi.doUnmock('../../content/readText'));
