import type { PropGain } from '../../core/reward';
import type { Prop } from '../../core/serverRecords';
import { answerEvent, int, op, push, quiet, read, reply, spend } from './schema';

/** What using a prop changed, by the prop. A skin also lies over the clothes, as their `Skin`. */
export interface PropSwitch {
  GoldChange?: number;
  ModelId?: number;
  WingId?: number;
  /** 0: the picture of the city's level. */
  HouseId?: number;
  DressUpChange?: Record<string, number>;
  Awards?: PropGain[];
}

/** What the player holds, and uses. */
export const bag = {
  /** Loads the bag. */
  propShowRequest: read('Prop.Show', {}, quiet<{ Props: Prop[] }>()),
  propChange: push('Prop.Change', quiet<{ ChangeProps: Prop[] }>()),

  /** Code 612 gives coins back instead: `Data` is their number. */
  useRequest: spend(
    'Prop.Use',
    { PropId: int },
    answerEvent<{ Data: { PropId: number; Switch: PropSwitch } | number }>(),
    'PROP_USE_RESPONSE_MSG',
  ),
  BuyStamina: spend('Prop.BuyStamina', {}),
  PropUpgrade: spend('Prop.Upgrade', { PropId: int }),
  TakeOff: op(
    'Prop.TakeOff',
    { PropId: int },
    reply<{ Data: { Switch: { DressUpChange?: { DressUpType: string; PropId: number } } } }>(),
  ),
};
