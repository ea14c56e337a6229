import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['tests/**/*.test.ts'],
    globalSetup: ['tests/support/folder.ts'],
    setupFiles: ['tests/support/setup.ts'],
    // Also on a busy machine.
    testTimeout: 30_000,
    hookTimeout: 60_000,
    // Screens report what a test leaves out on purpose; it helps only where one fails.
    silent: 'passed-only',
  },
});
