import { build } from 'vite';
import { serve } from '../serve';

const SITE = 'dist';

/** The built game beside its server. */
export async function serveBuilt() {
  await build({ logLevel: 'error', build: { outDir: SITE, emptyOutDir: true, copyPublicDir: false } });
  return serve(0, { site: SITE });
}
