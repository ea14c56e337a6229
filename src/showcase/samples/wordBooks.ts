import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';

const BOOK = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上', Study: 26, Total: 64 };

function book() {
  assign(GameData, { guideStep: 2026, startPoint: 'wordwar' });
  return openScreen('BookDetailDialog', BOOK);
}

export const samples = {
  BookDetailDialog: book,
};
