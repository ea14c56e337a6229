import { viewLayout } from '../engine/layout/layout';
import { box } from '../kit/panels';

/** Empty: the figure is put in by code. */
export class PetSkeletonUI extends viewLayout(box({})) {}
