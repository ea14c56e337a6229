import { vi } from 'vitest';
import { screens } from '../../src/engine/stack';
import { step } from './engine';

/** After a test: all screens close, nobody waits for an answer, and what was watched is itself again. */
export async function leaveGame(line: { end(): void }) {
  for (const screen of screens.screens.reverse()) screen.close();
  await step(500);
  line.end();
  vi.restoreAllMocks();
}
