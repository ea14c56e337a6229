/** The colours and fonts of the game's look. */
export const COLOR = {
  dark: '#6b3d12',
  soft: '#a8743c',
  white: '#ffffff',
  page: '#fffaf0',
  cream: '#ffe7b8',
  edge: '#c57d33',
  wrong: '#e5483b',
  right: '#3f9c24',
  warn: '#f00637',
};

export const FONT = {
  /** Titles, buttons, numbers. */
  title: 'YouSheBiaoTiHei',
  /** Everything that is read. */
  text: 'SimHei',
  /** English words to learn, and their sounds in symbols. */
  word: 'Arial',
  /** English words that players put together, so that each letter takes the same room. */
  letters: 'consola',
  /** English words to copy by hand. */
  hand: 'handwriting',
} as const;

/** Tones of buttons: orange for the way on, green for yes and again, blue for other ways. */
export const TONE = {
  orange: { skin: 'img/dialog/yellowBtn.png', edge: '#b5600a' },
  green: { skin: 'img/dialog/greenbtn.png', edge: '#2f7d19' },
  blue: { skin: 'img/dialog/bluebtn.png', edge: '#175bb0' },
};

export type Tone = keyof typeof TONE;
