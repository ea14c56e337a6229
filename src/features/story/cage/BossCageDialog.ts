import { keepCovered, keepFit } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import type { GameNode } from '../../../engine/node';
import { FADE } from '../../../engine/screen';
import { sounds } from '../../../engine/sound/sounds';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { showMoney } from '../../../widgets/showMoney';
import { NewStoryView } from '../NewStoryView';
import { BossCageDialogUI, FRAME } from './BossCageDialogUI';

const SCENE = 'animation';
/** The king shakes the bars once. From then on he only breathes, for so long at a time. */
const BREATH = 2000;

/** The king of the deep in his cage, and the acts of the story to watch again. Two of them end with a gift. */
export class BossCageDialog extends BossCageDialogUI {
  private readonly cage = new SkeletonBox(
    'newspine/unlimit/story/Diwumu.sk',
    SCENE,
    0.7,
    false,
    () => this.breathe(),
    true,
    false,
    true,
  );
  /** Gifts by the number of the act. */
  private readonly awards: Record<string, { id: string; card: GameNode & { skin: string }; gift: GameNode }> =
    {
      2: { id: 'v1000', card: this.aniplay2, gift: this.ani2Gift },
      3: { id: 'v1001', card: this.aniplay3, gift: this.ani3Gift },
    };

  constructor() {
    super();
    this.name = 'BossCageDialog';
    this.popupEffect = null;
    this.closeEffect = FADE;
    keepFit(this);
    keepCovered(this.bg);
    this.storyAniBox.addChild(this.cage);
    this.closeBtn.on('click', this.close, this);
    for (const card of [this.aniplay1, this.aniplay2, this.aniplay3])
      card.on('click', this.playAni, this, card.name);
    for (const { id, card, gift } of Object.values(this.awards)) {
      if (this.isClaimed(id)) card.skin = FRAME.earned;
      gift.on('click', this.onGiftGet, this, gift, id);
    }
    showMoney(this);
    SoundUtil.stopMusic();
  }

  private breathe() {
    this.cage.changeAniWithTime(SCENE, 0, BREATH, false, () => this.breathe());
  }

  private isClaimed(id: string) {
    return !!GameData.ExtendData?.RecAwardIds?.split(',').includes(id);
  }

  private playAni(act: string) {
    this.breathe();
    sounds.stopAll();
    const story = new NewStoryView(true, act);
    story.completCall = () => this.offerGift(act);
    story.popup();
  }

  private offerGift(act: string) {
    const award = this.awards[act];
    if (!award || this.isClaimed(award.id)) return;
    award.card.skin = FRAME.earned;
    award.gift.visible = true;
  }

  /** A refused gift has to be earned once more. */
  private async onGiftGet(gift: GameNode, AwardId: string) {
    gift.visible = false;
    const answer = await PbServiceManager.accountService.RecVideoAward(this, { AwardId });
    if (answer) openScreen('RewardDialog', answer.Data);
  }

  override close() {
    if (this.isClose) return;
    this.cage.paused();
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
