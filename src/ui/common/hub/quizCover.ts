import { box } from '../../kit/panels';

/** Covers the hub while the words of a diamond bubble are answered. */
export const quizCover = box({ var: 'operateMask', visible: false });
