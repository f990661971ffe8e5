import { useState } from 'react';

/** Returns the props of `PullToRefresh`. The spinner only appears for loads that were started by pulling. */
export function usePullToRefresh(load: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);

  async function onRefresh() {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  }
  return { refreshing, onRefresh };
}
