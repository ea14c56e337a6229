const two = (part: number) => String(part).padStart(2, '0');

/** "2025-03-03 09:05:07", in local time. */
export const dateText = (date: Date) =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${clockText(date)}`;

const clockText = (date: Date) => [date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':');
