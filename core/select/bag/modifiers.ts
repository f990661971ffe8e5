import type { SelectedModifier } from '../../domain/records/bagLine';
import type { FilledModifierGroup } from '../../rules/modifiers/fillModifiers';
import {
  extraStatusByDefaultQuantity,
  extraStatusByQuantity,
  sosStatusByDefaultQuantity,
  sosStatusByQuantity,
} from '../../rules/modifiers/sauces';
import { keyedBy } from '../../rules/values/lists';
import { derive, memoizeByArguments } from '../derive';
import * as favoriteItems from '../favoriteItems';
import { sauces } from '../product/modifiers';
import { itemsWithValidity, unavailableItems } from './lines';

/** `sos` means "sauce on the side". `disabled` locks `sos`, and `disableExtra` locks `extraSauce`. */
export type SauceState = { id: string; sos: boolean; extraSauce: boolean; disableExtra: boolean; disabled: boolean };

/** For a combo, selects the modifiers of the item with this `productId`. */
export const modifiersByLineItem = memoizeByArguments((id?: number, productId?: string) =>
  derive([itemsWithValidity, unavailableItems], (lines, unavailable) => {
    const line = [...lines, ...unavailable].find(({ lineItemId }) => !!id && lineItemId === id);
    if (!line?.childItems?.length) return line?.modifierGroups;
    return line.childItems.find((child) => child.productId === productId)?.modifierGroups;
  }),
);

const sauceStateOf = ({ productGroupId, modifierItems }: FilledModifierGroup, chosen?: SelectedModifier[]) => ({
  id: productGroupId,
  sos: chosen?.length ? sosStatusByQuantity(modifierItems, chosen) : sosStatusByDefaultQuantity(modifierItems),
  extraSauce: chosen?.length
    ? extraStatusByQuantity(modifierItems, chosen)
    : extraStatusByDefaultQuantity(modifierItems),
  disableExtra: false,
  disabled: false,
});

/** Selects the `SauceState` of each sauce group, by group id. */
export const saucesSoSState = memoizeByArguments((productId?: string, lineItemId?: number, favHashCode?: string) =>
  derive(
    [sauces(productId), modifiersByLineItem(lineItemId), favoriteItems.list],
    (groups, ofLine, favorites): Record<string, SauceState> => {
      const selection = lineItemId
        ? ofLine
        : favorites?.find((item) => item.favHashCode === favHashCode)?.modifierGroups;
      const states = groups.map((group) =>
        sauceStateOf(group, selection?.find((chosen) => chosen.productId === group.productGroupId)?.modifiers),
      );
      return keyedBy(states, ({ id }) => id);
    },
  ),
);
