import { useState } from 'react';
import { ORDER_ITEMS_TO_SHOW } from '../../../config/constants/orders';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { AFRESH } from '../../../store/listeners/afresh';
import { select } from '../../../store/select/select';

const { loadMoreOrders } = queryApi.endpoints;

type Paging = {
  /** How many orders the app holds. */
  loadedCount: number;
  /** How many rows show before the first press of "more". */
  initialRows: number;
};

/** Each press of "more" shows three more rows. The next page is loaded one press before its rows are needed. */
export function useOrderPaging({ loadedCount, initialRows }: Paging) {
  const dispatch = useAppDispatch();
  const [addedRows, setAddedRows] = useState(0);
  const hasMorePages = useAppSelector((state) => {
    const { page, totalPages } = select.order.orders(state);
    return page < totalPages - 1;
  });
  const rows = initialRows + addedRows;

  function showMore() {
    // Presses beyond the orders held, as while a page fails to load, do not pile up.
    if (rows < loadedCount + ORDER_ITEMS_TO_SHOW) setAddedRows(addedRows + ORDER_ITEMS_TO_SHOW);
    if (!hasMorePages || rows + 2 * ORDER_ITEMS_TO_SHOW <= loadedCount) return;
    // The request cache starts no second load while one is under way.
    void dispatch(loadMoreOrders.initiate(undefined, AFRESH));
  }

  return { rows, hasMore: loadedCount > rows || hasMorePages, showMore };
}
