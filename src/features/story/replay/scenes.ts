/*
 * Adds events to certain pages: showStory calls the entry of a page's id, if there is one, once
 * the page itself is set up. Entries work together through the nodes of the view: 4 brings the
 * demon that 8 takes away, and 47 clears what 39 and 43 have shown.
 */
import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { type TweenOptions, tween } from '../../../engine/time/tween';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { SoundUtil } from '../../../sound/SoundUtil';
import type { StoryViewUI } from './StoryViewUI';

/** 1 to 3, as pictures and voices count the roles. */
export const roleNumber = () => GameData.userInfoModule.roleId - 100;

/**
 * In the order of the roles: roleId 102 is number 2 and gets the second one.
 */
const PETS = ['leidian01', 'huli01', 'long01'];
const APPEARING = 1000;
const NEXT_ONE = 500;

type Look = Partial<Pick<GameNode, 'alpha' | 'scale' | 'scaleX' | 'scaleY'>>;

/** The nodes come to their full size or light one after the other. */
function appear(nodes: readonly GameNode[], from: Look, to: Look, ease: TweenOptions['ease']) {
  // Each node takes its first look at once and waits in it for its turn. Five nodes start at 0,
  // 500, 1000, 1500 and 2000, and the last is done at 3000.
  for (const [i, node] of nodes.entries()) {
    assign(node, from);
    tween(node, to, APPEARING, { ease, delay: NEXT_ONE * i });
  }
}

function showPet({ selectPet }: StoryViewUI) {
  const moves = ['idle', 'skill'];
  // Runs at the end of each move and swaps the two, so that idle and skill take turns.
  const change = () => {
    moves.reverse();
    pet.changeAni(moves[0], false, change);
  };
  const pet = new SkeletonBox(`spine/${PETS[roleNumber() - 1]}.sk`, moves[0], 0.35, false, change);
  selectPet.addChild(pet);
  selectPet.visible = true;
}

const agesOf = (view: StoryViewUI) => [view.petList1, view.petList2, view.petList3][roleNumber() - 1];

/** Events of some steps, beside what every step shows. An event stays until a later one ends it. */
export const SCENES: Record<number, (view: StoryViewUI) => void> = {
  4(view) {
    view.yanmoSp.visible = true;
    view.ani1.play();
    SoundUtil.playLocalSound('sound/bellow.wav');
  },
  8(view) {
    view.yanmoSp.visible = false;
    view.ani1.stop();
    SoundUtil.playLocalSound('sound/monsterAppear.wav');
  },
  39: showPet,
  43(view) {
    const ages = agesOf(view);
    ages.visible = view.dream.visible = true;
    appear(ages.children, { alpha: 0 }, { alpha: 1 }, 'circIn');
  },
  47(view) {
    agesOf(view).visible = view.dream.visible = false;
    // showPet adds a new pet whenever it runs, so this one is destroyed, not just hidden.
    view.selectPet.destroyChildren();
    view.selectPet.visible = false;
    view.cardList.visible = true;
    appear(view.cardList.children, { scale: 0 }, { scaleX: 1, scaleY: 1 }, 'backOut');
    SoundUtil.playLocalSound('sound/cardAppear.wav');
  },
};
