import { openScreen } from '../../app/openScreen';

export const samples = {
  ReviewPreviewView: () => openScreen('ReviewPreviewView'),
  ReviewRuleView: () => openScreen('ReviewRuleView'),
};
