/*
 * Shows a fighter's portrait, name, strength, score and blood. All but the blood is written once,
 * in the constructor. `showBlood` reads the player's record again at each call, so whoever changes
 * `Blood` there has to call it afterwards.
 */
import type { CardPlayer } from '../../../core/cardRecords';
import { viewLayout } from '../../../engine/layout/layout';
import { tween } from '../../../engine/time/tween';
import { showAvatar } from '../../../figures/avatar';
import { avatar } from '../../../kit/avatar';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { fitText } from '../../../kit/runTime/fitText';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import type { Who } from '../CardGameManager';

/**
 * The width of the full bar, which the mask has to reach as well.
 */
const BAR = 190;
const DARK = '#0a2540';
/**
 * From x = 93 the name may run to 325, inside the plate, which ends at 358.
 */
const NAME_ROOM = 232;
/** A thicker edge would fill small characters. */
const SMALL = {
  size: 25,
  bold: true,
  color: COLOR.white,
  stroke: 3,
  strokeColor: DARK,
  anchorY: 0.5,
} as const;

class PlayerPlateUI extends viewLayout(
  box(
    { width: 360, height: 130 },
    picture('', { var: 'plateImg', sizeGrid: '40,42,42,42', x: 20, y: 8, width: 338, height: 84 }),
    ...avatar({ face: 'photoImg', x: 48, y: 48, size: 60 }),
    label({ ...SMALL, var: 'nameTxt', x: 93, y: 32 }),
    progressBar({
      maskVar: 'hpMask',
      x: 124,
      y: 50,
      width: BAR,
      height: 26,
      fill: '#5fce35',
      track: '#5a1a2a',
    }),
    picture('img/common/heart.png', { x: 118, y: 62, width: 42, height: 42, ...MIDDLE }),
    title({
      var: 'hpTxt',
      x: 124 + BAR / 2 + 10,
      y: 63,
      size: 24,
      edge: DARK,
      font: FONT.word,
      bold: true,
    }),
    label({ ...SMALL, var: 'ceTxt', x: 34, y: 110 }),
    label({ ...SMALL, var: 'titleTxt', x: 204, y: 110 }),
  ),
) {}

/** One of the two fighters, and how much blood they have left. */
export class PlayerPlate extends PlayerPlateUI {
  /**
   * The blood at the moment the plate is made counts as full. A plate made in mid-fight would
   * start with a full bar.
   */
  private readonly full: number;

  constructor(
    private readonly player: CardPlayer,
    side: Who,
  ) {
    super();
    const { HeadPortrait, RoleId, AvatarBox, Level, RealName, Ce, CardGameScore, Blood } = player;
    // Has to be set before `showBlood`, which divides by it.
    this.full = Blood;
    this.plateImg.skin = `img/cardWar/game/${side}.png`;
    showAvatar(this.photoImg, this.headBox, { HeadPortrait, ModelId: RoleId, AvatarBox });
    this.nameTxt.text = `lv${Level} ${RealName}`;
    fitText(this.nameTxt, NAME_ROOM);
    this.ceTxt.text = `战力：${Ce}`;
    this.titleTxt.text = `积分：${CardGameScore}`;
    this.showBlood();
  }

  showBlood() {
    const { Blood } = this.player;
    this.hpTxt.text = `${Blood}`;
    // With 200 as full, 50 gives a quarter of 190, so 47.5. Blood above the full amount leaves the
    // bar at 190, while the text still shows the real number.
    tween(this.hpMask, { width: Math.min(Blood / this.full, 1) * BAR }, 300);
  }
}
