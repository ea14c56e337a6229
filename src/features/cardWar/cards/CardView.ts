import { Tool } from '../../../app/Tool';
import { viewLayout } from '../../../engine/layout/layout';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { box } from '../../../kit/panels';
import { CARD, cardFace, drawCard } from './cardFace';

const MIDDLE = { x: CARD.width / 2, y: CARD.height / 2 };

class CardViewUI extends viewLayout(
  box(
    // The hand lies between rarity and cost.
    {
      ...CARD,
      pivotX: MIDDLE.x,
      pivotY: MIDDLE.y,
      handFrom: 'above',
      handAt: { x: 80, y: 22, scale: 0.8 },
    },
    // The frame of a chosen card leaves its figures free.
    box({ var: 'aniBox', ...MIDDLE, visible: false }),
    cardFace(),
  ),
) {}

/** A card on its own. Its place is its middle; -1 shows its back. */
export class CardView extends CardViewUI {
  selected = false;

  constructor(
    readonly cardNO: number,
    isSelectable = false,
  ) {
    super();
    if (!drawCard(this, cardNO)) Tool.tip(`无效的卡：${cardNO}`);
    else if (isSelectable) this.on('click', () => this.select(!this.selected), this);
  }

  select(isSelected: boolean) {
    this.selected = isSelected;
    if (isSelected && !this.aniBox.children.length)
      this.aniBox.addChild(new SkeletonBox('spine/biankuang.sk', 'da', 0.44));
    this.aniBox.visible = isSelected;
  }
}
