import { buildInto } from './layout/build';
import type { Description } from './layout/description';
import { Script } from './layout/script';
import { load } from './load/load';
import { warn } from './log';
import { View } from './screen';

/** Opens a packaged scene file as a view; the scripts of its root take over. */
export function openScene(path: string) {
  load<Description>(path, {
    done(scene) {
      if (!scene) return;
      if (!scene.props) return warn(`Scene ${path}: broken`);
      const view = new View();
      view.name = path;
      buildInto(view, scene);
      view.show();
      for (const script of view.scripts) if (script instanceof Script) script.onEnable();
    },
  });
}
