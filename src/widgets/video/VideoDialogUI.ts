/*
 * Leaves the film 620 of 700 below the top bar.
 */
import { layout } from '../../engine/layout/layout';
import { filmScreen } from './WebVideoDialogUI';

export class VideoDialogUI extends layout(filmScreen(80)) {}
