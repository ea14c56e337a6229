import { GameDataController } from '../../core/controller/GameDataController';
import { FOODS } from '../../core/rules/closeness';

/** The place of the first food that the player has; -1 for none. */
export const firstFood = () => FOODS.findIndex((food) => GameDataController.getPropCountById(food) > 0);

export const hasFood = () => firstFood() >= 0;
