import type { View } from './engine/screen';

interface Entry {
  /** Its code is loaded when it is opened first. */
  load: () => Promise<new () => View>;
}

/** Every screen that is opened by its name. Screens never import each other. */
export const SCREENS = {
  showcase: { load: async () => (await import('./showcase/ShowcaseView')).ShowcaseView },
} satisfies Record<string, Entry>;

export type ScreenName = keyof typeof SCREENS;

export const isScreen = (name: string): name is ScreenName => Object.hasOwn(SCREENS, name);

export async function openScreen(name: ScreenName) {
  const ScreenClass = await SCREENS[name].load();
  const screen = new ScreenClass();
  screen.show();
  return screen;
}
