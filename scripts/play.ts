/** The game on this machine: its page, its content and its server, all on one address. */
import { createServer } from 'node:http';
import { createServer as createVite } from 'vite';
import { createGameServer } from '../server/main';

const port = Number(process.env.PORT) || 8700;
const http = createServer();
const game = await createGameServer();
const vite = await createVite({ server: { middlewareMode: true, hmr: { server: http } }, appType: 'spa' });

http.on('request', (request, response) => {
  if (!game.handle(request, response)) vite.middlewares(request, response);
});
http.on('upgrade', (request, socket, head) => {
  game.upgrade(request, socket, head);
});
http.on('error', (error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE';
  console.error(
    taken
      ? `Port ${port} is in use. Stop what runs there, or start with another: PORT=8701 npm start`
      : error.message,
  );
  process.exit(1);
});
http.listen(port, '127.0.0.1', () => console.log(`词屿 is ready: http://localhost:${port}`));

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await game.close();
    process.exit(0);
  });
}
