/*
 * Creates the experiment client while the remote config allows it and the build has a key, and
 * describes the user to it. The client is put into state, so that components render again once it
 * exists. One effect owns the client's life, and a second one keeps its store number up to date.
 */
import { createExperimentClient, deviceInfo, type ExperimentClient, type ExperimentUser, os } from '@corvane/platform';
import { useEffect, useEffectEvent, useState } from 'react';
import { BuildConfig } from '../../config/BuildConfig';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { DEFAULT_ID, OPTIMIZELY_ATTRIBUTES, OPTIMIZELY_CONFIG, toCustomerAttributes } from './experimentVocabulary';

/** Closes the client when experiments are turned off. */
export function useOptimizelySDK() {
  const isEnabled = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  const customerId = useAppSelector(select.user.customerId);
  const storeId = useAppSelector(select.user.storeId);

  const getOptimizelyUser = (): ExperimentUser => ({
    id: deviceInfo.uniqueId() || DEFAULT_ID,
    attributes: {
      DEVICE: os,
      ...toCustomerAttributes(customerId),
      [OPTIMIZELY_ATTRIBUTES.STORE_NUMBER]: storeId || 0,
      APP_VERSION: deviceInfo.readableVersion(),
    },
  });

  // Reads the latest customer and store without making them dependencies of the effect, so a
  // sign-in or another restaurant doesn't close the client and create a new one.
  const presentUser = useEffectEvent(getOptimizelyUser);
  const [optimizelyInstance, setOptimizelyInstance] = useState<ExperimentClient>();

  useEffect(() => {
    const sdkKey = BuildConfig.OPTIMIZELY_SDK_KEY;
    if (!isEnabled || !sdkKey) return;
    const client = createExperimentClient({ sdkKey, refreshMs: OPTIMIZELY_CONFIG.BRAND_SPECIFIC_UPDATE_INTERVAL });
    client.setUser(presentUser());
    setOptimizelyInstance(client);
    return () => {
      client.close();
      setOptimizelyInstance(undefined);
    };
  }, [isEnabled]);

  // Tell the client which restaurant is chosen, because an experiment can be limited to certain restaurants.
  useEffect(() => {
    // Also runs once the client is set. It changes the store number and keeps the other
    // attributes; 0 stands for no chosen store.
    const user = optimizelyInstance?.user();
    const attributes = { ...user?.attributes, [OPTIMIZELY_ATTRIBUTES.STORE_NUMBER]: storeId || 0 };
    if (user) optimizelyInstance?.setUser({ ...user, attributes });
  }, [optimizelyInstance, storeId]);

  return { optimizelyInstance, getOptimizelyUser };
}
