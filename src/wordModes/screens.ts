/*
 * Lists the screens of the word modes under the names by which openScreen() is asked for them.
 * Each load() imports its module only when called, so registering a screen doesn't pull in its
 * code. The entries also name the asset set and, where given, the screens that may follow.
 */
import type { Screens } from '../app/openScreen';
import { GameData } from '../core/GameData';
import { GameModeEnum } from '../core/PbConst';
import { isEquipped } from '../core/rules/equipment';

/**
 * The keys are used as plain strings by callers, such as openScreen('MywordResult', ...), so a new
 * name has to be changed there too.
 */
export const screens = {
  WordStudyModeDialog: {
    set: 'wordMode',
    leadsTo: ['NewResultDialog', 'LevelUpDialog'],
    load: async () => (await import('./study/WordStudyModeDialog')).WordStudyModeDialog,
  },
  ReviewWordView: {
    set: 'wordMode',
    load: async () => (await import('./quiz/ReviewWordView')).ReviewWordView,
  },
  ListenAndPick: {
    set: 'wordMode',
    leadsTo: ['MywordResult'],
    load: async () => (await import('./meaning/ListenAndPick')).ListenAndPick,
  },
  CopyModeView: {
    set: 'wordMode',
    load: async () => (await import('./copy/CopyModeView')).CopyModeView,
  },
  NewComposeWordView: {
    set: 'wordMode',
    load: async () => (await import('./compose/NewComposeWordView')).NewComposeWordView,
  },
  SpellWordView: {
    set: 'wordMode',
    leadsTo: ['MywordResult'],
    load: async () => (await import('./dictation/SpellWordView')).SpellWordView,
  },
  WordPronunceGameDemo: {
    set: 'reading',
    leadsTo: ['MywordResult'],
    load: async () => (await import('./reading/WordPronunceGameDemo')).WordPronunceGameDemo,
  },
  MywordResult: {
    set: 'newResult',
    load: async () => (await import('./results/MywordResult')).MywordResult,
  },
  NewResultDialog: {
    // A function, so the pet is looked at when the set is asked for and not when this table is
    // built.
    set: (game?: number) =>
      game === GameModeEnum.Break && isEquipped(GameData.getPetModule()) ? 'equippedResult' : 'newResult',
    load: async () => (await import('./results/NewResultDialog')).NewResultDialog,
  },
} satisfies Screens;
