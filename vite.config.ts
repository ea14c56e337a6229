import { defineConfig } from 'vite';

export default defineConfig({
  publicDir: 'public',
  // Found at the start, so that no page is loaded twice when its code comes to a package later.
  optimizeDeps: { entries: ['index.html', 'src/**/*.ts', 'scripts/bench/page.ts'] },
  // The game server has "/assets/" for its voices and pictures.
  build: { target: 'es2022', assetsDir: 'code', chunkSizeWarningLimit: 900 },
});
