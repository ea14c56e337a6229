import type { WordGameResultModule } from '../../core/records/wordGame';
import { titles } from '../../core/rules/titles';
import { assign } from '../../engine/assign';
import { randomInt } from '../../engine/random';
import { tween } from '../../engine/time/tween';
import { PetSkeleton } from '../../figures/PetSkeleton';
import { SoundUtil } from '../../sound/SoundUtil';
import { DataUtil } from '../../text/DataUtil';
import { showEquipment } from './equipment';
import type { NewResultDialogUI } from './NewResultDialogUI';
import { PROGRESS_LENGTH } from './resultParts';

/** A player who has passed a level so often is sent on to others. */
export const WELL_PRACTISED = 6;
const LAST_CHEER = 3;

/** What is learnt beyond the islands. */
const BOOKS: Record<number, string> = { 7: '高中英语', 8: '英语四级', 9: '英语六级', 10: '雅思考试' };

interface Fight {
  result: WordGameResultModule;
  island: number;
  /** How often the level was passed in a row. */
  passCount?: number;
}

/** Beside the prize of a won fight: the pet in its equipment, the time, and how much of the island is learnt. */
export function showFight(
  view: NewResultDialogUI,
  { result, island, passCount = 0 }: Fight,
  say: () => string,
) {
  showEquipment(view, result.equipment);
  const { CurrentTime = 0, MinTime = 0, StudyNum = 0, TotalNum = 0 } = result.GameWordNum ?? {};
  praise(view, CurrentTime < MinTime ? cheer(passCount) : say());
  view.noteBox.visible = !!result.GameWordNum;
  view.currentTimeTxt.text = `本次用时：${DataUtil.getTimingTime(CurrentTime / 1000)}`;
  // The server tells the record from before this fight.
  const best = Math.min(MinTime || CurrentTime, CurrentTime);
  view.bestTimeTxt.text = `最快用时：${DataUtil.getTimingTime(best / 1000)}`;
  view.islandNameTxt.text = BOOKS[island] ?? titles.getIslandName(island) ?? '';
  view.studyTxt.text = `${StudyNum}`;
  view.totalTxt.text = `${TotalNum}`;
  const learnt = TotalNum ? Math.min(StudyNum / TotalNum, 1) : 0;
  tween(view.processMask, { width: PROGRESS_LENGTH * learnt }, 700, { ease: 'quadOut', delay: 400 });
}

/** The pet says it above its head, and doesn't jump into its own words. */
export function praise(view: NewResultDialogUI, text: string) {
  view.extraBox.visible = true;
  view.noteBox.visible = false;
  view.petTxt.text = text;
  for (const pet of view.winPetBox.children) if (pet instanceof PetSkeleton) pet.cheer();
  assign(view.sayBox, { scale: 0 });
  tween(view.sayBox, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut', delay: 600 });
}

/** The level was never passed so fast before. */
function cheer(passCount: number) {
  SoundUtil.playLocalSound(`sound/aside/quanpin/speed_${randomInt(0, LAST_CHEER)}.wav`);
  return passCount >= WELL_PRACTISED
    ? '太厉害了！又破纪录了！让我们去挑战更多关卡吧！'
    : '太棒了，又破纪录了！熟能生巧，再次挑战还可以获取金币哦~';
}
