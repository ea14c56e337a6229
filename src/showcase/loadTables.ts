/*
 * Loads the 'login' resources and a font, takes the packed tables, then fetches the story. The
 * steps run strictly in turn, and the promise resolves after `storyData` is set.
 */
import { ResConfig } from '../app/ResConfig';
import { Tool } from '../app/Tool';
import { GameData } from '../core/GameData';
import { atOnce, takePackedTables } from '../core/packedTables';
import { load } from '../engine/load/load';

/** What the loading screen and the hub have brought before any other screen opens. */
export async function loadTables() {
  const files = [
    ...atOnce(ResConfig.getResByName('login') ?? []),
    { url: ['font/consola.ttf'], type: 'font' } as const,
  ];
  await new Promise<void>((ready) => load(files, { done: () => ready() }));
  // Stands after the wait, when the files above have been loaded.
  takePackedTables();
  await new Promise<void>((ready) =>
    Tool.loadWithProgress<typeof GameData.storyData>('json/story.json', (story) => {
      GameData.storyData = story;
      ready();
    }),
  );
}
