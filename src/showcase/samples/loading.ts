import { openScene } from '../../engine/scene';
import { GameConfig } from '../../start/GameConfig';

export const samples = {
  loading: () => openScene(GameConfig.startScene),
};
