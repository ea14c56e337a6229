interface Learnt {
  PassFlag: number | string;
}

export const isPassed = ({ PassFlag }: Learnt) => Number(PassFlag) === 1;

/** What a player who has done this one learns next. What was left out before comes last. */
export function nextOpen<Each extends Learnt>(
  all: readonly Each[],
  done: Each,
  isDone: (each: Each) => boolean = isPassed,
) {
  const place = all.indexOf(done) + 1;
  return [...all.slice(place), ...all.slice(0, place)].find((each) => !isDone(each));
}
