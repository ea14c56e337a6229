import { openScene } from '../../engine/scene';
import { GameConfig } from '../../view/GameConfig';

export const samples = {
  loading: () => openScene(GameConfig.startScene),
};
