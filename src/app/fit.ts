import { GameData } from '../core/GameData';
import { assign } from '../engine/assign';
import type { GameNode } from '../engine/node';
import type { Screen } from '../engine/screen';
import { screens } from '../engine/stack';
import { DESIGN, stage } from '../engine/stage';

/** How much larger than the design the stage is: all of the design can be seen, whatever the shape. */
export function designScale() {
  const { width, height } = stage;
  return width / height > DESIGN.width / DESIGN.height ? height / DESIGN.height : width / DESIGN.width;
}

/** A plain dialog is centred and scaled by the stack, to this scale. */
export function fitDialog(dialog: Screen) {
  setTargetScale();
  stage.on('resize', setTargetScale, dialog);
}

function setTargetScale() {
  GameData.scaleNum = designScale();
  screens.targetScale = GameData.scaleNum;
  return GameData.scaleNum;
}

interface FullScreen {
  bg?: GameNode;
  topSp?: GameNode;
  topsp?: GameNode;
  top_left?: GameNode;
  top_right?: GameNode;
}

/** A screen of the whole stage: centred, its background over all of it, its top bar in the corners. */
export function fitScreen(screen: Screen & FullScreen) {
  const scale = setTargetScale();
  screen.fitsItself = true;
  assign(screen, { x: stage.width / 2, y: stage.height / 2, scale });
  const { bg, topSp = screen.topsp, top_left, top_right } = screen;
  if (bg) assign(bg, { width: stage.width / scale, height: stage.height / scale });
  if (!topSp) return;
  topSp.y = screen.fromStage(0, 0).y;
  if (top_left) top_left.x = topSp.fromStage(0, 0).x;
  if (top_right) top_right.x = topSp.fromStage(stage.width, 0).x;
}

/** Fits such a screen now, and whenever the stage changes. */
export function keepFit(screen: Screen & FullScreen) {
  fitScreen(screen);
  stage.on('resize', () => fitScreen(screen), screen);
}

/** Lets a picture of the design's size cover the whole stage in its own shape; what doesn't fit is cut off. */
export function coverStage(picture: GameNode) {
  const size = Math.max(stage.width / DESIGN.width, stage.height / DESIGN.height) / designScale();
  assign(picture, { width: DESIGN.width * size, height: DESIGN.height * size });
}

/** `coverStage` now, and whenever the stage changes. A screen that also uses `keepFit` calls that first. */
export function keepCovered(...pictures: GameNode[]) {
  for (const picture of pictures) {
    coverStage(picture);
    stage.on('resize', coverStage, picture, picture);
  }
}

/** Gives a part of a full-screen dialog all of the stage below a bar of this height. */
export function fillBelow(part: GameNode, bar: number) {
  const scale = designScale();
  const corner = part.parent?.fromStage(0, 0) ?? { x: 0, y: 0 };
  assign(part, { x: corner.x, y: corner.y + bar });
  assign(part, { width: stage.width / scale, height: stage.height / scale - bar });
}
