/*
 * Gives components a way to report conversions, change the user's attributes and read a flag once.
 * The calls go to the client from the context. Without a client, the two tracking methods do
 * nothing and a flag has its default.
 */
import { ignoreErrors } from '@corvane/core';
import type { ExperimentClient } from '@corvane/platform';
import { isBrandIn } from '../../config/brand';
import { OPTIMIZELY_SUPPORT_BRANDS } from '../../config/features/analytics';
import { omitFalsy } from '../eventParams';
import { useExperimentClient } from './ExperimentContext';
import { OPTIMIZELY_ATTRIBUTES, type OPTIMIZELY_EVENTS } from './experimentVocabulary';
import type { FlagDescriptor } from './FlagDescriptor';
import { decideFlag } from './useOptimizelyDecision';

type ConversionEvent = (typeof OPTIMIZELY_EVENTS)[keyof typeof OPTIMIZELY_EVENTS];

/** Missing attributes keep their values. */
export type AttributeChanges = {
  /** The id of the chosen store. */
  location_selection?: string;
  /** "pickup" or "delivery". Only sent together with `payment_method`. */
  fulfillment_method?: string;
  /** Only sent together with `fulfillment_method`. */
  payment_method?: string;
};

/**
 * Without a user, the event is still passed on, with no id and with empty attributes.
 */
function track(client: ExperimentClient, event: ConversionEvent, tags?: object): void {
  const user = client.user();
  client.track(event, user?.id, user?.attributes ?? {}, tags);
}

function changeAttributes(client: ExperimentClient, changes: AttributeChanges): void {
  const user = client.user();
  if (!user || !isBrandIn(OPTIMIZELY_SUPPORT_BRANDS)) return;
  const { fulfillment_method, payment_method } = changes;
  // The `&&` pairs the two values: with "pickup" but no payment method, both become falsy and are
  // left out, so the user keeps the earlier pair. The store number doesn't depend on them.
  const given = omitFalsy({
    [OPTIMIZELY_ATTRIBUTES.STORE_NUMBER]: changes.location_selection,
    [OPTIMIZELY_ATTRIBUTES.FULFILLMENT_METHOD]: payment_method && fulfillment_method,
    [OPTIMIZELY_ATTRIBUTES.PAYMENT_METHOD]: fulfillment_method && payment_method,
  });
  // The old attributes are spread first, because the new user object replaces the old one and
  // would otherwise lose, for example, the device.
  client.setUser({ id: user.id, attributes: { ...user.attributes, ...given } });
}

export function useOptimizely() {
  const client = useExperimentClient();
  return {
    handleEventTrack(event: ConversionEvent, tags?: object): void {
      if (client) void ignoreErrors(() => track(client, event, tags));
    },
    handleAttributesTrack(changes: AttributeChanges): void {
      if (client) void ignoreErrors(() => changeAttributes(client, changes));
    },
    /** For event handlers. While rendering, use `useOptimizelyDecision`, which follows changes. */
    getFlagDecision: <Value>(flag: FlagDescriptor<Value>): Value => decideFlag(client, flag),
  };
}
