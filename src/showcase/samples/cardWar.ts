import { openScreen } from '../../app/openScreen';
import { CardView } from '../../cardWar/cards/CardView';
import type { CardMatch } from '../../core/cardRecords';
import { GameData } from '../../core/GameData';
import { SamplePage } from '../SamplePage';

const fighter = (AccountId: number, RealName: string) => ({
  ...{ AccountId, RealName, HeadPortrait: '', RoleId: 101, AvatarBox: '', Level: 12, Ce: 9700 },
  ...{ CardGameScore: 640, Blood: 8, PetInfo: { PetModelId: 101, PetLevel: 1 } },
});

const match = (): CardMatch => ({
  GameId: 1,
  Players: [fighter(2, '勇敢的大熊猫宝宝'), fighter(GameData.accountInfoModule.accountId, '小岛主')],
});

export const samples = {
  cards() {
    const page = new SamplePage();
    for (const [i, card] of [101025, 102005, 102001, 101001, 105, 100, -1].entries()) {
      page.put(new CardView(card, true), 150 + i * 166, 350).select(i === 2);
    }
  },
  CardMatchView: () => openScreen('CardMatchView', '1'),
  cardWarFound() {
    GameData.matchData = match();
    return openScreen('CardMatchView', '0');
  },
};
