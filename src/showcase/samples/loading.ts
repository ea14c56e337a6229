import { openScene } from '../../engine/scene';
import { LoginView } from '../../login/LoginView';
import { GameConfig } from '../../view/GameConfig';

export const samples = {
  loading: () => openScene(GameConfig.startScene),
  login: () => new LoginView().show(),
};
