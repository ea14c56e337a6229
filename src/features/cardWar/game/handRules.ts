import { GameDataController } from '../../../core/controller/GameDataController';
import { askedBy, EffectType } from '../../../core/rules/cardWar';
import { costOf } from '../CardGameManager';
import { isMagic } from '../cards/cardFace';

/** What is played now. */
export type Kind = 'monsters' | 'magic';

/** A card that plays itself when the opponent casts magic. */
const SHIELD = EffectType.Dixiao;

export const isOfKind = (card: number, kind: Kind) => card !== SHIELD && isMagic(card) === (kind === 'magic');

/** Cards that can be played with this energy. */
export const playable = (hand: readonly number[], kind: Kind, energy: number) =>
  hand.filter(
    (card) => GameDataController.getCardMsgById(card) && isOfKind(card, kind) && costOf(card) <= energy,
  );

/** How many words these cards ask the opponent. */
export const wordsAsked = (cards: readonly number[]) =>
  cards
    .flatMap((card) => GameDataController.getCardMsgById(card) ?? [])
    .reduce((sum, card) => sum + askedBy(card), 0);

/** Why a card can't be selected now. */
export function refusalToSelect(card: number, kind: Kind, isFirst: boolean) {
  if (card === SHIELD) return '此卡只能被动打出';
  if (!isOfKind(card, kind)) return kind === 'magic' ? '当前阶段只能出魔法卡' : '当前阶段只能出怪物卡';
  if (kind === 'magic' && !isFirst) return '魔法卡一次只能出一张';
}

/** Why the selected cards can't be played. */
export function refusalToPlay(cards: readonly number[], energy: number) {
  if (!cards.length) return '请选择要出的牌';
  if (cards.reduce((sum, card) => sum + costOf(card), 0) > energy) return '剩余能量不足';
}

const CARD_WIDTH = 139;
const GAP = 6;

/** Where the middles of so many cards in a row lie: side by side, or one over the other when there is no room. */
export function rowOf(count: number, middle: number, widest: number) {
  const step = Math.min(CARD_WIDTH + GAP, (widest - CARD_WIDTH) / Math.max(count - 1, 1));
  return Array.from({ length: count }, (_, i) => middle + (i - (count - 1) / 2) * step);
}
