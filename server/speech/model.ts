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

/** How long a frame is, in seconds. */
export const WINDOW = 0.0256;
/** Seconds from one frame to the next. */
export const HOP = 0.01;
/** How many bands of tones a frame is told by. */
export const BANDS = 25;
/** The bands lie between `LOWEST` and `HIGHEST`, in hertz. */
export const LOWEST = 130;
export const HIGHEST = 6800;

/** How many numbers tell the shape of a frame. */
export const SIZE = 13;
/** Evens out how far the numbers of a shape spread: the higher ones hardly would. */
export const LIFTER = 22;

/** A frame is judged by its shape, by how that changes, and by how the change changes, each apart. */
export const VIEWS = 3;
/** How many densities tell a phone in each view. */
export const DENSITIES = 128;
