/**
 * What the word sounds like is quoted before the tip says so: “马克杯”的“马克”就是照着 mug 的读音来的. Anything else in
 * quotes is a meaning or what somebody says.
 */
export const soundsLike = (tip: string) => tip.match(/“([^”]*)”[^“]*(?:的读音|读音相近|听起来)/)?.[1];

/** A tip without English letters only says the sound in Chinese; most others are about spelling or use. */
export const tipName = (tip: string): '谐音' | '助记' =>
  soundsLike(tip) || !/[a-z]/i.test(tip) ? '谐音' : '助记';
