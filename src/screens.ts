import type { Screens } from './util/openScreen';

const welcome = async () => (await import('./login/WelcomeView')).WelcomeView;

/** Every screen that is opened by its name. Screens never import each other. */
export const SCREENS = {
  login: { load: async () => (await import('./login/LoginView')).LoginView },
  hub: { set: 'home', load: welcome },
  story: { set: 'story', load: welcome },
} satisfies Screens;

export type ScreenName = keyof typeof SCREENS;
