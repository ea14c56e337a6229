/** Names that hold the asked one come first, then names that look like it. */
export function likeNames(asked: string, names: string[], most: number) {
  const pairs = pairsOf(asked);
  // Shared pairs give 0 to 1, and holding the asked name adds to that: for "cat", "cat-face" gets
  // 1 + 2 * 4 / (9 + 4), about 1.62.
  const likeness = (name: string) => {
    const its = pairsOf(name);
    const shared = [...its].filter((pair) => pairs.has(pair)).length;
    const held = name.split('-').includes(asked) ? 1 : name.includes(asked) ? 0.5 : 0;
    return held + (2 * shared) / (its.size + pairs.size);
  };
  return names
    .map((name) => ({ name, like: likeness(name) }))
    .filter(({ like }) => like > 0.45)
    .sort((a, b) => b.like - a.like)
    .slice(0, most)
    .map(({ name }) => name);
}

/**
 * "cat" gives -c, ca, at and t-, so both ends of a name count too.
 */
const pairsOf = (name: string) => new Set([...`-${name}`].map((letter, i) => letter + (name[i] ?? '-')));
