/** How a word mode goes on the way back: a quick second tap must not reach the button of the screen below. */
export const FADE = { scale: 1, ms: 250, ease: 'quadIn' } as const;
