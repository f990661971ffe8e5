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

  onChange(listener: (state: NetworkState) => void): () => void {
    const subscription = Network.addNetworkStateListener((state) => listener(toState(state)));
    // A phone begins with the present state; a browser only reports changes.
    if (isBrowser) listener(toState({ isConnected: navigator.onLine }));
    return () => subscription.remove();
  },
};
