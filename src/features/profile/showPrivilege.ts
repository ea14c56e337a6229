/*
 * Puts a level's medal and privilege text into any cell with these two members, so lists of
 * different looks can share it.
 */
import type { AdventurerLevel } from '../../core/tables/adventurerLevels';
import type { Image } from '../../engine/image';
import type { Label } from '../../engine/text/label';
import { ImgUtil } from '../../figures/ImgUtil';

/** A privilege beside the medal that brings it. */
export function showPrivilege(
  cell: { medalImg: Image; vipTxt: Label },
  { medal, privilege }: AdventurerLevel,
) {
  // Only the skin changes; the size stays the one set in the cell's layout.
  cell.medalImg.skin = ImgUtil.getAchieveImgUrl(medal);
  cell.vipTxt.text = privilege;
}
