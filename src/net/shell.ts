import { warn } from '../engine/log';
import { page } from '../engine/page';

/** What the connection needs of the screens above it. The app hands it in at start, tests hand in a recorder. */
export interface Shell {
  alert(text: string, done?: () => void): void;
  tip(text: string): void;
  checkIn(): Promise<{ maintenance: boolean }>;
  reload(): void;
}

export const shell: Shell = {
  alert: warn,
  tip: warn,
  checkIn: async () => ({ maintenance: false }),
  reload: () => page.reload(),
};

export const setShell = (parts: Partial<Shell>) => Object.assign(shell, parts);
