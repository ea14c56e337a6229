/*
 * Draws the card of one fighter, which starts as a question mark on the picture of its side and
 * gets a face, name and figures once `introduce` is called. `CardMatchView` introduces the player
 * at once and the opponent halfway through a turn, while the card has no width.
 */
import type { CardPlayer } from '../../../core/cardRecords';
import { cardWar } from '../../../core/rules/cardWar';
import { viewLayout } from '../../../engine/layout/layout';
import { showAvatar } from '../../../figures/avatar';
import { avatar } from '../../../kit/avatar';
import { box, picture } from '../../../kit/panels';
import { fitText } from '../../../kit/runTime/fitText';
import { title } from '../../../kit/text';

const CARD = { width: 270, height: 370 };
const NAME_WIDTH = 216;
/**
 * With the pivot here, at (135, 185), the card narrows towards its middle when `scaleX` goes to 0,
 * not towards its left edge.
 */
const MIDDLE = { x: CARD.width / 2, y: CARD.height / 2 };

class FighterCardUI extends viewLayout(
  box(
    { ...CARD, pivotX: MIDDLE.x, pivotY: MIDDLE.y },
    picture('', { var: 'cardImg', ...CARD }),
    title({ var: 'unknownTxt', text: '?', x: MIDDLE.x, y: 128, size: 150 }),
    ...avatar({ face: 'headIcon', x: MIDDLE.x, y: 128, size: 128 }),
    title({ var: 'nameTxt', x: MIDDLE.x, y: 268, size: 25 }),
    title({ var: 'ceTxt', x: MIDDLE.x, y: 296, size: 22 }),
    title({ var: 'danTxt', x: MIDDLE.x, y: 323, size: 22 }),
  ),
) {}

/**
 * The player's own entry is built without these three fields; entries from the match still fit.
 */
export type Fighter = Omit<CardPlayer, 'AccountId' | 'Blood' | 'PetInfo'>;

/** One of the two fighters, on the blue side or the red one. Its place is its middle. */
export class FighterCard extends FighterCardUI {
  constructor(side: 0 | 1) {
    super();
    this.cardImg.skin = `img/cardWar/home/fighter${side}.png`;
  }

  introduce({ HeadPortrait, RoleId, AvatarBox, Level, RealName, Ce, CardGameScore }: Fighter) {
    this.unknownTxt.visible = false;
    showAvatar(this.headIcon, this.headBox, { HeadPortrait, ModelId: RoleId, AvatarBox });
    this.nameTxt.text = `lv${Level} ${RealName}`;
    // Fits the text that is there now, so it has to come after the name is set.
    fitText(this.nameTxt, NAME_WIDTH);
    this.ceTxt.text = `战力：${Ce}`;
    this.danTxt.text = `${cardWar.getDanByScore(CardGameScore)} ${CardGameScore}分`;
  }
}
