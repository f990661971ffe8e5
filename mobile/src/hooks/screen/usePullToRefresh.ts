import { useState } from 'react';

/**
 * Returns the props for `PullToRefresh`. The spinner only appears for loads that the customer has started by pulling.
 */
export function usePullToRefresh(load: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);

  async function onRefresh() {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  }
  return { refreshing, onRefresh };
}
