import type { Image } from '../../engine/image';
import { free, load } from '../../engine/load/load';
import { ImgUtil } from '../../figures/ImgUtil';

/** The picture of the word that is asked. */
export class WordPicture {
  private path = '';
  private ahead = '';

  constructor(private readonly image: Image) {}

  /** On a slow line a picture takes its time, so the picture of the next word comes while the player is at this one. */
  show(word: string, next?: string) {
    const { image } = this;
    const path = ImgUtil.getWordImgUrl(word);
    this.path = path;
    image.skin = '';
    load(path, {
      done: (found) => {
        if (this.path === path) image.skin = found ? path : 'img/wordGame/img_placeholder.png';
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
}
