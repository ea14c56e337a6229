import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import type { WordCard } from '../../../core/state/LoadedTables';
import type { MembersOf } from '../../../engine/layout/description';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { title } from '../../../kit/text';

export const CARD = { width: 139, height: 207 };
/** Shown from its back. */
export const BACK = -1;

/** A card in a layout: `drawCard` fills it. Its upper left corner is at 0. */
export const cardFace = () =>
  box(
    CARD,
    picture('', { var: 'cardImg', ...CARD }),
    box(
      { var: 'cardMarks', ...CARD },
      picture('', { var: 'cardFrame', ...CARD }),
      picture('', { var: 'levelIcon', x: -4, y: -4 }),
      picture('img/cardWar/cost.png', { x: 121, y: 18, ...MIDDLE }),
      title({ var: 'consumeTxt', x: 121, y: 19, size: 26, font: FONT.word, edge: '#134a94' }),
      picture('', { var: 'colorIcon', x: 69.5, y: 193, ...MIDDLE }),
    ),
  );

type Face = MembersOf<ReturnType<typeof cardFace>>;

/** The six cards of magic have the lowest numbers. The others stand for the levels of the islands. */
export const isMagic = (card: number) => card < 1000;

export const placeOf = (card: number) => ({
  island: Math.floor((card - 100_000) / 1000),
  level: (card - 100_000) % 1000,
});

export function cardPicture(card: number) {
  const { island, level } = placeOf(card);
  const name = isMagic(card) ? card : `${island}-${level}`;
  return `${GameData.ASSETS_URL}/assets/imgs/newcard/${name}.png`;
}

const FLAGS: Record<number, string> = { 2: 'b', 3: 'g' };

/** The rarest frame that the level of the card names. */
const frameOf = ({ Level }: WordCard) =>
  Level.includes('C') ? 'tongbian' : Level.includes('B') ? 'yinbian' : 'jinbian';

/** False for a number that no card has: then nothing is drawn. */
export function drawCard(cell: Face, card: number): boolean {
  const record = card === BACK ? undefined : GameDataController.getCardMsgById(card);
  cell.cardMarks.visible = !!record;
  cell.cardImg.skin = card === BACK ? 'img/cardWar/home/cardBack.png' : record ? cardPicture(card) : '';
  if (!record) return card === BACK;
  cell.levelIcon.skin = `img/cardWar/level_${GameDataController.tranformCardLevel(record.Level)}.png`;
  cell.consumeTxt.text = `${record.Cost}`;
  cell.colorIcon.skin = `img/cardWar/flag_${FLAGS[record.Color] ?? 'r'}.png`;
  cell.cardFrame.skin = `img/cardWar/${frameOf(record)}.png`;
  return true;
}
