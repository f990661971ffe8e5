import type { EPromotionsOptions } from '../../domain/enums/account';
import type { CustomerPreferences, MarketingChannel } from '../../domain/records/customer';
import { fieldAt } from '../values/isRecord';

/** Returns the channels on which the customer accepts offers, or an empty list if the server hasn't sent them. */
export const getMarketingChannels = ({ marketing }: CustomerPreferences = {}): MarketingChannel[] =>
  Array.isArray(marketing) ? marketing : [];

/** Some servers send a channel as a record with a `type`, others as the type alone. */
export const isChannelOfType = (channel: MarketingChannel, type: EPromotionsOptions): boolean =>
  channel === type || fieldAt(channel, 'type') === type;

export const acceptsOffersBy = (type: EPromotionsOptions, preferences?: CustomerPreferences): boolean =>
  getMarketingChannels(preferences).some((channel) => isChannelOfType(channel, type));
