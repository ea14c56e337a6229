import { openScreen } from '../../app/openScreen';
import { SymbolDialog } from '../../phonics/symbols/SymbolDialog';

export const samples = {
  async SymbolDialog() {
    await openScreen('SymbolsCourseView');
    new SymbolDialog({ Id: 46, Symbol: '∫', Score: 72, VideoUrl: 'assets/phonics/symbol/26.mp4' }).popup();
  },
};
