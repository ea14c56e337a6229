/*
 * Opens the start scene that GameConfig names, as the loading sample.
 */
import { openScene } from '../../engine/scene';
import { GameConfig } from '../../features/start/GameConfig';

export const samples = {
  loading: () => openScene(GameConfig.startScene),
};
