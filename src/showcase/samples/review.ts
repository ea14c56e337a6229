import { openScreen } from '../../app/openScreen';

export const samples = {
  ReviewPreviewView: () => openScreen('ReviewPreviewView'),
  CollectBook: () => openScreen('CollectBook', 2),
  collectionBook: () => openScreen('CollectBook', 3),
  islandBook: () => openScreen('CollectBook', 4, { title: '单词大冒险-魔法森林', bigId: 1 }),
  ReviewRuleView: () => openScreen('ReviewRuleView'),
};
