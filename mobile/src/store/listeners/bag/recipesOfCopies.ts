import { isEmptyRecord, type ListenerRegistrar, type NewBagLine, setBagItems } from '@corvane/core';
import { isAnyOf } from '@reduxjs/toolkit';
import { withRecipesOfSource } from '../../../utils/bag/recipeNotes';

/** Nothing waits for these requests. If one fails, the bag keeps the longer notes until the next menu has loaded. */
export const addRecipesOfCopiesListener: ListenerRegistrar = (startListening, _config, { bag }, { endpoints }) =>
  startListening({
    matcher: isAnyOf(bag.actions.addNewItemToBag, bag.actions.incrementBagItem, endpoints.getMenuData.matchFulfilled),
    async effect(_action, { dispatch, getState }) {
      const { menu: here, bag: present } = getState();
      // The bag shows no notes before this menu has loaded, and it is often the order's own.
      if (isEmptyRecord(here.products)) return;
      const storeIds = new Set(present.items.flatMap(({ copyOf }) => copyOf?.storeId ?? []));
      for (const locationId of storeIds) {
        const isFromThere = ({ copyOf }: NewBagLine) => copyOf?.storeId === locationId;
        const { data: menu } =
          locationId === here.storeId
            ? { data: here }
            : await dispatch(endpoints.getMenu.initiate({ locationId }, { subscribe: false }));
        const { items } = getState().bag;
        // `forceSet` requests no new discount, because only the notes change.
        if (menu && items.some(isFromThere)) {
          const lines = items.map((line) => (isFromThere(line) ? withRecipesOfSource(line, menu) : line));
          dispatch(setBagItems(lines, { forceSet: true }));
        }
      }
    },
  });
