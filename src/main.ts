import { GameConfig } from './view/GameConfig';
import { Main } from './view/Main';

GameConfig.init();
new Main();
