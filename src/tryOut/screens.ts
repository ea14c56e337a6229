/*
 * Registers three try-out screens, each imported when its `load` is called. `leadsTo` names what
 * may follow: copying leads to composing, while composing and `WordGameDemo` lead to the result
 * dialog.
 */
import type { Screens } from '../app/openScreen';

export const screens = {
  CopyModeDemo: {
    set: 'tryOutCopy',
    leadsTo: ['ComposeWordDemo'],
    load: async () => (await import('./CopyModeDemo')).CopyModeDemo,
  },
  ComposeWordDemo: {
    set: 'wordMode',
    leadsTo: ['NewResultDialog'],
    load: async () => (await import('./ComposeWordDemo')).ComposeWordDemo,
  },
  WordGameDemo: {
    set: 'wordMode',
    leadsTo: ['NewResultDialog'],
    load: async () => (await import('./WordGameDemo')).WordGameDemo,
  },
} satisfies Screens;
