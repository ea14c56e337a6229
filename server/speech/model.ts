/**
 * How the model of the phones was learnt. Whoever listens in another way understands nothing, so a change here needs another
 * `phones.bin`, which `scripts/hearing/takePhones.ts` makes.
 */

/** Everything that can be told apart, in the order of the model. The first two are noises and talk. */
export const PHONES =
  '+NSN+ +SPN+ AA AE AH AO AW AY B CH D DH EH ER EY F G HH IH IY JH K L M N NG OW OY P R S SH SIL T TH UH UW V W Y Z ZH'.split(
    ' ',
  );
export const SILENCE = PHONES.indexOf('SIL');
/** Each phone has a beginning, a middle and an end. */
export const STATES = 3;

/** It hears frames of so many seconds, */
export const WINDOW = 0.0256;
/** one after so many seconds, */
export const HOP = 0.01;
/** in so many bands */
export const BANDS = 25;
/** between these tones, in hertz. */
export const LOWEST = 130;
export const HIGHEST = 6800;

/** So many numbers tell the shape of a frame. */
export const SIZE = 13;
/** Evens out the spread of the higher ones. */
export const LIFTER = 22;

/** Shape, change, and change of the change are judged apart, */
export const VIEWS = 3;
/** each by so many densities of each phone. */
export const DENSITIES = 128;
