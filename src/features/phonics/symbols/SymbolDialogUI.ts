import { layout } from '../../../engine/layout/layout';
import { box, dialogPanel } from '../../../kit/panels';
import { SPEAKING, speakingPanel } from '../speakingParts';

const FILM = { width: 600, height: 338 };
const WIDTH = 720;

/** The film that teaches a symbol, and below it the player's turn. */
export class SymbolDialogUI extends layout(
  dialogPanel(
    { title: '', titleVar: 'titleTxt', width: WIDTH, height: 628, foot: 22 },
    box({ var: 'videoSp', x: (WIDTH - FILM.width) / 2, y: 74, ...FILM }),
    speakingPanel({ x: (WIDTH - SPEAKING.width) / 2, y: 422 }),
  ),
) {}
