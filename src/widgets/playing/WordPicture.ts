import type { Image } from '../../engine/image';
import { free, load } from '../../engine/load/load';
import { ImgUtil } from '../../figures/ImgUtil';

const addressOf = (word: string) => (ImgUtil.hasWordImg(word) ? ImgUtil.getWordImgUrl(word) : '');

/** The picture of the word that is asked. */
export class WordPicture {
  private path = '';
  private ahead = '';

  constructor(private readonly image: Image) {}

  /**
   * False when the word has no picture. On a slow line one takes its time, so that of the next word comes while the
   * player is at this one.
   */
  show(word: string, next?: string) {
    const { image } = this;
    const path = addressOf(word);
    this.path = path;
    image.skin = '';
    if (path)
      load(path, {
        done: (found) => {
          if (this.path === path) image.skin = found ? path : 'img/wordGame/img_placeholder.png';
          free(path);
        },
      });
    this.fetchAhead(next);
    return !!path;
  }

  /** Without a word, what was fetched and never shown is given back. */
  fetchAhead(word?: string) {
    const before = this.ahead;
    this.ahead = word ? addressOf(word) : '';
    if (this.ahead) load(this.ahead);
    if (before) free(before);
  }
}
