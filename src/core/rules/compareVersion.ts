/** -1, 0 or 1 as the first of two versions is lower, equal or higher. Missing parts count as 0: 1.16 is 1.16.0. */
export function compareVersion(first: string, second: string) {
  const [one, other] = [first, second].map((version) => version.split('.'));
  for (let at = 0; at < Math.max(one.length, other.length); at++) {
    const difference = Number.parseInt(one[at] || '0', 10) - Number.parseInt(other[at] || '0', 10);
    if (difference) return Math.sign(difference);
  }
  return 0;
}
