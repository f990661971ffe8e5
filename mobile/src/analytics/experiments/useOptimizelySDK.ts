import { createExperimentClient, deviceInfo, type ExperimentClient, type ExperimentUser, os } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { BuildConfig } from '../../config/BuildConfig';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import {
  DEFAULT_ID,
  GUEST,
  OPTIMIZELY_ATTRIBUTES,
  OPTIMIZELY_AUTH_VALUES,
  OPTIMIZELY_CONFIG,
} from './experimentVocabulary';

/** Owns a client, which starts with the customer as they were when the hook was first drawn. For the provider. */
export function useOptimizelySDK() {
  const isEnabled = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  const customerId = useAppSelector(select.user.customerId);
  const storeId = useAppSelector(select.user.storeId);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);

  const getOptimizelyUser = (): ExperimentUser => ({
    id: deviceInfo.uniqueId() || DEFAULT_ID,
    attributes: {
      DEVICE: os,
      IDP_CUSTOMER_ID: customerId || GUEST,
      [OPTIMIZELY_ATTRIBUTES.AUTHENTICATION_STATUS]: isLoggedIn
        ? OPTIMIZELY_AUTH_VALUES.LOGGED_IN
        : OPTIMIZELY_AUTH_VALUES.GUEST,
      [OPTIMIZELY_ATTRIBUTES.STORE_NUMBER]: storeId || 0,
      APP_VERSION: deviceInfo.readableVersion(),
    },
  });

  const [firstUser] = useState(getOptimizelyUser);
  const [optimizelyInstance, setOptimizelyInstance] = useState<ExperimentClient>();

  useEffect(() => {
    const sdkKey = BuildConfig.OPTIMIZELY_SDK_KEY;
    if (!isEnabled || !sdkKey) return;
    const client = createExperimentClient({ sdkKey, refreshMs: OPTIMIZELY_CONFIG.BRAND_SPECIFIC_UPDATE_INTERVAL });
    client.setUser(firstUser);
    setOptimizelyInstance(client);
    return () => {
      client.close();
      setOptimizelyInstance(undefined);
    };
  }, [isEnabled, firstUser]);

  return { optimizelyInstance, getOptimizelyUser };
}
