import type { Piece } from '../music';

/** The music by the names of its files. All of it keeps to the white keys, as the effects do. */
export const PIECES: Record<string, Piece> = {
  // The hub: a sunny morning among the isles.
  主页面背景音乐: {
    step: 0.27,
    lead: 'flute',
    style: 'stroll',
    a: [
      'C A F G C A G C',
      `E5 - G5 - C6 - G5 - | A5 - G5 E5 C5 - - - | F5 - A5 - G5 - F5 - | D5 - E5 - D5 - - - |
       E5 - G5 - C6 - G5 - | A5 - G5 E5 C5 - E5 - | F5 - D5 - G5 - F5 D5 | C5 - - - - - . .`,
    ],
    b: ['F E D G', 'A5 - - G5 A5 - C6 - | B5 - G5 - E5 - - - | F5 - - E5 F5 - A5 - | G5 - A5 - B5 - G5 -'],
    form: 'ABB',
  },
  loginbgm: {
    step: 0.3,
    lead: 'bell',
    style: 'flow',
    a: ['C G A F', 'G5 - - E5 G5 - C6 - | B5 - - G5 D5 - - - | C6 - - A5 E5 - A5 - | A5 - G5 F5 C5 - - -'],
    b: ['F C D G', 'A5 - C6 - A5 - F5 - | G5 - - E5 C5 - - - | D5 - F5 - A5 - F5 - | G5 - - - D5 - G5 -'],
    form: 'AABB',
  },

  // The islands.
  魔法森林岛屿放大配乐: {
    step: 0.28,
    lead: 'flute',
    style: 'bounce',
    a: ['A F C G', 'E5 - A5 - B5 C6 B5 A5 | C6 - A5 - F5 - - - | G5 - E5 - C5 E5 G5 E5 | D5 - - B4 D5 - - -'],
    b: ['F G E A', 'A5 - F5 A5 C6 - A5 - | B5 - G5 B5 D6 - B5 - | G5 - E5 G5 B5 - G5 - | A5 - - E5 A5 - - -'],
  },
  管道城岛屿放大配乐: {
    step: 0.24,
    lead: 'marimba',
    style: 'bounce',
    a: ['C C F G', 'C5 . E5 . G5 . E5 . | C5 E5 G5 C6 G5 . . . | A5 . F5 . C5 . F5 . | G5 . D5 . B4 . . .'],
    b: ['A E F G', 'A5 . E5 . A5 . C6 . | B5 . G5 . E5 . . . | A5 F5 C5 F5 A5 . C6 . | B5 . G5 . D5 . G5 .'],
  },
  冰雪岛岛屿放大配乐: {
    step: 0.3,
    lead: 'bell',
    style: 'flow',
    a: ['C E F C', 'G5 - E6 - D6 - C6 - | B5 - - - G5 - - - | A5 - C6 - A5 - F5 - | G5 - - - - - E5 -'],
    b: ['A E D G', 'C6 - - B5 A5 - E5 - | G5 - - - B5 - - - | A5 - - F5 D5 - F5 - | G5 - - - - - . .'],
  },
  宝藏岛岛屿放大配乐: {
    step: 0.2,
    lead: 'horn',
    style: 'jig',
    a: ['A G A E', 'A5 - B5 C6 - A5 | B5 - G5 D5 - G5 | A5 - E5 C5 - E5 | G5 - E5 B4 - -'],
    b: ['C G F E', 'C6 - G5 E5 - G5 | B5 - G5 D5 - G5 | A5 - F5 C5 - F5 | E5 - G5 B5 - -'],
    form: 'AABAAB',
  },
  瀑布岛岛屿放大配乐: {
    step: 0.27,
    lead: 'harp',
    style: 'flow',
    a: ['F C D G', 'A5 - C6 - F5 - A5 - | G5 - E5 - C5 - - - | F5 - A5 - D6 - C6 A5 | B5 - G5 - D5 - - -'],
    b: ['A F C G', 'E5 - A5 - C6 - B5 A5 | A5 - F5 - C5 - F5 - | E5 - G5 - C6 - G5 - | D5 - G5 - B5 - - -'],
  },
  迷之水底城岛屿放大配乐: {
    step: 0.3,
    lead: 'flute',
    style: 'deep',
    a: ['A F D E', 'A4 - - - C5 - E5 - | F5 - - - C5 - - - | D5 - - - F5 - A5 - | G5 - - - E5 - - -'],
    b: ['F G A A', 'C5 - F5 - A5 - - - | B4 - D5 - G5 - - - | C5 - E5 - A5 - G5 E5 | A5 - - - - - . .'],
  },
  海底深渊岛屿放大配乐: {
    step: 0.3,
    lead: 'horn',
    style: 'deep',
    a: ['A D A E', 'A4 - E5 - - - D5 C5 | D5 - - - A4 - - - | C5 - E5 - A5 - E5 - | G5 - - - B4 - - -'],
    b: ['F C D E', 'A5 - - G5 F5 - C5 - | E5 - G5 - C5 - - - | F5 - - E5 D5 - A4 - | E5 - - - B4 - E5 -'],
  },

  // Places to come back to.
  商城背景音乐: {
    step: 0.25,
    lead: 'marimba',
    style: 'stroll',
    a: ['C A D G', 'G5 - E5 G5 - E5 C5 - | A5 - - E5 C5 - E5 - | F5 - D5 F5 - A5 F5 - | G5 - - D5 B4 - D5 -'],
    b: ['F E D G', 'A5 . A5 . C6 - A5 - | G5 . G5 . B5 - G5 - | F5 . F5 . A5 - F5 - | D5 - G5 - B5 - - -'],
  },
  house_bgm: {
    step: 0.22,
    lead: 'harp',
    style: 'waltz',
    a: ['C E F G', 'G5 - E5 - C5 - | B5 - G5 - E5 - | A5 - - - F5 - | D5 - - - G5 -'],
    b: ['A F D G', 'C6 - A5 - E5 - | A5 - F5 - C5 - | F5 - D5 - A5 - | B5 - - - D5 -'],
    form: 'AABAAB',
  },
  card_book: {
    step: 0.29,
    lead: 'bell',
    style: 'flow',
    a: ['F G E A', 'C6 - - A5 F5 - - - | D6 - - B5 G5 - - - | B5 - - G5 E5 - - - | C6 - A5 - E5 - - -'],
    b: ['D G C C', 'A5 - - F5 D5 - F5 - | B5 - - G5 D5 - G5 - | E5 - G5 - C6 - - - | G5 - - - E5 - . .'],
  },

  // Lessons and games.
  指法练习背景音乐: {
    step: 0.23,
    lead: 'marimba',
    style: 'bounce',
    a: [
      'C F C G',
      'C5 E5 G5 E5 C6 - G5 - | A5 F5 A5 C6 A5 - F5 - | G5 E5 C5 E5 G5 - E5 - | D5 G5 B5 G5 D5 - - -',
    ],
    b: [
      'A E F G',
      'A5 - C6 A5 E5 - A5 - | G5 - B5 G5 E5 - G5 - | F5 - A5 F5 C5 - F5 - | G5 - A5 - B5 - D6 -',
    ],
  },
  spellbgm: {
    step: 0.26,
    lead: 'marimba',
    style: 'stroll',
    a: ['C F G C', 'C5 . C5 . G5 - E5 - | F5 . F5 . A5 - F5 - | G5 . G5 . B5 - D5 - | E5 - C5 - C5 - . .'],
    b: ['A F D G', 'E5 - A5 - C6 - A5 - | F5 - A5 - C6 - - - | D5 - F5 - A5 - F5 - | G5 - D5 - G5 - - -'],
  },
  card_game: {
    step: 0.26,
    lead: 'pizzicato',
    style: 'stroll',
    a: ['A E F G', 'A4 . C5 . E5 . C5 . | B4 . E5 . G5 . . . | A4 . C5 . F5 . C5 . | B4 . D5 . G5 . . .'],
    b: ['F C D E', 'C5 - F5 - A5 . F5 . | C5 - E5 - G5 . . . | D5 - F5 - A5 . F5 . | E5 - G5 - B5 . . .'],
  },
  pk_bgm: {
    step: 0.21,
    lead: 'horn',
    style: 'chase',
    a: [
      'A F C G',
      'A5 - E5 A5 - E5 A5 C6 | A5 - F5 A5 - F5 C5 - | G5 - E5 G5 - C6 G5 - | B5 - G5 D5 - G5 B5 -',
    ],
    b: ['D A F G', 'D5 - F5 - A5 - F5 - | E5 - A5 - C6 - A5 - | F5 - A5 - C6 - A5 - | G5 - B5 - D6 - - -'],
  },
  boss_bgm: {
    step: 0.21,
    lead: 'horn',
    style: 'chase',
    a: ['A F D E', 'E5 E5 . E5 A5 - - - | F5 F5 . F5 A5 - - - | D5 D5 . F5 A5 - F5 - | E5 - G5 - B5 - - -'],
    b: ['A G F E', 'C6 - - A5 E5 - A5 - | B5 - - G5 D5 - G5 - | A5 - - F5 C5 - F5 - | G5 - E5 - B4 - - -'],
  },
};

/** Files outside the folder of the music, and the piece that each plays. */
export const SAME_PIECE: Record<string, keyof typeof PIECES> = {
  'sounds/others/阿莫克洛魔法.mp3': '海底深渊岛屿放大配乐',
};
