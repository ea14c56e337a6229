import { free, load } from '../../engine/load/load';
import { ImgUtil } from '../../figures/ImgUtil';
import type { WordModeBaseViewUI } from './WordModeBaseViewUI';

/** The picture of the word that is asked. */
export class WordPicture {
  private path = '';
  private ahead = '';

  constructor(private readonly frame: InstanceType<typeof WordModeBaseViewUI>) {}

  /** On a slow line a picture takes its time, so that of the next word comes while the player is at this one. */
  show(word: string, next?: string) {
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
    this.fetchAhead(next);
  }

  /** Without a word, what was fetched and never shown is given back. */
  fetchAhead(word?: string) {
    const before = this.ahead;
    this.ahead = word ? ImgUtil.getWordImgUrl(word) : '';
    if (this.ahead) load(this.ahead);
    if (before) free(before);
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
