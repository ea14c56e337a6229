import { GameConfig } from './view/GameConfig';
import { Main } from './view/Main';

const asked = import.meta.env.DEV && new URLSearchParams(location.search).get('screen');

if (asked) import('./showcase/open').then(({ open }) => open(asked));
else {
  GameConfig.init();
  new Main();
}
