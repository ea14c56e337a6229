import { type MembersOf, node } from '../../engine/layout/description';
import { ImgUtil } from '../../figures/ImgUtil';
import { box, picture } from '../../kit/panels';

/** A card with the picture of a word. A question mark stands in its place while it is on its way. */
export const wordImage = (at: { x: number; y: number; width: number }) => {
  const size = { width: at.width, height: at.width / 2 };
  return box(
    { var: 'imgBox', ...at },
    node('Rect', { renderType: 'mask', ...size, radius: 14, fillColor: '#ffffff' }),
    picture('img/common/unseen.png', size),
    picture('', { var: 'wordImg', ...size }),
  );
};

/** False when the word has no picture: then the card is away, and its room free. */
export function showWordImage({ imgBox, wordImg }: MembersOf<ReturnType<typeof wordImage>>, word: string) {
  const hasImg = ImgUtil.hasWordImg(word);
  imgBox.visible = hasImg;
  wordImg.skin = hasImg ? ImgUtil.getWordImgUrl(word) : '';
  return hasImg;
}
