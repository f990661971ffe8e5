import * as Network from 'expo-network';
import { isBrowser } from '../device/os';

/** On Android, `isInternetReachable` also needs internet access. Elsewhere, both values are equal. */
export type NetworkState = { isConnected: boolean; isInternetReachable: boolean };

const toState = ({ isConnected = false, isInternetReachable = isConnected }: Network.NetworkState): NetworkState => ({
  isConnected,
  isInternetReachable,
});

export const network = {
  state: async (): Promise<NetworkState> => toState(await Network.getNetworkStateAsync()),

  /** `undefined` if unknown, and always in browsers. */
  async ipAddress(): Promise<string | undefined> {
    if (isBrowser) return undefined;
    const address = await Network.getIpAddressAsync().catch(() => undefined);
    return address === '0.0.0.0' ? undefined : address;
  },

  /** Calls the listener each time the internet can be reached again. */
  onReconnect(listener: () => void): () => void {
    let isWaiting = true;
    let wasReachable = true;
    function tell(state: Network.NetworkState) {
      isWaiting = false;
      const { isInternetReachable } = toState(state);
      if (isInternetReachable && !wasReachable) listener();
      wasReachable = isInternetReachable;
    }
    const subscription = Network.addNetworkStateListener(tell);
    // The library may report only later changes.
    Network.getNetworkStateAsync().then(
      (state) => isWaiting && tell(state),
      () => undefined,
    );
    return () => {
      isWaiting = false;
      subscription.remove();
    };
  },
};
