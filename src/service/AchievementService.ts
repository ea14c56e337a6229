/*
 * Replaces the stored achievements with each list an answer brings; an answer without one leaves
 * them alone.
 */
import { GameData } from '../core/GameData';
import { achievements } from '../net/protocol/achievements';
import { service } from './service';

export class AchievementService extends service(achievements, {
  achInfo({ Data: told }) {
    if (told) GameData.achievements = told;
  },
}) {}
