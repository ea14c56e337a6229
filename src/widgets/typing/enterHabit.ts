import { wallClock } from '../../engine/time/clock';

const HABIT = 1000;

/**
 * Many players end every word with Enter. Until this time, counted from when the next word can be typed, theirs still
 * belongs to the word before and doesn't give up the new one.
 */
export const afterHabit = () => wallClock.now() + HABIT;
