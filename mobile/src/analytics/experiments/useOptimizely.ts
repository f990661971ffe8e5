import { ignoreErrors } from '@corvane/core';
import type { ExperimentClient } from '@corvane/platform';
import { isBrandIn } from '../../config/brand';
import { OPTIMIZELY_SUPPORT_BRANDS } from '../../config/features/analytics';
import { omitEmpty } from '../eventParams';
import { useExperimentClient } from './ExperimentContext';
import { OPTIMIZELY_ATTRIBUTES, type OPTIMIZELY_EVENTS } from './experimentVocabulary';
import type { FlagDescriptor } from './FlagDescriptor';
import { decideFlag } from './useOptimizelyDecision';

type ConversionEvent = (typeof OPTIMIZELY_EVENTS)[keyof typeof OPTIMIZELY_EVENTS];

/** The customer's attributes to change in the experiment service. Missing ones keep their values. */
export type AttributeChanges = {
  /** The store id. */
  location_selection?: string;
  /**
   * Whether the order is for pickup or delivery. Pass it together with `payment_method`, because one without the other
   * is ignored.
   */
  fulfillment_method?: string;
  payment_method?: string;
};

function track(client: ExperimentClient, event: ConversionEvent, tags?: object): void {
  const user = client.user();
  client.track(event, user?.id, user?.attributes ?? {}, tags);
}

function changeAttributes(client: ExperimentClient, changes: AttributeChanges): void {
  const user = client.user();
  if (!user || !isBrandIn(OPTIMIZELY_SUPPORT_BRANDS)) return;
  const { fulfillment_method, payment_method } = changes;
  const given = omitEmpty({
    [OPTIMIZELY_ATTRIBUTES.STORE_NUMBER]: changes.location_selection,
    [OPTIMIZELY_ATTRIBUTES.FULFILLMENT_METHOD]: payment_method && fulfillment_method,
    [OPTIMIZELY_ATTRIBUTES.PAYMENT_METHOD]: fulfillment_method && payment_method,
  });
  client.setUser({ id: user.id, attributes: { ...user.attributes, ...given } });
}

/**
 * Returns functions for event handlers: they log conversions, change the customer's attributes, and read flags. While
 * experiments are off, nothing is sent, and every flag has its default.
 */
export function useOptimizely() {
  const client = useExperimentClient();
  return {
    handleEventTrack(event: ConversionEvent, tags?: object): void {
      if (client) void ignoreErrors(() => track(client, event, tags));
    },
    handleAttributesTrack(changes: AttributeChanges): void {
      if (client) void ignoreErrors(() => changeAttributes(client, changes));
    },
    getFlagDecision: <Value>(flag: FlagDescriptor<Value>): Value => decideFlag(client, flag),
  };
}
