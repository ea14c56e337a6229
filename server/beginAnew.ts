/** Whoever was needed for many, as judges, has gone after ten minutes. */
const REST_MS = 15 * 60_000;
/** In bytes. A new game takes 0.6 GB, and hardly more once a class has left. */
const MUCH = 800 << 20;

/**
 * What thousands of visitors took is free again, but in pieces between things that stay, and Linux gets those back only from
 * a process that ends. So a game that nobody plays begins anew after a rush. Who comes meanwhile waits for some seconds.
 */
export function beginAnewAfterRush(
  game: { isPlayed(): boolean; close(): Promise<void> },
  { rest = REST_MS, much = MUCH } = {},
) {
  // One that only has very many accounts would begin anew again and again, also while nobody comes.
  let wasPlayed = false;
  const looking = setInterval(async () => {
    const isPlayed = game.isPlayed();
    wasPlayed ||= isPlayed;
    if (!process.connected || isPlayed || !wasPlayed || process.memoryUsage.rss() < much) return;
    clearInterval(looking);
    await game.close();
    process.send?.('anew', () => process.exit(0));
  }, rest).unref();
}
