import { useState } from 'react';

/** The props of a `PullToRefresh` that shows only the loads for which the customer has pulled. */
export function usePullToRefresh(load: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);

  async function onRefresh() {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  }
  return { refreshing, onRefresh };
}
