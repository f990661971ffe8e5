import * as Network from 'expo-network';
import { isBrowser } from '../device/os';

export type NetworkState = { isConnected: boolean; isInternetReachable: boolean };

const toState = ({ isConnected = false, isInternetReachable = isConnected }: Network.NetworkState): NetworkState => ({
  isConnected,
  isInternetReachable,
});

export const network = {
  state: async (): Promise<NetworkState> => toState(await Network.getNetworkStateAsync()),

  /** Absent when unknown. A browser could only learn it from an outside service, so it does not ask. */
  async ipAddress(): Promise<string | undefined> {
    if (isBrowser) return undefined;
    const address = await Network.getIpAddressAsync().catch(() => undefined);
    return address === '0.0.0.0' ? undefined : address;
  },

  /** The listener first hears the present state. */
  onChange(listener: (state: NetworkState) => void): () => void {
    let isWaiting = true;
    function tell(state: Network.NetworkState) {
      isWaiting = false;
      listener(toState(state));
    }
    const subscription = Network.addNetworkStateListener(tell);
    // A phone tells it to its first listener at most, and a browser to none.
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
