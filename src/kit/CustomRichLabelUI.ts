/*
 * Lays out a box with one HBox, reachable as `hBox`.
 */
import { node } from '../engine/layout/description';
import { viewLayout } from '../engine/layout/layout';
import { box } from './panels';

export class CustomRichLabelUI extends viewLayout(box({}, node('HBox', { var: 'hBox' }))) {}
