import type { Screens } from '../../app/openScreen';

export const screens = {
  AirshipGame: {
    set: 'airship',
    load: async () => (await import('./airship/AirshipGame')).AirshipGame,
  },
  BingoGame: {
    set: 'bingogame',
    load: async () => (await import('./bingo/BingoGame')).BingoGame,
  },
  BigGunGame: {
    set: 'biggun',
    load: async () => (await import('./bigGun/BigGunGame')).BigGunGame,
  },
  FishGame: {
    set: 'fishgame',
    load: async () => (await import('./whale/FishGame')).FishGame,
  },
  FishingGame: {
    set: 'fishing',
    load: async () => (await import('./fishing/FishingGame')).FishingGame,
  },
  JumpGridGame: {
    set: 'jumpgrid',
    load: async () => (await import('./jumpGrid/JumpGridGame')).JumpGridGame,
  },
  LetterGameView: {
    set: 'lettergame',
    load: async () => (await import('./letterOrder/LetterGameView')).LetterGameView,
  },
  LetterSoundView: {
    set: 'lettersound',
    load: async () => (await import('./letterSound/LetterSoundView')).LetterSoundView,
  },
  DragonEggGame: {
    set: 'dragonegg',
    load: async () => (await import('./dragonEgg/DragonEggGame')).DragonEggGame,
  },
  MatchGameView: {
    set: 'matchgame',
    load: async () => (await import('./match/MatchGameView')).MatchGameView,
  },
  ParachuteGame: {
    set: 'parachute',
    load: async () => (await import('./parachute/ParachuteGame')).ParachuteGame,
  },
  ZooGame: {
    set: 'zoo',
    load: async () => (await import('./zoo/ZooGame')).ZooGame,
  },
  RunningGameView: {
    set: 'runninggame',
    load: async () => (await import('./cave/RunningGameView')).RunningGameView,
  },
  RaceGame: {
    set: 'race',
    load: async () => (await import('./race/RaceGame')).RaceGame,
  },
  UfoGame: {
    set: 'ufo',
    load: async () => (await import('./ufo/UfoGame')).UfoGame,
  },
} satisfies Screens;
