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

  /** Calls the listener with the current state, and then after each change. */
  onChange(listener: (state: NetworkState) => void): () => void {
    let isWaiting = true;
    function tell(state: Network.NetworkState) {
      isWaiting = false;
      listener(toState(state));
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
