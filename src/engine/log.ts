const told = new Set<string>();

/** One line in the log for what is missing or broken; the game goes on. The same line comes once. */
export function warn(line: string) {
  if (told.has(line)) return;
  told.add(line);
  console.warn(line);
}
