/*
 * Keeps a rolling history of network reports while the component is mounted.
 */
import { type NetworkState, network } from '@corvane/platform';
import { useEffect, useState } from 'react';

/** The network's latest reports, oldest first. */
export function useNetworkInfo(historySize = 4) {
  // The first render fixes the size, so later values of `historySize` have no effect.
  const [size] = useState(historySize);
  const [connectionInfoHistory, setHistory] = useState<NetworkState[]>([]);

  useEffect(() => network.onChange((state) => setHistory((history) => [...history, state].slice(-size))), [size]);

  return { lastConnectionInfo: connectionInfoHistory.at(-1), connectionInfoHistory };
}
