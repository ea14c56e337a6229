import { GameData } from '../core/GameData';
import { assign } from '../engine/assign';
import type { Image } from '../engine/image';

type Id = string | number;

/** Props that were drawn anew while the old picture is still in use. */
const REDRAWN = [41, 42, 43, 44, 45, 2001, 2002, 2003, 2004, 2005];

const packed = (folder: string, name: Id) => `img/icon/${folder}/${name}.png`;
const remote = (folder: string, name: Id) => `${GameData.ASSETS_URL}/assets/${folder}/${name}.png`;

/** Without a size the picture keeps its own. */
function show(image: Image, skin: string, width = 0, height = 0) {
  image.skin = skin;
  if (width > 0 && height > 0) assign(image, { width, height });
}

/** Where the picture of a thing lies: in the package, or on the content server. */
export const ImgUtil = {
  getPropImgUrl: (id: Id) => remote('imgs/icon/prop', REDRAWN.includes(Number(id)) ? `${id}_new` : id),
  getAchieveImgUrl: (id: Id) => remote('imgs/icon/achieve', id),
  getAvatarUrl: (id: Id) => remote('imgs/icon/avatar', id),
  /** Not every word can be drawn. */
  hasWordImg: (word: string) => !GameData.undrawnWords?.includes(word),
  /** The picture that shows what a word means. */
  getWordImgUrl: (word: string) => `${GameData.ASSETS_URL}/assets/imgs/words/${word}.jpg`,
  /** The same without a scene behind it, for little room. A word that has none is written there in Chinese. */
  getWordDrawingUrl: (word: string) => remote('smallgame/imgs/words', word),
  /** The spelling parts of a word. */
  getWordSplitUrl: (word: string) => remote('imgs/wordSplit', word),
  getEquipImgUrl_F: (model: Id, equipment: Id) => packed('equip', `equip_${model}_${equipment}_f`),
  getMonsterImgUrl: (id: Id) => packed('monster', id),

  getPropImg(image: Image, id: Id) {
    show(image, this.getPropImgUrl(id));
  },

  getPetImg(image: Image, model: Id, level: Id, width?: number, height?: number) {
    show(image, packed('pet', `${model}_${level}`), width, height);
  },

  /** The pet with closed eyes. */
  getPetCloseImg(image: Image, model: Id, level: Id, width?: number, height?: number) {
    show(image, packed('pet', `${model}_${level}_1`), width, height);
  },

  /** Nothing changes for a pet without equipment. */
  getPetEquipImg(image: Image, model: Id, equipment?: Id, width?: number, height?: number) {
    if (equipment) show(image, packed('equip', `${model}_${equipment}`), width, height);
  },

  getMonsterImg(image: Image, id: Id, width?: number, height?: number) {
    show(image, this.getMonsterImgUrl(id), width, height);
  },
};
