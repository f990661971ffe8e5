import { type ListenerRegistrar, setBagItems } from '@corvane/core';
import { isAnyOf } from '@reduxjs/toolkit';
import { withRecipesOfSource } from '../../../utils/bag/recipeNotes';

/** Nothing waits for these requests. If one fails, the bag keeps the longer notes until the next menu has loaded. */
export const addRecipesOfCopiesListener: ListenerRegistrar = (startListening, _config, { bag }, { endpoints }) =>
  startListening({
    matcher: isAnyOf(bag.actions.addNewItemToBag, bag.actions.incrementBagItem, endpoints.getMenuData.matchFulfilled),
    async effect(_action, { dispatch, getState }) {
      const storeIds = new Set(getState().bag.items.flatMap(({ copyOf }) => copyOf?.storeId ?? []));
      for (const locationId of storeIds) {
        const { data: menu } = await dispatch(endpoints.getMenu.initiate({ locationId }, { subscribe: false }));
        const isOpen = ({ copyOf }: { copyOf?: { storeId?: string } }) => copyOf?.storeId === locationId;
        const { items } = getState().bag;
        // `forceSet` requests no new discount, because only the notes change.
        if (menu && items.some(isOpen)) {
          const lines = items.map((line) => (isOpen(line) ? withRecipesOfSource(line, menu) : line));
          dispatch(setBagItems(lines, { forceSet: true }));
        }
      }
    },
  });
