import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { ServerOptions } from '../../server/main';
import { openGame } from './player';

/** The game in a browser whose microphone hears a WAV file, from the moment it opens, again and again. */
export async function openHearingGame(options?: ServerOptions) {
  const folder = mkdtempSync(join(tmpdir(), 'voice-'));
  const file = join(folder, 'voice.wav');
  const game = await openGame(
    [
      ...['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
      `--use-file-for-fake-audio-capture=${file}`,
    ],
    options,
  );
  return {
    ...game,
    hear: (voice: Buffer) => writeFileSync(file, voice),
    async close() {
      await game.close();
      rmSync(folder, { recursive: true, force: true });
    },
  };
}
