/** 7 as "07". */
export const twoDigits = (part: number) => String(part).padStart(2, '0');

/** "2025-03-03", in local time. */
export const dayText = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/** "2025-03-03 09:05:07", in local time. */
export const dateText = (date: Date) =>
  `${dayText(date)} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')}`;
