import { Dialog, View } from '../screen';
import type { Description } from './description';

/** The class of a dialog's layout. Its members are those that the description names. */
export function layout<M>(uiView: Description<M>) {
  class Layout extends Dialog {
    static override uiView = uiView as Description;
  }
  return Layout as unknown as { new (): Dialog & M; uiView: Description<M> };
}

/** The same for full-screen views, panels and items of lists. */
export function viewLayout<M>(uiView: Description<M>) {
  class Layout extends View {
    static override uiView = uiView as Description;
  }
  return Layout as unknown as { new (): View & M; uiView: Description<M> };
}
