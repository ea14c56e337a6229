import { guarded } from '../../engine/errors';
import { type LoadItem, load, type What } from '../../engine/load/load';
import { bringSoon } from '../../engine/load/pictures';
import { type LoadInfo, LoadMeter } from './loadMeter';
import { SmallLoading } from './SmallLoading';

let overlay: SmallLoading | undefined;

type Progress = (part: number, fileName: string, info: LoadInfo) => void;

const pathsOf = (what: What): readonly string[] => {
  if (typeof what === 'string') return [what];
  return 'url' in what ? [what.url].flat() : what.flatMap(pathsOf);
};

/** The loading overlay, and loads that tell it how far they are. */
export const loading = {
  /** Names of sets whose screens have been opened: these open without the overlay from then on. */
  LoadedRes: [] as string[],

  showLoading() {
    overlay ??= new SmallLoading();
    overlay.show();
  },

  /** Hides the overlay, however often it was asked for. */
  hiedLoading() {
    overlay?.hide();
  },

  updateLoadingProgress(progress: number, fileName?: string, info?: Partial<LoadInfo>) {
    overlay?.updateProgress(progress, fileName, info);
  },

  /** Loads one path, item or list. The overlay follows when it is open; showing and hiding it is up to the caller. */
  loadWithProgress<Content = unknown>(
    what: What,
    done?: ((content: Content | undefined) => void) | null,
    progress?: Progress | null,
    type?: LoadItem['type'],
  ) {
    const paths = pathsOf(what);
    const name = paths[0]?.split('/').pop() ?? '';
    const meter = new LoadMeter(paths.length);
    load<Content>(type ? { url: paths, type } : what, {
      // Without their pictures, the next frame would stand still.
      done: (content) => bringSoon(paths).then(() => guarded(() => done?.(content))),
      progress(part, bytes) {
        const info = meter.update(part, bytes);
        loading.updateLoadingProgress(part, name, info);
        progress?.(part, name, info);
      },
    });
  },
};
