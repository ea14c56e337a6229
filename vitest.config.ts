import { defineConfig } from 'vitest/config';

const BROWSER = 'tests/browser/*.test.ts';

export default defineConfig({
  envDir: false,
  test: {
    setupFiles: ['tests/support/setup.ts'],
    // Screens report what a test leaves out on purpose; it helps only where one fails.
    silent: 'passed-only',
    projects: [
      {
        extends: true,
        test: {
          name: 'rules',
          include: ['tests/**/*.test.ts'],
          exclude: [BROWSER],
          globalSetup: ['tests/support/folder.ts'],
          // Also on a busy machine.
          testTimeout: 120_000,
          hookTimeout: 120_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: [BROWSER],
          globalSetup: ['tests/support/folder.ts', 'tests/browser/build.ts'],
        },
      },
    ],
  },
});
