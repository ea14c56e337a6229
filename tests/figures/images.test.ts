/*
 * Compares the picture addresses built for props, pets and monsters with the expected ones, and
 * checks when a given size is applied to the image. The prop addresses are computed while the
 * table is built, before a test runs.
 */
import { expect, it } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { Image } from '../../src/engine/image';
import { ImgUtil } from '../../src/figures/ImgUtil';

const prop = `${GameData.ASSETS_URL}/assets/imgs/icon/prop`;

it.each([
  [ImgUtil.getPropImgUrl(42), `${prop}/42_new.png`],
  [ImgUtil.getPropImgUrl('2005'), `${prop}/2005_new.png`],
  [ImgUtil.getPropImgUrl(46), `${prop}/46.png`],
])('%s', (url, expected) => expect(url).toBe(expected));

it('sizes a picture only by a whole size', () => {
  const image = Object.assign(new Image(), { width: 50, height: 60 });
  // A width of 0 makes the size incomplete, so the height of 90 is not taken either and the
  // picture stays 50 by 60.
  ImgUtil.getPetImg(image, 101, 2, 0, 90);
  expect([image.skin, image.width, image.height]).toEqual(['img/icon/pet/101_2.png', 50, 60]);
  ImgUtil.getPetEquipImg(image, 101, undefined, 80, 90);
  ImgUtil.getMonsterImg(image, 105, 80, 90);
  expect([image.skin, image.width, image.height]).toEqual(['img/icon/monster/105.png', 80, 90]);
});
