import { twoDigits } from '../../../net/dateText';

const CELLS = 42;
const WEEK = 7;

export interface Month {
  year: number;
  /** From 1 to 12. */
  month: number;
}

/** "2026-03", as servers ask for it. */
export const monthText = ({ year, month }: Month) => `${year}-${twoDigits(month)}`;

export function monthAfter({ year, month }: Month, months: number): Month {
  const count = 12 * year + month - 1 + months;
  return { year: Math.floor(count / 12), month: (count % 12) + 1 };
}

/** Six weeks from a Monday on: the days of the month as "2026-03-01", nothing for days of other months. */
export function daysOf({ year, month }: Month): (string | undefined)[] {
  const first = (new Date(Date.UTC(year, month - 1, 1)).getUTCDay() + WEEK - 1) % WEEK;
  const length = new Date(Date.UTC(year, month, 0)).getUTCDate();
  return Array.from({ length: CELLS }, (_, i) => {
    const day = i - first + 1;
    return day > 0 && day <= length ? `${monthText({ year, month })}-${twoDigits(day)}` : undefined;
  });
}
