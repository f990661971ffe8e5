import { useState } from 'react';
import { ORDER_ITEMS_TO_SHOW } from '../../../config/constants/orders';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { select } from '../../../store/select/select';

const { loadMoreOrders } = queryApi.endpoints;

type Paging = {
  loadedCount: number;
  /**
   * How many rows to show before the first press on "more". `SectionedOrdersList` always shows all loaded orders, so
   * there this number only affects when the next page is loaded.
   */
  initialRows: number;
};

/**
 * Decides how many rows of the list of orders are shown. Each press on "more" adds some. The next page of orders is
 * requested one press before its rows are needed.
 */
export function useOrderPaging({ loadedCount, initialRows }: Paging) {
  const dispatch = useAppDispatch();
  const [addedRows, setAddedRows] = useState(0);
  const hasMorePages = useAppSelector((state) => {
    const { page, totalPages } = select.order.orders(state);
    return page < totalPages - 1;
  });
  const rows = initialRows + addedRows;

  function showMore() {
    // If the next page can't be loaded, stop counting the presses. Otherwise, many rows would appear at once when the
    // page arrives.
    if (rows < loadedCount + ORDER_ITEMS_TO_SHOW) setAddedRows(addedRows + ORDER_ITEMS_TO_SHOW);
    const hasRowsForNextPress = rows + 2 * ORDER_ITEMS_TO_SHOW <= loadedCount;
    if (!hasMorePages || hasRowsForNextPress) return;
    // If this request is already in flight, RTK Query doesn't start a second one.
    void dispatch(loadMoreOrders.initiate(undefined, REFETCH_ONCE));
  }

  return { rows, hasMore: loadedCount > rows || hasMorePages, showMore };
}
