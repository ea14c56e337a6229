/*
 * A table from the name of each screen or dialog to what opening it needs: a loader, and for some
 * entries a `set` name and the screens it leads to. Each loader imports its module dynamically, so
 * that code is fetched only when the loader first runs. `satisfies` checks the shape yet keeps the
 * exact keys and parameter types.
 */
import type { Screens } from '../../app/openScreen';
import { progress } from '../../core/progress';

export const screens = {
  WorldMap: {
    set: 'worldmap',
    leadsTo: ['WorldIsland'],
    load: async () => (await import('./WorldMap')).WorldMap,
  },
  WorldIsland: {
    // The default is read at each call without an island, not once at load: with 3 chosen it gives
    // "island3".
    set: (island = progress.chosen) => `island${island}`,
    leadsTo: ['WordStudyModeDialog', 'ListenAndPick'],
    load: async () => (await import('./island/WorldIsland')).WorldIsland,
  },
  SevenIsland: {
    set: 'deepSea',
    load: async () => (await import('./deepSea/SevenIsland')).SevenIsland,
  },
  LevelSelectView: {
    set: 'deepSea',
    leadsTo: ['ListenAndPick'],
    load: async () => (await import('./deepSea/LevelSelectView')).LevelSelectView,
  },
  WorldMapView: {
    set: 'worldmap',
    load: async () => (await import('./classic/WorldMapView')).WorldMapView,
  },
  SmallLevelView: {
    set: (island: number) => `levelMap${island}`,
    leadsTo: ['LevelModelDialog'],
    load: async () => (await import('./classic/SmallLevelView')).SmallLevelView,
  },
  LevelModelDialog: {
    set: 'levelModes',
    leadsTo: ['NewWordStudyDialog'],
    load: async () => (await import('./classic/LevelModelDialog')).LevelModelDialog,
  },
  IslandConfirmDialog: {
    load: async () => (await import('./IslandConfirmDialog')).IslandConfirmDialog,
  },
  AddLiveDialog: { load: async () => (await import('./AddLiveDialog')).AddLiveDialog },
} satisfies Screens;
