/*
 * Maps the screen name of each mini game to what opening it needs: the preload set from its record
 * and a function that fetches its code. The imports sit inside functions, so a game's module is
 * asked for when its function is called, not when this table is built.
 */
import type { Screens } from '../../app/openScreen';
import { type GameScreen, gameRecords } from '../../core/tables/miniGames';
import type { SetName } from '../../core/tables/preloadSets';

/** The code of each game. */
const load = {
  AirshipGame: async () => (await import('./airship/AirshipGame')).AirshipGame,
  BigGunGame: async () => (await import('./bigGun/BigGunGame')).BigGunGame,
  BingoGame: async () => (await import('./bingo/BingoGame')).BingoGame,
  DragonEggGame: async () => (await import('./dragonEgg/DragonEggGame')).DragonEggGame,
  FishGame: async () => (await import('./fish/FishGame')).FishGame,
  FishingGame: async () => (await import('./fishing/FishingGame')).FishingGame,
  JumpGridGame: async () => (await import('./jumpGrid/JumpGridGame')).JumpGridGame,
  LetterGameView: async () => (await import('./letterGame/LetterGameView')).LetterGameView,
  LetterSoundView: async () => (await import('./letterSound/LetterSoundView')).LetterSoundView,
  MatchGameView: async () => (await import('./match/MatchGameView')).MatchGameView,
  ParachuteGame: async () => (await import('./parachute/ParachuteGame')).ParachuteGame,
  RaceGame: async () => (await import('./race/RaceGame')).RaceGame,
  RunningGameView: async () => (await import('./running/RunningGameView')).RunningGameView,
  UfoGame: async () => (await import('./ufo/UfoGame')).UfoGame,
  ZooGame: async () => (await import('./zoo/ZooGame')).ZooGame,
} satisfies Record<GameScreen, Screens[string]['load']>;

type Load = typeof load;

/**
 * A new game needs a loader above and a record in gameRecords. The loaders are checked against
 * GameScreen, but the cast keeps the compiler from noticing an absent record. If two records name
 * one screen, the later wins.
 */
export const screens = Object.fromEntries(
  gameRecords.map(({ screen, source }) => [screen, { set: source, load: load[screen] }]),
) as { [Name in keyof Load]: { set: SetName; load: Load[Name] } };
