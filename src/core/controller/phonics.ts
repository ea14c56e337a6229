import { GameData } from '../GameData';
import { symbolVideos } from '../rules/symbolVideos';

const TYPE_COLORS: Record<string, string> = {
  辅音: '#4c66a3',
  元音: '#ce5b58',
  组合音: '#8b5cdc',
  省略音: '#93979a',
};
const ORDINARY = '#434343';

/** The colours of letters, by class from 1 on. */
const COLORS = ['#296da4', '#7a1680', '#113858', '#a02222', '#ec1d1c', '#a77f14', '#5c5c5c', '#106d10'];

const ofClass = (colorType: number) => ({ color: COLORS[colorType - 1], colorType });
const [OTHER, SILENT, GREEN] = [6, 7, 8];

const alike = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** How letters and their sounds are shown and taught. */
export const phonics = {
  getColorForType: (soundType?: string) => TYPE_COLORS[soundType ?? ''] ?? ORDINARY,

  /** The colour of letters that make this sound. Nothing while the table isn't loaded. */
  getPhonicsColorData(letters: string, symbol: string, colorType = -1) {
    if (colorType === OTHER || colorType === GREEN) return ofClass(colorType);
    if (!symbol) return ofClass(SILENT);
    if (!GameData.PhonicsColorConfig) return undefined;
    const row = GameData.PhonicsColorConfig.find(
      (row) => alike(row.symbol, symbol) && alike(row.phonics, letters),
    );
    return row ? { ...row, colorType: COLORS.indexOf(row.color) + 1 } : ofClass(OTHER);
  },

  /** The video of a symbol between slashes. */
  getVideoUrlByPhonics: (text: string) => symbolVideos.find(({ phonetic }) => `/${phonetic}/` === text),
};
