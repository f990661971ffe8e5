import { useState } from 'react';
import { ORDER_ITEMS_TO_SHOW } from '../../../config/constants/orders';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { select } from '../../../store/select/select';

const { loadMoreOrders } = queryApi.endpoints;

type Paging = {
  loadedCount: number;
  /** How many orders to show before the first press on "more". */
  initialRows: number;
};

/** `showMore` also requests more orders from the server if needed. */
export function useOrderPaging({ loadedCount, initialRows }: Paging) {
  const dispatch = useAppDispatch();
  const [addedRows, setAddedRows] = useState(0);
  const hasMorePages = useAppSelector((state) => {
    const { page, totalPages } = select.order.orders(state);
    return page < totalPages - 1;
  });
  const rows = initialRows + addedRows;

  function showMore() {
    // While more orders load, repeated presses would add too many rows.
    if (rows < loadedCount + ORDER_ITEMS_TO_SHOW) setAddedRows(addedRows + ORDER_ITEMS_TO_SHOW);
    const hasRowsForNextPress = rows + 2 * ORDER_ITEMS_TO_SHOW <= loadedCount;
    if (!hasMorePages || hasRowsForNextPress) return;
    // While this request is in flight, RTK Query doesn't send it again.
    void dispatch(loadMoreOrders.initiate(undefined, REFETCH_ONCE));
  }

  return { rows, hasMore: loadedCount > rows || hasMorePages, showMore };
}
