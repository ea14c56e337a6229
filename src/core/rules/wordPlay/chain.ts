/** What the buttons of the result dialog call the next exercise. */
const MODES: Record<string, number> = {
  词译模式练习: 7,
  抄写模式练习: 3,
  拼写模式练习: 1,
  听写模式练习: 2,
  朗读模式练习: 4,
};

/** The word mode that a pressed label asks for; nothing when the player just leaves. */
export const modeOfLabel = (label: string, current: number): number | undefined =>
  label === '再次挑战' ? current : MODES[label];
