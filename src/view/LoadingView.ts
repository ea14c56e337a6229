import { Script } from '../engine/layout/script';
import { page } from '../engine/page';
import { isScreen, openScreen } from '../screens';

/** The script of the start scene. */
export class LoadingView extends Script {
  override onEnable() {
    const asked = page.parameter('screen') ?? 'showcase';
    openScreen(isScreen(asked) ? asked : 'showcase');
  }
}
