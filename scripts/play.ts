import { serve } from './serve';

try {
  const game = await serve(Number(process.env.PORT) || 8700, { live: true });
  console.log(`词屿 is ready: ${game.address}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, () => game.close().then(() => process.exit(0)));
} catch (error) {
  console.error(error);
  process.exit(1);
}
