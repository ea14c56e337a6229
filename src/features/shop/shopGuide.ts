import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import { screens } from '../../engine/stack';
import { clock } from '../../engine/time/clock';
import { showGuide } from '../../widgets/guide/showGuide';
import type { ShopDialogUI } from './ShopDialogUI';

const SECONDS = 20;

/** New players look around for a moment; then the shop closes by itself, and the guide goes on. */
export function guideThroughShop(shop: ShopDialogUI) {
  if (GameData.guideStep >= GuideStep.StudyAgain) return;
  shop.guideLabel.visible = true;
  const guide = showGuide(shop.guideLabel, GuideStep.StudyAgain, { selfClose: true });
  if (!guide) return;
  guide.closeHandler = () => {
    let left = SECONDS;
    const tick = () => {
      shop.guideTxt.text = `倒计时：${--left}s`;
      if (!left) screens.closeAll();
    };
    clock.every(1000, tick, shop);
  };
}
