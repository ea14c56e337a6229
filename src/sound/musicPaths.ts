/** Background music that comes with the game. */
export const MusicEnum = {
  Mall: 'sound/bgm/商城背景音乐.mp3',
  Finger: 'sound/bgm/指法练习背景音乐.mp3',
  Big_Home: 'sound/bgm/主页面背景音乐.mp3',
  Big_1: 'sound/bgm/魔法森林岛屿放大配乐.mp3',
  Big_2: 'sound/bgm/管道城岛屿放大配乐.mp3',
  Big_3: 'sound/bgm/冰雪岛岛屿放大配乐.mp3',
  Big_4: 'sound/bgm/宝藏岛岛屿放大配乐.mp3',
  Big_5: 'sound/bgm/瀑布岛岛屿放大配乐.mp3',
  Big_6: 'sound/bgm/迷之水底城岛屿放大配乐.mp3',
  Big_7: 'sound/bgm/海底深渊岛屿放大配乐.mp3',
  /** All of the phonics course, and its games when they are over. */
  Spell: 'sound/bgm/spellbgm.mp3',
  Pk: 'sound/bgm/pk_bgm.mp3',
};

/** Effects on the content server. */
export const SoundEnum = {
  Pet_Evo: '/assets/sounds/others/宠物进化音效.wav',
  Finger_Bomb: '/assets/sounds/others/指法练习爆炸音效.wav',
};

/** Music of the opening story, on the content server. */
export const PrologueEnum = {
  Prologue_48: '/assets/sounds/others/阿莫克洛魔法.mp3',
};

/** Islands 1 to 7 have music of their own. */
export const islandMusic = (island: number | string) =>
  (MusicEnum as Record<string, string | undefined>)[`Big_${island}`];
