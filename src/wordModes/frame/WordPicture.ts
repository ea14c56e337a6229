import { free, load } from '../../engine/load/load';
import type { WordModeBaseViewUI } from '../../ui/wordAdventure/WordModeBaseViewUI';
import { ImgUtil } from '../../util/ImgUtil';

/** The picture of the word that is asked. */
export class WordPicture {
  private path = '';

  constructor(private readonly frame: InstanceType<typeof WordModeBaseViewUI>) {}

  show(word: string) {
    const { wordImgBg, wordImg } = this.frame;
    const path = ImgUtil.getWordImgUrl(word);
    this.path = path;
    wordImgBg.visible = true;
    wordImg.skin = '';
    load(path, {
      done: (found) => {
        if (this.path === path) wordImg.skin = found ? path : 'img/wordGame/img_placeholder.png';
        free(path);
      },
    });
  }

  hide() {
    this.frame.wordImgBg.visible = false;
  }

  /** There are two places for it: typing modes need room below or beside. */
  place(first: boolean) {
    const { wordImgPoint1, wordImgPoint2, wordImgBg } = this.frame;
    const { x, y } = first ? wordImgPoint1 : wordImgPoint2;
    Object.assign(wordImgBg, { x, y });
  }
}
