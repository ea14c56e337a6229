import type { Screens } from '../app/openScreen';

export const screens = {} satisfies Screens;
