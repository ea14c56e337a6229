import { Script } from '../engine/layout/script';
import { openScreen } from '../screens';

/** The script of the start scene. */
export class LoadingView extends Script {
  override onEnable() {
    openScreen('showcase');
  }
}
