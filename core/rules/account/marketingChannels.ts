import type { EPromotionsOptions } from '../../domain/enums/account';
import type { CustomerPreferences, MarketingChannel } from '../../domain/records/customer';
import { fieldAt } from '../values/isRecord';

/** What can't be read as a list has no channels that the app could show. */
export const getMarketingChannels = ({ marketing }: CustomerPreferences = {}): MarketingChannel[] =>
  Array.isArray(marketing) ? marketing : [];

/** Some servers send only the type of a channel. */
export const isChannelOfType = (channel: MarketingChannel, type: EPromotionsOptions): boolean =>
  channel === type || fieldAt(channel, 'type') === type;

/** Whether the customer has agreed to hear of offers on this channel. */
export const acceptsOffersBy = (type: EPromotionsOptions, preferences?: CustomerPreferences): boolean =>
  getMarketingChannels(preferences).some((channel) => isChannelOfType(channel, type));
