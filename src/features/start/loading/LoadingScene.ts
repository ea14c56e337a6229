import type { Description } from '../../../engine/layout/description';
import type { View } from '../../../engine/screen';
import type { loadingScene } from '../../../kit/loadingScene';

type MembersOf<D> = D extends Description<infer M> ? M : never;

/** The start scene as it is built, with the members that its layout names. */
export type LoadingScene = View & MembersOf<typeof loadingScene>;
