/*
 * Pairs the name of a requirement with a hint to read and a function that leads the player there.
 * The dialog of a requirement shows `text` and calls `go` from its button.
 */
import { openScreen } from '../../app/openScreen';
import { ViewManager } from '../../app/ViewManager';
import { TestDis } from '../../net/TestDis';
import { goTo } from '../../widgets/goTo';
import type { RequirementName } from './requirements';

/** Where a requirement of the pet is to be had, in words, and the way there. */
interface Source {
  text: string;
  go: () => unknown;
}

/**
 * The keys are the very names shown to the player. `Record` makes the type check fail when a new
 * `RequirementName` has no entry here.
 */
export const sources: Record<RequirementName, Source> = {
  冒险家等级: {
    text: '通过【每周任务】领取特权币，提升冒险家等级。',
    go: () => goTo('adventurer'),
  },
  主城等级: {
    text: '通过提升角色等级和收集金币，提升主城等级。',
    go: () => goTo('city'),
  },
  亲密度: { text: '通过精灵互动提升亲密度。', go: () => goTo('closeness') },
  钻石: {
    text: '通过【单词大冒险】、【地标钻石树】或者【每周任务】获得钻石。',
    async go() {
      await openScreen('StudyEntryDialog', 0);
      ViewManager.closeAllDialog();
    },
  },
  魂石: {
    text: '通过主界面的矿山采矿获得。',
    go() {
      TestDis.Emit('ShowMineGuide');
      ViewManager.closeAllDialog();
    },
  },
  进化戒指: { text: '通过复习抽奖获得进化戒指。', go: () => goTo('review') },
};
