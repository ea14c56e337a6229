const SMALL_PETS: Record<number, string> = {
  3000: 'spine_118_01',
  3001: 'spine_111_01',
  3002: 'spine_133_01',
  3050: 'spine_110_01',
  3051: 'spine_112_01',
  3052: 'spine_141_01',
  3053: 'spine_152_01',
  3054: 'spine_108_01',
  3055: 'spine_136_01',
  3056: 'spine_109_01',
  3150: 'spine_110_02',
  3151: 'spine_112_02',
  3152: 'spine_141_02',
  3153: 'spine_152_02',
  3154: 'spine_108_02',
  3155: 'spine_136_02',
  3156: 'spine_109_02',
  3252: 'spine_141_03',
  3253: 'spine_152_03',
  3255: 'spine_136_03',
};

/** Figures of what the player owns. */
export const looks = {
  /** The skeleton of a small pet. Its last digits are the stage of growth. */
  getMochongSkById: (propId: number | string): string | undefined => SMALL_PETS[Number(propId)],

  /** Wings have two ids; the higher one names their animation. */
  getWingsById: (wingId: number | string) =>
    Number(wingId) >= 4000 ? Number(wingId) : Number(wingId) - 1000,
};
