/*
 * Shows a game's ranking with seven players, or empty as the server gives it. The rows are put in
 * by a timer after the server's answer, which would otherwise replace them.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import type { RankRow } from '../../core/gameRecords';
import { clock } from '../../engine/time/clock';

const PLAYERS = ['小岛主', '阳光小雨', '乐乐爱英语', '星星', '勇敢的大熊猫宝宝', '小鱼儿', '阿布'];
/** The server's own ranking is there by then, and empty. */
const ANSWERED = 600;

/**
 * Figures follow from the index: 2 gives rank 3, a time of 54,149, a paynum of 10 and model 103.
 */
const player = (realname: string, i: number): RankRow => ({
  rankno: i + 1,
  realname,
  sumtime: 37_549 + i * 8_300,
  paynum: 12 - i,
  currschool: '',
  headportrait: '',
  avatarbox: '800',
  modelid: 101 + (i % 3),
  stuid: GameData.userInfoModule.accountId,
});

async function ranked(look?: number) {
  const dialog = await openScreen('GameRank', 1, 2, 1);
  const show = () => {
    const rows = PLAYERS.map(player);
    // The fifth player, who has the longest name, serves as the player's own row.
    dialog?.showRanking({ RankList: rows, MyRank: rows[4] });
    // Compared with undefined, since 0 is a valid row.
    if (look !== undefined) dialog?.historyList.onCellTap?.(look, '');
  };
  if (dialog) clock.after(ANSWERED, show, dialog);
}

export const samples = {
  GameRank: () => ranked(),
  gameRankPlayer: () => ranked(0),
  gameRankEmpty: () => openScreen('GameRank', 1, 2, 1),
};
