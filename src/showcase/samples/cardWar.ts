import { CardView } from '../../cardWar/cards/CardView';
import { SamplePage } from '../SamplePage';

export const samples = {
  cards() {
    const page = new SamplePage();
    for (const [i, card] of [101025, 102005, 102001, 101001, 105, 100, -1].entries()) {
      page.put(new CardView(card, true), 150 + i * 166, 350).select(i === 2);
    }
  },
};
