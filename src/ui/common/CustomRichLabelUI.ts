/*
 * Lays out an empty row, `hBox`, which shows nothing until it gets children.
 */
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { box } from '../kit/panels';

export class CustomRichLabelUI extends viewLayout(
  'ui.common.CustomRichLabelUI',
  box({}, node('HBox', { var: 'hBox' })),
) {}
