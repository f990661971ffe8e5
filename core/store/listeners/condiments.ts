import type { UnknownAction } from '@reduxjs/toolkit';
import { EProductKind } from '../../domain/enums/menu';
import type { BagLine } from '../../domain/records/bagLine';
import type { LineEqualityOptions } from '../../rules/bag/lineEquality';
import { sumOf } from '../../rules/values/lists';
import { coreSelect } from '../../select/coreSelect';
import { addToBag, setCondimentsCount } from '../actions/bag';
import type { Slices } from '../createSlices';
import type { ListenerRegistrar } from '../ListenerRegistrar';

const times = (count: number, action: UnknownAction) => Array.from({ length: count }, () => action);

function actionsToAddUnits(productId: string, count: number, meta?: LineEqualityOptions): UnknownAction[] {
  const unit = { productId, price: 0, quantity: 1, listName: EProductKind.CONDIMENTS };
  return times(count, addToBag(unit, { ...meta, shouldHideToast: true, skipAvailabilityCheck: true }));
}

/** Keeps the condiment's last unit. To remove it, too, use `markItemsToRemove` and `removeMarkedItems`. */
function actionsToRemoveUnits(lines: BagLine[], count: number, { actions }: Slices['bag']): UnknownAction[] {
  let excess = count;
  return [...lines].reverse().flatMap(({ lineItemId, quantity }, index) => {
    const taken = Math.min(excess, index === 0 ? quantity - 1 : quantity);
    excess -= taken;
    return taken === quantity
      ? actions.removeMarkedItem(lineItemId)
      : times(taken, actions.decrementBagItem(lineItemId));
  });
}

export const addSetCondimentsCountListeners: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: setCondimentsCount,
    effect({ payload: wantedCounts, meta }, { dispatch, getState }) {
      const products = coreSelect.menu.products(getState());
      const condiments = coreSelect.bag.condiments(getState());

      for (const [key, wanted] of Object.entries(wantedCounts)) {
        const productId = products[key]?.id;
        if (!productId || wanted === undefined) continue;
        const lines = condiments.filter((line) => line.productId === productId);
        const presentCount = sumOf(lines, (line) => line.quantity);
        const steps =
          wanted > presentCount
            ? actionsToAddUnits(productId, wanted - presentCount, meta)
            : actionsToRemoveUnits(lines, presentCount - wanted, slices.bag);
        for (const step of steps) dispatch(step);
      }
    },
  });
